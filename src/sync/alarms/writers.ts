import { updateDatabase } from '../../cloud/database';
import { ParticipantStates } from '../../core/constants/alarm';
import { AlertTypes } from '../../core/constants/notification';
import { isRecord } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { changeParticipants, getPeople, withoutPeople } from '../../model/alarm/participants';
import { getAlarmStatusForOccurrence, isAlarmDeleted } from '../../model/alarm/status';
import { isOutdated } from '../../model/links/followedCopy';
import {
  getPushesForDeleteAlarm,
  getPushesForNewAlarm,
  getPushesForRestoreAlarm,
  getPushesForStatus,
  tellOfFollower,
} from '../../model/pushes/alarmPushes';
import { getPushesForEditAlarm } from '../../model/pushes/editPushes';
import {
  alarmFieldPath,
  alarmStatusChangePath,
  childPath,
  participantFieldPath,
  userGroupPath,
} from '../../model/paths';
import type { Push } from '../../model/pushes/push';
import type { Alarm, AlarmParticipant } from '../../model/records/alarm';
import { omit } from '../../model/records/omit';
import type { News, PendingActionOf } from '../../model/records/pendingAction';
import { isMoved } from '../../model/rings/underWay';
import { session } from '../../model/session';
import { createSystemAlert } from '../../model/texts/systemAlerts';
import { createFirebaseObjectForAddAlarm } from '../../model/writes/addAlarm';
import {
  createFirebaseObjectForAlarmStatus,
  createUpdatesForClearingAnswersAhead,
} from '../../model/writes/alarmStatus';
import { putInPlaces } from '../../model/writes/answers';
import { createFirebaseObjectForDeleteAlarm } from '../../model/writes/deleteAlarm';
import { createFirebaseObjectForEditAlarm } from '../../model/writes/editAlarm';
import { hasAlarmPreviousOccurrencesChanged, mergeEdit } from '../../model/writes/mergeEdit';
import { disableAlarmIfOver } from '../../model/writes/newTime';
import { findOwnParticipantPlace } from '../../model/writes/participantPlaces';
import { createFirebaseObjectForRestoreAlarm } from '../../model/writes/restoreAlarm';
import { moveAlarmToTimezone } from '../../model/writes/timezone';
import { removeLocalAlarm } from '../../state/actions/alarms';
import { addSystemAlert } from '../../state/actions/userInfo';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import type { Writer } from '../queue/writer';
import { categoryWriters } from './categories/categoryWriters';
import { changeTimezone } from './changeTimezone';
import { ownRingingWriters } from './ownRingingWriters';
import { readAlarm, readAnswers, readAsStranger, readLatestStatusChange, readNow } from './loading/read';
import { snoozeWriters } from './snoozes/snoozeWriters';
import { tellOthers } from './tellOthers';
import { writeAlarm } from './write';

const tellPeopleOf = (alarm: Alarm, pushes: Push[]): News => {
  const people = getPeople(alarm).map(({ id }) => id);
  return { connect: people.length > 0 ? [...people, alarm.creator] : [], pushes };
};

/** Somebody has removed the alarm that the user changed here. */
const giveUp =
  (alarmId: string): AsyncAction =>
  (dispatch) => {
    dispatch(removeLocalAlarm(alarmId));
    showTransientAlert({ message: I18n.t('alarmDoesntExist') });
  };

/** A time that has passed where the alarm was set may be still to come where its creator's phone is now. */
const disableIfOver =
  (alarm: Alarm, time: number): AsyncAction<Alarm> =>
  (_dispatch, getState) => {
    const flight = getState().pendingActions.pendingActions.findLast(({ name }) => name === 'changeTimezone');
    const there = flight?.name === 'changeTimezone' && moveAlarmToTimezone(alarm, flight.timezone, flight.time)?.after;
    return { ...alarm, status: disableAlarmIfOver(there || alarm, time).status };
  };

