import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import type { AlarmForm } from '../../model/editor/form';
import { getAlarmTitle } from '../../model/texts/alarmTitle';
import type { Dispatch } from '../../state/store';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { AlarmEditor } from './AlarmEditor';
import { saveNewAlarm } from './saveAlarm';

type NewAlarmEditorProps = { start: AlarmForm; navigation: NavigationHandle; onClose: () => void };

/** The form of an alarm that is not there yet, wherever its first values come from. */
export function NewAlarmEditor({ start, navigation, onClose }: NewAlarmEditorProps) {
  const { type } = start;
  const dispatch = useDispatch<Dispatch>();
  useEffect(() => {
    void logEvent(UserAnalyticsEvents.CHOOSE_ALARM_TYPE, { [UserAnalyticsEventParameters.ALARM_TYPE]: type });
  }, [type]);
  return (
    <AlarmEditor
      title={getAlarmTitle(type, false)}
      start={start}
      onSave={(form) => dispatch(saveNewAlarm(form, { navigation, onClose }))}
    />
  );
}
