/** What the page of a group lets its members do with the group. */
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import { alerts, findImpactedAlarms, listNames } from '../../model/groups/impactedAlarms';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import { getPassedTime } from '../../model/time/sharedTime';
import type { NamedGroup } from '../../state/selectors/groups';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { makeGroupMembersActiveInAlarms } from '../../sync/alarms/newMembers';
import { addGroupMembers, leaveGroup, removeGroupMember, updateMemberState } from '../../sync/people/groupChanges';
import { ContextMenu } from '../../ui/ContextMenu';
import { showAlert } from '../../ui/dialogs/alerts';
import { push, type NavigationHandle } from '../../ui/navigation/stack';
import type { Person } from '../../ui/routes/routeParams';
import { getMemberMenu, type MemberEntry } from './memberMenu';

type Member = NamedGroup['members'][number];
type Page = { group: NamedGroup; navigation: NavigationHandle; close: () => void };

const ask = (question: string, onYes: () => void, title?: string): void =>
  showAlert(title, question, [{ text: I18n.t('no') }, { text: I18n.t('yes'), onPress: onYes }]);

const getImpactedAlarms =
  (groupId: string): AsyncAction<Alarm[]> =>
  (_dispatch, getState) =>
    findImpactedAlarms(getState().alarms.alarms, groupId, getPassedTime());

export const askToLeave =
  ({ group, close }: Page): AsyncAction =>
  (dispatch) => {
    const own = getObjectWithId(group.members, session.userId() ?? '');
    if (!own) {
      return;
    }
    const impacted = dispatch(getImpactedAlarms(group.id));
    const question =
      impacted.length > 0
        ? I18n.t('leaveGroupAlert', { alarmNames: listNames(impacted) })
        : I18n.t('leaveGroupConfirm');
    const leave = async () => {
      if (await dispatch(leaveGroup(group, own.role))) {
        close();
      }
    };
    ask(question, () => void dispatch(whenOnline('cantEditGroup', leave)), I18n.t('confirm'));
  };

const askToRemove =
  (member: Member, { group }: Page): AsyncAction =>
  (dispatch) => {
    const impacted = dispatch(getImpactedAlarms(group.id));
    const question = impacted.some((alarm) => alerts(alarm, member.id))
      ? I18n.t('removeGroupMemberAlert', { alarmNames: listNames(impacted) })
      : I18n.t('removeMemberFromGroup', { name: member.name });
    const remove = () => dispatch(removeGroupMember(group, member));
    ask(question, () => void dispatch(whenOnline('cantEditGroup', remove)), I18n.t('confirm'));
  };

const chooseWhoMayAlert =
  (memberToChange: Member, { group, navigation }: Page): AsyncAction =>
  (dispatch) => {
    const { id: groupId, name: groupName, members } = group;
    const open = () =>
      push(navigation, 'ChangeGroupMemberStateScreen', {
        groupId,
        groupName,
        members,
        memberToChange,
        updateMemberState: (memberId, changed) =>
          void dispatch(whenOnline('cantEditGroup', () => dispatch(updateMemberState(groupId, memberId, changed)))),
      });
    void dispatch(whenOnline('cantEditGroup', open));
  };

const viewContact =
  ({ id: contactId }: Member, { navigation }: Page): AsyncAction =>
  () =>
    push(navigation, 'ContactDetailsScreen', { contactId });

const acts: Record<MemberEntry, (member: Member, page: Page) => AsyncAction> = {
  leaveGroup: (_member, page) => askToLeave(page),
  changeYourGroupState: chooseWhoMayAlert,
  viewMember: viewContact,
  removeMember: askToRemove,
  changeMemberState: chooseWhoMayAlert,
};

const isUser = ({ id }: Pick<Member, 'id'>): boolean => id === session.userId();

export const openMemberMenu =
  (member: Member, page: Page): AsyncAction =>
  (dispatch) => {
    const isAdmin = page.group.members.some((one) => isUser(one) && one.role === 'admin');
    const entries = getMemberMenu({ isSelf: isUser(member), isContact: member.known, isAdmin });
    ContextMenu.show(
      entries.map((entry) => ({
        text: I18n.t(entry, { memberName: member.name }),
        isDestructive: entry === 'leaveGroup' || entry === 'removeMember',
        onPress: () => dispatch(acts[entry](member, page)),
      })),
    );
  };

const addMembers =
  (group: NamedGroup, members: readonly Person[]): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(addGroupMembers(group, members)))) {
      return;
    }
    const impacted = dispatch(getImpactedAlarms(group.id));
    if (impacted.length > 0) {
      ask(I18n.t('addNewMembersToExistingAlarms', { alarmNames: listNames(impacted) }), () =>
        dispatch(makeGroupMembersActiveInAlarms(group.id, members)),
      );
    }
  };

export const chooseNewMembers =
  ({ group, navigation }: Page): AsyncAction =>
  (dispatch) => {
    const onSaveMembers = (members: Person[]) => {
      if (members.length > 0) {
        void dispatch(whenOnline('cantEditGroup', () => dispatch(addMembers(group, members))));
      }
    };
    const open = () => push(navigation, 'EditGroupAddMembersScreen', { selectedMembers: group.members, onSaveMembers });
    void dispatch(whenOnline('cantEditGroup', open));
  };
