import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { colors } from '../core/colorThemes';
import { I18n } from '../core/I18n';
import { MAX_FONT_SCALE } from '../core/phone';
import type { TextKey } from '../i18n/en';
import { onKeyboardChange } from '../platform/window/keyboard';
import type { RootState } from '../state/rootReducer';
import { noticesCountSelector } from '../state/selectors/notices';
import { Touchable } from '../ui/controls/Touchable';
import { usePageFoot } from '../ui/frames/pageFoot';
import { Icon, type IconName } from '../ui/icons/Icon';
import type { TabParams } from '../ui/routes/routeParams';
import { MyText } from '../ui/texts/MyText';
import { useColorTheme } from '../ui/theme';

type Look = {
  icon: IconName;
  label: TextKey;
  /** Stands on the icon unless it is none. */
  countSelector?: (state: RootState) => number;
};

const tabs: Record<keyof TabParams, Look> = {
  AlarmListScreen: { icon: 'ic_alarm', label: 'alarms' },
  ChecklistScreen: { icon: 'ic_checklist', label: 'checklists' },
  ContactListScreen: { icon: 'ic_group', label: 'contacts' },
  NotificationsScreen: { icon: 'ic_notification', label: 'notificationsTab', countSelector: noticesCountSelector },
  SettingsScreen: { icon: 'ic_settings', label: 'settings' },
};

const UNFOCUSED = '#8e8e93';

const FONT_SIZE = 12;
const PADDING = 2;

/** In heights of a letter. Signs of Chinese, Japanese and Korean are square. */
const estimateWidth = (text: string): number =>
  [...text].reduce((width, sign) => width + (sign > '\u2e7f' ? 1 : 0.57), 0);

type TabBarLabelProps = {
  label: string;
  isFocused: boolean;
  /** The largest font with which all labels fit. */
  largest: number;
};

function TabBarLabel({ label, isFocused, largest }: TabBarLabelProps) {
  const { darkTint } = useColorTheme();
  return (
    <MyText
      numberOfLines={1}
      maxFontSizeMultiplier={Math.min(MAX_FONT_SCALE, Math.max(1, largest / FONT_SIZE))}
      style={{ fontSize: Math.min(FONT_SIZE, largest), color: darkTint, fontWeight: isFocused ? 'bold' : 'normal' }}
    >
      {label}
    </MyText>
  );
}

/** Each tab takes the width that its label needs, so that long words of other languages fit too. */
export function TabBar({ state, navigation }: BottomTabBarProps) {
  const { tabBarBackgroundColor, primary } = useColorTheme();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const foot = usePageFoot();
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  useEffect(() => onKeyboardChange(setIsKeyboardShown), []);
  if (isKeyboardShown) {
    return null;
  }

  const looks = state.routes.map(({ name }) => tabs[name as keyof TabParams]);
  const largest =
    (width - looks.length * 2 * PADDING) / estimateWidth(looks.map(({ label }) => I18n.t(label)).join(''));

  const press = (key: string, name: string, isFocused: boolean) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isFocused && !defaultPrevented) {
      navigation.navigate(name);
    }
  };

  return (
    <View
      {...foot}
      role="tablist"
      style={[styles.bar, { backgroundColor: tabBarBackgroundColor, paddingBottom: bottom }]}
    >
      {state.routes.map(({ key, name }, index) => {
        const { icon, label, countSelector } = tabs[name as keyof TabParams];
        const isFocused = state.index === index;
        return (
          <Touchable
            key={key}
            role="tab"
            aria-selected={isFocused}
            onPress={() => press(key, name, isFocused)}
            style={styles.tab}
          >
            {isFocused && <View style={[styles.marker, { backgroundColor: primary }]} />}
            <View style={styles.icon}>
              <Icon name={icon} color={isFocused ? primary : UNFOCUSED} />
              {countSelector && <Badge countSelector={countSelector} />}
            </View>
            <TabBarLabel label={I18n.t(label)} isFocused={isFocused} largest={largest} />
          </Touchable>
        );
      })}
    </View>
  );
}

function Badge({ countSelector }: { countSelector: (state: RootState) => number }) {
  const count = useSelector(countSelector);
  if (count === 0) {
    return null;
  }
  return (
    <View style={[styles.badge, { backgroundColor: colors.red }]}>
      <MyText maxFontSizeMultiplier={1} style={{ fontSize: 12, color: colors.white }}>
        {count}
      </MyText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: PADDING,
  },
  marker: { position: 'absolute', top: 0, width: 32, height: 3, borderBottomLeftRadius: 3, borderBottomRightRadius: 3 },
  icon: { marginTop: 5, marginBottom: 3 },
  badge: {
    position: 'absolute',
    top: -3,
    left: 14,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
  },
});