/** What was changed before its creator knew of the follower, nobody has told. */
const noticeChange =
  (copy: Alarm, shared: Alarm): AsyncAction =>
  (dispatch) => {
    if (!isAlarmDeleted(shared) && isOutdated(copy, shared)) {
      const data = { subscriberAlarmId: copy.id, alarmName: copy.name, alarmCreatorName: shared.creatorName };
      dispatch(addSystemAlert(createSystemAlert(shared.id, { type: AlertTypes.SUBSCRIBED_ALARM_EDITED, data })));
    }
  };

/** Whoever is not in the group with the creator any more does not ring for it, and keeps nobody else waiting. */
async function withoutFormerMembers(alarm: Alarm): Promise<Alarm> {
  const { backupGroup, creator } = alarm;
  if (!backupGroup) {
    return alarm;
  }
  const members = await readNow(childPath(userGroupPath(creator, backupGroup.id), 'members'));
  const isPresent = ({ id }: AlarmParticipant) => isRecord(members) && Object.hasOwn(members, id);
  const silence = (member: AlarmParticipant) => ({ ...member, state: ParticipantStates.INACTIVE });
  return backupGroup.members.every(isPresent)
    ? alarm
    : putInPlaces(changeParticipants(alarm, (member) => (isPresent(member) ? member : silence(member))));
}

const addAlarm: Writer<'addAlarm'> = (entry) => async (dispatch) => {
  const alarm = await withoutFormerMembers(dispatch(disableIfOver(entry.alarm, entry.time)));
  const isThere = entry.isSent && (await readAlarm(alarm.id, alarm)) !== undefined;
  await writeAlarm(createFirebaseObjectForAddAlarm(alarm, isThere));
  const shared = alarm.parentLink ? await readAsStranger(alarm.parentLink.alarmId) : undefined;
  if (shared) {
    dispatch(noticeChange(alarm, shared));
  }
  return tellPeopleOf(alarm, [...getPushesForNewAlarm(alarm), ...tellOfFollower(alarm, shared)]);
};

/** The backend did not accept the alarm when it was made: it is made again, as the user has changed it since. */
const isOnlyHere = (current: Alarm | undefined, { persistedOnline }: Alarm): boolean =>
  !current && persistedOnline === false;

const editAlarm: Writer<'editAlarm'> = (entry) => async (dispatch) => {
  const { prevAlarm, removeSubscription, invited = [], time } = entry;
  const current = await readAlarm(prevAlarm.id, prevAlarm);
  if (isOnlyHere(current, prevAlarm)) {
    return dispatch(addAlarm({ ...entry, name: 'addAlarm', alarm: entry.editedAlarm }));
  }
  if (!current || isAlarmDeleted(current)) {
    dispatch(giveUp(prevAlarm.id));
    return;
  }
  const editedAlarm = await withoutFormerMembers(entry.editedAlarm);
  // People have rung for one that stayed on at its time, and may be about to answer.
  const isHeard = prevAlarm.status && !isMoved(prevAlarm, editedAlarm);
  const edited = isHeard ? editedAlarm : dispatch(disableIfOver(editedAlarm, time));
  const alarm = mergeEdit(edited, prevAlarm, current, time);
  const isSwitchedOn = edited.status && alarm.status && !(prevAlarm.status && current.status);
  const answers = isSwitchedOn ? await readAnswers(current) : undefined;
  const { own, others } = createFirebaseObjectForEditAlarm(edited, prevAlarm, current, removeSubscription, entry);
  // A new time clears the record of switches, by which a followed alarm that was switched off stays so.
  const isKeptOff =
    !alarm.status &&
    hasAlarmPreviousOccurrencesChanged(current, alarm, time) &&
    !getAlarmStatusForOccurrence(await readLatestStatusChange(alarm.id), Infinity);
  const lastSwitch = isKeptOff
    ? [{ [alarmStatusChangePath(alarm.id, entry.key)]: { timestamp: time, status: false } }]
    : [];
  const cleared = createUpdatesForClearingAnswersAhead(edited, answers, time);
  await writeAlarm({ own, others: [...others, ...lastSwitch, ...cleared] });

  // Others know the alarm as it was until now, unless an earlier attempt has changed it already.
  const known = entry.isSent ? { ...prevAlarm, link: current.link } : current;
  return tellPeopleOf(alarm, getPushesForEditAlarm(alarm, withoutPeople(known, invited)));
};

