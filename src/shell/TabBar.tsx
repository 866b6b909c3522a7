import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { colors } from '../core/colorThemes';
import { I18n } from '../core/I18n';
import type { TextKey } from '../i18n/en';
import { onKeyboardChange } from '../platform/keyboard';
import type { RootState } from '../state/rootReducer';
import { noticesCountSelector } from '../state/selectors/notices';
import { Touchable } from '../ui/controls/Touchable';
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

/** Where the bar is too narrow, labels up to this length stay whole and longer ones are cut. */
const SHORT_LABEL = 8;

function TabBarLabel({ label, isFocused }: { label: string; isFocused: boolean }) {
  const { darkTint } = useColorTheme();
  return (
    <MyText numberOfLines={1} style={{ fontSize: 12, color: darkTint, fontWeight: isFocused ? 'bold' : 'normal' }}>
      {label}
    </MyText>
  );
}

/** Each tab takes the width that its label needs, so that long words of other languages fit too. */
export function TabBar({ state, navigation }: BottomTabBarProps) {
  const { tabBarBackgroundColor, primary } = useColorTheme();
  const { bottom } = useSafeAreaInsets();
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  useEffect(() => onKeyboardChange(setIsKeyboardShown), []);
  if (isKeyboardShown) {
    return null;
  }

  const press = (key: string, name: string, isFocused: boolean) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isFocused && !defaultPrevented) {
      navigation.navigate(name);
    }
  };

  return (
    <View role="tablist" style={[styles.bar, { backgroundColor: tabBarBackgroundColor, paddingBottom: bottom }]}>
      {state.routes.map(({ key, name }, index) => {
        const { icon, label, countSelector } = tabs[name as keyof TabParams];
        const isFocused = state.index === index;
        const text = I18n.t(label);
        return (
          <Touchable
            key={key}
            role="tab"
            aria-selected={isFocused}
            onPress={() => press(key, name, isFocused)}
            style={[styles.tab, { flexShrink: text.length > SHORT_LABEL ? 1 : 0 }]}
          >
            {isFocused && <View style={[styles.marker, { backgroundColor: primary }]} />}
            <View style={styles.icon}>
              <Icon name={icon} color={isFocused ? primary : UNFOCUSED} />
              {countSelector && <Badge countSelector={countSelector} />}
            </View>
            <TabBarLabel label={text} isFocused={isFocused} />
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
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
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
