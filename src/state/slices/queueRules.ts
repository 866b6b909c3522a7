import { joinBefore, lookBack } from '../../model/checklist/before.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type {
  HardPendingAction,
  PendingAction,
  PendingActionOf,
  SoftPendingAction,
} from '../../model/records/pendingAction.ts';
import { hasAlarmPreviousOccurrencesChanged } from '../../model/writes/mergeEdit.ts';
import type { SliceActionOf } from '../Action.ts';

/*
 * How a new entry joins its queue. A queue holds the net effect of what the user did offline, oldest entry first.
 */

type Rule = <Entry extends PendingAction>(queue: Entry[], entry: Entry) => Entry[];

/** The alarm an entry is about; entries about checklists, settings and categories as such have none. */
export function alarmIdOf(entry: PendingAction): string | undefined {
  if ('alarmId' in entry) {
    return entry.alarmId;
  }
  if ('alarm' in entry) {
    return entry.alarm.id;
  }
  return 'editedAlarm' in entry ? entry.editedAlarm.id : undefined;
}

/**
 * Whether the backend will know more of an alarm once it has the entry. Categories are the user's, and say nothing of it;
 * nor do messages.
 */
export const concerns = (entry: PendingAction, alarmId: string): boolean =>
  entry.name === 'changeTimezone'
    ? Object.hasOwn(entry.zonesBefore, alarmId)
    : alarmIdOf(entry) === alarmId && !('alarmCategoryId' in entry) && entry.name !== 'addMessage';

const isAbout = (name: PendingAction['name'], alarmId: string | undefined) => (queued: PendingAction) =>
  queued.name === name && alarmIdOf(queued) === alarmId;

export const append: Rule = (queue, entry) => [...queue, entry];

/** The latest change of this kind to an alarm is the only one written. */
export const keepLatestForAlarm: Rule = (queue, entry) => {
  const isOutdated = isAbout(entry.name, alarmIdOf(entry));
  return [...queue.filter((queued) => !isOutdated(queued)), entry];
};

/**
 * What is written is as the phone has it by then: one entry is enough, with the alarm as it was before all changes. It
 * goes after an edit that was made in between, which would have the last word.
 */
export const keepFirstForAlarm: Rule = (queue, entry) => {
  const earlier = queue.find(isAbout(entry.name, alarmIdOf(entry)));
  return [...queue.filter((queued) => queued !== earlier), earlier ? { ...earlier, key: entry.key } : entry];
};

/** The latest change of this kind is the only one written. */
export const keepLatest: Rule = (queue, entry) => [...queue.filter(({ name }) => name !== entry.name), entry];

/** Of the settings that were changed since the last one was sent, each is written as it was left. */
export function changeRingerSettings(
  queue: SoftPendingAction[],
  change: PendingActionOf<'updateGlobalAlarmRingerSetings'>,
): SoftPendingAction[] {
  const earlier = queue.find((queued) => queued.name === 'updateGlobalAlarmRingerSetings');
  return keepLatest(queue, { ...change, ringerSettings: { ...earlier?.ringerSettings, ...change.ringerSettings } });
}

export function changeNotificationSettings(
  queue: SoftPendingAction[],
  change: PendingActionOf<'updateNotificationSettings'>,
): SoftPendingAction[] {
  const earlier = queue.find((queued) => queued.name === 'updateNotificationSettings');
  const notificationSettings = { ...earlier?.notificationSettings, ...change.notificationSettings };
  return keepLatest(queue, { ...change, notificationSettings });
}

export function changeSettings(
  queue: SoftPendingAction[],
  change: PendingActionOf<'updateSettings'>,
): SoftPendingAction[] {
  const earlier = queue.find((queued) => queued.name === 'updateSettings');
  return keepLatest(queue, { ...change, settings: { ...earlier?.settings, ...change.settings } });
}

/** A switch turned twice stands as the backend knows it. */
export const cancelPair: Rule = (queue, entry) => {
  const others = queue.filter(({ name }) => name !== entry.name);
  return others.length < queue.length ? others : [...queue, entry];
};

