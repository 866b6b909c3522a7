import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import type { Alarm, AlarmParticipant } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { setNotificationsEnabled } from '../../state/actions/appState';
import { removeLocalAlarm, updateAlarms, updateLocalAlarm } from '../../state/actions/alarms';
import { addContacts, deleteContact } from '../../state/actions/contacts';
import { updateGroup } from '../../state/actions/groups';
import { setUserInfo } from '../../state/actions/userInfo';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import type { RouteName, RouteParams } from '../../ui/routes/routeParams';
import { openScreens, type OpenStack } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { EditAlarmScreen } from './EditAlarmScreen';
import { NewAlarmScreen } from './NewAlarmScreen';
import { NewInstantAlarmScreen } from './NewInstantAlarmScreen';
import { NotesScreen } from './notes/NotesScreen';
import { QuickAlarmScreen } from './QuickAlarmScreen';
import { SelectAlarmRepetitionScreen } from './choices/SelectAlarmRepetitionScreen';
import { SelectAlarmTypeScreen } from './SelectAlarmTypeScreen';
import { SelectCascadingAlarmIntervalScreen } from './people/SelectCascadingAlarmIntervalScreen';

vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));

type NotesEditorProps = { html: string; onReady: () => void; onChange: (html: string) => void };
/** It draws on a page of its own, which tests do not have. */
const notesEditor = vi.hoisted((): { props?: NotesEditorProps } => ({}));
vi.mock('./notes/NotesEditor', () => ({
  default(props: NotesEditorProps) {
    notesEditor.props = props;
    return null;
  },
}));

/** Wednesday, 10 June, 7:10, on Anna's phone without a line. */
async function open(alarms: Alarm[] = [], mobileNumber: string | null = '301234567') {
  setWorld('2026-06-10T07:10+02:00');
  GlobalConfig.uid = 'anna';
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(updateAlarms(alarms));
  if (mobileNumber !== null) {
    store.dispatch(setUserInfo({ ...store.getState().userInfo, name: 'Anna', mobileNumber }));
  }
  const stack = await openScreens(store, {
    HomeTabs: null,
    SelectAlarmTypeScreen,
    NewAlarmScreen,
    EditAlarmScreen,
    NewInstantAlarmScreen,
    QuickAlarmScreen,
    NotesScreen,
    SelectAlarmRepetitionScreen,
    SelectCascadingAlarmIntervalScreen,
    // Pages of others: the test gives the answers that they would.
    SelectBackupsScreen: null,
    SelectGroupAlarmParticipantsScreen: null,
    SelectBuddyAlarmRecipientScreen: null,
    PhoneNumberRequiredScreen: null,
    RequestPermissionsScreen: null,
    ChangeGroupMembersConfigScreen: null,
    TimePickerIOSScreen: null,
  });
  const getRoute = () => stack.getCurrentRoute()?.name;
  return { store, stack, getRoute, getAlarms: () => store.getState().alarms.alarms };
}

/** What the page on top was opened with. */
function getParams<Name extends RouteName>(stack: OpenStack, _name: Name) {
  return stack.getCurrentRoute()?.params as RouteParams[Name] & object;
}

afterEach(() => {
  GlobalConfig.uid = undefined;
  openDialogs.getItems().forEach(openDialogs.remove);
  toasts.getItems().forEach(toasts.remove);
  vi.restoreAllMocks();
});

const ben = createTestParticipant('ben');
const cleo = createTestParticipant('cleo');
const getNotices = () => toasts.getItems().map(({ message }) => message);

test('a new alarm takes two taps, and says when it rings', async () => {
  const { stack, getRoute, getAlarms } = await open();
  await act(async () => stack.navigate('SelectAlarmTypeScreen'));
  await tap('Myself', 'Save');
  await expect.poll(getRoute).toBe('HomeTabs');
  expect(getAlarms()).toMatchObject([{ name: 'Personal Reminder', date: Date.parse('2026-06-10T08:00+02:00') }]);
  await expect.poll(getNotices).toEqual(['Alarm set for 50 minutes from now.']);
});

test('the page of permissions is waited for before anything else is said', async () => {
  const { store, stack, getRoute } = await open();
  store.dispatch(setNotificationsEnabled(false));
  await act(async () => stack.navigate('SelectAlarmTypeScreen'));
  await tap('Myself', 'Save');
  await expect.poll(getRoute).toBe('RequestPermissionsScreen');
  expect(getNotices()).toEqual([]);
  await act(async () => getParams(stack, 'RequestPermissionsScreen').resolve());
  await expect.poll(getNotices).toHaveLength(1);
});

