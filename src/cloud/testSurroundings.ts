import { inMemoryPersistence } from 'firebase/auth';

/** In place of a phone's or a browser's: the client runs in plain Node, and nobody answers it. */
export const authPersistence = [inMemoryPersistence];
export const getBackendAddress = () => ({ host: 'localhost', port: 9 });
export const keepConnected = () => {};

/** The client's own name for the app; tests run several at once. */
export const appName: string | undefined = undefined;
