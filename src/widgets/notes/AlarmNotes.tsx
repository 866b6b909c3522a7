import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { I18n } from '../../core/I18n';
import { push } from '../../ui/navigation/stack';
import { LabelText } from '../../ui/texts/MyText';
import { AlarmPhoto } from './AlarmPhoto';
import { NotesText } from './NotesText';

/** All must be there before the alarm can be answered. */
const MOST_LINES_WHILE_RINGING = 300;

type AlarmNotesProps = {
  notes?: string | undefined;
  alarmPhotoUrl?: string | null | undefined;
  /** Over the picture behind a ringing alarm. */
  isViaAlarmAlert?: boolean;
};

/** What an alarm's creator added to it. Only for alarms that have notes or a photo. */
export function AlarmNotes({ notes, alarmPhotoUrl, isViaAlarmAlert = false }: AlarmNotesProps) {
  const navigation = useNavigation();
  return (
    <View style={{ margin: 5, paddingVertical: 5, gap: 5 }}>
      <LabelText>{I18n.t('notes')}</LabelText>
      {!!alarmPhotoUrl && (
        <AlarmPhoto
          uri={alarmPhotoUrl}
          isTransparent={isViaAlarmAlert}
          onPress={() => push(navigation, 'AlarmPhotoScreen', { alarmPhotoUrl })}
        />
      )}
      {!!notes && <NotesText notes={notes} mostLines={isViaAlarmAlert ? MOST_LINES_WHILE_RINGING : undefined} />}
    </View>
  );
}