type SnoozeStart = PendingActionOf<'startSnoozeForCreator' | 'startSnoozeForParticipant'>;
type SnoozeStop = PendingActionOf<'stopSnoozeForCreator' | 'stopSnoozeForParticipant'>;

const stopOf = {
  startSnoozeForCreator: 'stopSnoozeForCreator',
  startSnoozeForParticipant: 'stopSnoozeForParticipant',
} as const;
const startOf = {
  stopSnoozeForCreator: 'startSnoozeForCreator',
  stopSnoozeForParticipant: 'startSnoozeForParticipant',
} as const;

export function startSnooze(queue: SoftPendingAction[], start: SnoozeStart): SoftPendingAction[] {
  const isUnsentStop = isAbout(stopOf[start.name], alarmIdOf(start));
  // A stop that was never sent: the backend still holds the snooze that it was to end.
  const snoozedBefore = start.snoozedBefore || queue.some(isUnsentStop);
  return [...queue.filter((queued) => !isUnsentStop(queued)), { ...start, snoozedBefore }];
}

export function stopSnooze(queue: SoftPendingAction[], stop: SnoozeStop): SoftPendingAction[] {
  const isUnsentStart = isAbout(startOf[stop.name], alarmIdOf(stop));
  const first = queue.find(isUnsentStart);
  const others = queue.filter((queued) => !isUnsentStart(queued));
  const isUnknownToBackend = first && 'snoozedBefore' in first && !first.snoozedBefore;
  return isUnknownToBackend ? others : [...others, stop];
}

type AlarmAnswer = PendingActionOf<'setParticipantAlarmResponse' | 'setRecipientAlarmResponse'>;

/**
 * The queued entry takes the new answer: its alarm still holds the answer that the backend knows. One to an occurrence
 * that was given between the two changes the alarm's, too: then each stands by itself.
 */
export function changeAnswer(queue: SoftPendingAction[], entry: AlarmAnswer): SoftPendingAction[] {
  const { participantResponse, time, guessedDifference } = entry;
  const earlier = queue.findLast((queued) => alarmIdOf(queued) === entry.alarm.id);
  return earlier?.name === entry.name
    ? queue.map((queued) => (queued === earlier ? { ...queued, participantResponse, time, guessedDifference } : queued))
    : [...queue, entry];
}

const isAboutCategory = (categoryId: string) => (queued: PendingAction) =>
  'alarmCategoryId' in queued && queued.alarmCategoryId === categoryId;

export function updateCategory(queue: SoftPendingAction[], update: PendingActionOf<'updateAlarmCategory'>) {
  const { alarmCategoryId, alarmCategory } = update;
  const isOfCategory = isAboutCategory(alarmCategoryId);
  const isMembership = ({ name }: PendingAction) =>
    name === 'addAlarmToAlarmCategory' || name === 'removeAlarmFromAlarmCategory';
  // Hiding a category empties it, whatever was put in or taken out before.
  const remaining =
    alarmCategory.alarmIds === null ? queue.filter((queued) => !(isOfCategory(queued) && isMembership(queued))) : queue;

  const earlier = remaining.find((queued) => queued.name === 'updateAlarmCategory' && isOfCategory(queued));
  if (earlier?.name !== 'updateAlarmCategory') {
    return [...remaining, update];
  }
  const merged = { ...update, key: earlier.key, alarmCategory: { ...earlier.alarmCategory, ...alarmCategory } };
  return remaining.map((queued) => (queued === earlier ? merged : queued));
}

export function deleteCategory(queue: SoftPendingAction[], deletion: PendingActionOf<'deleteAlarmCategory'>) {
  const isOfCategory = isAboutCategory(deletion.alarmCategoryId);
  return [...queue.filter((queued) => !isOfCategory(queued)), deletion];
}

/** Its chat outlives an alarm that may be restored. */
export function forgetAlarm<Entry extends PendingAction>(queue: Entry[], alarmId: string): Entry[] {
  return queue.filter((queued) => alarmIdOf(queued) !== alarmId || queued.name === 'addMessage');
}

/**
 * An alarm not sent yet is sent as edited, and of several edits one is written, from the alarm as the backend knows it.
 * An edit stands by itself if it switches the alarm on, or if something else was done with the alarm before it, in either
 * queue: that would have the last word. So does one that takes the alarm back to its time: answers from before would count
 * again.
 */
