import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { StorageManager } from '../../platform/storage/StorageManager';
import { toggleCategorizedAlarmView } from '../../state/actions/userSettings';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { coverDialogs, uncoverDialogs } from '../../ui/dialogs/alarmCover';
import { demandUpdate, introduceRelease } from './release';

const world = vi.hoisted(() => ({ news: '[]' }));
vi.mock('../../cloud/TaskManager', () => ({
  addHttpsCloudTask: async () => ({ whatsNewArrStr: world.news, latestRelease: '9.0.0' }),
}));

/** The pages that open. What's new is read and closed at once. */
async function start(hasSummary: boolean): Promise<string[]> {
  const { store } = configureStore({ storage: createMemoryStorage() });
  if (!hasSummary) {
    store.dispatch(toggleCategorizedAlarmView());
  }
  const opened: string[] = [];
  const dispatch = ({ payload }: { payload?: object }) => {
    const { name, params } = Object(payload);
    opened.push(name);
    params.onClose?.();
  };
  await store.dispatch(introduceRelease({ dispatch }));
  return opened;
}

const readRelease = async () => (await StorageManager.retrieveData(['release'])).release;

afterEach(async () => {
  world.news = '[]';
  await StorageManager.removeData(['release']);
});

const question = 'AlertWithImageTextAndButtonsScreen';

test.each<[release: string | undefined, hasSummary: boolean, news: string, opened: string[]]>([
  ['7.0.9', false, '[]', [question]],
  ['7.0.9', false, '["Photos"]', ['WhatsNewScreen', question]],
  ['7.0.9', true, '[]', []],
  ['7.1.0', false, '[]', []],
  [undefined, false, '[]', []],
  ['damaged', false, '[]', []],
])('after release %s, with summary: %s, news: %s', async (release, hasSummary, news, opened) => {
  await StorageManager.storeData({ release });
  world.news = news;
  expect(await start(hasSummary)).toEqual(opened);
  expect(await readRelease()).toBe(GlobalConfig.release);
  world.news = '[]';
  expect(await start(hasSummary)).toEqual([]);
});

test('where the news cannot be read, the next start tries it all again', async () => {
  await StorageManager.storeData({ release: '7.0.9' });
  world.news = '{';
  expect(await start(false)).toEqual([]);
  expect(await readRelease()).toBe('7.0.9');
});

test('the page that allows no way back waits for the answer to a ringing alarm', async () => {
  const dispatch = vi.fn();
  coverDialogs();
  const demanded = demandUpdate({ dispatch });
  await Promise.resolve();
  expect(dispatch).not.toHaveBeenCalled();
  uncoverDialogs();
  await demanded;
  expect(dispatch).toHaveBeenCalledOnce();
});
