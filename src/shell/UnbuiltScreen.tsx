import { useNavigation, useRoute } from '@react-navigation/native';
import { CommonStyles } from '../ui/CommonStyles';
import { ActionButton } from '../ui/controls/ActionButton';
import { ScreenContainer } from '../ui/frames/ScreenContainer';
import { pop } from '../ui/navigation/stack';
import type { RouteName, TabParams } from '../ui/routes/routeParams';
import { routes } from '../ui/routes/routes';
import { LabelText } from '../ui/texts/MyText';

/** Stands where a screen will be. */
export function UnbuiltScreen() {
  const { name } = useRoute<{ key: string; name: RouteName | keyof TabParams }>();
  const navigation = useNavigation();
  const hasHeader = !(name in routes) || routes[name as RouteName].hasHeader !== false;
  return (
    <ScreenContainer style={[CommonStyles.center, { gap: 10 }]}>
      <LabelText>{name}</LabelText>
      {!hasHeader && <ActionButton label="Close" onPress={() => pop(navigation)} />}
    </ScreenContainer>
  );
}
