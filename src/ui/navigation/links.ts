import { restart } from '../../platform/restart';
import { share } from '../../platform/share';

/** Opens a web address, also one written without "http://". */
export function openUrl(url: string): Promise<void> {
  const isComplete = url.toLowerCase().startsWith('http');
  return share.openAddress(isComplete ? url : `http://${url}`);
}

/** Starts the script afresh, as a launch does: everything held in memory is gone, what is stored remains. */
export const restartApp = restart;
