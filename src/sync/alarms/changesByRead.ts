import isEqual from 'react-fast-compare';
import { findCountingAnswerIn } from '../../model/alarm/currentOccurrence';
import { findOwnParticipant } from '../../model/alarm/participants';
import { isAlarmDeleted } from '../../model/alarm/status';
import { createAlarm, createAlarmObject } from '../../model/alarm/storedForm';
import { createAlarmAcknowledgementsFromAlarmActions, sortByOccurrenceAndUser } from '../../model/alarm/storedAnswers';
import { readAlarmActions } from '../../model/checks/alarmActions';
import type { Alarm } from '../../model/records/alarm';
import type { PendingAction } from '../../model/records/pendingAction';
import { isSettled, ringsAround } from '../../model/rings/rings';
import { session } from '../../model/session';
import { isSameWhenStored } from '../../model/writes/difference';
import type { SliceAction } from '../../state/Action';
import {
  addAlarmAcknowledgements,
  addAlarmStatusChanges,
  removeAlarmAcknowledgementActions,
  removeAlarmStatusChangeActions,
} from '../../state/actions/alarmActions';
import { removeLocalAlarm, updateAlarm } from '../../state/actions/alarms';
import { addBackupAlarm, removeBackupAlarm } from '../../state/actions/participantAlarms';
import type { RootState } from '../../state/rootReducer';
import { concerns } from '../../state/slices/queueRules';

/** What the backend holds of an alarm: its record, and the answers and status changes. Null where there is nothing. */
export type AlarmRead = {
  /** Absent as long as it has not been read. */
  record?: unknown;
  actions?: unknown;
};

type IsInGroup = (groupId: string) => boolean;

/** The backend does not know yet what the user did with this alarm here. */
export function isChangedHere({ pendingActions }: RootState, alarmId: string): boolean {
  const isAboutAlarm = (entry: PendingAction) => concerns(entry, alarmId);
  return pendingActions.pendingActions.some(isAboutAlarm) || pendingActions.softPendingActions.some(isAboutAlarm);
}

/** A buddy's answer turns off an alarm that rings once. Given ahead of time, it can be taken back until then. */
function isAnsweredAhead(alarm: Alarm, { alarmActions }: RootState, actions: unknown): boolean {
  const mayBeOff = alarm.type === 'Recipient' && !alarm.repeatType;
  const ring = mayBeOff && ringsAround(alarm, session.userId(), session.now()).next;
  if (!ring) {
    return false;
  }
  const answers =
    actions === undefined
      ? alarmActions.alarmAcknowledgements[alarm.id]
      : sortByOccurrenceAndUser(createAlarmAcknowledgementsFromAlarmActions(readAlarmActions(actions)));
  return isSettled(findCountingAnswerIn(alarm, { [alarm.id]: answers ?? {} }), ring.occurrence);
}

/** Whether somebody else's alarm concerns the user at present. An alarm of a group goes with the group. */
function isForUser(alarm: Alarm, state: RootState, actions: unknown, isInGroup: IsInGroup): boolean {
  const own = findOwnParticipant(alarm);
  return (
    own !== undefined &&
    (!alarm.backupGroup || isInGroup(alarm.backupGroup.id)) &&
    (alarm.status || isAnsweredAhead(alarm, state, actions)) &&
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

/** Whether the store is to hold the alarm, and what makes it so. */
type Verdict = { isHeld: boolean; change?: SliceAction | undefined };

function judge(state: RootState, alarmId: string, { record, actions }: AlarmRead, isInGroup: IsInGroup): Verdict {
  const own = state.alarms.alarms.find(({ id }) => id === alarmId);
  const others = state.backupAlarms.alarms.find(({ id }) => id === alarmId);
  const removeOthers = others && removeBackupAlarm(alarmId);
  if (record === null) {
    // An own one that never arrived is the only copy there is.
    return own?.persistedOnline === false
      ? { isHeld: true }
      : { isHeld: false, change: own ? removeLocalAlarm(alarmId) : removeOthers };
  }
  const alarm = createAlarm(record);
  if (alarm?.id !== alarmId) {
    return { isHeld: Boolean(own ?? others) };
  }
  if (alarm.creator === session.userId()) {
    return isAlarmDeleted(alarm)
      ? { isHeld: false, change: own && removeLocalAlarm(alarmId) }
      : { isHeld: true, change: isNews(own, alarm) ? updateAlarm(alarmId, alarm) : undefined };
  }
  return isAlarmDeleted(alarm) || !isForUser(alarm, state, actions, isInGroup)
    ? { isHeld: false, change: removeOthers }
    : { isHeld: true, change: isNews(others, alarm) ? addBackupAlarm(alarmId, alarm) : undefined };
}

function getChangesByActions(state: RootState, alarmId: string, value: unknown): SliceAction[] {
  const actions = readAlarmActions(value);
  const { alarmAcknowledgements, alarmStatusChanges } = state.alarmActions;

  const answers = createAlarmAcknowledgementsFromAlarmActions(actions);
  const storedAnswers = alarmAcknowledgements[alarmId];
  const hasNewAnswers = answers.length > 0 && !isEqual(sortByOccurrenceAndUser(answers), storedAnswers);

  const changes = Object.values(actions.alarmStatusChanges ?? {});
  const storedChanges = alarmStatusChanges[alarmId];
  return [
    ...(hasNewAnswers ? [addAlarmAcknowledgements(alarmId, answers)] : []),
    ...(storedAnswers && answers.length === 0 ? [removeAlarmAcknowledgementActions(alarmId)] : []),
    ...(changes.length > 0 && !isEqual(changes, storedChanges) ? [addAlarmStatusChanges(alarmId, changes)] : []),
    ...(storedChanges && changes.length === 0 ? [removeAlarmStatusChangeActions(alarmId)] : []),
  ];
}

/** What the store has to change so that it holds an alarm as the backend does: answers only to those it holds. */
export function getChangesByRead(
  state: RootState,
  alarmId: string,
  read: AlarmRead,
  isInGroup: IsInGroup,
): SliceAction[] {
  const { isHeld, change } = judge(state, alarmId, read, isInGroup);
  return [
    ...(change ? [change] : []),
    ...(isHeld && read.actions !== undefined ? getChangesByActions(state, alarmId, read.actions) : []),
  ];
}
