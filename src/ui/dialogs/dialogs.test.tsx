import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../../core/phone';
import { ContextMenu } from '../ContextMenu';
import { Overlays } from '../Overlays';
import {
  showAndroidDatePicker,
  showAndroidHourPicker,
  showAndroidHoursAndMinutesPicker,
  showAndroidTimePicker,
} from '../pickers/androidPickers';
import { UIUtils } from '../UIUtils';
import { coverDialogs, uncoverDialogs } from './alarmCover';
import { placeButtons, showAlert, showNews, showPrompt } from './alerts';
import { openRadioList } from './choices';
import { openDialogs } from './openDialogs';
import { showTransientAlert } from './toastList';

const backKey = vi.hoisted(() => ({ press: (): unknown => undefined }));
vi.mock('../../platform/phone', () => ({
  on: (event: string, listener: () => unknown) => {
    if (event === 'hardwareBackPress') backKey.press = listener;
    return () => {};
  },
}));

const noProgress = { state: '', message: '', closeable: false } as const;
const press = async (...labels: string[]) => {
  for (const label of labels) {
    await fireEvent.press(screen.getByText(label));
  }
};
const open = (show: () => void) => act(async () => show());

beforeEach(async () => {
  await render(<Overlays progress={noProgress} onCloseProgress={() => {}} />);
});

afterEach(async () => {
  phone.os = 'android';
  await act(async () => openDialogs.getItems().forEach(openDialogs.remove));
});

test.each([
  ['android', [], [undefined]],
  ['android', ['a'], [undefined, 'a']],
  ['android', ['a', 'b'], [undefined, 'a', 'b']],
  ['android', ['a', 'b', 'c'], ['a', 'b', 'c']],
  ['android', ['a', 'b', 'c', 'd'], ['a', 'b', 'c']],
  ['ios', ['a', 'b', 'c', 'd'], [undefined, 'a', 'b', 'c', 'd']],
] as const)('on %s the buttons %j stand as neutral and others: %j', (os, texts, placed) => {
  phone.os = os;
  const { neutralButton, buttons } = placeButtons(texts.map((text) => ({ text })));
  expect([neutralButton?.text, ...buttons.map(({ text }) => text)]).toEqual(placed);
});

test('an alert without buttons has "OK", which closes it', async () => {
  await open(() => showAlert('Title'));
  await press('OK');
  expect(screen.queryByText('Title')).toBeNull();
});

test('the handler of a button runs once, after the alert has closed', async () => {
  const onPress = vi.fn(() => expect(openDialogs.getItems()).toHaveLength(0));
  await open(() => showAlert('Title', 'Text', [{ text: 'No' }, { text: 'Yes', onPress }]));
  await press('Yes');
  expect(onPress).toHaveBeenCalledOnce();
});

test('two answers may have the same word', async () => {
  const report = vi.spyOn(console, 'error');
  await open(() => showAlert('Title', 'Text', [{ text: 'Annulla' }, { text: 'Annulla' }]));
  expect(screen.getAllByText('Annulla')).toHaveLength(2);
  expect(report).not.toHaveBeenCalled();
});

test.each([
  ['closes an alert', () => showAlert('Title'), 0],
  ['leaves an alert that needs an answer', () => showAlert('Title', undefined, undefined, false), 1],
  ['closes a prompt', () => showPrompt('Title', undefined, [{ text: 'OK' }], {}), 0],
])('the back key %s', async (_what, show, left) => {
  await open(show);
  await act(async () => backKey.press());
  expect(openDialogs.getItems()).toHaveLength(left);
});

test.each([
  ['closes what work has come to', { state: 'error', message: 'Not sent', closeable: true }, 1],
  ['leaves work that goes on', { state: 'inProgress', message: 'Sending', closeable: false }, 0],
] as const)('the back key %s', async (_what, progress, times) => {
  const onClose = vi.fn();
  await render(<Overlays progress={progress} onCloseProgress={onClose} />);
  await act(async () => backKey.press());
  expect(onClose).toHaveBeenCalledTimes(times);
});

test.each([
  ['what was typed', 'anna@example.com'],
  ['an empty text when nothing was', ''],
])('a prompt hands over %s', async (_what, text) => {
  const onPress = vi.fn();
  await open(() => showPrompt('Title', 'Address?', [{ text: 'Cancel' }, { text: 'OK', onPress }], {}));
  if (text) {
    await fireEvent.changeText(screen.getByLabelText('Address?'), text);
  }
  await press('OK');
  expect(onPress).toHaveBeenCalledWith(text);
});

const colors = [
  { label: 'Red', value: 'red' },
  { label: 'Blue', value: 'blue' },
];
const HOUR = 3_600_000;
const noon = Date.UTC(2026, 11, 22, 12);

type Pick = (onPicked: (value: unknown) => void) => void;