test('a form that is refused stays as it was typed', async () => {
  const { stack, getRoute, getAlarms } = await open();
  const selectedDate = Date.parse('2026-06-10T07:00+02:00');
  const start = { selectedContacts: [], selectedDate, onClose: () => stack.goBack() };
  await act(async () => stack.navigate('NewAlarmScreen', { ...start, alarmType: 'Group' }));
  await fireEvent.changeText(screen.getByLabelText('Title'), ' Lunch ');
  await tap('Save');
  await screen.findByText("Alarm can't be in the past.\nAdd at least one participant to the alarm");
  await tap('OK', 'Repeat', 'Daily', 'Participants');
  await expect.poll(getRoute).toBe('SelectBackupsScreen');
  await act(async () => {
    getParams(stack, 'SelectBackupsScreen').onSaveBackups([ben, cleo], null);
    stack.goBack();
  });
  await tap('Save');
  await expect.poll(getAlarms).toMatchObject([{ name: 'Lunch', backupContacts: [{ id: 'ben' }, { id: 'cleo' }] }]);
  await expect.poll(getNotices).toEqual([expect.stringMatching(/ from now\.\nOthers will only know of it once/)]);
});

test('a contact who is gone while the form is open leaves it, too, and somebody else can be chosen', async () => {
  const { store, stack, getRoute, getAlarms } = await open();
  const contacts = [ben, cleo].map((person) => ({ ...person, source: 'quorel' }) as const);
  store.dispatch(addContacts(contacts));
  await act(async () => stack.navigate('SelectAlarmTypeScreen'));
  await tap('Myself', 'Backups');
  await expect.poll(getRoute).toBe('SelectBackupsScreen');
  await act(async () => store.dispatch(deleteContact('ben')));
  await act(async () => {
    getParams(stack, 'SelectBackupsScreen').onSaveBackups([ben], null); // he was chosen before
    stack.goBack();
  });
  await screen.findByText('Ben is no longer in your Quorel contacts.');
  await tap('OK', 'Backups');
  await expect.poll(getRoute).toBe('SelectBackupsScreen');
  await act(async () => {
    getParams(stack, 'SelectBackupsScreen').onSaveBackups([cleo], null);
    stack.goBack();
  });
  await tap('Save');
  await expect.poll(getAlarms).toMatchObject([{ backupContacts: [{ id: 'cleo' }] }]);
});

test('whoever is in an alarm or its group stays in the form without being a contact', async () => {
  const own = createTestAlarm({ creator: 'anna', backupContacts: [ben], alarmCategory: 'myAlarm' });
  const { store, stack, getRoute } = await open([own]);
  const contacts = [ben, cleo].map((person) => ({ ...person, source: 'quorel' }) as const);
  const member = { ...cleo, order: 1 };
  const family = { id: 'family', name: 'Family', creator: 'anna', state: 'active', lastUpdatedAt: 0 };
  store.dispatch(addContacts(contacts));
  store.dispatch(updateGroup('family', { ...family, members: { cleo: member } }));
  await act(async () => stack.navigate('EditAlarmScreen', { alarmId: own.id, onClose: () => stack.goBack() }));
  await screen.findByText('Ben');
  await act(async () => store.dispatch(deleteContact('ben')));
  await screen.findByText('~Ben');
  await tap('Backups');
  await expect.poll(getRoute).toBe('SelectBackupsScreen');
  await act(async () => {
    getParams(stack, 'SelectBackupsScreen').onSaveBackups([], { ...family, members: [member] });
    stack.goBack();
  });
  await act(async () => store.dispatch(deleteContact('cleo')));
  await screen.findByText('Group: Family');
  await screen.findByText('~Cleo');
  expect(openDialogs.getItems()).toEqual([]);
});

test("what an iPhone's keyboard corrects as it closes stays when a time is picked", async () => {
  vi.spyOn(phone, 'os', 'get').mockReturnValue('ios');
  const { stack } = await open();
  await act(async () => stack.navigate('SelectAlarmTypeScreen'));
  await tap('Myself');
  const title = await screen.findByLabelText('Title');
  await fireEvent.changeText(title, 'Medicne');
  await tap('Time');
  await fireEvent.changeText(title, 'Medicine');
  await act(async () => getParams(stack, 'TimePickerIOSScreen').onConfirm(Date.parse('2026-06-10T09:00+02:00')));
  expect(screen.getByDisplayValue('Medicine')).toBeTruthy();
});

test('an alarm that leaves out months is saved after a "Yes" only', async () => {
  const { stack, getAlarms } = await open();
  const selectedDate = Date.parse('2026-07-31T08:00+02:00');
  await act(async () =>
    stack.navigate('NewAlarmScreen', { selectedDate, alarmType: 'Personal', onClose: () => stack.goBack() }),
  );
  await tap('Repeat', 'Monthly', 'Save', 'No');
  expect(getAlarms()).toEqual([]);
  await tap('Save', 'Yes');
  await expect.poll(getAlarms).toMatchObject([{ repeatType: 'monthly' }]);
});

