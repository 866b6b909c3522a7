import isEqual from 'react-fast-compare';
import { AlarmCreationModes } from '../../../core/constants/alarm';
import { findCountingAnswerIn } from '../../../model/alarm/currentOccurrence';
import { findOwnParticipant } from '../../../model/alarm/participants';
import { isAlarmDeleted } from '../../../model/alarm/status';
import { createAlarm, createAlarmObject } from '../../../model/alarm/storedForm';
import { createAlarmAcknowledgementsFromAlarmActions } from '../../../model/alarm/storedAnswers';
import type { Alarm } from '../../../model/records/alarm';
import type { AlarmAcknowledgements, OccurrenceKey } from '../../../model/records/alarmActions';
import { isSameWhenStored } from '../../../model/records/compare';
import type { PendingAction } from '../../../model/records/pendingAction';
import { isSettled, ringsAround } from '../../../model/rings/rings';
import { keepRefusedSnooze } from '../../../model/rings/runningSnooze';
import { session } from '../../../model/session';
import type { SliceAction } from '../../../state/Action';
import {
  addAlarmAcknowledgements,
  addAlarmStatusChanges,
  removeAlarmAcknowledgementActions,
  removeAlarmStatusChangeActions,
} from '../../../state/actions/alarmActions';
import { removeLocalAlarm, updateAlarm, updateLocalAlarm } from '../../../state/actions/alarms';
import { addBackupAlarm, removeBackupAlarm } from '../../../state/actions/participantAlarms';
import { addAddAlarmPendingAction } from '../../../state/actions/pendingActions';
import type { RootState } from '../../../state/rootReducer';
import { findOwnAlarm, findParticipantAlarm } from '../../../state/selectors/alarms/oneAlarm';
import { concerns } from '../../../state/slices/queueRules';
import { toAnswers, toStatusChanges } from './read';

/** What the backend holds of an alarm: null where there is nothing. Each is absent as long as it has not been read. */
export type AlarmRead = {
  record?: unknown;
  /** Only those to the occurrences from `since` on are read. */
  answers?: { since: OccurrenceKey; value: unknown };
  statusChanges?: unknown;
};

type IsInGroup = (groupId: string) => boolean;

/** The backend does not know yet what the user did with this alarm here. */
export function isChangedHere({ pendingActions }: RootState, alarmId: string): boolean {
  const isAboutAlarm = (entry: PendingAction) => concerns(entry, alarmId);
  return pendingActions.pendingActions.some(isAboutAlarm) || pendingActions.softPendingActions.some(isAboutAlarm);
}

/** Older answers than those that were read stay as the store holds them. */
function getAnswers(
  { alarmActions }: RootState,
  alarmId: string,
  answers: AlarmRead['answers'],
): AlarmAcknowledgements {
  const stored = alarmActions.alarmAcknowledgements[alarmId] ?? {};
  if (!answers) {
    return stored;
  }
  const older = Object.entries(stored).filter(([occurrence]) => occurrence < answers.since);
  return { ...Object.fromEntries(older), ...toAnswers(answers.value) };
}

/** A buddy's answer turns off an alarm that rings once. Given ahead of time, it can be taken back until then. */
function isAnsweredAhead(alarm: Alarm, state: RootState, read: AlarmRead): boolean {
  const mayBeOff = alarm.type === 'Recipient' && !alarm.repeatType;
  const ring = mayBeOff && ringsAround(alarm, session.userId(), session.now()).next;
  if (!ring) {
    return false;
  }
  const answers = getAnswers(state, alarm.id, read.answers);
  return isSettled(findCountingAnswerIn(alarm, { [alarm.id]: answers }), ring.occurrence);
}

/** Whether somebody else's alarm concerns the user at present. An alarm of a group goes with the group. */
function isForUser(alarm: Alarm, state: RootState, read: AlarmRead, isInGroup: IsInGroup): boolean {
  const own = findOwnParticipant(alarm);
  return (
    own !== undefined &&
    (!alarm.backupGroup || isInGroup(alarm.backupGroup.id)) &&
    (alarm.status || isAnsweredAhead(alarm, state, read)) &&
    own.state !== 'inactive' &&
    !own.blocked &&
    !state.userInfo.blockedContacts.includes(alarm.creator)
  );
}

