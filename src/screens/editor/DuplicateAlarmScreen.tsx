import { useState } from 'react';
import { copyAlarm } from '../../model/editor/copyAlarm';
import type { ScreenProps } from '../../ui/navigation/stack';
import { NewAlarmEditor } from './NewAlarmEditor';

export function DuplicateAlarmScreen({ navigation, route }: ScreenProps<'DuplicateAlarmScreen'>) {
  const { baseAlarm, alarmCategoryId, onClose } = route.params;
  const [start] = useState(() => copyAlarm(baseAlarm, alarmCategoryId));
  return <NewAlarmEditor start={start} navigation={navigation} onClose={onClose} />;
}
