import { alerts, findImpactedAlarms, takeIn } from '../../model/groups/impactedAlarms';
import type { GroupMember } from '../../model/records/group';
import { session } from '../../model/session';
import { getPassedTime } from '../../model/time/sharedTime';
import { updateLocalAlarm } from '../../state/actions/alarms';
import { addEditAlarmPendingAction } from '../../state/actions/pendingActions';
import type { AsyncAction } from '../../state/store';
import { send } from '../queue/outbox';

type Member = Pick<GroupMember, 'id' | 'name' | 'mobileNumber'>;

/** New members of a group ring for the user's running alarms, too, and hear of them as of new ones. */
export const makeGroupMembersActiveInAlarms =
  (groupId: string, members: readonly Member[]): AsyncAction =>
  (dispatch, getState) => {
    for (const alarm of findImpactedAlarms(getState().alarms.alarms, groupId, getPassedTime())) {
      const missing = members.filter(({ id }) => !alerts(alarm, id));
      if (missing.length > 0) {
        const edited = { ...takeIn(alarm, missing), lastUpdatedAt: session.sharedNow() };
        const invited = missing.map(({ id }) => id);
        dispatch(updateLocalAlarm(edited));
        dispatch(send(addEditAlarmPendingAction(edited, alarm, false, invited)));
      }
    }
  };