export function queueEdit(
  queue: HardPendingAction[],
  edit: PendingActionOf<'editAlarm'>,
  answers: readonly SoftPendingAction[],
): HardPendingAction[] {
  const { id, time, guessedDifference, key, editedAlarm } = edit;
  const isSame = (queued: PendingAction) => concerns(queued, editedAlarm.id);
  const earlier = queue.findLast(isSame);
  const isSwitchedOn = editedAlarm.status && !edit.prevAlarm.status;
  const isAnswered = answers.some((answer) => isSame(answer) && earlier && answer.key > earlier.key);
  const changesTime = (previous: Alarm) => hasAlarmPreviousOccurrencesChanged(previous, editedAlarm, time);
  const isMovedBack = earlier?.name === 'editAlarm' && changesTime(edit.prevAlarm) && !changesTime(earlier.prevAlarm);
  const isApart = isSwitchedOn || isAnswered || isMovedBack;
  if (earlier?.name === 'addAlarm' && !isApart) {
    return [
      ...forgetAlarm(queue, editedAlarm.id),
      { name: 'addAlarm', id, time, guessedDifference, key, alarm: editedAlarm },
    ];
  }
  if (earlier?.name !== 'editAlarm' || isApart) {
    return [...queue, edit];
  }
  const { prevAlarm } = earlier;
  const removeSubscription = earlier.removeSubscription || edit.removeSubscription;
  const invited = [...(earlier.invited ?? []), ...(edit.invited ?? [])];
  const merged = { ...edit, prevAlarm, removeSubscription, ...(invited.length > 0 && { invited }) };
  return [...queue.filter((queued) => queued !== earlier), merged];
}

/** Of two flights in a row only where they ended counts. It comes after all that was done on the way. */
export function changeTimezone(queue: HardPendingAction[], change: PendingActionOf<'changeTimezone'>) {
  const earlier = queue.find(({ name }) => name === 'changeTimezone');
  const zonesBefore = { ...change.zonesBefore, ...(earlier?.name === 'changeTimezone' && earlier.zonesBefore) };
  return [...queue.filter((queued) => queued !== earlier), { ...change, zonesBefore }];
}

const findAddition = (queue: HardPendingAction[], checklistId: string) =>
  queue.find((queued) => queued.name === 'addChecklist' && queued.checklist.id === checklistId);

const findEdit = (queue: HardPendingAction[], checklistId: string) =>
  queue.find((queued) => queued.name === 'editChecklist' && queued.checklistId === checklistId);

/** With the key of the old one: by their keys the two queues are put in order. */
const putInPlace = (queue: HardPendingAction[], old: HardPendingAction, entry: HardPendingAction) =>
  queue.map((queued) => (queued === old ? { ...entry, key: old.key } : queued));

/** Of several edits one is written, from the list as the backend knows it. A long list is not kept for each of them. */
export function editChecklist(
  queue: HardPendingAction[],
  { checklist, prevChecklist, ...entry }: SliceActionOf<'ADD_EDIT_CHECKLIST_PENDING_ACTION'>['payload'],
): HardPendingAction[] {
  const addition = findAddition(queue, checklist.id);
  if (addition) {
    return putInPlace(queue, addition, { name: 'addChecklist', ...entry, checklist });
  }
  const before = lookBack(prevChecklist, checklist);
  const edit = { name: 'editChecklist', ...entry, checklistId: checklist.id } as const;
  const earlier = findEdit(queue, checklist.id);
  if (earlier?.name !== 'editChecklist') {
    return [...queue, { ...edit, before }];
  }
  return putInPlace(queue, earlier, earlier.before ? { ...edit, before: joinBefore(earlier.before, before) } : edit);
}

export function removeChecklist(queue: HardPendingAction[], removal: PendingActionOf<'removeChecklist'>) {
  const addition = findAddition(queue, removal.checklistId);
  if (addition) {
    return queue.filter((queued) => queued !== addition);
  }
  const edit = findEdit(queue, removal.checklistId);
  return edit ? putInPlace(queue, edit, removal) : [...queue, removal];
}
