import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import isEqual from 'react-fast-compare';
import { I18n } from '../../../core/I18n';
import { isActive } from '../../../model/groups/memberOrder';
import type { AlarmParticipant } from '../../../model/records/alarm';
import { HorizontalLine, Separator } from '../../../ui/controls/lines';
import { showAlert } from '../../../ui/dialogs/alerts';
import { ScrollPage } from '../../../ui/frames/ScrollPage';
import { useEditPage } from '../../../ui/frames/useEditPage';
import type { ScreenProps } from '../../../ui/navigation/stack';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import { MoveArrows } from '../../../widgets/memberPicker/MoveArrows';

function moveParticipant(people: AlarmParticipant[], index: number, by: -1 | 1): AlarmParticipant[] {
  const moved = [...people];
  moved.splice(index + by, 0, ...moved.splice(index, 1));
  return moved;
}

/** In which turn the contacts of a personal alarm are alerted. */
export function ReorderParticipantsScreen({ route }: ScreenProps<'ReorderParticipantsScreen'>) {
  const given = route.params.participants;
  const { darkTint } = useColorTheme();
  const [participants, setParticipants] = useState(given);

  const onSave = (): boolean => {
    if (!participants.some(isActive)) {
      showAlert(undefined, I18n.t('atleastOneMemberShouldBeActive'));
      return false;
    }
    if (!isEqual(participants, given)) {
      route.params.updateParticipantsOrder(participants);
    }
    return true;
  };
  // Whoever goes back leaves the order as it was.
  useEditPage({ isChanged: false, onSave, saveLabel: 'edit' });

  return (
    <ScrollPage>
      <MyText style={[styles.hint, { color: darkTint }]}>{I18n.t('reorderParticipantsScreenDescription')}</MyText>
      <Separator />
      {participants.map(({ id, name }, index) => (
        <View key={id}>
          {index > 0 && <HorizontalLine />}
          <View style={styles.row}>
            <MoveArrows
              name={name}
              place={index + 1}
              lastPlace={participants.length}
              onMove={(by) => setParticipants(moveParticipant(participants, index, by))}
            />
            <MyText numberOfLines={1} style={styles.name}>
              {name}
            </MyText>
          </View>
        </View>
      ))}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  hint: { padding: 15, lineHeight: 22 },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingHorizontal: 10 },
});
