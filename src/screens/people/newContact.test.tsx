import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addCloudTask, type TaskResult } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { resetProgress } from '../../state/actions/progress';
import type { Store } from '../../state/store';
import { openAnnasStore } from '../../state/testing/annasStore';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import { openScreens, type OpenStack } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { startInCountry } from '../../widgets/phoneNumber/enteredNumber';
import { findProblems } from './newContact';
import { NewContactScreen } from './NewContactScreen';

vi.mock('../../cloud/TaskManager', () => ({ addCloudTask: vi.fn() }));
vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));

let stack: OpenStack;
let store: Store;

beforeEach(async () => {
  store = openAnnasStore();
  stack = await openScreens(store, { HomeTabs: null, NewContactScreen });
});

afterEach(() => {
  GlobalConfig.uid = undefined;
  GlobalConfig.store = undefined;
  vi.mocked(addCloudTask).mockReset();
  openDialogs.getItems().forEach(openDialogs.remove);
  toasts.getItems().forEach(toasts.remove);
});

const getRoute = () => stack.getCurrentRoute()?.name;
const closeProgress = () => act(async () => void store.dispatch(resetProgress()));

test('a contact is refused with all reasons, sent once, and kept in the form when that fails', async () => {
  await act(async () => stack.navigate('NewContactScreen'));
  await tap('Save');
  expect(openDialogs.getItems().map(({ message }) => message)).toEqual([
    'Contact name is required\nValid phone number is required',
  ]);
  await tap('OK');

  await fireEvent.changeText(screen.getByLabelText('Contact Name'), 'Dora');
  await fireEvent.changeText(screen.getByLabelText('Enter phone number of the contact'), '+(416) 555-0123');
  vi.mocked(addCloudTask).mockRejectedValueOnce({ status: 'failure', error: 'Not today' });
  await tap('Save');
  expect(store.getState().progress).toMatchObject({ state: 'error', message: 'Not today', closeable: true });
  expect(screen.getByDisplayValue('416 555 0123')).toBeTruthy();
  await closeProgress();

  let answer = () => {};
  const answered = new Promise<TaskResult>((resolve) => {
    answer = () => resolve({ status: 'success' });
  });
  vi.mocked(addCloudTask).mockReturnValueOnce(answered);
  await tap('Save');
  await fireEvent(screen.getByLabelText('Enter phone number of the contact'), 'submitEditing');
  await act(async () => answer());
  expect(vi.mocked(addCloudTask).mock.calls).toHaveLength(2);
  expect(vi.mocked(addCloudTask).mock.lastCall?.[1]).toMatchObject({
    ...{ name: 'Dora', cca2: 'CA', countryCode: '1', mobileNumber: '4165550123' },
    ...{ formattedMobileNumber: '+1 416 555 0123', senderName: 'Anna' },
  });
  expect(toasts.getItems()[0]?.message).toMatch(/text message has been sent to Dora/);
  expect(getRoute()).toBe('HomeTabs');
});

test('of several country codes one has to be left', () => {
  const palestine = { cca2: 'PS', callingCode: '970', name: { common: 'Palestine' } };
  const number = { ...startInCountry(palestine), mobileNumber: '599123456' };
  expect(findProblems('Dora', number)).toEqual([expect.stringMatching(/970,972/)]);
  expect(findProblems('Dora', { ...number, countryCode: '972' })).toEqual([]);
});
