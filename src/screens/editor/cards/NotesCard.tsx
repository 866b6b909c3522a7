import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../../core/I18n';
import type { Dispatch } from '../../../state/store';
import { Touchable } from '../../../ui/controls/Touchable';
import { FieldFrame } from '../../../ui/forms/FieldFrame';
import { WithIcon } from '../../../ui/forms/WithIcon';
import { Icon } from '../../../ui/icons/Icon';
import { push } from '../../../ui/navigation/stack';
import { LabelText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import { Card } from '../../../widgets/alarmFields/Card';
import { AlarmPhoto } from '../../../widgets/notes/AlarmPhoto';
import { NotesText } from '../../../widgets/notes/NotesText';
import type { CardProps } from '../AlarmFields';
import { choosePhoto } from '../choices/choosePhoto';
import { openWithoutKeyboard } from './FormRow';

/** Notes and photo. Links in the notes are not followed here: a tap edits them. */
export function NotesCard({ form, change }: Pick<CardProps, 'form' | 'change'>) {
  const { notes, alarmPhotoUrl } = form;
  const { primary } = useColorTheme();
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const onEdit = () =>
    openWithoutKeyboard(() =>
      push(navigation, 'NotesScreen', { notes, onNotesChange: (changed) => change(() => ({ notes: changed })) }),
    );
  const onPhoto = () => openWithoutKeyboard(() => dispatch(choosePhoto(form, change)));
  return (
    <Card>
      <WithIcon iconSource="ic_notes">
        <FieldFrame style={styles.field}>
          <View style={styles.row}>
            <Touchable onPress={onEdit} style={styles.label}>
              <LabelText>{I18n.t('notes')}</LabelText>
            </Touchable>
            <Touchable aria-label={I18n.t('editNotes')} onPress={onEdit} style={styles.button}>
              <Icon name="ic_title" size={20} color={primary} />
            </Touchable>
            <Touchable aria-label={I18n.t('alarmPhoto')} onPress={onPhoto} style={styles.button}>
              <Icon name="ic_photo_camera" size={20} color={primary} />
            </Touchable>
          </View>
          {!!alarmPhotoUrl && <AlarmPhoto uri={alarmPhotoUrl} onPress={onPhoto} />}
          {notes !== '' && (
            <Touchable onPress={onEdit}>
              <View style={{ pointerEvents: 'none' }}>
                <NotesText notes={notes} />
              </View>
            </Touchable>
          )}
        </FieldFrame>
      </WithIcon>
    </Card>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, gap: 5, borderBottomWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, minHeight: 40, justifyContent: 'center' },
  button: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
});
