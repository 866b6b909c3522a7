import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { ShareAlarmScreen } from './ShareAlarmScreen';

vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));
const { share } = vi.hoisted(() => ({ share: vi.fn(async () => false) }));
vi.mock('../../platform/share', () => ({ share: { share } }));

/** On a phone without a line. */
async function open(changes: Partial<Alarm>) {
  setWorld('2026-06-10T15:00+02:00');
  GlobalConfig.uid = 'anna';
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = await openScreens(store, { HomeTabs: null, ShareAlarmScreen });
  await act(async () => stack.navigate('ShareAlarmScreen', { alarm: createTestAlarm(changes) }));
  return () => stack.getCurrentRoute()?.name === 'ShareAlarmScreen';
}

afterEach(() => {
  GlobalConfig.uid = undefined;
  share.mockClear();
});

const followed = { url: 'https://of.ben', alarmId: '-bens', creatorName: 'Ben', creatorId: 'ben' };

test.each<[text: RegExp, Partial<Alarm>, hasChoice: boolean, handedOn: string | undefined, staysOpen: boolean]>([
  [/^You can share this alarm/, {}, true, undefined, true],
  [/^You don't have any followers/, { link: { url: 'https://own' } }, false, 'https://own', false],
  [/^1 person is/, { link: { url: 'https://own', subscribers: { ben: 'copy' } } }, false, 'https://own', false],
  [/^You are following this alarm from Ben/, { parentLink: followed }, false, 'https://of.ben', false],
  [/^You can share this alarm/, { date: 1, repeatType: '', repeat: '' }, true, undefined, false],
])('%s', async (text, changes, hasChoice, handedOn, staysOpen) => {
  const isOpen = await open(changes);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByRole('checkbox', { checked: false })).toHaveLength(hasChoice ? 1 : 0);
  await fireEvent.press(screen.getByText('Share Link'));
  const said = staysOpen ? /^Device is offline/ : /^Alarm doesn't have a valid next date/;
  if (handedOn) {
    expect(share).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ message: handedOn }));
  } else {
    expect(await screen.findByText(said)).toBeTruthy();
    expect(share).not.toHaveBeenCalled();
  }
  await expect.poll(isOpen).toBe(staysOpen);
});
