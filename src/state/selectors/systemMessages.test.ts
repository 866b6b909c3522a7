import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../../core/phone.ts';
import type { SystemAlert } from '../../model/records/systemAlert.ts';
import { createTestAlarm } from '../../model/testing/alarms.ts';
import { setWorld } from '../../model/testing/world.ts';
import { updateAlarms } from '../actions/alarms.ts';
import { setConnectionStatus } from '../actions/appState.ts';
import { addSystemAlerts } from '../actions/userInfo.ts';
import { addHiddenSystemMessage, removeSystemMessage } from '../actions/userSettings.ts';
import { initialState, rootReducer, type RootState } from '../rootReducer.ts';
import { Selectors } from '../Selectors.ts';

const { os } = phone;
beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => {
  vi.restoreAllMocks();
  phone.os = os;
});

type Changes = { [Slice in 'appState' | 'userInfo' | 'userSettings']?: Partial<RootState[Slice]> };

/** A registered user whose phone lets alarms ring, but for these changes. */
const createState = ({ appState, userInfo, userSettings }: Changes = {}): RootState => ({
  ...initialState,
  appState: { ...initialState.appState, criticalAlertsEnabled: true, ...appState },
  userInfo: { ...initialState.userInfo, mobileNumber: '1', formattedMobileNumberWithCC: '+49 1', ...userInfo },
  userSettings: { ...initialState.userSettings, ...userSettings },
});

/** The first line of each message, and its buttons. */
const read = (state: RootState): string[] =>
  Selectors.systemMessagesSelector(state).map(({ text, buttons }) =>
    [text.split('\n', 1)[0], ...buttons.map(({ name }) => name)].join(' | '),
  );

const button = (buttonName: string) => ({ buttonName });
const advice = { title: 'Title', instructions: 'Steps', isAlreadyDone: false };
const advise = (changes: object): Changes => ({
  userSettings: { additionalSetupInstructions: { ...advice, ...changes } },
});
const alarms = Array.from({ length: 5 }, (_, index) => createTestAlarm({ id: `${index}`, status: false }));
const withInactive = (state: RootState) => rootReducer(state, updateAlarms(alarms));

const notAllowed = { notificationsEnabled: false };
const noPopup = { alarmNotificationChannelPopupEnabled: false, alarmLockScreenNotificationEnabled: false };
const popup = [
  'Alarm notifications will not pop up on the screen.  | Enable',
  'Alarm notifications will not show on the lock screen.  | Enable',
];
const newer = 'A new version of the app is available. | Later | Update';
const downloaded = 'Latest app update has been downloaded and is ready to be installed. | Install';
const contacts = "Quorel doesn't have permission to access your phone contacts. | Later | Dismiss | Allow Access";
const used = (count: string) =>
  `iOS allows an app to schedule upto 64 notifications. You have used up ${count} of those notifications.`;