test.each<[what: string, pick: Pick, taps: string[], picked: unknown[]]>([
  ['an entry closes the list at once', (done) => openRadioList({ items: colors }, done), ['Blue'], ['blue']],
  ['cancel picks nothing', (done) => openRadioList({ items: colors, selectedItemValue: 'red' }, done), ['Cancel'], []],
  [
    'with a positive button the entry waits for it',
    (done) => openRadioList({ items: colors, positiveText: 'Save', onPositive: () => done('nothing') }, done),
    ['Red', 'Blue', 'Save'],
    ['blue'],
  ],
  [
    'the positive button without an entry',
    (done) => openRadioList({ items: colors, positiveText: 'Save', onPositive: () => done('nothing') }, done),
    ['Save'],
    ['nothing'],
  ],
  ['hours', (done) => showAndroidHourPicker(5, done), ['12 hours'], [12]],
  ['an interval', (done) => showAndroidHoursAndMinutesPicker(1, 0, done), ['2 hours', '30 minutes'], [150]],
  ['the shortest interval', (done) => showAndroidHoursAndMinutesPicker(1, 0, done), ['0 hours', '3 minutes'], [3]],
  [
    'an interval after going back to the hours',
    (done) => showAndroidHoursAndMinutesPicker(0, 30, done),
    ['1 hour', 'Change hours', '2 hours', '0 minutes'],
    [120],
  ],
  ['an interval given up half way', (done) => showAndroidHoursAndMinutesPicker(0, 30, done), ['1 hour', 'Cancel'], []],
  ['a day keeps the time of day', (done) => showAndroidDatePicker(noon, noon, done), ['24', 'OK'], [noon + 48 * HOUR]],
  ['a day before the first is not to be had', (done) => showAndroidDatePicker(noon, noon, done), ['21', 'OK'], [noon]],
  [
    'a date before the first day starts there',
    (done) => showAndroidDatePicker(noon - 48 * HOUR, noon, done),
    ['OK'],
    [noon],
  ],
  ['a dismissed date', (done) => showAndroidDatePicker(noon, noon, done), ['24', 'Cancel'], []],
  ['a time keeps the day', (done) => showAndroidTimePicker(noon, done), ['AM', '7', '45', 'OK'], [noon - 4.25 * HOUR]],
])('picking %s', async (_what, pick, taps, picked) => {
  const values: unknown[] = [];
  await open(() => pick((value) => values.push(value)));
  await press(...taps);
  expect(values).toEqual(picked);
  expect(openDialogs.getItems()).toHaveLength(0);
});

test('a switch or a voice can press each day, too', async () => {
  await open(() => showAndroidDatePicker(noon, noon, () => {}));
  expect(screen.getByRole('radio', { name: /^23 / }).props.focusable).toBe(true);
});

test('a list that follows another marks its own choice, not the place tapped before', async () => {
  await open(() => showAndroidHoursAndMinutesPicker(1, 30, () => {}));
  await press('2 hours');
  expect(within(screen.getByRole('radio', { checked: true })).getByText('30 minutes')).toBeTruthy();
});

test('the second of two quick taps does not choose from the list that the first has opened', async () => {
  const onPicked = vi.fn();
  const finger = { nativeEvent: { pageX: 100, pageY: 100 } };
  await open(() => showAndroidHoursAndMinutesPicker(0, 0, onPicked));
  const time = vi.spyOn(performance, 'now').mockReturnValue(performance.now()); // however busy this machine is
  await fireEvent.press(screen.getByText('1 hour'), finger);
  await fireEvent.press(screen.getByText('0 minutes'), finger);
  time.mockRestore();
  expect(onPicked).not.toHaveBeenCalled();
  await press('30 minutes');
  expect(onPicked).toHaveBeenCalledWith(90);
});

test('there is no interval of no time at all', async () => {
  await open(() => showAndroidHoursAndMinutesPicker(0, 0, () => {}));
  await press('0 hours');
  expect(screen.queryByText('0 minutes')).toBeNull();
});

test('a menu does what was tapped, also between two entries of the same text', async () => {
  phone.os = 'ios';
  const chosen: string[] = [];
  const entries = ['first', 'second'].map((name) => ({ text: 'Entfernen', onPress: () => chosen.push(name) }));
  await open(() => ContextMenu.show(entries));
  for (const second of screen.getAllByText('Entfernen').slice(1)) {
    await fireEvent.press(second);
  }
  await open(() => ContextMenu.show(entries));
  await press('Cancel');
  expect(chosen).toEqual(['second']);
  expect(openDialogs.getItems()).toHaveLength(0);
});

test.each([
  ['1 hour', HOUR],
  ['1 day', 24 * HOUR],
  ['Choose a different duration', 0],
])('snoozing for %s', async (label, duration) => {
  const onChosen = vi.fn();
  await open(() => UIUtils.showChooseSnoozeMenu('alarm', onChosen));
  await press(label);
  expect(onChosen).toHaveBeenCalledWith('alarm', duration);
});

test('nothing lies above a ringing alarm but what was opened there', async () => {
  const see = () => ['Name?', 'News', 'Old news', 'Snooze?'].filter((text) => screen.queryByText(text));
  await open(() => showPrompt('Prompt', 'Name?', [{ text: 'OK' }], {}));
  await fireEvent.changeText(screen.getByLabelText('Name?'), 'Anna');
  await open(coverDialogs);
  await open(() => showNews({ title: 'News', message: '', buttons: [] }));
  await open(() => showNews({ title: 'Old news', message: '', buttons: [], isOver: () => true }));
  expect(see()).toEqual([]);
  await open(() => showAlert('Snooze?'));
  expect(see()).toEqual(['Snooze?']);
  await open(coverDialogs); // it rings again
  expect(see()).toEqual([]);
  await open(uncoverDialogs);
  expect(screen.getByDisplayValue('Anna')).toBeTruthy();
  await press('OK');
  expect(see()).toEqual(['News']);
});

test('a toast goes after its time, or when it is tapped', async () => {
  vi.useFakeTimers();
  try {
    await open(() => {
      showTransientAlert({ message: 'short' });
      showTransientAlert({ message: 'long', duration: 5 });
      showTransientAlert({ message: 'tapped', duration: 5 });
    });
    await press('tapped');
    await act(async () => vi.advanceTimersByTime(3000));
    expect(['short', 'long', 'tapped'].filter((text) => screen.queryByText(text))).toEqual(['long']);
    await act(async () => vi.advanceTimersByTime(2000));
    expect(screen.queryByText('long')).toBeNull();
  } finally {
    vi.useRealTimers();
  }
});
