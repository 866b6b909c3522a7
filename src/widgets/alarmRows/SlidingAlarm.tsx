import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import isEqual from 'react-fast-compare';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { colors } from '../../core/colorThemes';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { SlidingRow } from '../../ui/lists/SlidingRow';
import { MyText } from '../../ui/texts/MyText';
import { getMenuEntries, type ShownAlarm } from '../rowMenu/menuEntries';
import { actOnAlarm, showRowActions } from '../rowMenu/openRowMenu';
import { chooseRowButtons, rowButtons, type RowButtonId } from '../rowMenu/rowButtons';

/** Three buttons of 75 points. */
const PANEL_WIDTH = 225;

type ButtonsProps = { shown: ShownAlarm; onPress: (button: RowButtonId) => void };

function Buttons({ shown, onPress }: ButtonsProps) {
  const buttons = useSelector((state: RootState) => chooseRowButtons(getMenuEntries(shown, state)), isEqual);
  return (
    <View style={styles.strip}>
      {buttons.map((button) => {
        const { text, icon, color } = rowButtons[button];
        return (
          <Touchable
            key={button}
            aria-label={I18n.t(text)}
            hitSlop={0}
            onPress={() => onPress(button)}
            style={[styles.button, { backgroundColor: color }]}
          >
            <Icon name={icon} size={32} color={colors.white} style={styles.icon} />
            {button !== 'more' && (
              <MyText numberOfLines={1} maxFontSizeMultiplier={1} style={styles.label}>
                {I18n.t(text)}
              </MyText>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

type SlidingAlarmProps = ShownAlarm & { children: ReactNode };

/** The row of an alarm on an iPhone: slid to the left, it uncovers what is done most. A long press offers all. */
export function SlidingAlarm({ alarm, occurrence, children }: SlidingAlarmProps) {
  const shown = { alarm, occurrence };
  const { getState } = useStore<RootState>();
  const dispatch = useDispatch<Dispatch>();
  const navigation = useNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    if (!isOpen) {
      void logEvent(UserAnalyticsEvents.VIEW_ALARM_QUICK_ACTIONS);
    }
  };
  const act = (button: RowButtonId) => {
    setIsOpen(false);
    dispatch(button === 'more' ? showRowActions(shown, navigation) : actOnAlarm(button, shown, navigation));
  };
  return (
    <SlidingRow
      panel={<Buttons shown={shown} onPress={act} />}
      panelWidth={PANEL_WIDTH}
      canSlide={() => getMenuEntries(shown, getState()).length > 0}
      isOpen={isOpen}
      onOpen={open}
      onClose={() => setIsOpen(false)}
    >
      {children}
    </SlidingRow>
  );
}

const styles = StyleSheet.create({
  strip: { flex: 1, flexDirection: 'row', marginVertical: 5, marginRight: 10 },
  /** All of one width, unless a language has long words. */
  button: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: 5, borderRadius: 10 },
  icon: { marginHorizontal: 14 },
  label: { color: colors.white, fontSize: 14, fontWeight: '700' },
});