test('days are chosen on a page of their own, and handed over from Sunday on', async () => {
  const { stack, getAlarms } = await open();
  await act(async () => stack.navigate('NewAlarmScreen', { alarmType: 'Personal', onClose: () => stack.goBack() }));
  await tap('Repeat', 'Weekly (select days)', 'Weekdays', 'Every Tuesday', 'Every Sunday', 'Save');
  await screen.findByText('Every Sun, Mon, Wed, Thu, Fri');
  await tap('Save');
  await expect.poll(getAlarms).toMatchObject([{ repeat: 'every_sun,every_mon,every_wed,every_thu,every_fri' }]);
});

test('what others did while the form was open stays, and an interval that is not offered any more, too', async () => {
  const alarm = createTestAlarm({ backupContacts: [{ ...ben, order: 1 }], cascadingAlarmInterval: '2hr' });
  const { store, stack, getRoute, getAlarms } = await open([alarm]);
  await act(async () => stack.navigate('EditAlarmScreen', { alarmId: alarm.id, onClose: () => stack.goBack() }));
  await tap('2 hours');
  await expect.poll(getRoute).toBe('SelectCascadingAlarmIntervalScreen');
  await tap('Save');
  const own: AlarmParticipant = { ...ben, order: 1, responseStatus: 'Accept', preReminderDuration: 60_000 };
  await act(async () => store.dispatch(updateLocalAlarm({ ...alarm, backupContacts: [own] })));
  await fireEvent.changeText(screen.getByLabelText('Title'), 'Pills');
  await tap('Save');
  await expect.poll(() => getAlarms()[0]?.name).toBe('Pills');
  expect(getAlarms()).toMatchObject([{ date: alarm.date, cascadingAlarmInterval: '2hr', backupContacts: [own] }]);
});

test('an alarm that goes while its form is open leaves a way back', async () => {
  const alarm = createTestAlarm();
  const { store, stack, getRoute } = await open([alarm]);
  await act(async () => stack.navigate('EditAlarmScreen', { alarmId: alarm.id, onClose: () => {} }));
  await act(async () => store.dispatch(removeLocalAlarm(alarm.id)));
  await screen.findByText('Go Back');
  expect(screen.queryAllByText('Save').length).toBe(0);
  await tap('Go Back');
  expect(getRoute()).toBe('HomeTabs');
});

const GROUP = { id: 'band', name: 'The band', members: [ben] };

test('a quick reminder takes three taps, and keeps its title while the duration is 0', async () => {
  const { stack, getRoute, getAlarms } = await open();
  await act(async () => stack.navigate('QuickAlarmScreen', { onClose: () => stack.goBack() }));
  await tap('Save');
  expect(getRoute()).toBe('QuickAlarmScreen');
  await tap('+ 5m');
  await screen.findByText('The alarm will ring at 7:16 AM.');
  await fireEvent.changeText(screen.getByPlaceholderText('5 min reminder'), 'Tea');
  await fireEvent.press(screen.getByLabelText('Reset'));
  expect(screen.queryByDisplayValue('Tea')).toBeNull();
  await tap('+ 10m');
  const save = screen.getByText('Save');
  await act(async () => {
    void fireEvent.press(save);
    void fireEvent.press(save);
  });
  await expect.poll(getRoute).toBe('HomeTabs');
  expect(getAlarms()).toMatchObject([{ name: 'Tea', date: Date.parse('2026-06-10T07:21+02:00') }]);
});

test.each([
  ['active', 1],
  ['inactive', 0],
] as const)('a group of %s members is promised an alert: %i', async (state, count) => {
  const { stack } = await open();
  const selectedGroup = { ...GROUP, members: [{ ...ben, state }] };
  await act(async () => stack.navigate('NewAlarmScreen', { alarmType: 'Group', selectedGroup, onClose: vi.fn() }));
  expect(screen.queryAllByText(/^All participants will be alerted at/)).toHaveLength(count);
});

