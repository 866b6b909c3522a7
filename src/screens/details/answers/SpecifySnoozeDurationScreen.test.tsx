import { act } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../../core/GlobalConfig';
import { createTestAlarm } from '../../../model/testing/alarms';
import { setWorld } from '../../../model/testing/world';
import { updateAlarms } from '../../../state/actions/alarms';
import { listOwnAlarm } from '../../../state/selectors/alarms/listedAlarm';
import { configureStore } from '../../../state/store';
import { createMemoryStorage } from '../../../state/testing/memoryStorage';
import { openScreens } from '../../../ui/testing/openScreens';
import { tap } from '../../../ui/testing/tap';
import { openRowMenu } from '../../../widgets/rowMenu/openRowMenu';
import { SpecifySnoozeDurationScreen } from './SpecifySnoozeDurationScreen';
import { keepCount, snoozeUnits } from './snoozeUnits';

vi.mock('../../../platform/network', () => ({ network: { isConnected: async () => false } }));

const alarm = createTestAlarm();
const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);

/** The menu of an alarm that has rung an hour ago. */
async function openMenu() {
  setWorld('2026-06-10T09:00+02:00');
  GlobalConfig.uid = 'anna';
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(updateAlarms([alarm]));
  const stack = await openScreens(store, { HomeTabs: null, SpecifySnoozeDurationScreen });
  await act(async () => store.dispatch(openRowMenu(listOwnAlarm(alarm), at('10T08:00'), stack)));
  return { store, stack };
}

afterEach(() => {
  GlobalConfig.uid = undefined;
  vi.restoreAllMocks();
});

test('an alarm is snoozed for a duration that no list offers', async () => {
  const { store, stack } = await openMenu();
  await tap('Snooze Alarm', 'Choose a different duration', '15', '20', 'Minutes', 'Hours', 'Snooze');
  const [snoozed] = store.getState().alarms.alarms;
  expect(snoozed).toMatchObject({ lastSnoozeByCreatorOn: at('10T09:00'), lastSnoozeByCreatorFor: 20 * 3_600_000 });
  expect(stack.getCurrentRoute()?.name).toBe('HomeTabs');
});

test('an answer goes to the occurrence that the row showed, though the next one has come since', async () => {
  const { store } = await openMenu();
  setWorld('2026-06-11T08:00+02:00');
  await tap('Mark Alarm as Done');
  const answers = store.getState().alarmActions.alarmAcknowledgements[alarm.id];
  expect(Object.keys(answers ?? {})).toEqual(['2026-06-10 08:00']);
});

test.each([
  [45, 1, 1],
  [20, 1, 20],
  [10, 2, 10],
  [31, 2, 1],
  [7, 0, 15],
])('%d with the unit %d becomes %d', (count, unit, expected) => {
  const next = snoozeUnits[unit];
  expect(next && keepCount(count, next)).toBe(expected);
});
