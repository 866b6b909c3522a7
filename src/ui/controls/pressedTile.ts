import { phone } from '../../core/phone';
import { useColorTheme } from '../theme';

/** On iPhones the ground of a tile or row takes this colour while it is pressed. Elsewhere the whole tile fades. */
export function usePressedTile(): string | undefined {
  const { lightTint } = useColorTheme();
  return phone.os === 'ios' ? lightTint : undefined;
}
