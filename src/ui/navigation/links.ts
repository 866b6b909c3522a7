import { logError } from '../../core/LogUtils';
import { restart } from '../../platform/start/restart';
import { share } from '../../platform/share';

/** An iPhone opens nothing for a number with blanks, brackets or the invisible marks that come along when it is copied. */
const writeAsDialled = (address: string): string =>
  address.replace(/^(tel|sms):[^&]*/, (number) => number.replaceAll(/[\s\p{Cf}\p{Pd}()./]/gu, ''));

/** Opens a page, a call (tel:), a message (sms:) or a mail (mailto:). */
export async function openAddress(address: string): Promise<void> {
  try {
    await share.openAddress(writeAsDialled(address));
  } catch (error) {
    logError(error, 'Unable to open an address');
  }
}

/** Opens a web address, also one written without "http://". */
export function openUrl(url: string): Promise<void> {
  const isComplete = url.toLowerCase().startsWith('http');
  return openAddress(isComplete ? url : `http://${url}`);
}

/** Starts the script afresh, as a launch does: everything held in memory is gone, what is stored remains. */
export const restartApp = restart;