/** `onIos` where it differs. */
test.each<[name: string, changes: Changes, onAndroid: string[], onIos?: string[]]>([
  ['nothing to say', {}, []],
  ['advice', advise({}), ['Title. | Dismiss']],
  ['advice with an empty list of buttons', advise({ actions: { buttons: [] } }), ['Title. | Done']],
  [
    'advice with more buttons than fit',
    advise({ actions: { buttons: ['A', 'B', 'C'].map(button) } }),
    ['Title. | Done | A | B'],
  ],
  ['advice that was followed', advise({ isAlreadyDone: true }), []],
  ['advice without steps', advise({ instructions: '' }), []],
  [
    'no notifications, which is why none pops up',
    { appState: { ...notAllowed, ...noPopup } },
    ['Quorel needs your permission to show notifications when alarms ring. | Enable'],
    ["Alarms will not ring because Quorel doesn't have permission to show notifications. | Enable"],
  ],
  ['notifications that do not pop up', { appState: noPopup }, popup],
  [
    'no critical alerts',
    { appState: { criticalAlertsEnabled: false } },
    [],
    ['Critical Alerts are disabled. Alarms will not ring when your phone is muted. | Enable Critical Alerts'],
  ],
  [
    'no critical alerts, which the user does not want',
    { appState: { criticalAlertsEnabled: false }, userSettings: { criticalAlerts: false } },
    [],
  ],
  [
    'nothing in the background, and not to the minute',
    { appState: { batteryOptimizationDisabled: false, scheduleExactAlarmsEnabled: false } },
    [
      'Quorel needs to run in the background for alarms to ring reliably. | Allow',
      'Quorel needs your permission to schedule alarms at the exact time. | Allow',
    ],
  ],
  [
    'no number, with which contacts would be found',
    {
      userInfo: { mobileNumber: '', formattedMobileNumberWithCC: '' },
      appState: { contactsPermissionStatus: 'denied' },
    },
    ['Your alarms are not backed up. | Later | Dismiss | Register Now'],
  ],
  ['no contacts', { appState: { contactsPermissionStatus: 'blocked' } }, [contacts]],
  [
    'no refresh in the background',
    { appState: { backgroundAppRefreshEnabled: false } },
    ["Alarms may not ring because Quorel doesn't have permission to perform background app refresh. | Later | Enable"],
  ],
  ['a newer release', { appState: { latestRelease: '99.0.0' } }, [newer]],
  ['an older release', { appState: { latestRelease: '1.10.0' } }, []],
  ['a release that is none', { appState: { latestRelease: 'newest' } }, []],
  [
    'an update that waits, and a newer release',
    { appState: { latestRelease: '99.0.0', appUpdateAvailable: true } },
    [downloaded],
  ],
  ['54 notifications', { appState: { iosNumNotificationsScheduled: 54 } }, []],
  ['55 notifications', { appState: { iosNumNotificationsScheduled: 55 } }, [], [`${used('55')} | Later`]],
  [
    '64 notifications',
    { appState: { iosNumNotificationsScheduled: 64 } },
    [],
    [`${used('all')} It is possible that you may miss some alarms. | Later`],
  ],
])('%s', (_name, changes, onAndroid, onIos = onAndroid) => {
  const state = createState(changes);
  for (const [system, expected] of [
    ['android', onAndroid],
    ['ios', onIos],
  ] as const) {
    phone.os = system;
    expect(read(state), system).toEqual(expected);
  }
});

const notice = (id: string, type: SystemAlert['type'], changes: Partial<SystemAlert> = {}): SystemAlert => ({
  id,
  type,
  message: id,
  ...changes,
});

test('the own messages come first, then what others have left, in the order in which it came', () => {
  const state = withInactive(createState({ appState: { latestRelease: '99.0.0', ...noPopup }, ...advise({}) }));
  const impacted = { impactedAlarms: ['Tea'], impactedGroups: ['Band'] };
  const alerts = [
    notice('edited', 'subscribedAlarmEdited', { subscriberAlarmId: 'copy' }),
    notice('deleted', 'subscribedAlarmDeleted', { subscriberAlarmId: 'copy' }),
    notice('left', 'leftGroup', { impactedAlarms: [] }),
    notice('moved', 'creatorTimezoneChanged', { impactedAlarms: ['Tea'] }),
    notice('gone', 'memberDeletedAccount', impacted),
  ];
  expect(read(rootReducer(state, addSystemAlerts(alerts)))).toEqual([
    'Title. | Dismiss',
    ...popup,
    newer,
    'Delete inactive alarms to reuse them. | Later | Delete',
    'edited | View Alarm | Dismiss | Yes',
    'deleted | View Alarm | Dismiss | Yes',
    'left | Dismiss',
    'moved | Dismiss | Alarms',
    'gone | Dismiss | Groups | Alarms',
  ]);
});

test('"Later" is a week, "Dismiss" for good', () => {
  const state = createState({ appState: { latestRelease: '99.0.0', contactsPermissionStatus: 'blocked' } });
  const id = 'updatedAppAvailable';
  const putOff = [addHiddenSystemMessage(id, 0), addHiddenSystemMessage(id)].reduce(rootReducer, state);
  const silent = rootReducer(putOff, removeSystemMessage('accessToContactsPermissionRequired'));
  expect([read(state), read(putOff), read(silent)]).toEqual([[contacts, newer], [contacts], []]);
  setWorld('2026-06-17T08:59:59.999+02:00');
  expect(read(silent)).toEqual([]);
  setWorld('2026-06-17T09:00+02:00');
  expect(read(silent)).toEqual([newer]);
});

test('the list stays the same as long as it says the same', () => {
  const state = createState({ appState: { latestRelease: '99.0.0' } });
  const before = Selectors.systemMessagesSelector(state);
  expect(Selectors.systemMessagesSelector(rootReducer(state, setConnectionStatus(true)))).toBe(before);
});
