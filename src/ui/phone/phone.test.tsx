import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import { session } from '../../model/session';
import { StorageManager } from '../../platform/storage/StorageManager';
import { openDialogs } from '../dialogs/openDialogs';
import { openAddress } from '../navigation/links';
import { showRateThisApp, showRateThisAppOnStore } from './appStore';
import { getAudioPermission, getSmsPermission } from './askPermission';

const world = vi.hoisted(() => ({
  version: 34,
  status: 'denied',
  asked: [] as string[],
  writes: [] as object[],
  reviews: 0,
  opened: '',
}));

vi.mock('../../cloud/database', () => ({ updateDatabase: async (changes: object) => world.writes.push(changes) }));
vi.mock('../../cloud/FirebaseProxy', () => ({ logEvent: async () => {} }));
vi.mock('../../platform/device', () => ({ device: { getSystemVersion: () => world.version } }));
vi.mock('../../platform/share', () => ({
  share: { openAddress: async (address: string) => void (world.opened = address) },
}));
vi.mock('../../platform/storeReview', () => ({ requestReview: async () => (world.reviews += 1) }));
vi.mock('../../platform/permissions', () => ({
  permissions: {
    check: async () => world.status,
    request: async (permission: string) => {
      world.asked.push(permission);
      return 'granted';
    },
  },
}));

const forgetExplanation = () => StorageManager.removeData(['askedAudioPermission']);

beforeEach(async () => {
  await forgetExplanation();
  Object.assign(world, { version: 34, status: 'denied', asked: [], writes: [], reviews: 0 });
  phone.os = 'android';
});

afterEach(() => {
  vi.restoreAllMocks();
  delete GlobalConfig.uid;
});

/** Presses a button of the open alert, as soon as there is one. */
async function answer(text: string) {
  await vi.waitFor(() => expect(openDialogs.getItems()).toHaveLength(1));
  const [alert] = openDialogs.getItems();
  if (alert) openDialogs.remove(alert);
  alert?.buttons.find((button) => button.text === text)?.onPress?.();
}

test.each([
  [33, 'READ_MEDIA_AUDIO'],
  [32, 'READ_EXTERNAL_STORAGE'],
])('Android %i asks for %s', async (version, permission) => {
  world.version = version;
  expect(await getAudioPermission()).toBe('granted');
  expect(world.asked).toEqual([permission]);
});

test('a refusal for good is not asked about again', async () => {
  world.status = 'blocked';
  expect(await getAudioPermission(true)).toBe('blocked');
  expect(world.asked).toEqual([]);
});

test('says once why it needs the music, and asks only when the user wants to go on', async () => {
  const refused = getAudioPermission(true);
  await answer('Later');
  expect(await refused).toBe('denied');
  expect(await getAudioPermission(true)).toBe('denied');
  expect(world.asked).toEqual([]);

  await forgetExplanation();
  const given = getAudioPermission(true);
  await answer('Continue');
  expect(await given).toBe('granted');
});

test('text messages are explained too', async () => {
  const given = getSmsPermission();
  await answer('Continue');
  expect(await given).toBe('granted');
  expect(world.asked).toEqual(['RECEIVE_SMS']);
});

const now = Date.UTC(2026, 11, 22);
const week = GlobalConfig.minIntervalBetweenConsecutiveRateTheAppRequests;

test.each([
  ['the first call only starts the clock', undefined, 0, { lastAsked: now }],
  ['a week later to the millisecond', { lastAsked: now - week }, 0, undefined],
  ['after more than a week', { lastAsked: now - week - 1, done: true }, 1, { lastAsked: now, done: true }],
])('asking for a rating: %s', async (_what, rating, reviews, written) => {
  vi.spyOn(session, 'now').mockReturnValue(now);
  GlobalConfig.uid = 'anna';
  await showRateThisApp(rating);
  expect(world.reviews).toBe(reviews);
  expect(world.writes).toEqual(written ? [{ 'userInfos/anna/rateTheApp': written }] : []);
});

test('whoever opens the store page has rated', async () => {
  vi.spyOn(session, 'now').mockReturnValue(now);
  GlobalConfig.uid = 'anna';
  await showRateThisAppOnStore();
  expect(world.writes).toEqual([{ 'userInfos/anna/rateTheApp': { lastAsked: now, done: true } }]);
});

test.each([
  ['sms:(030) 123-45.67&body=See%20(you)', 'sms:0301234567&body=See%20(you)'],
  ['tel:\u202a+49\u00a030\u20111234567\u202c', 'tel:+49301234567'], // as copied from an iPhone's own contacts
  ['https://a.de/(b)-c', 'https://a.de/(b)-c'],
])('an iPhone is asked for %s as it can open it', async (address, opened) => {
  await openAddress(address);
  expect(world.opened).toBe(opened);
});
