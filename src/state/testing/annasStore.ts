import { GlobalConfig } from '../../core/GlobalConfig';
import { setAuthenticatedWithFirebase, setConnectionStatus } from '../actions/appState';
import { batchActions } from '../actions/root';
import { setUserInfo } from '../actions/userInfo';
import { configureStore, type Store } from '../store';
import { createMemoryStorage } from './memoryStorage';

/** Anna is signed in, and has a line. */
export function openAnnasStore(): Store {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(
    batchActions(
      setConnectionStatus(true),
      setAuthenticatedWithFirebase(true),
      setUserInfo({ name: 'Anna', mobileNumber: '2015550101', countryCode: '1', cca2: 'CA' }),
    ),
  );
  return Object.assign(GlobalConfig, { uid: 'anna', store }).store;
}
