/** What the user did on the phone's own alarm screen, as far as the phone still has to tell. */
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { modules } from '../../platform/phone';

/** iPhones have no such screen: there alarms are notifications. */
async function ask(question: () => Promise<unknown>): Promise<unknown> {
  try {
    return phone.os === 'android' ? await question() : undefined;
  } catch (error) {
    logError(error, 'Unable to ask the phone what was done on its alarm screen');
    return undefined;
  }
}

export const getSnoozingAlarms = () => ask(() => modules.DeviceState.getSnoozingAlarms());

/** The phone forgets what it has told. */
export const getAcknowledgedAlarms = () => ask(() => modules.DeviceState.getAcknowledgedAlarms());
