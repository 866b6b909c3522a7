import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { colors } from '../../../core/colorThemes';
import { ACCEPT_ALARM } from '../../../core/constants/alarm';
import { isNameIn } from '../../../core/guards';
import { I18n } from '../../../core/I18n';
import type { AnswerButton } from '../../../model/answers/standing';
import type { Dispatch } from '../../../state/store';
import { respondToAlarmNow } from '../../../sync/answers/respondNow';
import { CommonStyles } from '../../../ui/CommonStyles';
import { ActionButton } from '../../../ui/controls/ActionButton';
import { usePageFoot } from '../../../ui/frames/pageFoot';
import { ScreenFooter } from '../../../ui/frames/ScreenFooter';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import { switchOwnAlarm } from '../../../widgets/alarmRows/switchAlarm';
import { getFooterText } from './footer';
import { pressAnswer } from './pressAnswer';
import { pressSnooze } from './pressSnooze';
import type { ShownAlarm } from '../useShownAlarm';

type AnswerBarProps = ShownAlarm & { onClose: () => void };

/** What each button of the page does. */
export function useButtons({ alarm, standing, onClose }: AnswerBarProps) {
  const dispatch = useDispatch<Dispatch>();
  const navigation = useNavigation();
  const page = { alarm, standing, onClose };
  return (button: AnswerButton) => {
    switch (button) {
      case 'snooze':
        dispatch(pressSnooze(page, navigation));
        break;
      case 'enableAlarm':
        dispatch(switchOwnAlarm(alarm.id, true, navigation, onClose));
        break;
      case 'acceptAlarm':
        dispatch(respondToAlarmNow(alarm, ACCEPT_ALARM, navigation));
        break;
      case 'dismiss':
        onClose();
        break;
      default:
        dispatch(pressAnswer(button, page));
    }
  };
}

/** What the bar says below its only button. */
const notices = { enableAlarm: 'alarmCurrentlyDisabled', acceptAlarm: 'alarmCurrentlyRejected' } as const;
const hasNotice = isNameIn(notices);

/** The answers that can be given to the shown occurrence, and below them where it stands. */
export function AnswerBar(props: AnswerBarProps) {
  const { lightPrimary, outlineButtonBackgroundColor } = useColorTheme();
  const press = useButtons(props);
  const { answer, snoozedUntil, buttons, canUndo } = props.standing;
  const isGiven = (button: AnswerButton) => button === answer?.response || (button === 'snooze' && !!snoozedUntil);
  const footerText = getFooterText(props);
  const { bottom } = useSafeAreaInsets();
  const notice = buttons.find(hasNotice);
  return (
    <View {...usePageFoot()} style={{ backgroundColor: lightPrimary }}>
      <View style={CommonStyles.alarmDetailsButtons}>
        {buttons.map((button) => (
          <ActionButton
            key={button}
            label={I18n.t(button)}
            outline={!isGiven(button)}
            outlineBackgroundColor={outlineButtonBackgroundColor}
            onPress={() => press(button)}
          />
        ))}
      </View>
      {notice && <MyText style={styles.notice}>{I18n.t(notices[notice])}</MyText>}
      {footerText ? (
        <ScreenFooter
          footerText={footerText}
          footerLinkText={canUndo ? I18n.t('undo') : ''}
          onFooterLinkClick={() => press(answer?.response === 'Skip' ? 'Skip' : 'Done')}
        />
      ) : (
        <View style={{ height: bottom }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { color: colors.red, fontStyle: 'italic', textAlign: 'center', paddingBottom: 5 },
});
