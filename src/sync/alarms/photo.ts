import { FirebaseError } from 'firebase/app';
import { deleteObject, ref } from 'firebase/storage';
import { updateDatabase } from '../../cloud/database';
import { logEvent, storage } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ENTITY_TYPES } from '../../core/constants/pictures';
import { logError } from '../../core/LogUtils';
import { updateAlarm } from '../../model/alarm/updateAlarm';
import { createPhotoPath, mayDeletePhoto } from '../../model/editor/photoFile';
import { alarmFieldPath } from '../../model/paths';
import { session } from '../../model/session';
import { softUpdateLocalAlarm } from '../../state/actions/alarms';
import type { RootState } from '../../state/rootReducer';
import { findOwnAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { sendChangesOf } from '../queue/outbox';
import { uploadImage } from '../people/pictures';

// All of this needs a line. The file changes at once, whether or not the form is saved afterwards.

/** A deleted alarm can come back, and its photo with it. */
const getOwnAlarms = ({ alarms }: RootState) => [...alarms.alarms, ...alarms.recentlyDeletedAlarms];

/** Everybody would see a broken picture if a stored alarm kept the former address until it is saved. */
const keepAddress =
  (alarmId: string, alarmPhotoUrl: string | null): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const findStored = () => findOwnAlarm(getState(), alarmId);
    if (!findStored()) {
      return; // a new alarm, or one that was deleted meanwhile
    }
    await dispatch(sendChangesOf(alarmId)); // the alarm itself may still have to be sent
    const stored = findStored();
    if (stored) {
      dispatch(softUpdateLocalAlarm(updateAlarm(stored, { alarmPhotoUrl })));
      updateDatabase({
        [alarmFieldPath(alarmId, 'alarmPhotoUrl')]: alarmPhotoUrl,
        [alarmFieldPath(alarmId, 'lastUpdatedAt')]: session.sharedNow(),
      }).catch((error: unknown) => logError(error, "Unable to keep the address of an alarm's photo"));
    }
  };

/** Deletes what only this alarm shows. False if the file stays although it should go. */
const deleteFile =
  (alarmId: string, address: string): AsyncAction<Promise<boolean>> =>
  async (_dispatch, getState) => {
    if (!mayDeletePhoto(address, alarmId, getOwnAlarms(getState()))) {
      return true;
    }
    try {
      await deleteObject(ref(storage(), address));
      return true;
    } catch (error) {
      // Refused: it was uploaded before the user's account was joined with another.
      if (error instanceof FirebaseError && /^storage.(object-not-found|unauthorized)$/.test(error.code)) {
        return true;
      }
      logError(error, "Unable to delete an alarm's photo");
      return false;
    }
  };

/** Gives the address that the alarm shows from now on: the former one if the photo cannot be stored. */
export const uploadAlarmPhoto =
  (alarmId: string, filePath: string, former: string | null): AsyncAction<Promise<string | null>> =>
  async (dispatch) => {
    const metadata = { entityType: ENTITY_TYPES.ALARM, uid: alarmId };
    const result = await dispatch(uploadImage(filePath, createPhotoPath(alarmId), metadata));
    if (result.status === 'failure') {
      return former;
    }
    await dispatch(keepAddress(alarmId, result.downloadUrl));
    if (former) {
      await dispatch(deleteFile(alarmId, former));
    }
    void logEvent(UserAnalyticsEvents.UPLOADED_ALARM_PHOTO);
    return result.downloadUrl;
  };

/** Gives the address that the alarm shows from now on: the same if the photo cannot be deleted. */
export const deleteAlarmPhoto =
  (alarmId: string, address: string): AsyncAction<Promise<string | null>> =>
  async (dispatch) => {
    if (!(await dispatch(deleteFile(alarmId, address)))) {
      return address;
    }
    await dispatch(keepAddress(alarmId, null));
    return null;
  };
