/** What everything is without one of the users. */
import type { Database } from 'firebase-admin/database';
import { withoutPeople } from '../../../src/model/alarm/participants.ts';
import { isAlarmDeleted } from '../../../src/model/alarm/status.ts';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import { findPhotoPath } from '../../../src/model/editor/photoFile.ts';
import {
  alarmFieldPath,
  alarmPath,
  blockedContactPath,
  checklistPath,
  childPath,
  connectionPath,
  connectionsPath,
  contactPath,
  isKey,
  ownAlarmIndexPath,
  picturePath,
  typingUserPath,
  unseenMessagesPath,
  userAlertPath,
  userFieldPath,
  userInfoFieldPath,
  userInfoPath,
  userPath,
  userRecentlyDeletedAlarmPath,
  userSettingsPath,
} from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import type { ServerAlert } from '../../../src/model/records/systemAlert.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { getParticipantIndexPaths } from '../../../src/model/writes/participantPlaces.ts';
import { clock } from '../../clock.ts';
import { contactOwnersPath, deletedAtPath, invitersPath, numberOwnerPath } from './accounts.ts';
import { AVATAR_FILES } from './addNumber.ts';
import { peopleOf } from '../alarms/alarms.ts';
import { createDeparture } from '../people/groups.ts';
import { readNumbersOf } from './phoneNumber.ts';
import { inTurns, read, readKeys } from '../read.ts';
import { createPictureRemoval } from '../people/pictureStamps.ts';
import { createLinkRemoval } from '../alarms/shortLinks.ts';
import { describeChange, findTraces, readLists } from './traces.ts';

/** What is to be done once the records are gone. */
export interface Rest {
  alarmIds: string[];
  /** Those of others that go on without the user: the places in them close up. */
  changedIds: string[];
  /** The places of the lists that name these alarms. */
  lists: string[];
  /** Whose phones are to look at all that they hold of a creator. */
  looks: { person: string; creatorId: string }[];
  /** Who reads at once that alarms have changed, as the notice says. */
  told: string[];
  memberName: string;
  /** The files of the user and of these alarms. */
  pictures: string[];
}

export const withNull = (paths: string[]): DatabaseUpdate => Object.fromEntries(paths.map((path) => [path, null]));

const listOf = (entryPath: string): string => entryPath.slice(0, entryPath.lastIndexOf('/'));
const isOn = (alarm: Alarm): boolean => alarm.status && !isAlarmDeleted(alarm);
const isAhead = ({ date, repeatType }: Alarm): boolean => repeatType !== '' || date > clock.now();

/** Somebody else's alarm as it goes on, but for the order of those who are left. Whoever followed one that is gone has an alarm of their own. */
function withoutUser(alarm: Alarm, uid: string, isGone: (alarmId: string) => boolean, photos: Set<string>): Alarm {
  const { link, parentLink, alarmPhotoUrl } = alarm;
  const followers = Object.entries(link?.subscribers ?? {}).filter(([id, own]) => id !== uid && !isGone(own));
  return {
    ...withoutPeople(alarm, [uid]),
    ...(link?.subscribers && { link: { ...link, subscribers: Object.fromEntries(followers) } }),
    ...(parentLink && (parentLink.creatorId === uid || isGone(parentLink.alarmId)) && { parentLink: null }),
    ...(photos.has(findPhotoPath(alarmPhotoUrl) ?? '') && { alarmPhotoUrl: null }),
  };
}

/** Gathers what concerns each of the others. */
class News {
  readonly #names = new Map<string, { alarms: string[]; groups: string[] }>();
  readonly #looks = new Map<string, Rest['looks'][number]>();
  /** Those with a notice that names alarms. */
  readonly told: string[] = [];

  add(person: string, kind: 'alarms' | 'groups', name: string): void {
    const names = this.#names.get(person) ?? { alarms: [], groups: [] };
    names[kind].push(name);
    this.#names.set(person, names);
  }

  /** `people`: to whom it matters. */
  addAlarm(alarm: Alarm, people: string[]): void {
    if (isOn(alarm) && isAhead(alarm)) for (const person of new Set(people)) this.add(person, 'alarms', alarm.name);
  }

  /** It rings otherwise now, or no more. */
  addRings(alarm: Alarm, people: string[]): void {
    const { creator: creatorId } = alarm;
    if (isOn(alarm)) for (const person of people) this.#looks.set(`${person} ${creatorId}`, { person, creatorId });
  }

