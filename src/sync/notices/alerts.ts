import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { runTransaction } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { parseSystemAlerts, readSystemAlert } from '../../model/checks/systemAlert';
import { userAlertPath, userInfoFieldPath } from '../../model/paths';
import { createSystemAlert } from '../../model/texts/systemAlerts';
import { addSystemAlerts } from '../../state/actions/userInfo';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { followChildren } from '../line/listeners';

/** The same notice gets the same id, so that one read twice is shown once. */
const nameNotice = (key: string, text: string, index: number) =>
  bytesToHex(md5(utf8ToBytes(`${key} ${index} ${text}`)));

/** Another notice may have taken its place meanwhile, which is still to be read. */
async function removeNotice(path: string, text: unknown): Promise<void> {
  await runTransaction(databaseRef(path), (present: unknown) =>
    present === text || present === null ? null : undefined,
  );
}

/** Brings what others have left for the user to the notification centre, and takes it from the backend. */
export const loadAlerts = (): AsyncAction => (dispatch, getState) => {
  const uid = getUserId();
  const seen = new Set<string>();

  const takeNotice = async (text: unknown, key: string): Promise<void> => {
    const alerts = parseSystemAlerts(text);
    if (typeof text !== 'string' || !alerts) {
      await removeNotice(userAlertPath(uid, key), text); // else each start would fail at it
      throw new Error('Unable to parse alert json');
    }
    const known = new Set([...seen, ...getState().userInfo.systemAlerts.map(({ id }) => id)]);
    const notices = alerts.flatMap((content, index) => {
      const alert = readSystemAlert(content);
      if (!alert) {
        logError(new Error('Unidentified alert'), 'Unable to show a notice', content);
        return [];
      }
      return [createSystemAlert(nameNotice(key, text, index), alert)];
    });
    const fresh = notices.filter(({ id }) => !known.has(id));
    fresh.forEach(({ id }) => seen.add(id));
    if (fresh.length > 0) {
      dispatch(addSystemAlerts(fresh));
    }
    if ((await GlobalConfig.persistor?.written()) !== false) {
      await removeNotice(userAlertPath(uid, key), text); // else the next start tells of it again
    }
    fresh.forEach(({ id }) => seen.delete(id)); // the same words may be news again
  };

  const take = (text: unknown, key: string): void => {
    takeNotice(text, key).catch((error: unknown) => logError(error, 'Error showing in app alerts to the user'));
  };
  followChildren(userInfoFieldPath(uid, 'alerts'), { onAdded: take, onChanged: take });
};
