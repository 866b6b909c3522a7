import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, useNavigationState } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { ChecklistTabScreen } from '../screens/checklists/ChecklistTabScreen';
import { AlarmListScreen } from '../screens/lists/AlarmListScreen';
import { NotificationsScreen } from '../screens/notices/NotificationsScreen';
import { ContactListScreen } from '../screens/people/ContactListScreen';
import { SettingsScreen } from '../screens/settings/SettingsScreen';
import type { RootState } from '../state/rootReducer';
import { Main } from '../ui/frames/Main';
import type { ScreenProps } from '../ui/navigation/stack';
import type { TabParams } from '../ui/routes/routeParams';
import { HeaderTitle } from '../ui/texts/HeaderTitle';
import { getHeaderTitle, HeaderButtons, type TabName } from './homeHeader';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<TabParams, 'HomeTabs'>();

/** Where a signed-in user lives. The header bar above the tabs is the stack's. */
export function HomeTabs({ navigation, route }: ScreenProps<'HomeTabs'>) {
  const mobileNumber = useSelector(({ userInfo }: RootState) => userInfo.mobileNumber);
  // Asked of the stack: the route that a screen is given stays the same when its tabs change.
  const focused = useNavigationState(({ routes }) =>
    getFocusedRouteNameFromRoute(routes.find(({ key }) => key === route.key) ?? route),
  );
  const tab = (focused ?? 'AlarmListScreen') as TabName;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderTitle title={getHeaderTitle(tab)} />,
      headerRight: () => <HeaderButtons tab={tab} mobileNumber={mobileNumber} />,
    });
  }, [navigation, tab, mobileNumber]);

  return (
    <Tab.Navigator
      id="HomeTabs"
      tabBar={(props) => <TabBar {...props} />}
      screenLayout={({ children }) => <Main>{children}</Main>}
      screenOptions={{ headerShown: false }}
    >
      <Tab.Screen name="AlarmListScreen" component={AlarmListScreen} />
      <Tab.Screen name="ChecklistScreen" component={ChecklistTabScreen} />
      <Tab.Screen name="ContactListScreen" component={ContactListScreen} />
      <Tab.Screen name="NotificationsScreen" component={NotificationsScreen} />
      <Tab.Screen name="SettingsScreen" component={SettingsScreen} />
    </Tab.Navigator>
  );
}