test('an instant alarm is sent once, to the members who are active', async () => {
  const { stack, getRoute, getAlarms } = await open();
  const onClose = vi.fn();
  const selectedGroup = { ...GROUP, members: [ben, cleo] };
  await act(async () => stack.navigate('NewInstantAlarmScreen', { alarmType: 'Group', selectedGroup, onClose }));
  expect(screen.getByDisplayValue('The band Alert from Anna')).toBeTruthy();
  const setStates = async (...states: ('active' | 'inactive')[]) => {
    await tap('Participants');
    await expect.poll(getRoute).toBe('ChangeGroupMembersConfigScreen');
    const { members, updateMembersConfig } = getParams(stack, 'ChangeGroupMembersConfigScreen');
    await act(async () => {
      updateMembersConfig(members.map(({ id }, index) => ({ id, order: 9, state: states[index] ?? 'active' })));
      stack.goBack();
    });
  };
  await setStates('inactive', 'inactive');
  await tap('Send');
  await screen.findByText('Add at least one participant to the alarm');
  await tap('OK');
  expect(getAlarms()).toEqual([]);

  await setStates('inactive', 'active');
  setWorld('2026-06-10T07:13:50+02:00');
  const send = screen.getByText('Send');
  await act(async () => {
    void fireEvent.press(send);
    void fireEvent.press(send);
  });
  await expect.poll(getRoute).toBe('HomeTabs');
  expect(getAlarms()).toMatchObject([
    {
      creationMode: 'instantAlarm',
      date: Date.parse('2026-06-10T07:13+02:00'),
      backupGroup: {
        members: [
          { id: 'ben', state: 'inactive' },
          { id: 'cleo', state: 'active' },
        ],
      },
    },
  ]);
  expect(getNotices()).toEqual([]);
});

test.each([
  ['NewInstantAlarmScreen', 'Send'],
  ['NewAlarmScreen', 'Save'],
] as const)('whoever is taken out of the group on %s learns that nobody would hear', async (route, button) => {
  const { store, stack, getRoute, getAlarms } = await open();
  const selectedGroup = { ...GROUP, members: [ben] };
  await act(async () => stack.navigate(route, { alarmType: 'Group', selectedGroup, onClose: vi.fn() }));
  const tell = (id: string, isOut: boolean) =>
    act(async () =>
      store.dispatch(updateGroup(id, { ...GROUP, id, creator: 'ben', lastUpdatedAt: 2, members: {} }, isOut)),
    );
  await tell(GROUP.id, true);
  await tap(button);
  await screen.findByText('You are not in this group.');
  expect([getRoute(), getAlarms()]).toEqual([route, []]);

  await tap('OK');
  await tell(GROUP.id, false);
  await tell('another', true);
  await tap(button);
  await expect.poll(getAlarms).toMatchObject([{ backupGroup: { id: GROUP.id } }]);
});

test('notes are handed over once their editor is ready, and changes are not left without a question', async () => {
  const { stack, getRoute } = await open();
  const onNotesChange = vi.fn();
  const openNotes = () => act(async () => stack.navigate('NotesScreen', { notes: 'a', onNotesChange }));
  await openNotes();
  await tap('Next');
  expect(getRoute()).toBe('NotesScreen');
  notesEditor.props?.onReady();
  await tap('Next');
  await expect.poll(getRoute).toBe('HomeTabs');
  expect(onNotesChange).toHaveBeenCalledWith('<p>a</p>');

  await openNotes();
  notesEditor.props?.onReady();
  notesEditor.props?.onChange(`<p>${'b'.repeat(200_000)}</p>`);
  await tap('Next');
  await screen.findByText(/shorten them by about 51 %/);
  await tap('OK');
  notesEditor.props?.onChange('<p>b</p>');
  await fireEvent.press(screen.getByLabelText('Close'));
  await tap('No');
  expect(getRoute()).toBe('NotesScreen');
  await fireEvent.press(screen.getByLabelText('Close'));
  await tap('Yes');
  await expect.poll(getRoute).toBe('HomeTabs');
  expect(onNotesChange).toHaveBeenCalledOnce();
});

test.each<[choice: string, number: string | null, start: RouteParams['SelectAlarmTypeScreen'], route: RouteName]>([
  ['Group', '301234567', undefined, 'SelectGroupAlarmParticipantsScreen'],
  ['Group', '301234567', { selectedContacts: [] }, 'NewAlarmScreen'],
  ['Group', '301234567', { selectedGroup: GROUP }, 'NewAlarmScreen'],
  ['Someone Else', '301234567', { selectedGroup: GROUP }, 'SelectBuddyAlarmRecipientScreen'],
  ['Someone Else', '301234567', { selectedContacts: [ben] }, 'NewAlarmScreen'],
  ['Someone Else', '', { selectedContacts: [ben] }, 'PhoneNumberRequiredScreen'],
  ['Someone Else', null, { selectedContacts: [ben] }, 'NewAlarmScreen'], // not known yet
  ['Myself', '', undefined, 'NewAlarmScreen'],
])('"%s" with the number "%s" and %j leads to %s', async (choice, number, start, route) => {
  const { stack, getRoute } = await open([], number);
  await act(async () => stack.navigate('SelectAlarmTypeScreen', start));
  await tap(choice);
  expect(getRoute()).toBe(route);
});
