import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { I18n } from '../../core/I18n';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { Icon } from '../../ui/icons/Icon';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { ParsedText, WEB_ADDRESS_RULE } from '../../ui/texts/ParsedText';
import { WideButton } from './WideButton';

/** The news of the release that the user has just got. */
export function WhatsNewScreen({ navigation, route }: ScreenProps<'WhatsNewScreen'>) {
  const { whatsNewArr, onClose } = route.params;
  const { width } = useWindowDimensions();

  // The start of the app waits for it, however the screen closes.
  const tellClosed = useEffectEvent(onClose);
  useEffect(() => () => tellClosed(), []);

  return (
    <SafeAreaScreenContainer>
      <Icon name="whats_new" width={width - 20} height={((width - 20) * 3) / 4} style={styles.picture} />
      <ScrollView style={styles.list}>
        {whatsNewArr.map((text, index) => (
          <ParsedText key={index} rules={[WEB_ADDRESS_RULE]} style={styles.item}>
            {`${index + 1}. ${text}`}
          </ParsedText>
        ))}
      </ScrollView>
      <WideButton label={I18n.t('close')} onPress={() => removeRoute(navigation, route.key)} />
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  list: { flex: 1, marginVertical: 10 },
  item: { paddingVertical: 5, paddingHorizontal: 15 },
});
