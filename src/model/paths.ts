/**
 * Every place of the database that the app reads or writes, one function each. The rules of the database
 * (database.rules.json) follow the same layout.
 */

import type { UserSettingValues } from '../core/userSettings.ts';
import type { StoredAlarm } from './records/alarm.ts';
import type { RingerSettings } from './records/ringer.ts';

// The database itself refuses them in a key; "/" would lead to another place. Half a sign cannot be written as an address.
const FORBIDDEN_IN_KEYS = /[/.#$[\]\ud800-\udfff]/u;
/** In bytes, far more than any id has. A path with three such keys is one that the database's client still writes. */
const LONGEST_KEY = 200;

/**
 * Names that every object has are none: whoever looks one up would find something, and at one of them the database's own
 * client fails.
 */
export function isKey(text: unknown): text is string {
  return (
    typeof text === 'string' &&
    text !== '' &&
    !FORBIDDEN_IN_KEYS.test(text) &&
    !(text in Object.prototype) &&
    encodeURI(text).length <= LONGEST_KEY // never shorter than the bytes
  );
}

/** Gives `text` back when it can name a single child of a place, and throws otherwise. */
function key(text: string): string {
  if (!isKey(text)) {
    throw new Error(`Not a key of the database: ${JSON.stringify(text)}`);
  }
  return text;
}

function place(...keys: string[]): string {
  return keys.map(key).join('/');
}

/** A place inside a record, for those who write records by their parts. */
export const childPath = (path: string, name: string) => `${path}/${key(name)}`;

// The user's record

type UserField = 'name' | 'mobileNumber' | 'countryCode' | 'cca2' | 'email' | 'phoneId' | 'shownWelcomeAlarms';

export const userPath = (uid: string) => place('users', uid);
export const userFieldPath = (uid: string, field: UserField) => place('users', uid, field);

// What the app keeps for each user

export type UserInfoField =
  | 'alarms'
  | 'backupForAlarms'
  | 'recentlyDeletedAlarms'
  | 'deletedAlarms'
  | 'groups'
  | 'removedFromGroups'
  | 'contacts'
  | 'invitedContacts'
  | 'totalNumberOfContacts'
  | 'contactsLastUpdatedAt'
  | 'blockedContacts'
  | 'alerts'
  | 'alarmCategories'
  | 'checklists'
  | 'images'
  | 'pictureStamps'
  | 'timezone'
  | 'timezoneOffset'
  | 'alarmsCount'
  | 'rateTheApp'
  | 'deviceOs'
  | 'deviceLocale'
  | 'lastActiveAt'
  | 'joinDate'
  | 'deviceInfo'
  | 'userTips'
  | 'lastUserTipShownAt'
  | 'activeSessionId'
  | 'sessions';

export const userInfoPath = (uid: string) => place('userInfos', uid);
export const userInfoFieldPath = (uid: string, field: UserInfoField) => place('userInfos', uid, field);
export const ownAlarmIndexPath = (uid: string, alarmId: string) => place('userInfos', uid, 'alarms', alarmId);
export const participantAlarmIndexPath = (uid: string, alarmId: string) =>
  place('userInfos', uid, 'backupForAlarms', alarmId);
export const userRecentlyDeletedAlarmPath = (uid: string, alarmId: string) =>
  place('userInfos', uid, 'recentlyDeletedAlarms', alarmId);
export const userGroupPath = (uid: string, groupId: string) => place('userInfos', uid, 'groups', groupId);
export const userGroupMemberFieldPath = (uid: string, groupId: string, memberId: string, field: 'order' | 'state') =>
  place('userInfos', uid, 'groups', groupId, 'members', memberId, field);
export const removedFromGroupPath = (uid: string, groupId: string) =>
  place('userInfos', uid, 'removedFromGroups', groupId);
export const contactPath = (uid: string, contactId: string) => place('userInfos', uid, 'contacts', contactId);
export const invitedContactPath = (uid: string, invitedId: string) =>
  place('userInfos', uid, 'invitedContacts', invitedId);
export const blockedContactPath = (uid: string, contactId: string) =>
  place('userInfos', uid, 'blockedContacts', contactId);
export const userAlertPath = (uid: string, alertId: string) => place('userInfos', uid, 'alerts', alertId);
export const alarmCategoryPath = (uid: string, categoryId: string) =>
  place('userInfos', uid, 'alarmCategories', categoryId);
export const alarmInCategoryPath = (uid: string, categoryId: string, alarmId: string) =>
  place('userInfos', uid, 'alarmCategories', categoryId, 'alarmIds', alarmId);
export const userChecklistPath = (uid: string, checklistId: string) =>
  place('userInfos', uid, 'checklists', checklistId);
export const ownAlarmsCountPath = (uid: string, alarmType: string, countType: 'new' | 'edit') =>
  place('userInfos', uid, 'alarmsCount', 'ownAlarms', alarmType, countType);
export const userTipStatusPath = (uid: string, tip: string) => place('userInfos', uid, 'userTips', tip, 'status');

// The user's settings

export type UserSettingField = keyof RingerSettings | keyof UserSettingValues;

export const userSettingsPath = (uid: string) => place('userSettings', uid);
export const userSettingPath = (uid: string, field: UserSettingField) => place('userSettings', uid, field);

// Alarms and their participants

type AlarmField = keyof StoredAlarm;

export const alarmPath = (alarmId: string) => place('alarms', alarmId);
export const alarmFieldPath = (alarmId: string, field: AlarmField) => place('alarms', alarmId, field);
export const alarmLinkFieldPath = (alarmId: string, field: 'url' | 'relativeTimezone' | 'deletedByCreator') =>
  place('alarms', alarmId, 'link', field);
export const alarmSubscriberPath = (alarmId: string, uid: string) =>
  place('alarms', alarmId, 'link', 'subscribers', uid);
/** Set where the creator has taken somebody out who could come back by the alarm's link. */
export const takenOutPath = (alarmId: string, uid: string) => place('alarms', alarmId, 'takenOut', uid);

/** Where one participant of an alarm is stored. */
export type ParticipantPlace =
  | { alarmId: string; kind: 'group'; groupId: string; uid: string }
  | { alarmId: string; kind: 'contact'; uid: string }
  | { alarmId: string; kind: 'recipient' };

type ParticipantField =
  | 'responseStatus'
  | 'order'
  | 'seenOn'
  | 'deliveredOn'
  | 'lastSnoozeOn'
  | 'lastSnoozeFor'
  | 'ringerSettings'
  | 'preReminderDuration'
  | 'state';

export function participantPath(where: ParticipantPlace): string {
  switch (where.kind) {
    case 'group':
      return place('alarms', where.alarmId, 'backups', 'group', where.groupId, 'members', where.uid);
    case 'contact':
      return place('alarms', where.alarmId, 'backups', 'contacts', where.uid);
    case 'recipient':
      return place('alarms', where.alarmId, 'recipient');
  }
}

export const participantFieldPath = (where: ParticipantPlace, field: ParticipantField) =>
  `${participantPath(where)}/${field}`;

export const alarmActionsPath = (alarmId: string) => place('alarmActions', alarmId);
export const alarmAcknowledgementsPath = (alarmId: string) => place('alarmActions', alarmId, 'alarmAcknowledgements');
/** The answers of one user to one occurrence. */
export const occurrenceAnswersPath = (alarmId: string, occurrenceKey: string, uid: string) =>
  place('alarmActions', alarmId, 'alarmAcknowledgements', occurrenceKey, uid);
export const occurrenceAnswerPath = (alarmId: string, occurrenceKey: string, uid: string, answerId: string) =>
  place('alarmActions', alarmId, 'alarmAcknowledgements', occurrenceKey, uid, answerId);
export const alarmStatusChangesPath = (alarmId: string) => place('alarmActions', alarmId, 'alarmStatusChanges');
export const alarmStatusChangePath = (alarmId: string, changeId: string) =>
  place('alarmActions', alarmId, 'alarmStatusChanges', changeId);
/** Who has answered the alarm of an incident, for the organisation whose system raised it. */
export const incidentAnswerPath = (accountId: string, alertId: string, incidentId: string, uid: string) =>
  place('alertIncidents', accountId, alertId, incidentId, 'acknowledgements', uid);
export const recentlyDeletedAlarmPath = (alarmId: string) => place('recentlyDeletedAlarms', alarmId);

// Groups and other people

export const groupAlarmsIndexPath = (groupId: string) => place('groupInfos', groupId, 'backupForAlarms');
export const groupAlarmIndexPath = (groupId: string, alarmId: string) =>
  place('groupInfos', groupId, 'backupForAlarms', alarmId);
export const groupImagesPath = (groupId: string) => place('groups', groupId, 'images');
export const connectionsPath = (uid: string) => place('connections', uid);
export const connectionPath = (uid: string, otherUid: string) => place('connections', uid, otherUid);

// Chats

export const conversationPath = (alarmId: string) => place('conversations', 'alarms', alarmId);
export const conversationMessagePath = (alarmId: string, messageId: string) =>
  place('conversations', 'alarms', alarmId, messageId);
export const unseenMessagesOfAlarmPath = (alarmId: string) => place('conversations', 'unseenMessages', alarmId);
export const unseenMessagesPath = (alarmId: string, uid: string) =>
  place('conversations', 'unseenMessages', alarmId, uid);
export const typingUsersPath = (alarmId: string) => place('conversations', 'currentlyTyping', alarmId);
export const typingUserPath = (alarmId: string, uid: string) => place('conversations', 'currentlyTyping', alarmId, uid);

// Checklists

export const checklistPath = (checklistId: string) => place('checklists', checklistId);

// Links, web companion and tasks for the backend

export const linkPath = (linkId: string) => place('links', linkId);
export const webHandshakePath = (sessionId: string) => place('quorelOnWebHandshake', sessionId);
export const tasksPath = (location: string) => place('tasks', location);
export const taskPath = (location: string, taskId: string) => place('tasks', location, taskId);
export const queuedTasksPath = () => place('queue', 'tasks');
export const numberOfQueuedTasksPath = () => place('queue', 'numTasks');
export const taskResultPath = (taskId: string) => place('taskResults', taskId);

// Pictures, in the file storage

export type PictureName =
  | 'avatarFullImage'
  | 'avatarThumbnail'
  | 'alarmPhotoFullImage'
  | `alarmPhotoFullImage-${string}`;

/** `ownerId` is the user, group or alarm that the picture shows. */
export const picturePath = (ownerId: string, picture: PictureName) => `/images/${key(ownerId)}/${picture}.jpg`;
