import { act, render, screen, within } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmCategory } from '../../model/records/category';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { updateAlarms } from '../../state/actions/alarms';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { setAlarmCategories } from '../../state/actions/userInfo';
import { missedAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { configureStore, type AsyncAction } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { askToMarkAlarmsAsComplete } from '../../sync/answers/markAlarmsAsComplete';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import { Overlays } from '../../ui/Overlays';
import { tap } from '../../ui/testing/tap';
import { showCategoryMenu } from './categoryMenu';

beforeEach(async () => {
  GlobalConfig.uid = 'anna';
  setWorld('2026-06-10T09:00+02:00');
  await render(<Overlays progress={{ state: '', message: '', closeable: false }} onCloseProgress={() => {}} />);
});
afterEach(async () => {
  vi.restoreAllMocks();
  await act(async () => {
    openDialogs.getItems().forEach(openDialogs.remove);
    toasts.getItems().forEach(toasts.remove);
  });
});

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const once = (time: string) => ({ date: at(time), repeatType: '', repeat: '' }) as const;
const anna = createTestParticipant('anna', { order: 1 });
const cleo = createTestParticipant('cleo', { order: 1, responseStatus: 'Accept' });
const fromBen: Partial<Alarm> = { creator: 'ben', backupContacts: [anna], responseStatus: 'Accept' };

function openStore(alarms: Record<string, Partial<Alarm>>, category: Partial<AlarmCategory> = {}) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  const all = Object.entries(alarms).map(([id, changes]) => createTestAlarm({ id, name: id, ...changes }));
  store.dispatch(updateAlarms(all.filter(({ creator }) => creator === 'anna')));
  all.filter(({ creator }) => creator !== 'anna').forEach((alarm) => store.dispatch(addBackupAlarm(alarm.id, alarm)));
  const own: AlarmCategory = { id: 'home', name: 'Home', color: 'blue', source: 'user', alarmIds: Object.keys(alarms) };
  store.dispatch(setAlarmCategories({ home: { ...own, ...category } }));
  const queue = () => {
    const { pendingActions, softPendingActions } = store.getState().pendingActions;
    return [...pendingActions, ...softPendingActions];
  };
  return { store, queue };
}

const navigation = { dispatch: vi.fn(), getState: vi.fn() };
const start = (store: ReturnType<typeof openStore>['store'], action: AsyncAction) =>
  act(async () => store.dispatch(action));
const openMenu = ({ store }: ReturnType<typeof openStore>) => start(store, showCategoryMenu('home', navigation));

const mix = {
  daily: { status: false },
  past: { ...once('10T08:00'), status: false },
  over: { endDate: at('09T23:00'), status: false },
  on: {},
  declined: { ...fromBen, responseStatus: 'Decline' },
  waiting: { ...fromBen, responseStatus: 'Not Responded', type: 'Recipient', recipient: anna, backupContacts: [] },
  'too late': { ...fromBen, ...once('10T08:00'), responseStatus: 'Decline' },
} satisfies Record<string, Partial<Alarm>>;

const describeAll = ({ store }: ReturnType<typeof openStore>) => {
  const { alarms, backupAlarms } = store.getState();
  return Object.fromEntries([
    ...alarms.alarms.map(({ id, status }) => [id, status]),
    ...backupAlarms.alarms.map(({ id, responseStatus }) => [id, responseStatus]),
  ]);
};

test('all alarms of a category are switched on but for those that are over, with one text for all', async () => {
  const app = openStore(mix);
  await openMenu(app);
  await tap('Enable all alarms', 'No');
  expect(app.queue()).toEqual([]);
  await openMenu(app);
  await tap('Enable all alarms', 'Yes');
  expect(describeAll(app)).toEqual({
    ...{ daily: true, past: false, over: false, on: true },
    ...{ declined: 'Accept', waiting: 'Accept', 'too late': 'Decline' },
  });
  const daily = app.store.getState().alarms.alarms.find(({ id }) => id === 'daily');
  expect(daily?.date).toBe(at('11T08:00')); // not missed at a time when it was off
  expect(screen.getByText('3 alarms enabled. Alarms without future occurences remain disabled.')).toBeTruthy();
  expect(toasts.getItems()).toEqual([]);
  expect(app.queue().map(({ isOneOfMany }) => isOneOfMany)).toEqual([true, true, true]);
});

