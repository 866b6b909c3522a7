/** What the user changes about a group that exists. The backend carries it to every member's copy. */
import { get, remove } from 'firebase/database';
import { databaseRef, updateDatabase } from '../../cloud/database';
import { logEvent } from '../../cloud/FirebaseProxy';
import { getReason } from '../../cloud/getReason';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { ParticipantStates } from '../../core/constants/alarm';
import { ProgressStates } from '../../core/constants/options';
import { isOneOf } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { childPath, removedFromGroupPath, userGroupMemberFieldPath, userGroupPath } from '../../model/paths';
import type { Group, GroupMember, ParticipantState } from '../../model/records/group';
import { session } from '../../model/session';
import type { AsyncAction } from '../../state/store';
import { showProgress } from '../../ui/progress';
import { getUserId } from '../line/currentUser';
import { withProgress } from '../line/withProgress';
import { addConnectionsForGroupMembers } from './groupMembers';

type GroupName = Pick<Group, 'id' | 'name'>;
type Member = Pick<GroupMember, 'id' | 'name' | 'mobileNumber'>;

export const addGroupMembers =
  ({ id, name }: GroupName, members: readonly Member[]): AsyncAction<Promise<boolean>> =>
  async (_dispatch, getState) => {
    const newMembers = members.map((member) => ({
      id: member.id,
      name: member.name,
      mobileNumber: member.mobileNumber,
    }));
    const texts = {
      doing: I18n.t('addingMembers'),
      failed: (error: string) => I18n.t('unableToAddMembers', { error }),
      context: 'Unable to add members',
    };
    const isDone = await withProgress(texts, () => {
      const { name: username } = getState().userInfo;
      const request = addHttpsCloudTask('addGroupMembers', { id, uid: getUserId(), username, newMembers, name });
      const count = { [UserAnalyticsEventParameters.NUM_MEMBERS]: newMembers.length };
      void logEvent(UserAnalyticsEvents.ADD_MEMBERS_TO_GROUP, count);
      return request;
    });
    if (isDone) {
      // Only now does the group bring its members together.
      addConnectionsForGroupMembers(newMembers).catch(() => {});
    }
    return isDone;
  };

export const removeGroupMember =
  ({ id, name }: GroupName, member: Pick<GroupMember, 'id' | 'name'>): AsyncAction<Promise<boolean>> =>
  (_dispatch, getState) => {
    const texts = {
      doing: I18n.t('removingMember'),
      failed: (error: string) => I18n.t('unableToRemoveMember', { error }),
      context: 'Unable to remove member',
    };
    return withProgress(texts, () => {
      const request = addHttpsCloudTask('removeGroupMember', {
        id,
        uid: getUserId(),
        username: getState().userInfo.name,
        removedMemberId: member.id,
        removedMemberName: member.name,
        name,
      });
      void logEvent(UserAnalyticsEvents.REMOVE_MEMBER_FROM_GROUP);
      return request;
    });
  };

export const leaveGroup =
  ({ id, name }: GroupName, role = ''): AsyncAction<Promise<boolean>> =>
  (_dispatch, getState) => {
    const texts = {
      doing: I18n.t('leavingGroup'),
      failed: (error: string) => I18n.t('unableToLeaveGroup', { error }),
      context: 'Unable to leave group',
    };
    return withProgress(texts, () => {
      const username = getState().userInfo.name;
      const request = addHttpsCloudTask('leaveGroup', { id, uid: getUserId(), username, name, role });
      void logEvent(UserAnalyticsEvents.LEAVE_GROUP);
      return request;
    });
  };

export const editGroupName =
  (id: string, newName: string): AsyncAction<Promise<boolean>> =>
  () => {
    const texts = {
      doing: I18n.t('updatingGroupName'),
      failed: () => I18n.t('unableToEditGroupName'),
      context: 'Unable to change group name',
    };
    return withProgress(texts, () => {
      const request = addHttpsCloudTask('editGroupName', { id, newName });
      void logEvent(UserAnalyticsEvents.EDIT_GROUP_NAME);
      return request;
    });
  };

/** Whether somebody's alarms for a group alert the member in question. */
export type MemberState = { id: string; name: string; state: ParticipantState };

const isState = isOneOf(ParticipantStates);

/** As it stands in the copies of the given members. Those whose copy can't be read are left out. */
export async function readMemberStates(
  groupId: string,
  memberId: string,
  others: readonly Pick<GroupMember, 'id' | 'name'>[],
): Promise<MemberState[]> {
  const reads = await Promise.allSettled(
    others.map(async ({ id, name }): Promise<MemberState> => {
      const state: unknown = (await get(databaseRef(userGroupMemberFieldPath(id, groupId, memberId, 'state')))).val();
      return { id, name, state: isState(state) ? state : ParticipantStates.ACTIVE };
    }),
  );
  return reads.flatMap((read) => (read.status === 'fulfilled' ? read.value : []));
}

function showUnchanged(error: unknown): void {
  logError(error, 'Unable to update member state');
  const message = I18n.t('unableToEditGroup', { error: getReason(error) });
  showProgress(ProgressStates.ERROR, message, true);
}

/** Who may alert a member. Each copy is written by itself: one that is refused must not keep the others as they are. */
export const updateMemberState =
  (groupId: string, memberId: string, changed: readonly MemberState[]): AsyncAction<Promise<void>> =>
  async () => {
    const lastUpdatedAt = session.sharedNow();
    const writes = changed.map(({ id, state }) =>
      updateDatabase({
        [userGroupMemberFieldPath(id, groupId, memberId, 'state')]: state,
        [childPath(userGroupPath(id, groupId), 'lastUpdatedAt')]: lastUpdatedAt,
      }),
    );
    const refused = (await Promise.allSettled(writes)).find(({ status }) => status === 'rejected');
    if (refused?.status === 'rejected') {
      showUnchanged(refused.reason);
    }
  };

/** A group that the user is in no more leaves the lists. */
export const forgetGroup =
  (groupId: string): AsyncAction<Promise<void>> =>
  async () => {
    try {
      await remove(databaseRef(removedFromGroupPath(getUserId(), groupId)));
    } catch (error) {
      logError(error, 'Unable to remove group');
      const message = I18n.t('unableToRemoveGroup', { error: getReason(error) });
      showProgress(ProgressStates.ERROR, message, true);
    }
  };