/** Phones that ring together may write in the same millisecond, so an equal time does not say that nothing has changed. */
const isNews = (stored: Alarm | undefined, read: Alarm): boolean =>
  !stored ||
  stored.persistedOnline === false ||
  stored.lastUpdatedAt !== read.lastUpdatedAt ||
  !isSameWhenStored(createAlarmObject(stored), createAlarmObject(read));

/**
 * Whether an own alarm without a record may be deleted: quick reminders go for good, and what is for a buddy with the buddy's
 * account. All others keep theirs for weeks: the backend has lost it, and this phone has the only copy.
 */
const mayBeGone = ({ creationMode, recipient }: Alarm): boolean =>
  creationMode === AlarmCreationModes.QUICK_ALARM || Boolean(recipient);

/** Whether the store is to hold the alarm, and what makes it so. */
type Verdict = { isHeld: boolean; changes?: (SliceAction | undefined)[] };

function judge(state: RootState, alarmId: string, read: AlarmRead, isInGroup: IsInGroup): Verdict {
  const { record } = read;
  const own = findOwnAlarm(state, alarmId);
  const others = findParticipantAlarm(state, alarmId);
  const removeOthers = others && removeBackupAlarm(alarmId);
  if (record === null) {
    if (own?.persistedOnline === false) {
      return { isHeld: true }; // it never arrived
    }
    return own && !mayBeGone(own)
      ? { isHeld: true, changes: [updateLocalAlarm(own), addAddAlarmPendingAction(own)] }
      : { isHeld: false, changes: [own ? removeLocalAlarm(alarmId) : removeOthers] };
  }
  const found = createAlarm(record);
  if (found?.id !== alarmId) {
    return { isHeld: Boolean(own ?? others) };
  }
  const alarm = keepRefusedSnooze(own ?? others, found);
  if (alarm.creator === session.userId()) {
    return isAlarmDeleted(alarm)
      ? { isHeld: false, changes: [own && removeLocalAlarm(alarmId)] }
      : { isHeld: true, changes: [isNews(own, alarm) ? updateAlarm(alarmId, alarm) : undefined] };
  }
  return isAlarmDeleted(alarm) || !isForUser(alarm, state, read, isInGroup)
    ? { isHeld: false, changes: [removeOthers] }
    : { isHeld: true, changes: [isNews(others, alarm) ? addBackupAlarm(alarmId, alarm) : undefined] };
}

function getChangesByAnswers(state: RootState, alarmId: string, read: AlarmRead['answers']): SliceAction[] {
  const stored = state.alarmActions.alarmAcknowledgements[alarmId];
  const answers = getAnswers(state, alarmId, read);
  if (isEqual(answers, stored ?? {})) {
    return [];
  }
  const list = createAlarmAcknowledgementsFromAlarmActions({ alarmAcknowledgements: answers });
  return [list.length > 0 ? addAlarmAcknowledgements(alarmId, list) : removeAlarmAcknowledgementActions(alarmId)];
}

/** Only the last one is read. Those before it stay for a history without a line. */
function getChangesBySwitches(state: RootState, alarmId: string, read: unknown): SliceAction[] {
  const stored = state.alarmActions.alarmStatusChanges[alarmId] ?? [];
  const changes = toStatusChanges(read).flatMap((latest) => [
    ...stored.filter(({ timestamp }) => timestamp < latest.timestamp),
    latest,
  ]);
  if (isEqual(changes, stored)) {
    return [];
  }
  return [changes.length > 0 ? addAlarmStatusChanges(alarmId, changes) : removeAlarmStatusChangeActions(alarmId)];
}

/** What the store has to change so that it holds an alarm as the backend does: answers only to those it holds. */
export function getChangesByRead(
  state: RootState,
  alarmId: string,
  read: AlarmRead,
  isInGroup: IsInGroup,
): SliceAction[] {
  const { isHeld, changes = [] } = judge(state, alarmId, read, isInGroup);
  return [
    ...changes.filter((change) => change !== undefined),
    ...(isHeld && read.answers ? getChangesByAnswers(state, alarmId, read.answers) : []),
    ...(isHeld && read.statusChanges !== undefined ? getChangesBySwitches(state, alarmId, read.statusChanges) : []),
  ];
}
