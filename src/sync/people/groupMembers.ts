import { updateDatabase } from '../../cloud/database';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { logError } from '../../core/LogUtils';
import { getObjectWithId } from '../../core/Utils';
import { createUpdateForDefaultOrder, type MemberInTurn } from '../../model/groups/memberOrder';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

/** Whom the user's future alarms for a group alert, and in which turn. */
export const updateMembersConfig =
  (groupId: string, members: MemberInTurn[]): AsyncAction =>
  (_dispatch, getState) => {
    const present = getObjectWithId(getState().groups.groups, groupId)?.members ?? [];
    updateDatabase(createUpdateForDefaultOrder(getUserId(), groupId, members, present)).catch((error: unknown) =>
      logError(error, 'Unable to update default member order'),
    );
  };

/** Makes the members of a group known to one another, and to the user. */
export async function addConnectionsForGroupMembers(members: { id: string }[] = []): Promise<void> {
  if (members.length > 0) {
    await addHttpsCloudTask('addConnections', { uids: [...members.map(({ id }) => id), getUserId()].join() });
  }
}
