import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { createForm } from '../../model/editor/newForm';
import { getAlarmTitle } from '../../model/texts/alarmTitle';
import type { Dispatch } from '../../state/store';
import type { ScreenProps } from '../../ui/navigation/stack';
import { AlarmEditor } from './AlarmEditor';
import { saveNewAlarm } from './saveAlarm';

export function NewAlarmScreen({ navigation, route }: ScreenProps<'NewAlarmScreen'>) {
  const { alarmType, onClose, selectedDate, ...choices } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const [start] = useState(() => createForm(alarmType, { ...choices, selectedDate: selectedDate ?? undefined }));
  useEffect(() => {
    void logEvent(UserAnalyticsEvents.CHOOSE_ALARM_TYPE, { [UserAnalyticsEventParameters.ALARM_TYPE]: alarmType });
  }, [alarmType]);
  return (
    <AlarmEditor
      title={getAlarmTitle(alarmType, false)}
      start={start}
      onSave={(form) => dispatch(saveNewAlarm(form, { navigation, onClose }))}
    />
  );
}
