import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { Permissions, type DevicePermission } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { device } from '../../platform/device';
import { permissions } from '../../platform/permissions';
import type { PermissionStatus } from '../../platform/services';
import { StorageManager } from '../../platform/storage/StorageManager';
import { waitForAlarms } from '../dialogs/alarmCover';
import { showAlert } from '../dialogs/alerts';
import { finishRequestingPermissionsAndAddTask, requestPermission } from './permissionRequests';

/** From this Android version on, music files have a permission of their own. */
const FIRST_WITH_AUDIO_PERMISSION = 33;

/** Says what the permission is for; true when the user wants to go on. */
function explain(message: string, refusal: string): Promise<boolean> {
  return new Promise((resolve) => {
    const buttons = [
      { text: refusal, onPress: () => resolve(false) },
      { text: I18n.t('continue'), onPress: () => resolve(true) },
    ];
    showAlert(undefined, message, buttons, false);
  });
}

function getMusicPermission(): DevicePermission {
  const hasOwn = phone.os === 'android' && device.getSystemVersion() >= FIRST_WITH_AUDIO_PERMISSION;
  return (hasOwn && Permissions.AUDIO) || Permissions.STORAGE;
}

/**
 * Waits for its turn among the questions and says what a permission is for, once in the life of the installation. `goOn`
 * gets the answer; the next question waits for it, too.
 */
async function explainOnce(
  flag: 'askedAudioPermission' | 'askedContactsPermission',
  message: string,
  goOn: (wants: boolean) => Promise<void>,
): Promise<void> {
  const done = await finishRequestingPermissionsAndAddTask();
  try {
    const { [flag]: asked } = await StorageManager.retrieveData([flag]);
    if (!asked) {
      await waitForAlarms();
      await StorageManager.storeData({ [flag]: 'true' });
      await goOn(await explain(message, I18n.t('later')));
    }
  } finally {
    done();
  }
}

/** Asks for the phone's music. With `explainFirst` it says why, and asks only once in the life of the installation. */
export async function getAudioPermission(explainFirst = false): Promise<PermissionStatus> {
  const permission = getMusicPermission();
  const status = await permissions.check(permission);
  if (status !== 'denied') {
    return status;
  }
  if (!explainFirst) {
    return requestPermission(permission);
  }
  let answer: PermissionStatus = 'denied';
  try {
    await explainOnce('askedAudioPermission', I18n.t('quorelRequiresAccessToAudioFilesPermission'), async (wants) => {
      if (wants) {
        answer = await requestPermission(permission);
      }
    });
  } catch (error) {
    logError(error, 'Unable to ask for the permission to read music');
  }
  return answer;
}

/** `request` asks for the phone book. Before it the user learns why, where the system does not say that itself. */
export async function explainContactsPermission(request: () => Promise<void>): Promise<void> {
  if (phone.os !== 'android') {
    await waitForAlarms();
    return request();
  }
  const { CONTACT_PERMISSION_CONTINUE, CONTACT_PERMISSION_LATER } = UserAnalyticsEvents;
  return explainOnce('askedContactsPermission', I18n.t('quorelRequiresAccessToContactsPermission'), async (wants) => {
    void logEvent(wants ? CONTACT_PERMISSION_CONTINUE : CONTACT_PERMISSION_LATER);
    if (wants) {
      await request();
    }
  });
}

export async function getStoragePermission(): Promise<PermissionStatus> {
  const status = await permissions.check(Permissions.STORAGE);
  return status === 'denied' ? permissions.request(Permissions.STORAGE) : status;
}

/** For reading the code of a received text message. iPhones have no such permission. */
export async function getSmsPermission(): Promise<PermissionStatus> {
  const permission = Permissions.RECEIVE_SMS;
  if (!permission) {
    return 'denied';
  }
  const status = await permissions.check(permission);
  if (status !== 'denied') {
    return status;
  }
  const wants = await explain(I18n.t('autoDetectVerificationCode'), I18n.t('notNow'));
  return wants ? permissions.request(permission) : 'denied';
}

/** To list the calendars and write into one of them, which are two permissions on Android. */
export async function getCalendarPermission(): Promise<PermissionStatus> {
  const { READ_CALENDAR, WRITE_CALENDAR, CALENDAR } = Permissions;
  const needed = [READ_CALENDAR, WRITE_CALENDAR, CALENDAR].filter((permission) => permission !== undefined);
  const statuses = await Promise.all(needed.map((permission) => permissions.check(permission)));
  if (!statuses.every((status) => status === 'denied')) {
    return statuses.find((status) => status !== 'granted') ?? 'granted';
  }
  for (const permission of needed) {
    const status = await requestPermission(permission);
    if (status !== 'granted') {
      return status;
    }
  }
  return 'granted';
}
