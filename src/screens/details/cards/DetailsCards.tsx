import { ScrollView } from 'react-native';
import { getActivePeople } from '../../../model/alarm/participants';
import { Card } from '../../../widgets/alarmFields/Card';
import { AlarmNotes } from '../../../widgets/notes/AlarmNotes';
import { Heading } from './Heading';
import { PeopleCard } from './PeopleCard';
import { RingingCard } from './RingingCard';
import { SubjectCard } from './SubjectCard';
import type { ShownAlarm } from '../useShownAlarm';

/** All that an alarm's page says of it. */
export function DetailsCards(shown: ShownAlarm) {
  const { alarm, isOwn } = shown;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 10 }}>
      <Heading {...alarm} />
      <SubjectCard {...shown} />
      {!!(alarm.notes || alarm.alarmPhotoUrl) && (
        <Card>
          <AlarmNotes notes={alarm.notes} alarmPhotoUrl={alarm.alarmPhotoUrl} />
        </Card>
      )}
      <RingingCard {...shown} />
      {(!isOwn || getActivePeople(alarm).length > 0) && <PeopleCard {...shown} />}
    </ScrollView>
  );
}