const deleteAlarm: Writer<'deleteAlarm'> = (entry) => async () => {
  const current = await readAlarm(entry.alarm.id, entry.alarm);
  if (current) {
    await writeAlarm(createFirebaseObjectForDeleteAlarm(current, entry));
  } else if (!entry.isSent) {
    return; // it was made without a line, or somebody else has removed it
  }
  return { connect: [], pushes: getPushesForDeleteAlarm(current ?? entry.alarm, entry.isOneOfMany) };
};

const restoreAlarm: Writer<'restoreAlarm'> = (entry) => async (dispatch) => {
  const { alarm } = entry;
  const [current, answers] = await Promise.all([readAlarm(alarm.id, alarm), readAnswers(alarm)]);
  if (isOnlyHere(current, alarm)) {
    const restored = { ...omit(alarm, ['isDeleted', 'alarmDeletedTimestamp']), status: true };
    return dispatch(addAlarm({ ...entry, name: 'addAlarm', alarm: restored }));
  }
  if (!current) {
    dispatch(giveUp(alarm.id));
    return;
  }
  if (!isAlarmDeleted(current) && !entry.isSent) {
    return; // somebody else has restored it, and may have moved it since
  }
  const isOver = !dispatch(disableIfOver({ ...alarm, status: true }, entry.time)).status;
  await writeAlarm(createFirebaseObjectForRestoreAlarm(alarm, answers, entry, isOver));
  return tellPeopleOf(alarm, isOver ? [] : getPushesForRestoreAlarm(alarm));
};

const enableDisableAlarm: Writer<'enableDisableAlarm'> = (entry) => async (dispatch) => {
  const { timestamp, alarmStatus } = entry;
  const { id } = entry.alarm;
  const [alarm, answers] = await Promise.all([readAlarm(id, entry.alarm), readAnswers(entry.alarm)]);
  if (isOnlyHere(alarm, entry.alarm)) {
    return dispatch(addAlarm({ ...entry, name: 'addAlarm', alarm: { ...entry.alarm, status: alarmStatus } }));
  }
  if (!alarm || isAlarmDeleted(alarm)) {
    dispatch(giveUp(id));
    return;
  }
  const { status } = dispatch(disableIfOver({ ...alarm, status: alarmStatus }, timestamp));
  await writeAlarm(createFirebaseObjectForAlarmStatus(alarm, { timestamp, status }, answers, entry.key));
  return { connect: [], pushes: status === alarmStatus ? getPushesForStatus(alarm, status) : [] };
};

const markOwnEntry =
  (field: 'deliveredOn' | 'seenOn') =>
  ({ alarm, time }: PendingActionOf<'markAlarmAsDelivered' | 'markAlarmAsSeen'>) =>
  async (): Promise<void> => {
    const own = findOwnParticipantPlace(alarm);
    if (own) {
      await updateDatabase({
        [participantFieldPath(own, field)]: time,
        [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow(),
      });
    }
  };

const markAlarmAsDelivered: Writer<'markAlarmAsDelivered'> = markOwnEntry('deliveredOn');
const markAlarmAsSeen: Writer<'markAlarmAsSeen'> = markOwnEntry('seenOn');

export const alarmWriters = {
  addAlarm,
  editAlarm,
  deleteAlarm,
  restoreAlarm,
  enableDisableAlarm,
  markAlarmAsDelivered,
  markAlarmAsSeen,
  changeTimezone,
  tellOthers,
  ...snoozeWriters,
  ...ownRingingWriters,
  ...categoryWriters,
};
