import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { canCreateNewAlarm } from '../../sync/alarms/limit';
import { useBackKey } from '../../ui/backKey';
import { Touchable } from '../../ui/controls/Touchable';
import { keepsFocus, useFocusReturn } from '../../ui/focus';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { useIsStill } from '../../ui/motion';
import { navigate, pop, push } from '../../ui/navigation/stack';
import type { RouteParams } from '../../ui/routes/routeParams';
import { MediumText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

const TURNING = 150;

type NewAlarmFabProps = {
  /** Where the new alarm starts from: a category, or a day of the calendar. */
  passProps?: NonNullable<RouteParams['SelectAlarmTypeScreen']>;
  onFabStateChange?: (isExpanded: boolean) => void;
  /** Makes an alarm at once, without asking for its kind. */
  hideQuickAlarm?: boolean;
};

type ChoiceProps = { label: string; icon: IconName; onPress: () => void };

function Choice({ label, icon, onPress }: ChoiceProps) {
  const { textBackgroundColor, textColor, primary } = useColorTheme();
  return (
    <Touchable hitSlop={0} onPress={onPress} style={styles.choice}>
      <MediumText style={[styles.label, { color: textColor, backgroundColor: textBackgroundColor }]}>
        {label}
      </MediumText>
      <View style={[styles.choiceButton, { backgroundColor: primary }]}>
        <Icon name={icon} color={colors.white} />
      </View>
    </Touchable>
  );
}

/** The plus turns into a cross while the choices are open. */
function Plus({ isExpanded }: { isExpanded: boolean }) {
  const [turn] = useState(() => new Animated.Value(0));
  const duration = useIsStill() ? 0 : TURNING;
  useEffect(() => {
    Animated.timing(turn, { toValue: isExpanded ? 1 : 0, duration, useNativeDriver: false }).start();
  }, [turn, isExpanded, duration]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="ic_new" color={colors.white} />
    </Animated.View>
  );
}

/** The round button above a list of alarms. It lies over the whole screen, and so has to come last there. */
export function NewAlarmFab({ passProps, onFabStateChange, hideQuickAlarm = false }: NewAlarmFabProps) {
  const { primary, darkPrimary, fabBackground } = useColorTheme();
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const [isExpanded, setIsExpanded] = useState(false);
  const expand = (value: boolean) => {
    setIsExpanded(value);
    onFabStateChange?.(value);
  };
  const isInSight = useIsFocused(); // or the page above it would not hear the back key
  const close = () => expand(false);
  useBackKey(isExpanded && isInSight, close);
  useFocusReturn(isExpanded);

  const openIfAllowed = (open: () => void) => {
    if (dispatch(canCreateNewAlarm(navigation))) {
      open();
    }
  };
  const openNewAlarm = () => openIfAllowed(() => navigate(navigation, 'SelectAlarmTypeScreen', passProps));
  const openQuickAlarm = () =>
    openIfAllowed(() => push(navigation, 'QuickAlarmScreen', { onClose: () => pop(navigation), ...passProps }));
  const choose = (open: () => void) => () => {
    expand(false);
    open();
  };
  const toggle = () => {
    Keyboard.dismiss();
    expand(!isExpanded);
  };

  return (
    <View {...(isExpanded && keepsFocus(close))} style={styles.layer}>
      {isExpanded && (
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={close}
          style={[StyleSheet.absoluteFill, { backgroundColor: fabBackground }]}
        />
      )}
      <Touchable
        aria-label={I18n.t(isExpanded ? 'close' : 'newAlarm')}
        aria-expanded={hideQuickAlarm ? undefined : isExpanded}
        onPress={hideQuickAlarm ? openNewAlarm : toggle}
        style={[styles.button, { backgroundColor: isExpanded ? darkPrimary : primary }]}
      >
        <Plus isExpanded={isExpanded} />
      </Touchable>
      {isExpanded && (
        <View style={styles.choices}>
          <Choice label={I18n.t('newAlarm')} icon="ic_alarm" onPress={choose(openNewAlarm)} />
          <Choice label={I18n.t('quickAlarm')} icon="ic_quick_alarm" onPress={choose(openQuickAlarm)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  choices: { position: 'absolute', right: 24, bottom: 96, gap: 12, alignItems: 'flex-end' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { lineHeight: 30, paddingHorizontal: 10, borderRadius: 5, overflow: 'hidden' },
  choiceButton: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  button: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 58,
    height: 58,
    borderRadius: 29,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 3px 8px #0000004d',
  },
});