test('all alarms of a category are switched off, and then there is nothing left to switch off', async () => {
  const app = openStore(mix);
  await openMenu(app);
  await tap('Disable all alarms', 'Yes');
  expect(describeAll(app)).toMatchObject({ on: false, declined: 'Decline', waiting: 'Decline' });
  expect(screen.getByText('2 alarms disabled.')).toBeTruthy();
  expect(toasts.getItems()).toEqual([]);
  await tap('OK');
  await openMenu(app);
  await tap('Disable all alarms');
  expect(screen.getByText('All alarms in this category are already disabled.')).toBeTruthy();
  expect(screen.queryByText('Yes')).toBeNull();
});

test("deleting all alarms of a category counts others' alarms, which stay", async () => {
  const app = openStore(mix);
  await openMenu(app);
  await tap('Delete all alarms');
  expect(screen.getByText(/^7 alarms belong to this category\. Do you want to delete them\?/)).toBeTruthy();
  await tap('Yes');
  expect(Object.keys(describeAll(app))).toEqual(['declined', 'waiting', 'too late']);
});

const ofAll = ['Enable all alarms', 'Disable all alarms', 'Delete all alarms'];

test.each<[string, Partial<AlarmCategory>, string[]]>([
  ['of the user', {}, ['Edit Category', 'Delete Category', ...ofAll]],
  ['of the user, without alarms', { alarmIds: [] }, ['Edit Category', 'Delete Category']],
  ['that everybody has', { source: 'system' }, ['Edit Color', 'Hide Category', ...ofAll]],
  ['that is hidden', { source: 'system', disabled: true }, ['Unhide Category']],
])('the menu of a category %s', async (_, category, entries) => {
  await openMenu(openStore(mix, category));
  const shown = screen.getAllByRole('menuitem').map((item) => within(item).getByText(/./).props.children);
  expect(shown).toEqual(entries);
});

test('a category that goes asks first, with what becomes of its alarms', async () => {
  const app = openStore(mix);
  const getCategory = () => app.store.getState().userInfo.alarmCategories.home;
  await openMenu(app);
  await tap('Delete Category');
  expect(screen.getByText(/^7 alarms belong to this category\. Deleting this category will reset/)).toBeTruthy();
  await tap('Yes');
  expect(getCategory()).toBeUndefined();

  app.store.dispatch(setAlarmCategories({ home: { id: 'home', name: 'Home', color: 'blue', source: 'system' } }));
  await openMenu(app);
  await tap('Hide Category');
  expect(screen.getByText('You will not be able to use this category in future.')).toBeTruthy();
  await tap('Yes');
  expect(getCategory()).toMatchObject({ disabled: true, alarmIds: [] });
  await openMenu(app);
  await tap('Unhide Category');
  expect(getCategory()?.disabled).toBeUndefined();
  expect(app.queue()).toMatchObject([
    { name: 'deleteAlarmCategory' },
    { name: 'updateAlarmCategory', alarmCategory: { disabled: null, alarmIds: null } },
  ]);
});

test('expired alarms are marked as complete, each in its own way and for what its row shows', async () => {
  const app = openStore({
    personal: { backupContacts: [cleo] },
    once: once('10T08:00'),
    buddy: { type: 'Recipient', recipient: cleo, recipientAlarmInterval: '30mins' },
    party: { ...fromBen, type: 'Group' },
    "ben's": fromBen,
    "anna's": { ...fromBen, type: 'Recipient', recipient: anna, backupContacts: [] },
    tonight: { date: at('10T20:00') },
  });
  const countMissed = () => missedAlarmsSelector(app.store.getState()).length;
  expect(countMissed()).toBe(6);
  await start(app.store, askToMarkAlarmsAsComplete());
  await tap('Yes');
  expect(countMissed()).toBe(0);
  const answers = app.queue().map((entry) => 'response' in entry && [entry.alarm.id, entry.name, entry.response]);
  expect(answers.toSorted()).toEqual([
    ["anna's", 'markRecipientAlarmDone', 'Done'],
    ["ben's", 'skipPersonalParticipantAlarm', 'Skip'],
    ['buddy', 'skipRecipientCreatorAlarm', 'Skip'],
    ['once', 'markPersonalAlarmDone', 'Done'],
    ['party', 'markParticipantResponseForGroupAlarm', 'Confirm'],
    ['personal', 'markPersonalAlarmDone', 'Done'],
  ]);
  expect(toasts.getItems().map(({ message }) => message)).toEqual(['6 alarms marked as complete.']);
});
