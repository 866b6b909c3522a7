import { updateDatabase } from '../../../cloud/database';
import { addHttpsCloudTask } from '../../../cloud/TaskManager';
import { I18n } from '../../../core/I18n';
import { getPeople } from '../../../model/alarm/participants';
import type { Alarm } from '../../../model/records/alarm';
import { createUpdateForJoining } from '../../../model/writes/participants';
import { addTellOthersPendingAction } from '../../../state/actions/pendingActions';
import type { AsyncAction } from '../../../state/store';
import { getUserId } from '../../line/currentUser';
import { answerSoon } from '../../line/line';
import { withProgress } from '../../line/withProgress';
import { send } from '../../queue/outbox';
import { lookAtAlarm } from '../loading/look';

/**
 * Takes part in a group alarm that may be joined, and in its group. Whether it worked, which the user waits for: then the
 * phone holds the next ring.
 */
export const joinGroupAlarm =
  (alarm: Alarm): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const texts = {
      doing: I18n.t('addingMembers'),
      failed: (error: string) => I18n.t('unableToAddMembers', { error }),
      context: 'Unable to join an alarm',
    };
    const isDone = await withProgress(texts, async () => {
      const { id, creator, creatorName, backupGroup } = alarm;
      const { name, formattedMobileNumberWithCC: mobileNumber } = getState().userInfo;
      const user = { id: getUserId(), name, mobileNumber };
      if (backupGroup) {
        const group = { id: backupGroup.id, name: backupGroup.name };
        await addHttpsCloudTask('addGroupMembers', {
          ...group,
          uid: creator,
          username: creatorName,
          newMembers: [user],
        });
      }
      await answerSoon(updateDatabase(createUpdateForJoining(alarm, user)));
      await answerSoon(dispatch(lookAtAlarm(id)));
    });
    if (isDone) {
      const connect = [getUserId(), alarm.creator, ...getPeople(alarm).map(({ id }) => id)];
      dispatch(send(addTellOthersPendingAction({ connect, pushes: [] })));
    }
    return isDone;
  };
