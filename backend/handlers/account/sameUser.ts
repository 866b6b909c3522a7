/** What the records say once two users are known to be one. */
import { ACCEPT_ALARM, AlarmTypes } from '../../../src/core/constants/alarm.ts';
import { isRecord } from '../../../src/core/guards.ts';
import { getPeople } from '../../../src/model/alarm/participants.ts';
import { isKey } from '../../../src/model/paths.ts';
import type { Alarm, AlarmParticipant } from '../../../src/model/records/alarm.ts';
import { omit } from '../../../src/model/records/omit.ts';
import { numberContacts } from '../../../src/model/writes/answers.ts';

/** All that was `from`'s is `to`'s. */
export interface SameUser {
  from: string;
  to: string;
}

/** Both records in one. Where they differ the second counts. */
export function join(one: unknown, other: unknown): unknown {
  if (!isRecord(one) || !isRecord(other)) return other ?? one;
  const names = new Set([...Object.keys(one), ...Object.keys(other)]);
  return Object.fromEntries([...names].map((name) => [name, join(one[name], other[name])]));
}

/** The record with one user in place of the other, among its keys and its texts alike. */
export function replaceUser(value: unknown, { from, to }: SameUser): unknown {
  if (value === from) return to;
  if (!isRecord(value)) return value;
  const names = Object.keys(value).filter(isKey); // the rest could not be written in its new place
  const entries = names.map((name) => [name, replaceUser(value[name], { from, to })]);
  const { [from]: moved, ...others }: Record<string, unknown> = Object.fromEntries(entries);
  return moved === undefined ? others : { ...others, [to]: join(moved, others[to]) };
}

/**
 * Nobody takes part in an alarm twice, or in an own one. Of two answers to the alarm the accepting one counts: better to
 * ring once too often.
 */
function joinPeople(alarm: Alarm, { from, to }: SameUser): Alarm {
  const isOwn = alarm.creator === from || alarm.creator === to;
  const same = getPeople(alarm).filter(({ id }) => id !== alarm.creator && (id === from || id === to));
  const counts = same.find(({ responseStatus }) => responseStatus === ACCEPT_ALARM) ?? same.find(({ id }) => id === to);
  const kept = isOwn ? undefined : (counts ?? same[0]);
  const stays = (participant: AlarmParticipant): boolean => participant === kept || !same.includes(participant);
  if (same.every(stays)) return alarm;
  if (alarm.recipient) return { ...alarm, type: AlarmTypes.CASCADING, recipient: null, recipientAlarmInterval: null };
  const { backupGroup, backupContacts } = alarm;
  const inOrder = backupContacts.filter(stays).toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0));
  return {
    ...alarm,
    backupGroup: backupGroup && { ...backupGroup, members: backupGroup.members.filter(stays) },
    backupContacts: numberContacts(inOrder),
  };
}

/** Nobody follows an own alarm, or another's with two alarms: the second one goes on by itself. */
function joinFollowers(alarm: Alarm, { from, to }: SameUser, alarms: ReadonlyMap<string, Alarm>): Alarm {
  const { creator, link, parentLink } = alarm;
  if (creator !== from && creator !== to) return alarm;
  const parent = parentLink && alarms.get(parentLink.alarmId);
  const isFollowedTwice = creator === from && parent?.link?.subscribers?.[to] !== undefined;
  const isParentOwn = parentLink?.creatorId === from || parentLink?.creatorId === to;
  return {
    ...alarm,
    ...(link && { link: { ...link, subscribers: omit(link.subscribers ?? {}, [from, to]) } }),
    ...((isFollowedTwice || isParentOwn) && { parentLink: null }),
  };
}

/** The alarm before one user takes the other's place in it. `alarms`: with those that it follows. */
export const joinUsersOfAlarm = (alarm: Alarm, same: SameUser, alarms: ReadonlyMap<string, Alarm>): Alarm =>
  joinFollowers(joinPeople(alarm, same), same, alarms);
