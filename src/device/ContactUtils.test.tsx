import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../core/GlobalConfig';
import { phone } from '../core/phone';
import { StorageManager } from '../platform/storage/StorageManager';
import { setUserMobileNumber } from '../state/actions/userInfo';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { coverDialogs, uncoverDialogs } from '../ui/dialogs/alarmCover';
import { openDialogs } from '../ui/dialogs/openDialogs';
import {
  cancelContactsSync,
  refreshContacts,
  requestContactsPermissionOrOpenSettings,
  syncContacts,
} from './ContactUtils';

const world = vi.hoisted(() => ({
  permission: 'denied',
  answer: 'granted',
  /** What was asked of the user, the phone and the backend. */
  steps: [] as string[],
}));

vi.mock('../cloud/FirebaseProxy', () => ({ logEvent: async () => {} }));
vi.mock('../platform/permissions', () => ({
  permissions: {
    check: async () => world.permission,
    async request() {
      world.steps.push('question');
      world.permission = world.answer;
      return world.answer;
    },
  },
}));
vi.mock('../ui/phone/settings', () => ({ openAppSettings: async () => world.steps.push('settings') }));
vi.mock('./phoneBookSync', () => ({
  syncManualContacts: async () => world.steps.push('manual'),
  syncPhoneBook: (isForced?: boolean) => async () => world.steps.push(isForced ? 'forced' : 'phone book'),
}));

const { store } = configureStore({ storage: createMemoryStorage() });

const forgetExplanation = () => StorageManager.removeData(['askedContactsPermission']);

beforeEach(async () => {
  vi.useFakeTimers();
  await forgetExplanation();
  Object.assign(world, { permission: 'denied', answer: 'granted', steps: [] });
  Object.assign(GlobalConfig, { uid: 'anna' });
  phone.os = 'android';
  store.dispatch(setUserMobileNumber('15123456780', '49'));
});

afterEach(() => {
  vi.useRealTimers();
  delete GlobalConfig.uid;
});

const wait = () => vi.advanceTimersByTimeAsync(2000);

/** Looks for contacts, and answers what is explained. Gives whether anything was. */
async function sync(answer?: string): Promise<boolean> {
  store.dispatch(syncContacts());
  await wait();
  const [alert] = openDialogs.getItems();
  if (alert) openDialogs.remove(alert);
  alert?.buttons.find(({ text }) => text === answer)?.onPress?.();
  await wait();
  return alert !== undefined;
}

test('the phone book is explained once, and read as soon as it may be', async () => {
  expect(await sync('Later')).toBe(true);
  expect(await sync()).toBe(false);
  expect(world.steps).toEqual(['manual', 'manual']);

  await forgetExplanation();
  world.steps = [];
  expect(await sync('Continue')).toBe(true);
  expect(await sync()).toBe(false);
  expect(world.steps).toEqual(['manual', 'question', 'phone book', 'phone book']);
});

test('a ringing alarm is not hidden by the question', async () => {
  coverDialogs();
  store.dispatch(syncContacts());
  await wait();
  expect(openDialogs.getItems()).toHaveLength(1);
  uncoverDialogs();
  await wait();
  expect(openDialogs.getItems()).toHaveLength(1);
  await sync('Later');
});

test('several who ask at once are one, and nobody is when the app has gone or its user has no number', async () => {
  world.permission = 'granted';
  store.dispatch(syncContacts());
  await sync();
  store.dispatch(syncContacts());
  cancelContactsSync();
  await wait();
  expect(world.steps).toEqual(['phone book']);
  store.dispatch(setUserMobileNumber('', ''));
  await sync();
  expect(world.steps).toEqual(['phone book']);
});

test.each([
  ['android', 'denied', 'granted', ['question', 'phone book']],
  ['android', 'denied', 'denied', ['question']],
  ['android', 'blocked', '', ['settings']],
  ['ios', 'denied', '', ['settings']],
] as const)('"Allow Access" on %s, so far %s, then %s', async (os, permission, answer, steps) => {
  Object.assign(world, { permission, answer });
  phone.os = os;
  await store.dispatch(requestContactsPermissionOrOpenSettings());
  expect(world.steps).toEqual(steps);
});

test.each([
  ['granted', ['forced']],
  ['denied', ['manual']],
])('a refresh where the phone book is %s', async (permission, steps) => {
  world.permission = permission;
  await StorageManager.storeData({ contactsDataV2: '[]', lastFullContactsSyncPerformedAt: '1' });
  await store.dispatch(refreshContacts('footerButton'));
  expect(await StorageManager.getAllDataKeys()).toEqual([]);
  expect(world.steps).toEqual(steps);
});
