import { useState } from 'react';
import { createForm } from '../../model/editor/newForm';
import type { ScreenProps } from '../../ui/navigation/stack';
import { NewAlarmEditor } from './NewAlarmEditor';

export function NewAlarmScreen({ navigation, route }: ScreenProps<'NewAlarmScreen'>) {
  const { alarmType, onClose, selectedDate, ...choices } = route.params;
  const [start] = useState(() => createForm(alarmType, { ...choices, selectedDate: selectedDate ?? undefined }));
  return <NewAlarmEditor start={start} navigation={navigation} onClose={onClose} />;
}
