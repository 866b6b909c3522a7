import type { PendingAction, PendingActions } from '../../model/records/pendingAction';
import { alarmIdOf, concerns } from '../../state/slices/queueRules';

type Ids = { has(id: string): boolean };

/** What has become of the entries so far, by their ids. */
export type Progress = {
  underWay: Ids;
  /** The backend gave them no answer, though it can be reached. */
  unanswered: Ids;
  /** They have had their chance for now. */
  tried: Ids;
};

/** An entry goes beside all others, in its turn, or when nothing else waits. */
type Way = 'beside' | 'inTurn' | 'last';

/** So many go at once. */
const room: Record<Way, number> = { beside: 20, inTurn: 1, last: 20 };

export function wayOf(entry: PendingAction, unanswered: Ids): Way {
  if (entry.name === 'tellOthers' || unanswered.has(entry.id)) {
    return 'beside';
  }
  return entry.isOneOfMany ? 'last' : 'inTurn';
}

/**
 * Both queues as the user made the changes, which their keys tell. New alarms come first: all else needs them. So do those
 * that were sent before, without an answer: they had nothing to wait for, and stand in their queue where they would hide
 * the order of the rest.
 */
function joinQueues({ pendingActions, softPendingActions }: PendingActions): PendingAction[] {
  const isFirst = ({ name, isSent }: PendingAction) => name === 'addAlarm' || isSent === true;
  const soft = softPendingActions.filter((entry) => !isFirst(entry));
  const others = pendingActions.flatMap((entry) => {
    const later = soft.findIndex(({ key }) => key > entry.key);
    return isFirst(entry) ? [] : [...soft.splice(0, later < 0 ? soft.length : later), entry];
  });
  return [...pendingActions.filter(isFirst), ...softPendingActions.filter(isFirst), ...others, ...soft];
}

/** The ids of all that an entry changes. */
export const subjectsOf = (entry: PendingAction) => [
  alarmIdOf(entry),
  'alarmCategoryId' in entry && entry.alarmCategoryId,
  'checklist' in entry && entry.checklist.id,
  'checklistId' in entry && entry.checklistId,
  ...(entry.name === 'changeTimezone' ? Object.keys(entry.zonesBefore) : []),
];

/** Whether the later one has to wait. What says nothing of an alarm holds up no change of it. */
function holdsUp(earlier: PendingAction, later: PendingAction): boolean {
  const subjects = subjectsOf(later);
  const isHeldUp = (id: string) => subjects.includes(id) && (id !== alarmIdOf(earlier) || concerns(earlier, id));
  return subjectsOf(earlier).some((subject) => subject && isHeldUp(subject));
}

/**
 * The entry to send next, if one may go now: none overtakes an earlier one that it has to do with. With an alarm it is
 * the next about that one, ahead of all else.
 */
export function findNext(
  queues: PendingActions,
  { underWay, unanswered, tried }: Progress,
  alarmId?: string,
): PendingAction | undefined {
  const entries = joinQueues(queues);
  const find = (isWanted: (entry: PendingAction) => boolean) =>
    entries.find(
      (entry, place) =>
        isWanted(entry) &&
        !underWay.has(entry.id) &&
        !tried.has(entry.id) &&
        !entries.slice(0, place).some((earlier) => holdsUp(earlier, entry)),
    );
  if (alarmId) {
    return find((entry) => concerns(entry, alarmId));
  }
  const isOn = (way: Way) => (entry: PendingAction) => wayOf(entry, unanswered) === way;
  const count = (way: Way) => entries.filter((entry) => underWay.has(entry.id) && isOn(way)(entry)).length;
  const findOn = (way: Way) => (count(way) < room[way] ? find(isOn(way)) : undefined);
  return findOn('beside') ?? findOn('inTurn') ?? (count('inTurn') === 0 ? findOn('last') : undefined);
}
