import { UserAnalyticsEvents } from '../../core/constants/analytics.ts';
import { debug } from '../../core/debug.ts';
import { readStoredAlarm } from '../checks/alarm.ts';
import type {
  Alarm,
  AlarmBackups,
  AlarmGroup,
  AlarmParticipant,
  OwnParticipation,
  StoredAlarm,
  StoredAlarmGroup,
} from '../records/alarm.ts';
import { omit } from '../records/omit.ts';
import { session } from '../session.ts';
import { findTimezone } from '../time/ownTimezone.ts';
import { isTimezone } from '../time/zones.ts';
import { findOwnParticipant } from './participants.ts';

function copyParticipants(participants: Record<string, AlarmParticipant> | undefined): AlarmParticipant[] {
  return Object.values(participants ?? {}).map((participant) => ({ ...participant }));
}

export function createBackupContactsFromContactsObject(contacts: Record<string, AlarmParticipant>): AlarmParticipant[] {
  return copyParticipants(contacts);
}

export function createBackupGroupFromGroupObject(
  groups: Record<string, StoredAlarmGroup>,
  activeMembersOnly = false,
): AlarmGroup | null {
  const entries = Object.entries(groups);
  if (entries.length > 1) {
    session.logEvent(UserAnalyticsEvents.INVALID_GROUP_PARTICIPANT);
  }
  const built = entries.map(([id, { name, members }]) => {
    const copies = copyParticipants(members);
    return { id, name, members: activeMembersOnly ? copies.filter(({ state }) => state !== 'inactive') : copies };
  });
  return built.at(-1) ?? null;
}

function copyOwnParticipation(alarm: Alarm): OwnParticipation {
  const own = findOwnParticipant(alarm);
  if (!own) {
    return {};
  }
  return {
    responseStatus: own.responseStatus,
    order: own.order ?? 0,
    state: own.state ?? 'active',
    blocked: own.blocked ?? false,
  };
}

/** An alarm whose zone is newer than what this phone knows of zones would never ring: it goes by the stored offset. */
export function withKnownZone<Zoned extends StoredAlarm | Alarm>(alarm: Zoned): Zoned {
  const { creatorTimezone: zone, creatorTimezoneOffset: west } = alarm;
  const isKnown = !zone || west === undefined || isTimezone(zone);
  return isKnown ? alarm : { ...alarm, creatorTimezone: findTimezone(zone, west, session.now()) };
}

/** An alarm as this phone keeps it, from the database's record; nothing when that record is incomplete. */
export function createAlarm(record: unknown): Alarm | undefined {
  const stored = readStoredAlarm(record);
  if (!stored) {
    debug.log(`Invalid alarm ${JSON.stringify(record)}`);
    return undefined;
  }
  const { backups, recipient, ...fields } = withKnownZone(stored);
  const alarm: Alarm = {
    ...omit(fields, ['groupId']),
    backupGroup: backups?.group && !backups.contacts ? createBackupGroupFromGroupObject(backups.group) : null,
    backupContacts: backups?.contacts ? createBackupContactsFromContactsObject(backups.contacts) : [],
    recipient: recipient ?? null,
  };
  return { ...alarm, ...copyOwnParticipation(alarm) };
}

function mapById(participants: AlarmParticipant[]): Record<string, AlarmParticipant> {
  return Object.fromEntries(participants.map((participant) => [participant.id, { ...participant }]));
}

export function createBackupsObject(group: AlarmGroup | null, contacts: AlarmParticipant[]): AlarmBackups {
  if (group?.members) {
    return { group: { [group.id]: { name: group.name, members: mapById(group.members) } } };
  }
  return contacts.length > 0 ? { contacts: mapById(contacts) } : {};
}

/** Fields of an alarm that this phone keeps for itself, and the two that `backups` stands for. */
const FIELDS_OF_THIS_PHONE = [
  'backupGroup',
  'backupContacts',
  'persistedOnline',
  'alarmCategory',
  'responseStatus',
  'order',
  'state',
  'blocked',
  'lastExpiredAt',
  'lastSeenAt',
  'snoozed',
] as const;

/** The database's record of an alarm. */
export function createAlarmObject(alarm: Alarm): StoredAlarm {
  return {
    ...omit(alarm, FIELDS_OF_THIS_PHONE),
    backups: createBackupsObject(alarm.backupGroup, alarm.backupContacts),
    ...(alarm.backupGroup && { groupId: alarm.backupGroup.id }),
  };
}
