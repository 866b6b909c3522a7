import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../../ui/controls/Touchable';
import { push } from '../../ui/navigation/stack';
import { LabelText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { NotesText } from './NotesText';

type AlarmNotesProps = {
  notes?: string | undefined;
  alarmPhotoUrl?: string | null | undefined;
  /** Over the picture behind a ringing alarm. */
  isViaAlarmAlert?: boolean;
};

/** What an alarm's creator added to it. Only for alarms that have notes or a photo. */
export function AlarmNotes({ notes, alarmPhotoUrl, isViaAlarmAlert = false }: AlarmNotesProps) {
  const { lightTint } = useColorTheme();
  const navigation = useNavigation();
  return (
    <View style={styles.field}>
      <LabelText>{I18n.t('notes')}</LabelText>
      {!!alarmPhotoUrl && (
        <Touchable
          aria-label={I18n.t('alarmPhoto')}
          onPress={() => push(navigation, 'AlarmPhotoScreen', { alarmPhotoUrl })}
          style={[styles.photo, !isViaAlarmAlert && { backgroundColor: lightTint }]}
        >
          <Image source={{ uri: alarmPhotoUrl }} resizeMode="contain" style={styles.picture} />
        </Touchable>
      )}
      {!!notes && <NotesText notes={notes} />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { margin: 5, paddingVertical: 5, gap: 5 },
  photo: { width: '100%', aspectRatio: 4 / 3, borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
