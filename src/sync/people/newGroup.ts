import { logEvent } from '../../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import type { NewGroup } from '../../model/groups/newGroup';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { addConnectionsForGroupMembers } from './groupMembers';

/** Settles once the group is there; it then arrives like any other. Fails as the backend says. */
export const addNewGroup =
  ({ groupId, name, members }: NewGroup): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const { name: username, formattedMobileNumberWithCC: mobileNumber } = getState().userInfo;
    const request = addHttpsCloudTask('addGroup', { groupId, name, uid: getUserId(), username, mobileNumber, members });
    void logEvent(UserAnalyticsEvents.NEW_GROUP, { [UserAnalyticsEventParameters.NUM_MEMBERS]: members.length });
    await request;
    // Only now does the group bring its members together.
    addConnectionsForGroupMembers(members).catch(() => {});
  };
