import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, type TextStyle } from 'react-native';
import { I18n } from '../../../core/I18n';
import type { TextKey } from '../../../i18n/en';
import { LabelledButtonWithIcon } from '../../../ui/forms/LabelledButton';
import type { IconName } from '../../../ui/icons/Icon';

/** A menu or page that opens while the keyboard still covers half the screen would be laid out for the other half. */
export function openWithoutKeyboard(open: () => void): void {
  Keyboard.dismiss();
  setTimeout(open, 10);
}

type FormRowProps = {
  icon: IconName;
  label: TextKey;
  value: ReactNode;
  valueStyle?: StyleProp<TextStyle>;
  onPress: () => void;
  /** Of its tile: nothing needs to be parted from it. */
  isLast?: boolean;
};

/** A row of the form that opens what changes its value. */
export function FormRow({ icon, label, value, valueStyle, onPress, isLast = false }: FormRowProps) {
  return (
    <LabelledButtonWithIcon
      iconSource={icon}
      labelText={I18n.lookUp(label)}
      buttonLabel={value}
      buttonLabelStyle={valueStyle}
      onPress={() => openWithoutKeyboard(onPress)}
      style={isLast && { borderBottomWidth: 0 }}
    />
  );
}
