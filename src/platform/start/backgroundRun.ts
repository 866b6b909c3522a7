import { registerTaskAsync, unregisterTaskAsync } from 'expo-background-task';
import type { BackgroundRunService } from '../services';

const TASK = 'BackgroundFetchHandler';

/** In minutes: soon enough for somebody who waits for an answer, and seldom enough while the backend is down. */
const INTERVAL = 5;

export const backgroundRun: BackgroundRunService = {
  want: (isWanted) => (isWanted ? registerTaskAsync(TASK, { minimumInterval: INTERVAL }) : unregisterTaskAsync(TASK)),
};
