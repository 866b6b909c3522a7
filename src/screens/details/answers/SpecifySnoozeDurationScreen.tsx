import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../../core/I18n';
import { phone } from '../../../core/phone';
import { LabelledButton } from '../../../ui/forms/LabelledButton';
import { OverlayPanel } from '../../../ui/frames/OverlayPanel';
import { PanelButtons } from '../../../ui/frames/PanelButtons';
import { removeRoute, type ScreenProps } from '../../../ui/navigation/stack';
import { showPicker } from '../../../ui/pickers/showPickers';
import { MediumText } from '../../../ui/texts/MyText';
import { keepCount, minutes, snoozeUnits } from './snoozeUnits';

/** Snoozes for as long as no list offers. */
export function SpecifySnoozeDurationScreen({ navigation, route }: ScreenProps<'SpecifySnoozeDurationScreen'>) {
  const { alarmId, onSnoozeSelected } = route.params;
  const [unit, setUnit] = useState(minutes);
  const [count, setCount] = useState(minutes.defaultCount);
  const title = I18n.t('specifySnoozeDuration');

  const close = () => removeRoute(navigation, route.key);
  const snooze = () => {
    onSnoozeSelected(alarmId, count * unit.value);
    close();
  };
  const pickCount = () => {
    const items = unit.choices.map((value) => ({ label: String(value), value }));
    showPicker(navigation, { title: unit.pickerTitle, items, selectedItemValue: count }, setCount);
  };
  const pickUnit = () =>
    showPicker(
      navigation,
      { title: I18n.t('specifySnoozeUnit'), items: snoozeUnits, selectedItemValue: unit.value },
      (picked) => {
        const next = snoozeUnits.find(({ value }) => value === picked) ?? unit;
        setUnit(next);
        setCount(keepCount(count, next));
      },
    );

  return (
    <OverlayPanel label={title} onEscape={close}>
      <MediumText style={styles.title}>{title}</MediumText>
      <View style={styles.fields}>
        <LabelledButton
          labelText={I18n.t('duration')}
          buttonLabel={String(count)}
          onPress={pickCount}
          style={styles.field}
        />
        <LabelledButton
          labelText={I18n.t('snoozeUnit')}
          buttonLabel={unit.label}
          onPress={pickUnit}
          style={styles.field}
        />
      </View>
      <PanelButtons isSpread={phone.os === 'ios'} label={I18n.t('snooze')} onPress={snooze} onCancel={close} />
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  title: { alignSelf: 'stretch', padding: 5, fontWeight: 'bold' },
  fields: { alignSelf: 'stretch', flexDirection: 'row', paddingVertical: 10 },
  field: { flex: 1 },
});
