export type PickerValue = string | number;

export type PickerItem<Value extends PickerValue = PickerValue> = { label: string; value: Value };

export type PickerOptions<Value extends PickerValue = PickerValue> = {
  title?: string;
  items: readonly PickerItem<Value>[];
  selectedItemValue?: Value;
  // Android only
  positiveText?: string;
  negativeText?: string;
  neutralText?: string;
  onPositive?: () => void;
  onNegative?: () => void;
  onNeutral?: () => void;
};
