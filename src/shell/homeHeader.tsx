import { StyleSheet, View } from 'react-native';
import { APP_NAME } from '../core/constants/options';
import { GlobalConfig, type AppEvents } from '../core/GlobalConfig';
import { I18n } from '../core/I18n';
import { HeaderButton } from '../ui/controls/HeaderButton';
import type { IconName } from '../ui/icons/Icon';
import type { TabParams } from '../ui/routes/routeParams';

export type TabName = keyof TabParams;

type ButtonEvent = {
  [Name in keyof AppEvents]: AppEvents[Name] extends [] ? Name : never;
}[keyof AppEvents];

type HomeButton = { icon: IconName; event: ButtonEvent; label: string };

const find = (event: ButtonEvent): HomeButton => ({ icon: 'ic_find', event, label: I18n.t('search') });
const more = (event: ButtonEvent): HomeButton => ({ icon: 'ic_more_vert', event, label: I18n.t('more') });

/** The buttons do not act themselves: the screen of the tab hears their events. */
const buttons: Partial<Record<TabName, HomeButton[]>> = {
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
export function getHeaderRightButtons(tab: TabName, mobileNumber?: string): HomeButton[] {
  return tab === 'ContactListScreen' && !mobileNumber ? [] : (buttons[tab] ?? []);
}

export function HeaderButtons({ tab, mobileNumber }: { tab: TabName; mobileNumber?: string }) {
  return (
    <View style={styles.row}>
      {getHeaderRightButtons(tab, mobileNumber).map(({ icon, event, label }) => (
        <HeaderButton key={event} label={label} icon={icon} onPress={() => GlobalConfig.eventEmitter.emit(event)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
