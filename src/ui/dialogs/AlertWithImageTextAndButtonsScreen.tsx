import { ScrollView, StyleSheet, View } from 'react-native';
import { GlobalConfig } from '../../core/GlobalConfig';
import { ActionButton } from '../controls/ActionButton';
import { OverlayPanel } from '../frames/OverlayPanel';
import { Icon } from '../icons/Icon';
import { pop, type ScreenProps } from '../navigation/stack';
import { BigText } from '../texts/MyText';
import { ParsedText, WEB_ADDRESS_RULE } from '../texts/ParsedText';
import { useColorTheme } from '../theme';

/** A notice with a picture, links or more than a dialog holds. Each button closes it itself. */
export function AlertWithImageTextAndButtonsScreen({
  navigation,
  route,
}: ScreenProps<'AlertWithImageTextAndButtonsScreen'>) {
  const { title, titleStyle, imageSource, imageStyle, message, isPlainText, textStyle } = route.params;
  const { buttons = [], buttonLabelStyle, alignButtonsHorizontally } = route.params;
  const { primary, textBackgroundColor } = useColorTheme();
  return (
    <OverlayPanel label={title || message} onEscape={() => pop(navigation)}>
      {!!title && <BigText style={[styles.title, titleStyle]}>{title}</BigText>}
      {imageSource && <Icon name={imageSource} {...(imageStyle ?? { size: 100 })} style={styles.picture} />}
      {!!message && (
        <ScrollView style={styles.scroll}>
          <ParsedText rules={isPlainText ? [] : [WEB_ADDRESS_RULE]} style={[styles.message, textStyle]}>
            {message}
          </ParsedText>
        </ScrollView>
      )}
      <View style={[styles.buttons, alignButtonsHorizontally && styles.buttonsInRow]}>
        {[buttons].flat().map(({ text, onPress }, place) => (
          <ActionButton
            key={place}
            label={text}
            outline={false}
            color={textBackgroundColor}
            labelStyle={[{ color: primary }, buttonLabelStyle]}
            containerStyle={styles.button}
            onPress={() => GlobalConfig.store && onPress(GlobalConfig.store.dispatch, navigation)}
          />
        ))}
      </View>
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  title: { alignSelf: 'stretch', padding: 10 },
  picture: { margin: 10 },
  scroll: { flexGrow: 0, alignSelf: 'stretch' },
  message: { padding: 10, fontSize: 16 },
  buttons: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  buttonsInRow: { flexDirection: 'row' },
  button: { paddingHorizontal: 10, paddingBottom: 10 },
});
