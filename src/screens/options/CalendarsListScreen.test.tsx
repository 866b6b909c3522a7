import { act, fireEvent, screen } from '@testing-library/react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import type { CalendarEvent } from '../../platform/services';
import { StorageManager } from '../../platform/storage/StorageManager';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { CalendarsListScreen } from './CalendarsListScreen';

const { calendar } = vi.hoisted(() => ({ calendar: { saveEvent: vi.fn<(event: CalendarEvent) => Promise<void>>() } }));
vi.mock('../../platform/records/calendar', () => ({ calendar }));

const date = Date.parse('2026-06-10T06:00Z');
const day = 86_400_000;
const weekly = { frequency: 'weekly' } as const;
const common = { color: 'teal', allowsModifications: true, type: '', source: '' };

async function open() {
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = await openScreens(store, { HomeTabs: null, CalendarsListScreen });
  const params = {
    date,
    title: 'Medicine',
    notes: 'Two',
    events: [
      { start: date - day, recurrence: weekly },
      { start: date, recurrence: weekly },
    ],
    calendars: [
      { ...common, id: 'family', title: 'Family', isPrimary: false },
      { ...common, id: 'own', title: 'Own', isPrimary: true },
    ],
  };
  await act(async () => stack.navigate('CalendarsListScreen', params));
  return () => stack.getCurrentRoute()?.name === 'CalendarsListScreen';
}

/** "own 2026-06-10T06:00 to 06:30" */
const getWritten = () =>
  calendar.saveEvent.mock.calls.map(
    ([{ calendarId, startDate, endDate }]) => `${calendarId} ${startDate.slice(0, 16)} to ${endDate.slice(11, 16)}`,
  );

beforeEach(async () => {
  calendar.saveEvent.mockReset().mockResolvedValue();
  await StorageManager.removeData(['defaultCalendarInfo']);
});

test('the page stays until the calendar holds everything, and writes nothing twice', async () => {
  const isOpen = await open();
  calendar.saveEvent.mockRejectedValueOnce(new Error('The calendar is full'));
  await fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText(/^Unable to export event to the calendar/)).toBeTruthy();
  expect(isOpen()).toBe(true);
  await fireEvent.press(screen.getByText('OK'));

  await fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText(/successfuly saved to calendar/)).toBeTruthy();
  await fireEvent.press(screen.getByText('OK'));
  expect(isOpen()).toBe(false);
  const first = 'own 2026-06-09T06:00 to 06:30';
  expect(getWritten()).toEqual([first, 'own 2026-06-10T06:00 to 06:30', first]);
});

test('success is not reported before the calendar has answered', async () => {
  const isOpen = await open();
  let answer = () => {};
  calendar.saveEvent.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await fireEvent.press(screen.getByText('Save'));
  await expect.poll(() => calendar.saveEvent.mock.calls.length).toBe(2);
  expect(isOpen()).toBe(true);
  expect(screen.queryByText(/successfuly/)).toBeNull();
  await act(async () => answer());
  await expect.poll(isOpen).toBe(false);
});

test.each([
  ['own', undefined, '06:30'],
  ['family', { id: 'family', duration: 3_600_000 }, '07:00'],
  ['own', { id: 'gone', duration: 3_600_000 }, '07:00'],
])('suggests the calendar "%s" after %j', async (id, last, end) => {
  await StorageManager.storeData({ defaultCalendarInfo: last && JSON.stringify(last) });
  await open();
  const title = id === 'own' ? 'Own' : 'Family';
  await expect.poll(() => screen.queryByRole('radio', { name: title, checked: true })).toBeTruthy();
  await fireEvent.press(screen.getByText('Save'));
  await expect.poll(() => getWritten()[1]).toBe(`${id} 2026-06-10T06:00 to ${end}`);
});
