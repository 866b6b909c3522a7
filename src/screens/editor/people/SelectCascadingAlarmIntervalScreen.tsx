import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenEvents } from '../../../core/constants/options';
import { EventEmitter } from '../../../core/EventEmitter';
import { I18n } from '../../../core/I18n';
import type { AlarmType } from '../../../model/records/alarm';
import { getDurationAsString } from '../../../model/time/durations';
import { HorizontalLine } from '../../../ui/controls/lines';
import { ScreenContainer } from '../../../ui/frames/ScreenContainer';
import { useEditPage } from '../../../ui/frames/useEditPage';
import { SelectListContainer, type SelectListEvents } from '../../../ui/lists/SelectListContainer';
import type { ScreenProps } from '../../../ui/navigation/stack';
import { MyText } from '../../../ui/texts/MyText';

const IntervalItem = ({ label }: { label: string }) => <MyText style={styles.item}>{label}</MyText>;

/** What an interval means for whoever is alerted. */
function getIntervalHint(alarmType: AlarmType, { id, value }: { id: string; value: number }): string {
  if (alarmType === 'Personal') {
    return I18n.t('selectCascadingInterval', {
      firstParticipantDurationString: getDurationAsString(value),
      secondParticipantDurationString: getDurationAsString(2 * value),
    });
  }
  if (alarmType !== 'Recipient') {
    return '';
  }
  return id === 'noReminder'
    ? I18n.t('noAlertRecipientIntervalDescription')
    : I18n.t('selectRecipientAlarmInterval', { count: value, durationString: getDurationAsString(value) });
}

/** How long after each other the people of an alarm are alerted. */
export function SelectCascadingAlarmIntervalScreen({ route }: ScreenProps<'SelectCascadingAlarmIntervalScreen'>) {
  const { alarmType, cascadingAlarmIntervals, selectedCascadingAlarmInterval } = route.params;
  const [events] = useState(() => new EventEmitter<SelectListEvents>());
  const [chosen, setChosen] = useState(selectedCascadingAlarmInterval);
  useEditPage({ isChanged: false, onSave: () => events.emit(ScreenEvents.SELECT_LIST_DONE) });
  return (
    <ScreenContainer>
      <MyText style={styles.hint}>{getIntervalHint(alarmType, chosen)}</MyText>
      <HorizontalLine style={{ marginLeft: 0 }} />
      <SelectListContainer
        items={cascadingAlarmIntervals}
        selectedItems={[selectedCascadingAlarmInterval]}
        multiSelect={false}
        itemComponent={IntervalItem}
        onSelectItem={setChosen}
        onDone={([interval]) => interval && route.params.onSaveCascadingAlarmInterval(interval.id)}
        eventEmitter={events}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  hint: { padding: 15, lineHeight: 22 },
  item: { paddingHorizontal: 15, paddingVertical: 14 },
});
