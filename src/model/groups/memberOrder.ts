import { ParticipantStates } from '../../core/constants/alarm.ts';
import { childPath, userGroupMemberFieldPath, userGroupPath } from '../paths.ts';
import type { GroupMember } from '../records/group.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from '../writes/databaseUpdate.ts';

/*
 * Whom an alarm for a group alerts, and in which turn: active members have the orders from 1 on, inactive ones those
 * behind them. All else of a member stays as it is.
 */

export type MemberInTurn = Pick<GroupMember, 'id' | 'order' | 'state'>;

export const isActive = ({ state }: Pick<GroupMember, 'state'>): boolean => state !== ParticipantStates.INACTIVE;

/** The same members with orders that say so, however the stored ones came about. */
export function putInTurn<Member extends { id: string; order?: number; state?: GroupMember['state'] }>(
  members: Member[],
): (Member & MemberInTurn)[] {
  const inOrder = [...members].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  const turns = [...inOrder.filter(isActive), ...inOrder.filter((member) => !isActive(member))];
  return members.map((member) => ({ ...member, order: turns.indexOf(member) + 1 }));
}

/** One place up or down in the turn of the active members; at its ends nothing changes. */
export function moveMember<Member extends MemberInTurn>(members: Member[], id: string, by: -1 | 1): Member[] {
  const active = members.filter(isActive);
  const from = active.find((member) => member.id === id)?.order;
  const to = (from ?? 0) + by;
  if (from === undefined || to < 1 || to > active.length) {
    return members;
  }
  return members.map((member) => {
    if (member.id === id) {
      return { ...member, order: to };
    }
    return member.order === to ? { ...member, order: from } : member;
  });
}

/** Who becomes active is alerted last; who becomes inactive goes to the very end. */
export function switchMember<Member extends MemberInTurn>(members: Member[], id: string, active: boolean): Member[] {
  const chosen = members.find((member) => member.id === id);
  if (!chosen || isActive(chosen) === active) {
    return members;
  }
  const place = active ? members.filter(isActive).length + 1 : members.length;
  const state = active ? ParticipantStates.ACTIVE : ParticipantStates.INACTIVE;
  return members.map((member) => {
    if (member === chosen) {
      return { ...member, order: place, state };
    }
    const { order } = member;
    const isPassed = active ? order >= place && order < chosen.order : order > chosen.order;
    return isPassed ? { ...member, order: order + (active ? 1 : -1) } : member;
  });
}

/**
 * Makes this the order for the user's future alarms with the group. One place that is refused would refuse them all, so
 * members who have left the user's copy are left out.
 */
export function createUpdateForDefaultOrder(
  uid: string,
  groupId: string,
  members: MemberInTurn[],
  present: Pick<GroupMember, 'id'>[],
): DatabaseUpdate {
  const ids = new Set(present.map(({ id }) => id));
  const inOrder = members.filter(({ id }) => ids.has(id)).sort((a, b) => a.order - b.order);
  const entries = inOrder.flatMap(({ id, state = ParticipantStates.ACTIVE }, index) => [
    [userGroupMemberFieldPath(uid, groupId, id, 'order'), index + 1],
    [userGroupMemberFieldPath(uid, groupId, id, 'state'), state],
  ]);
  return {
    ...Object.fromEntries(entries),
    [childPath(userGroupPath(uid, groupId), 'lastUpdatedAt')]: session.sharedNow(),
  };
}
