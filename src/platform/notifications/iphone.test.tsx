import type { NotificationResponse, NotificationTaskPayload } from 'expo-notifications';
import { AppState } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Events } from '../events';

type Task = (body: { data: NotificationTaskPayload }) => Promise<void>;

const iphone = vi.hoisted(() => ({
  tasks: new Map<string, Task>(),
  respond: (_response: unknown): void => {},
  startedBy: null as unknown,
  handled: vi.fn<() => Promise<void>>(),
}));
vi.mock('expo-task-manager', () => ({ defineTask: (name: string, task: Task) => iphone.tasks.set(name, task) }));
vi.mock('expo-background-task', () => ({ registerTaskAsync: async () => {} }));
vi.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  setBackgroundMessageHandler: (_: unknown, handle: () => Promise<void>) => iphone.handled.mockImplementation(handle),
}));
vi.mock('expo-notifications', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'tap',
  registerTaskAsync: async () => {},
  setNotificationHandler() {},
  addNotificationResponseReceivedListener: (listener: typeof iphone.respond) => void (iphone.respond = listener),
  getLastNotificationResponse: () => iphone.startedBy,
}));

const ring = { alarmId: 'a1', type: 'alarm', isForPreReminder: false };
const reminder = { ...ring, isForPreReminder: true };
const push = { alarmId: 'a2', type: 'newAlarmMessage' };

const response = (actionIdentifier: string, request: object): NotificationResponse =>
  ({ actionIdentifier, notification: { request } }) as NotificationResponse;
const ofRing = (data: object) => ({ trigger: null, content: { data: { request: JSON.stringify({ data }) } } });
const ofPush = { trigger: { type: 'push', payload: push }, content: { data: null } };

const heard: unknown[] = [];
const stops: (() => void)[] = [];
const EVENTS = [
  'viewAlarmEvent',
  'preReminderNotificationTapped',
  'notificationTapped',
  'initialNotification',
  'remoteNotificationReceived',
] as const satisfies (keyof Events)[];

/** The script starts, and its screens listen later. */
async function startApp(): Promise<void> {
  vi.resetModules();
  for (const stop of stops.splice(0)) stop();
  const { on, task } = await import('../phone');
  for (const name of ['IphoneButtonHandler', 'RemoteNotificationHandler', 'AlarmActionHandler'])
    task(name, async (data) => void heard.push([name, data]));
  await Promise.resolve();
  for (const event of EVENTS) stops.push(on(event, (payload) => void heard.push([event, payload])));
  await Promise.resolve();
}

beforeEach(() => void heard.splice(0));
afterEach(() => {
  iphone.startedBy = null;
  vi.restoreAllMocks();
});

test.each<[string, NotificationResponse, expected: unknown[], expectedAtStart?: unknown[]]>([
  ['a ring', response('tap', ofRing(ring)), ['viewAlarmEvent', ring]],
  ['a pre-reminder', response('tap', ofRing(reminder)), ['preReminderNotificationTapped', reminder]],
  ['a push', response('tap', ofPush), ['notificationTapped', push], ['initialNotification', JSON.stringify(push)]],
  ['a button', response('skip_action', ofRing(ring)), ['IphoneButtonHandler', { action: 'skip_action', data: ring }]],
  ['a button of a push', response('accept', ofPush), ['IphoneButtonHandler', { action: 'accept', data: push }]],
])(
  '%s reaches the app, whether it runs or is started by it',
  async (_, answer, expected, expectedAtStart = expected) => {
    await startApp();
    iphone.respond(answer);
    expect(heard.splice(0)).toEqual([expected]);
    iphone.startedBy = answer;
    await startApp();
    iphone.respond(structuredClone(answer)); // Expo may tell of it once more
    expect(heard).toEqual([expectedAtStart]);
  },
);

test('a push runs the task, but for the app in front, and is finished', async () => {
  await startApp();
  const receive = () => iphone.tasks.get('RemoteNotificationHandler')?.({ data: { notification: null, data: push } });
  const state = vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  await receive();
  state.mockReturnValue('active');
  await receive();
  expect(heard).toEqual([
    ['RemoteNotificationHandler', { notification: push }],
    ['remoteNotificationReceived', { ...push, foreground: true }],
  ]);
  await expect(iphone.handled()).resolves.toBeUndefined();
});
