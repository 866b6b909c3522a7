import { StyleSheet, View } from 'react-native';
import type { AlarmForm, EditedAlarm } from '../../model/editor/form';
import { AlarmKind } from '../../widgets/alarmFields/AlarmKind';
import { NotesCard } from './cards/NotesCard';
import { PeopleCard } from './cards/PeopleCard';
import { RingingCard } from './cards/RingingCard';
import { SubjectCard } from './cards/SubjectCard';
import type { useAlarmForm } from './useAlarmForm';

export type CardProps = ReturnType<typeof useAlarmForm> & {
  form: AlarmForm;
  /** Absent for a new alarm. */
  edited?: EditedAlarm | undefined;
};

/** The one form for all alarms, whether new or not. */
export function AlarmFields(props: CardProps) {
  const { type, creationMode } = props.form;
  return (
    <>
      <View style={styles.kind}>
        <AlarmKind type={type} creationMode={creationMode} />
      </View>
      <SubjectCard {...props} />
      <RingingCard {...props} />
      <PeopleCard {...props} />
      <NotesCard {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  kind: { alignItems: 'center', paddingTop: 15, paddingBottom: 12 },
});
