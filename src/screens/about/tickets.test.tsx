import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { setAuthenticatedWithFirebase, setConnectionStatus, setLatestRelease } from '../../state/actions/appState';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { openScreens } from '../../ui/testing/openScreens';
import { ReportProblemScreen, SendFeedbackScreen } from './TicketForm';

type Sent = { feedback: string; emailId: string; type: string; extras: string };
const world = vi.hoisted(() => ({
  sent: [] as Sent[],
  answer: (_error?: object): void => {},
  savedEmails: [] as string[],
}));
vi.mock('../../cloud/TaskManager', () => ({
  addHttpsCloudTask: (_name: string, ticket: Sent) =>
    new Promise<void>((resolve, reject) => {
      world.sent.push(ticket);
      world.answer = (error) => (error ? reject(error) : resolve());
    }),
}));
vi.mock('../../platform/device', () => ({ device: { getSystemVersion: () => 34, getModel: () => 'Model' } }));
vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));
vi.mock('../../sync/user/userRecord', async (load) => ({
  ...(await load<object>()),
  saveUserEmail: (_uid: string, email: string) => world.savedEmails.push(email),
}));

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  Object.assign(world, { sent: [], savedEmails: [] });
  openDialogs.getItems().forEach(openDialogs.remove);
});

async function open({ isOnline = true } = {}) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(setConnectionStatus(isOnline));
  store.dispatch(setAuthenticatedWithFirebase(isOnline));
  const stack = await openScreens(store, {
    HomeTabs: null,
    SendFeedbackScreen,
    ReportProblemScreen,
    NewAlarmScreen: null,
  });
  const go = (name: 'SendFeedbackScreen' | 'ReportProblemScreen' | 'NewAlarmScreen', params?: object) =>
    act(async () => stack.dispatch(StackActions.push(name, params)));
  const getNames = () => (stack.getRootState()?.routes ?? []).map(({ name }) => name);
  const getDraft = () => store.getState().pendingConversationMessages.feedback;
  return { store, stack, go, getNames, getDraft };
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const submit = () => fireEvent.press(screen.getByText('Submit'));
const answer = (error?: object) => act(async () => world.answer(error));
const getAlerts = () => openDialogs.getItems().map(({ message }) => message);

test('one alert names all that is missing', async () => {
  const { go } = await open();
  await go('ReportProblemScreen');
  await submit();
  await type('Your Email Address', 'anna@');
  await submit();
  const missing = 'Problem description is required.\n';
  expect(getAlerts()).toEqual([`${missing}Email address is required.`, `${missing}Email address is not valid.`]);
  expect(world.sent).toEqual([]);
});

test('the text stays until it has arrived, and the answer closes no other page', async () => {
  const { store, go, getNames, getDraft } = await open();
  store.dispatch(setLatestRelease('99.0.0'));
  await go('SendFeedbackScreen');
  await type('Feedback', 'Louder!');
  await type('Your Email Address', ' anna@example.com ');
  await submit();
  expect(screen.getByText('Thank you for helping us improve.')).toBeTruthy();
  await answer({ status: 'failure', error: 'That is all for today.' });
  expect(getAlerts()).toEqual(['That is all for today.']);
  expect(screen.getByDisplayValue('Louder!')).toBeTruthy();
  expect([getDraft(), world.savedEmails]).toEqual(['Louder!', []]);

  await submit();
  await go('NewAlarmScreen');
  await answer();
  expect(getNames()).toEqual(['HomeTabs', 'NewAlarmScreen']);
  expect([getDraft(), world.savedEmails]).toEqual(['', ['anna@example.com']]);
  expect(getAlerts().at(-1)).toContain('older version');
  const ticket = { feedback: 'Louder!', emailId: 'anna@example.com', type: 'General feedback', extras: '' };
  expect(world.sent).toEqual([expect.objectContaining(ticket), expect.objectContaining(ticket)]);
});

test.each([
  ['taken', undefined, 'And longer'],
  ['refused', { status: 'failure', error: 'That is all for today.' }, 'Louder!\nAnd longer'],
])('whoever comes back while a ticket is on its way finds an empty form; %s', async (_, outcome, draft) => {
  const { stack, go, getDraft } = await open();
  await go('SendFeedbackScreen');
  await type('Feedback', 'Louder!');
  await type('Your Email Address', 'anna@example.com');
  await submit();
  await act(async () => stack.goBack());
  await go('SendFeedbackScreen');
  expect(screen.queryByDisplayValue('Louder!')).toBeNull();
  await type('Feedback', 'And longer');
  await answer(outcome);
  expect(getDraft()).toBe(draft);
  expect(await screen.findByDisplayValue(draft)).toBeTruthy(); // or the next letter would replace what came back
});

test('offline nothing is sent, and the form keeps what it holds, the address also for the other form', async () => {
  const { store, go } = await open({ isOnline: false });
  await go('ReportProblemScreen', { message: 'Part of the alarm is sent.', extras: '{}' });
  expect(screen.getByText('Part of the alarm is sent.')).toBeTruthy();
  await type('Describe your problem', 'Silence');
  await type('Your Email Address', 'anna@example.com');
  await submit();
  await vi.waitFor(() => expect(getAlerts()).toEqual([expect.stringContaining('Device is offline')]));
  expect(screen.getByDisplayValue('Silence')).toBeTruthy();
  expect([world.sent, store.getState().userInfo.email]).toEqual([[], 'anna@example.com']);
});
