import {
  BaseNavigationContainer,
  createNavigatorFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/core';
import { act, createElement, type ReactNode } from 'react';
import { createRoot } from 'test-renderer';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  goBack,
  navigate,
  openOnTop,
  pop,
  popBy,
  popToRoot,
  push,
  removeRoute,
  resetNavigation,
  type NavigationHandle,
} from './stack';

// The part that needs no phone: actions, routers and the container that passes actions from tabs to the stack.
vi.mock('@react-navigation/native', () => import('@react-navigation/core'));

type Children = { children: ReactNode };

const Stack = createNavigatorFactory(function StackNavigator({ children }: Children) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children });
  const screens = state.routes.map(({ key }) => descriptors[key]?.render());
  return createElement(NavigationContent, null, ...screens);
})();

const Tab = createNavigatorFactory(function TabNavigator({ children }: Children) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, { children });
  const screens = state.routes.map(({ key }) => descriptors[key]?.render());
  return createElement(NavigationContent, null, ...screens);
})();

type Handle = NavigationHandle & { getState(): StackNavigationState<ParamListBase> };

/** The handle that the screen drawn last under each name was given. */
const handles = new Map<string, Handle>();

function getHandle(name: string): Handle {
  const handle = handles.get(name);
  if (!handle) {
    throw new Error(`${name} is not open`);
  }
  return handle;
}

function Screen({ navigation, route }: { navigation: Handle; route: { name: string } }) {
  handles.set(route.name, navigation);
  return null;
}

const drawTab = (name: string) => createElement(Tab.Screen, { key: name, name, component: Screen });

function HomeTabs(props: Parameters<typeof Screen>[0]) {
  Screen(props);
  return createElement(Tab.Navigator, null, ['AlarmListScreen', 'ChecklistScreen'].map(drawTab));
}

const names = [
  'HomeTabs',
  'AlarmDetailsScreen',
  'ChecklistScreen',
  'CalendarViewListScreen',
  'QuickAlarmScreen',
  'InitialStartupScreen',
];

const drawRoute = (name: string) =>
  createElement(Stack.Screen, { key: name, name, component: name === 'HomeTabs' ? HomeTabs : Screen });

/** The stack from its root, each route with the id that it was opened with. */
function getStack(): string[] {
  const root = handles.get('HomeTabs') ?? getHandle('InitialStartupScreen');
  return root.getState().routes.map(({ name, params }) => [name, ...Object.values(params ?? {}).slice(0, 1)].join(' '));
}

beforeEach(async () => {
  handles.clear();
  const stack = createElement(Stack.Navigator, null, names.map(drawRoute));
  await act(async () => createRoot().render(createElement(BaseNavigationContainer, null, stack)));
});

const details = (alarmId: string) => ({ alarmId });
const pushAlarm = (alarmId: string) => push(getHandle('AlarmListScreen'), 'AlarmDetailsScreen', details(alarmId));

// Every step is asked for by a tab or by a screen that others cover: who asks makes no difference.
test.each<[what: string, step: () => void, left: string[]]>([
  [
    'push adds a route that is there already',
    () => pushAlarm('a'),
    ['AlarmDetailsScreen a', 'ChecklistScreen c', 'AlarmDetailsScreen a'],
  ],
  [
    'navigate returns to it with its new parameters',
    () => navigate(getHandle('AlarmListScreen'), 'AlarmDetailsScreen', details('b')),
    ['AlarmDetailsScreen b'],
  ],
  [
    'navigate adds a route that is not there',
    () => navigate(getHandle('AlarmListScreen'), 'CalendarViewListScreen'),
    ['AlarmDetailsScreen a', 'ChecklistScreen c', 'CalendarViewListScreen'],
  ],
  ['pop removes the top', () => pop(getHandle('AlarmDetailsScreen')), ['AlarmDetailsScreen a']],
  ['popBy removes several', () => popBy(getHandle('AlarmListScreen'), 2), []],
  ['popToRoot leaves the first', () => popToRoot(getHandle('AlarmListScreen')), []],
  ['goBack', () => goBack(getHandle('AlarmDetailsScreen')), ['AlarmDetailsScreen a']],
])('%s', async (_what, step, left) => {
  await act(async () => pushAlarm('a'));
  // A tab has the same name: only a push reaches the route.
  await act(async () => push(getHandle('AlarmListScreen'), 'ChecklistScreen', { checklistId: 'c', isNew: false }));
  await act(async () => step());
  expect(getStack()).toEqual(['HomeTabs', ...left]);
});

test('a tab can replace the whole stack', async () => {
  await act(async () => pushAlarm('a'));
  await act(async () => resetNavigation(getHandle('AlarmListScreen'), [{ name: 'InitialStartupScreen' }], 0));
  handles.delete('HomeTabs');
  expect(getStack()).toEqual(['InitialStartupScreen']);
});

test('a page that closes late removes itself, not the alarm that rings above it', async () => {
  await act(async () => push(getHandle('AlarmListScreen'), 'CalendarViewListScreen'));
  const page = getHandle('CalendarViewListScreen');
  const { key } = page.getState().routes[1] ?? { key: '' };
  await act(async () => pushAlarm('ringing'));
  await act(async () => removeRoute(page, key));
  await act(async () => removeRoute(page, key));
  expect(getStack()).toEqual(['HomeTabs', 'AlarmDetailsScreen ringing']);
});

test('what came from outside closes only itself, also under another page and at a second try', async () => {
  await act(async () => pushAlarm('edited'));
  let close = () => {};
  await act(async () =>
    openOnTop(getHandle('HomeTabs'), 'QuickAlarmScreen', (onClose) => {
      close = onClose;
      return { onClose };
    }),
  );
  await act(async () => pushAlarm('ringing'));
  await act(async () => close());
  await act(async () => close());
  expect(getStack()).toEqual(['HomeTabs', 'AlarmDetailsScreen edited', 'AlarmDetailsScreen ringing']);
});
