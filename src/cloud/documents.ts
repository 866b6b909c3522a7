import { connectFirestoreEmulator, getFirestore } from 'firebase/firestore/lite';
import { firebaseApp, isLocalBackend } from './firebase';
import { getBackendAddress } from './surroundings';

/** The backend's document database, which holds little: the app's data are in `database`. */
export const firestoreDb = getFirestore(firebaseApp);

if (isLocalBackend) {
  const { host, port } = getBackendAddress();
  connectFirestoreEmulator(firestoreDb, host, port);
}
