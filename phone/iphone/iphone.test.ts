import { beforeEach, expect, test, vi } from 'vitest';
import type { PlannedNotification } from '../../src/platform/services.ts';
import type { AppState } from '../app/app.ts';
import { makeIphone, volumeOf } from './iphone.ts';
import type { Memory } from '../memory.ts';
import { callModule } from '../services/modules.ts';
import type { Settings, SettingsStore } from '../settings.ts';

const MINUTE = 60_000;
const SEVEN = Date.UTC(2026, 11, 22, 7);

let time: number;
let memory: Memory;
/** What the user hears or only finds later, and what the system starts, by minutes after seven. */
let noted: string[];
const note = (what: string): void => void noted.push(`${what} ${Math.round((time - SEVEN) / MINUTE)}`);

beforeEach(() => {
  time = SEVEN;
  noted = [];
  const texts = new Map<string, string>();
  memory = {
    read: (name, absent) => JSON.parse(texts.get(name) ?? JSON.stringify(absent)),
    write: (name, value) => void texts.set(name, JSON.stringify(value)),
  };
});

const create = (id: string, minutes: number, change: Partial<PlannedNotification> = {}): PlannedNotification => ({
  ...({ id, title: id, category: '', data: { alarmId: id } } as PlannedNotification),
  fireDate: SEVEN + minutes * MINUTE,
  ...change,
});

function openIphone() {
  let state: AppState = 'closed';
  const change = (to: AppState) => (): void => {
    state = to;
    iphone.appChanged();
  };
  const app = {
    state: () => state,
    close: change('closed'),
    task: async (name: string) => note(name),
  };
  const notifications = {
    ring: ({ id }: { id: string }) => note(id),
    shade: { add: ({ id }: { id: string }, isLate: boolean) => note(isLate ? `late ${id}` : id) },
  };
  const permissions = { BACKGROUND_REFRESH: 'granted' };
  const settings = { now: { os: 'ios', permissions, timezone: 'UTC' } };
  const iphone = makeIphone({
    memory,
    now: () => time,
    settings: settings as unknown as SettingsStore,
    app,
    notifications: notifications as never,
    rung: [],
    drawBadge() {},
  });
  return { iphone, permissions, open: change('open'), leave: change('background'), close: app.close };
}

const pass = ({ iphone }: ReturnType<typeof openIphone>, ...minutes: number[]): void => {
  for (const minute of minutes) {
    time = SEVEN + minute * MINUTE;
    iphone.beat();
  }
};

test('each notification shows once at its minute, over reloads too, and only lies there if the phone was off', () => {
  const { planned } = openIphone().iphone;
  for (const minutes of [30, 5, 6, 20]) planned.add(create(`tea${minutes}`, minutes));
  planned.add(create('tea5', 7));
  planned.remove(['tea6']);
  planned.add(create('now', -30, { clockTime: '2026-12-22T06:30:00' }));
  expect(planned.next()).toBe(SEVEN + 7 * MINUTE);
  pass(openIphone(), 6, 7, 8);
  pass(openIphone(), 30, 31);
  expect(noted).toEqual(['now 0', 'tea5 7', 'late tea20 30', 'tea30 30']);
});

test('a phone keeps the 64 soonest, and one that fails does not silence the others', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const phone = openIphone();
  const { planned } = phone.iphone;
  for (let minute = 70; minute > 0; minute--) planned.add(create(String(minute), minute));
  planned.add(create('later', 80));
  expect(planned.all().map(({ id }) => id)).toEqual(Array.from({ length: 64 }, (_, index) => String(index + 1)));
  planned.add(create('broken', 1, { data: undefined as never }));
  pass(phone, 2);
  expect(noted).toEqual(['1 2', '2 2']);
});

test.each<[what: string, use: (phone: ReturnType<typeof openIphone>) => void, starts: number[]]>([
  ['never used', ({ iphone }) => iphone.fetchSoon(), []],
  ['in front', ({ open }) => open(), []],
  ['left', ({ open, leave }) => (open(), leave()), [30, 65, 300]],
  ['ended by the system', ({ open, close }) => (open(), close()), [30, 65, 300]],
  [
    'after its clock was turned back',
    ({ open, close, iphone }) => (open(), close(), iphone.fetchSoon()),
    [1, 31, 65, 300],
  ],
  ['swiped away', ({ open, iphone }) => (open(), iphone.swipeAway()), []],
  ['swiped away and opened again', ({ open, close, iphone }) => (iphone.swipeAway(), open(), close()), [30, 65, 300]],
  [
    'not to be refreshed',
    ({ open, close, permissions }) => (open(), close(), (permissions.BACKGROUND_REFRESH = 'denied')),
    [],
  ],
])('the app is started once in a while, and once after hours: %s', (_, use, starts) => {
  const phone = openIphone();
  use(phone);
  pass(phone, 1, 29, 30, 31, 59, 65, 300);
  expect(noted).toEqual(starts.map((minute) => `BackgroundFetchHandler ${minute}`));
});

test.each([
  ['normal', undefined, 'granted', 0.5],
  ['silent', undefined, 'granted', 0],
  ['silent', 0.9, 'granted', 0.9],
  ['silent', 0.9, 'denied', 0],
  ['normal', 0.9, 'denied', 0.5],
])('ringer %s, critical volume %s, %s: heard at %s', (ringerMode, criticalVolume, allowed, expected) => {
  const settings = { ringerMode, volume: 0.5, permissions: { CRITICAL_ALERTS: allowed } };
  expect(volumeOf(create('tea', 0, { criticalVolume }), settings as Settings)).toBe(expected);
});

test.each([
  ['android', 'AlarmManagerModule', 'scheduleAlarm', 'set'],
  [
    'ios',
    'AlarmManagerModule',
    'scheduleAlarm',
    'This phone has no AlarmManagerModule.scheduleAlarm. It has: DeviceState',
  ],
  ['ios', 'DeviceState', 'isScreenLocked', 'This phone has no DeviceState.isScreenLocked. It has: getTimezone.'],
  ['ios', 'DeviceState', 'getTimezone', 'UTC'],
] as const)('%s answers %s.%s: %s', async (os, module, name, expected) => {
  const modules = {
    AlarmManagerModule: { scheduleAlarm: () => 'set' },
    DeviceState: { isScreenLocked: () => 'no', getTimezone: () => 'UTC' },
  };
  const answer = callModule(os, modules as never, module, name, []);
  expect(await answer.catch(({ message }: Error) => message)).toContain(expected);
});
