import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { createReminder, getReminderName, getReminderTime } from '../../model/editor/quickReminder';
import { getLocalizedTimeAsString } from '../../model/time/localeTexts';
import type { Dispatch } from '../../state/store';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import type { ScreenProps } from '../../ui/navigation/stack';
import { DurationPanel } from '../../widgets/duration/DurationPanel';
import { saveNewAlarm } from './saveAlarm';

const describeRing = (duration: number) =>
  I18n.t('quickAlarmWillRingAt', { timeString: getLocalizedTimeAsString(getReminderTime(duration)) });

/** A reminder in a few taps: so long from now, and what for. */
export function QuickAlarmScreen({ navigation, route }: ScreenProps<'QuickAlarmScreen'>) {
  const { alarmCategoryId, onClose } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const [name, setName] = useState('');
  useEffect(() => {
    void logEvent(UserAnalyticsEvents.TAP_QUICK_ALARM);
  }, []);
  const isSaved = useRef(false);
  const save = async (duration: number) => {
    if (isSaved.current) {
      return; // a second tap would make a second reminder
    }
    isSaved.current = true;
    void logEvent(UserAnalyticsEvents.SAVE_QUICK_ALARM);
    const reminder = createReminder(duration, name, alarmCategoryId);
    isSaved.current = await dispatch(saveNewAlarm(reminder, { navigation, onClose }));
  };
  const title = I18n.t('remindMeIn');
  return (
    <OverlayPanel label={title} onEscape={onClose}>
      <DurationPanel title={title} getDisplayTextForDuration={describeRing} onSaveDuration={save} onCancel={onClose}>
        {(duration) => (
          <LabelledTextInput
            labelText={I18n.t('quickReminderTitle')}
            value={name}
            placeholder={getReminderName(duration)}
            onValueChange={setName}
          />
        )}
      </DurationPanel>
    </OverlayPanel>
  );
}
