import { StyleSheet, useWindowDimensions } from 'react-native';
import { I18n } from '../../core/I18n';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { Icon } from '../../ui/icons/Icon';
import type { ScreenProps } from '../../ui/navigation/stack';
import { updateApp } from '../../ui/phone/appStore';
import { MyText } from '../../ui/texts/MyText';
import { WideButton } from './WideButton';
import { useNoWayBack } from './useNoWayBack';

/** The end of the road for a version that the backend no longer works with. */
export function UpdateNowScreen({ navigation }: ScreenProps<'UpdateNowScreen'>) {
  const { width } = useWindowDimensions();
  useNoWayBack(navigation);
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <Icon name="update_now" width={width} style={styles.picture} />
      <MyText style={styles.text}>{I18n.t('updateUnsupportedVersion')}</MyText>
      <WideButton label={I18n.t('update')} onPress={() => updateApp()} />
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1 },
  text: { textAlign: 'center', padding: 20 },
});
