import { ActivityIndicator, View } from 'react-native';
import { CommonStyles } from '../../ui/CommonStyles';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

/** Stands in place of what the backend has not answered yet. */
export function Waiting({ text }: { text: string }) {
  const { primary } = useColorTheme();
  return (
    <ScreenContainer>
      <View aria-live="polite" style={[CommonStyles.center, { gap: 15 }]}>
        <MyText style={{ textAlign: 'center' }}>{text}</MyText>
        <ActivityIndicator color={primary} />
      </View>
    </ScreenContainer>
  );
}
