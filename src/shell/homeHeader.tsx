import { StyleSheet, View } from 'react-native';
import { colors } from '../core/colorThemes';
import { APP_NAME } from '../core/constants/options';
import { GlobalConfig, type AppEvents } from '../core/GlobalConfig';
import { I18n } from '../core/I18n';
import { Touchable } from '../ui/controls/Touchable';
import { Icon, type IconName } from '../ui/icons/Icon';
import type { TabParams } from '../ui/routes/routeParams';

export type TabName = keyof TabParams;

type ButtonEvent = {
  [Name in keyof AppEvents]: AppEvents[Name] extends [] ? Name : never;
}[keyof AppEvents];

type HeaderButton = { icon: IconName; event: ButtonEvent; label: string };

const find = (event: ButtonEvent): HeaderButton => ({ icon: 'ic_find', event, label: I18n.t('search') });
const more = (event: ButtonEvent): HeaderButton => ({ icon: 'ic_more_vert', event, label: I18n.t('more') });

/** The buttons do not act themselves: the screen of the tab hears their events. */
const buttons: Partial<Record<TabName, HeaderButton[]>> = {
  AlarmListScreen: [
    { icon: 'ic_date', event: 'showCalendarView', label: I18n.t('calendarView') },
    find('toggleAlarmListSearchBar'),
    more('showAlarmListMoreOptions'),
  ],
  ChecklistScreen: [
    { icon: 'ic_add', event: 'createNewChecklist', label: I18n.t('createNewChecklist') },
    more('showChecklistMoreOptions'),
  ],
  ContactListScreen: [
    find('toggleContactListSearchBar'),
    { icon: 'ic_refresh', event: 'refreshContactList', label: I18n.t('refresh') },
  ],
};

/** The title above the tabs. */
export function getHeaderTitle(tab: TabName): string {
  switch (tab) {
    case 'AlarmListScreen':
      return APP_NAME;
    case 'ChecklistScreen':
      return I18n.t('checklists');
    case 'ContactListScreen':
      return I18n.t('contacts');
    case 'NotificationsScreen':
      return I18n.t('notificationsTab');
    case 'SettingsScreen':
      return I18n.t('settings');
  }
}

/** Contacts are found by phone number, so nobody without one can look for them. */
export function getHeaderRightButtons(tab: TabName, mobileNumber?: string): HeaderButton[] {
  return tab === 'ContactListScreen' && !mobileNumber ? [] : (buttons[tab] ?? []);
}

export function HeaderButtons({ tab, mobileNumber }: { tab: TabName; mobileNumber?: string }) {
  return (
    <View style={styles.row}>
      {getHeaderRightButtons(tab, mobileNumber).map(({ icon, event, label }) => (
        <Touchable
          key={event}
          aria-label={label}
          style={styles.button}
          onPress={() => GlobalConfig.eventEmitter.emit(event)}
        >
          <Icon name={icon} color={colors.white} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
