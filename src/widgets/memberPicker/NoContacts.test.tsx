import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { setContactsPermissionStatus } from '../../state/actions/appState';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { NoContacts } from './NoContacts';

vi.mock('../../platform/permissions', () => ({
  permissions: { check: async () => 'denied', request: async () => 'granted' },
}));
vi.mock('../../device/phoneBookSync', () => ({ syncPhoneBook: () => async () => {} }));

test('whoever has kept the phone book closed can open it', async () => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(setContactsPermissionStatus('denied'));
  await render(
    <Provider store={store}>
      <NoContacts />
    </Provider>,
  );
  await fireEvent.press(screen.getByText('Allow Access'));
  expect(await screen.findByText('No one in your contacts is using Quorel.')).toBeTruthy();
});
