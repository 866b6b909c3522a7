import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { TouchableIcon } from '../../ui/controls/TouchableIcon';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { useColorTheme } from '../../ui/theme';

type MoveArrowsProps = {
  name: string;
  /** In the turn in which people are alerted, from 1. */
  place: number;
  lastPlace: number;
  onMove: (by: -1 | 1) => void;
};

/** Move somebody one place up or down. At the ends they say why that cannot be. */
export function MoveArrows({ name, place, lastPlace, onMove }: MoveArrowsProps) {
  const { primary, darkTint } = useColorTheme();
  const move = (by: -1 | 1) => {
    onMove(by);
    showTransientAlert({ message: I18n.t('participantMovedToPosition', { name, count: place + by }) });
  };
  const canMoveUp = place > 1;
  const canMoveDown = place < lastPlace;
  const moveUp = () =>
    canMoveUp ? move(-1) : showAlert(I18n.t('cantMoveMemberUp', { name }), I18n.t('memberIsFirstParticpant', { name }));
  const moveDown = () =>
    canMoveDown
      ? move(1)
      : showAlert(I18n.t('cantMoveMemberDown', { name }), I18n.t('memberIsLastParticpant', { name }));
  return (
    <View style={styles.arrows}>
      <TouchableIcon
        name="ic_arrow_up"
        label={I18n.t('moveUp', { name })}
        onPress={moveUp}
        containerStyle={{ backgroundColor: canMoveUp ? primary : darkTint }}
      />
      <TouchableIcon
        name="ic_arrow_down"
        label={I18n.t('moveDown', { name })}
        onPress={moveDown}
        containerStyle={{ backgroundColor: canMoveDown ? primary : darkTint }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** So far apart that no finger meets both. */
  arrows: { flexDirection: 'row', gap: 27, paddingHorizontal: 13 },
});
