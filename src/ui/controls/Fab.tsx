import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import { onKeyboardChange } from '../../platform/window/keyboard';
import { useBackKey } from '../backKey';
import { keepsFocus, useFocusReturn } from '../focus';
import { usePageFoot } from '../frames/pageFoot';
import { Icon, type IconName } from '../icons/Icon';
import { useIsStill } from '../motion';
import { MediumText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { Touchable } from './Touchable';

const TURNING = 150;

export type FabChoice = { label: string; icon: IconName; onPress: () => void };

type FabProps = {
  /** What the button is for, as long as its choices are closed. */
  label: string;
  /** One choice runs at once, without opening anything. */
  choices: readonly FabChoice[];
  onFabStateChange?: (isExpanded: boolean) => void;
};

function Choice({ label, icon, onPress }: FabChoice) {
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

/** The round button above a list. It lies over the whole screen, and so has to come last there. */
export function Fab({ label, choices, onFabStateChange }: FabProps) {
  const { primary, darkPrimary, fabBackground } = useColorTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const expand = (value: boolean) => {
    setIsExpanded(value);
    onFabStateChange?.(value);
  };
  const isInSight = useIsFocused(); // or the page above it would not hear the back key
  const close = () => expand(false);
  useBackKey(isExpanded && isInSight, close);
  useFocusReturn(isExpanded);
  const closeForKeyboard = useEffectEvent((isShown: boolean) => isShown && close());
  useEffect(() => (isExpanded ? onKeyboardChange(closeForKeyboard) : undefined), [isExpanded]);

  // Where there are no tabs below, the phone's own keys lie over the page.
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined;
  const { bottom } = useSafeAreaInsets();
  const inset = isAboveTabs ? 0 : bottom;

  const buttonFoot = usePageFoot();
  const choicesFoot = usePageFoot();

  const [only] = choices.length === 1 ? choices : [];
  const toggle = () => {
    Keyboard.dismiss();
    expand(!isExpanded);
  };
  const choose = (open: () => void) => () => {
    expand(false);
    open();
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
        {...buttonFoot}
        aria-label={isExpanded ? I18n.t('close') : label}
        aria-expanded={only ? undefined : isExpanded}
        onPress={only?.onPress ?? toggle}
        style={[styles.button, { bottom: 20 + inset, backgroundColor: isExpanded ? darkPrimary : primary }]}
      >
        <Plus isExpanded={isExpanded} />
      </Touchable>
      {isExpanded && (
        <View {...choicesFoot} style={[styles.choices, { bottom: 96 + inset }]}>
          {choices.map((choice, place) => (
            <Choice key={place} {...choice} onPress={choose(choice.onPress)} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  choices: { position: 'absolute', right: 24, gap: 12, alignItems: 'flex-end' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { lineHeight: 30, paddingHorizontal: 10, borderRadius: 5, overflow: 'hidden' },
  choiceButton: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  button: {
    position: 'absolute',
    right: 20,
    width: 58,
    height: 58,
    borderRadius: 29,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 3px 8px #0000004d',
  },
});
