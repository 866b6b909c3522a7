import { useRoute } from '@react-navigation/native';
import { CommonStyles } from '../ui/CommonStyles';
import { ScreenContainer } from '../ui/frames/ScreenContainer';
import { LabelText } from '../ui/texts/MyText';

/** Stands where a screen will be. */
export function UnbuiltScreen() {
  const { name } = useRoute();
  return (
    <ScreenContainer style={CommonStyles.center}>
      <LabelText>{name}</LabelText>
    </ScreenContainer>
  );
}
