import { I18n } from '../../core/I18n';
import { Icon } from '../icons/Icon';
import { useColorTheme } from '../theme';
import { Touchable } from './Touchable';

type InfoButtonProps = { label: string; onPress: () => void };

/** Explains what stands before it. */
export function InfoButton({ label, onPress }: InfoButtonProps) {
  const { darkTint } = useColorTheme();
  return (
    <Touchable aria-label={`${label}: ${I18n.t('info')}`} onPress={onPress}>
      <Icon name="ic_about" size={20} color={darkTint} />
    </Touchable>
  );
}
