import { useLayoutEffect } from 'react';
import { ENABLING_FOCUS_INSTRUCTIONS, SETTING_FOCUS_INSTRUCTIONS } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import type { ScreenProps } from '../../ui/navigation/stack';
import { HeaderTitle } from '../../ui/texts/HeaderTitle';
import { MyText } from '../../ui/texts/MyText';
import { ParsedText, WEB_ADDRESS_RULE } from '../../ui/texts/ParsedText';
import { helpStyles } from './helpStyles';
import { Steps } from './Steps';

/** How alarms ring although a Focus keeps the iPhone silent. */
export function IosFocusModeInstructionsScreen({ navigation, route }: ScreenProps<'IosFocusModeInstructionsScreen'>) {
  const { screenName } = route.params;
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={screenName} /> });
  }, [navigation, screenName]);

  return (
    <TilePage>
      <Tile style={helpStyles.tile}>
        <MyText>{I18n.t('iosFocusModePara1')}</MyText>
      </Tile>
      <Tile style={helpStyles.tile}>
        <Steps title={I18n.t('settingFocus')} steps={SETTING_FOCUS_INSTRUCTIONS} />
      </Tile>
      <Tile style={helpStyles.tile}>
        <Steps title={I18n.t('enablingFocus')} steps={ENABLING_FOCUS_INSTRUCTIONS} />
      </Tile>
      <Tile style={helpStyles.tile}>
        <ParsedText rules={[WEB_ADDRESS_RULE]}>
          {I18n.t('iosFocusModePara2', { website: phone.build.website })}
        </ParsedText>
        <MyText>{I18n.t('settingFocusFootNotes')}</MyText>
      </Tile>
    </TilePage>
  );
}
