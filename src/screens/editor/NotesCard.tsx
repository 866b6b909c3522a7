import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../../ui/controls/Touchable';
import { FieldFrame } from '../../ui/forms/FieldFrame';
import { WithIcon } from '../../ui/forms/WithIcon';
import { push } from '../../ui/navigation/stack';
import { LabelText } from '../../ui/texts/MyText';
import { Card } from '../../widgets/alarmFields/Card';
import { NotesText } from '../../widgets/notes/NotesText';
import type { CardProps } from './AlarmFields';
import { openWithoutKeyboard } from './FormRow';

/** Links in the notes are not followed here: a tap edits them. */
export function NotesCard({ form: { notes }, change }: CardProps) {
  const navigation = useNavigation();
  const edit = () =>
    push(navigation, 'NotesScreen', { notes, onNotesChange: (changed) => change(() => ({ notes: changed })) });
  return (
    <Card>
      <Touchable onPress={() => openWithoutKeyboard(edit)}>
        <WithIcon iconSource="ic_notes">
          <FieldFrame style={{ flex: 1, gap: 5, borderBottomWidth: 0 }}>
            <LabelText>{I18n.t('notes')}</LabelText>
            {notes !== '' && (
              <View style={{ pointerEvents: 'none' }}>
                <NotesText notes={notes} />
              </View>
            )}
          </FieldFrame>
        </WithIcon>
      </Touchable>
    </Card>
  );
}