  get looks(): Rest['looks'] {
    return [...this.#looks.values()];
  }

  /** For the app, when it is next opened. Who has blocked the user is told nothing. */
  async createNotices(db: Database, uid: string, memberName: string): Promise<DatabaseUpdate> {
    const notices = await inTurns([...this.#names], async ([person, { alarms, groups }]): Promise<DatabaseUpdate> => {
      const isThere = (await read(db, userPath(person))) !== null && (await read(db, deletedAtPath(person))) === null;
      if (!isThere || (await read(db, blockedContactPath(person, uid))) !== null) return {};
      const data = { memberName, impactedAlarmNames: alarms, impactedGroupNames: groups };
      const alert: ServerAlert = { type: 'memberDeletedAccount', data };
      if (alarms.length > 0) this.told.push(person);
      return { [userAlertPath(person, uid)]: JSON.stringify(alert) };
    });
    return Object.assign({}, ...notices);
  }
}

/** Of the places of records those that the user made: lists are the user's to write, and may name any. */
async function keepOwn(db: Database, uid: string, places: string[]): Promise<string[]> {
  const creators = await inTurns(places, (place) => read(db, childPath(place, 'creator')));
  return places.filter((_, index) => creators[index] === uid);
}

async function removeOwnPlaces(db: Database, uid: string): Promise<DatabaseUpdate> {
  const idsIn = (field: 'checklists' | 'contacts' | 'invitedContacts') => readKeys(db, userInfoFieldPath(uid, field));
  const checklists = await keepOwn(db, uid, (await idsIn('checklists')).map(checklistPath));
  return {
    ...(await createPictureRemoval(db, uid)),
    ...withNull([
      ...[userPath, userInfoPath, userSettingsPath, connectionsPath, contactOwnersPath].map((pathOf) => pathOf(uid)),
      ...checklists,
      ...(await readNumbersOf(db, uid)).map(numberOwnerPath), // a change of number may have been underway
      ...(await idsIn('contacts')).map((contact) => `${contactOwnersPath(contact)}/${uid}`),
      ...(await idsIn('invitedContacts')).map((invited) => `${invitersPath(invited)}/${uid}`),
    ]),
  };
}

/** Own alarms whose records make no sense, or are kept only for those who follow them. */
async function findOtherRecords(db: Database, uid: string, alarms: Alarm[]): Promise<string[]> {
  const known = new Set(alarms.map(({ id }) => id));
  const followed = alarms.flatMap(({ parentLink }) => (parentLink?.creatorId === uid ? [parentLink.alarmId] : []));
  const listed = await readLists(db, uid, ['alarms', 'recentlyDeletedAlarms']);
  const others = [...new Set([...listed, ...followed])].filter((id) => isKey(id) && !known.has(id));
  const creators = await inTurns(others, (id) => read(db, alarmFieldPath(id, 'creator')));
  return others.filter((_, index) => creators[index] === uid);
}

/**
 * The one update after which the user stands nowhere but in chats, answers and counts; with what is to follow.
 */
export async function createRemoval(db: Database, uid: string, groupIds: string[]) {
  const { people, alarms } = await findTraces(db, uid);
  const isRemoved = ({ creator, recipient }: Alarm): boolean => creator === uid || recipient?.id === uid;
  const othersIn = (alarm: Alarm): string[] => peopleOf(alarm).filter((person) => person !== uid && isKey(person));
  const gone = alarms.filter(isRemoved);
  const alarmIds = new Set([...gone.map(({ id }) => id), ...(await findOtherRecords(db, uid, alarms))]);
  const isGone = (alarmId: string): boolean => alarmIds.has(alarmId);
  const shown = gone.map(({ alarmPhotoUrl }) => findPhotoPath(alarmPhotoUrl) ?? '');
  // Others belong to followed alarms, or to a person whose id somebody has given an alarm.
  const isPhotoOfGone = ([, , owner = '', file = '']: string[]): boolean =>
    isGone(owner) && file.startsWith('alarmPhotoFullImage');
  const photos = new Set(shown.filter((path) => isPhotoOfGone(path.split('/'))));

  const news = new News();
  const lists = new Set<string>();
  const changedIds: string[] = [];
  const update = { ...(await removeOwnPlaces(db, uid)), ...withNull([...alarmIds].map(alarmPath)) };
  await inTurns(gone, async (alarm) => {
    const { id, creator, link } = alarm;
    const entries = [ownAlarmIndexPath(creator, id), userRecentlyDeletedAlarmPath(creator, id)];
    for (const entry of [...entries, ...getParticipantIndexPaths(alarm)]) lists.add(listOf(entry));
    if (link?.url) Object.assign(update, await createLinkRemoval(db, id, link.url));
    news.addAlarm(alarm, othersIn(alarm));
    news.addRings(alarm, othersIn(alarm));
  });
  for (const groupId of groupIds) {
    const departure = await createDeparture(db, groupId, uid);
    Object.assign(update, departure.update);
    for (const person of departure.others) news.add(person, 'groups', departure.name);
  }
  const others = alarms.filter((alarm) => !isRemoved(alarm));
  await inTurns(others, async (alarm) => {
    const after = withoutUser(alarm, uid, isGone, photos);
    const changes = describeChange(alarm, createAlarmObject(after));
    if (Object.keys(changes).length > 0) changedIds.push(alarm.id);
    Object.assign(update, changes);
    if (alarm.parentLink && !after.parentLink) news.addAlarm(alarm, [alarm.creator]);
    if (!peopleOf(alarm).includes(uid)) return;
    Object.assign(update, withNull([unseenMessagesPath(alarm.id, uid), typingUserPath(alarm.id, uid)]));
    news.addAlarm(alarm, [alarm.creator]);
    news.addRings(alarm, othersIn(alarm));
  });
  const kept = people.flatMap((person) =>
    [contactPath, blockedContactPath, connectionPath].map((pathOf) => pathOf(person, uid)),
  );
  const memberName = String((await read(db, userFieldPath(uid, 'name'))) ?? '');
  Object.assign(update, withNull(kept), await news.createNotices(db, uid, memberName));
  const pictures = [...photos, ...AVATAR_FILES.map((file) => picturePath(uid, file))];
  const { looks, told } = news;
  const rest: Rest = { alarmIds: [...alarmIds], changedIds, lists: [...lists], looks, told, memberName, pictures };
  return { update, rest };
}
