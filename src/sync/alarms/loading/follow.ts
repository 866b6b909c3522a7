import { databaseRef } from '../../../cloud/database';
import { unbindFirebaseEventHandlerForValueChanged } from '../../../cloud/FirebaseManager';
import { MSEC_IN_DAY } from '../../../core/constants/alarm';
import { isNumber, isRecord } from '../../../core/guards';
import { logError } from '../../../core/LogUtils';
import { getFirstKeyThatMatters } from '../../../model/alarm/occurrenceKey';
import { getPeople } from '../../../model/alarm/participants';
import { createAlarm } from '../../../model/alarm/storedForm';
import { alarmFieldPath, alarmPath, groupAlarmsIndexPath, isKey, userInfoFieldPath } from '../../../model/paths';
import type { Alarm } from '../../../model/records/alarm';
import type { OccurrenceKey } from '../../../model/records/alarmActions';
import { getPassedTime } from '../../../model/time/sharedTime';
import type { Stop } from '../../../platform/services';
import type { SliceAction } from '../../../state/Action';
import { addDueLooks, setExistingAlarmsLoaded } from '../../../state/actions/alarms';
import { batchActions } from '../../../state/actions/root';
import { addBlockedContacts } from '../../../state/actions/userInfo';
import { findParticipantAlarm } from '../../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../../state/store';
import { followUnseenMessages } from '../../chat/followUnseen';
import { getUserId } from '../../line/currentUser';
import { APP, followValue } from '../../line/listeners';
import { postponeReads } from '../../queue/postponed';
import { getChangesByRead, isChangedHere, type AlarmRead } from './changesByRead';
import { startFirstLoad } from './firstLoad';
import { lookAtDueAlarms } from './look';
import { addMissingPreReminders } from './preReminders';
import { latestAnswers, latestStatusChange } from './read';

const idsIn = (value: unknown): string[] => (isRecord(value) ? Object.keys(value).filter(isKey) : []);

/**
 * Keeps the user's alarms, those of others in which the user takes part, and the answers to both in the store. Every
 * alarm that the store holds is followed, also one that is in no list any more: that is how the phone learns that it was
 * deleted, or that the user was taken out, while the phone was off. `onFirstLoad` does not wait long, `onAllLoaded` as
 * long as it takes.
 */
export const loadAlarms =
  (onFirstLoad: () => void, onAllLoaded: () => void): AsyncAction<Stop> =>
  (dispatch, getState) => {
    const uid = getUserId();
    /** All that is followed, as it was heard last. */
    const reads = new Map<string, AlarmRead>();
    const answersSince = new Map<string, OccurrenceKey>();
    const chats = new Set<string>();
    const dormant = new Set<string>();
    /** The user takes no part in them. Once that is otherwise, a list names them anew. */
    const closed = new Set<string>();
    /** Unknown at first. */
    let groupIds: string[] | undefined;

    const isPending = (alarmId: string): boolean => isChangedHere(getState(), alarmId);
    const isInGroup = (groupId: string): boolean => groupIds?.includes(groupId) ?? true;
    const getChanges = (alarmId: string): SliceAction[] => {
      if (isPending(alarmId)) {
        postponed.add(alarmId);
        return [];
      }
      try {
        return getChangesByRead(getState(), alarmId, reads.get(alarmId) ?? {}, isInGroup);
      } catch (error) {
        logError(error, 'Unable to take over an alarm'); // it must not hide those that come with it
        return [];
      }
    };
    const update = (alarmIds: Iterable<string>): SliceAction[] => {
      const changes = [...alarmIds].flatMap(getChanges);
      if (changes.length > 0) {
        dispatch(batchActions(...changes));
      }
      return changes;
    };
    const postponed = postponeReads(isPending, (alarmId) => void update([alarmId]));

    /** It reaches the store in one step. */
    const firstLoad = startFirstLoad(
      () => {
        addMissingPreReminders(update(reads.keys()));
        onFirstLoad();
      },
      () => {
        dispatch(setExistingAlarmsLoaded());
        onAllLoaded();
      },
    );
    const updateOnceLoaded = (alarmIds: Iterable<string>): void => {
      if (firstLoad.isOver()) {
        update(alarmIds);
      }
    };

    const take = (alarmId: string, part: AlarmRead): void => {
      reads.set(alarmId, { ...reads.get(alarmId), ...part });
      updateOnceLoaded([alarmId]);
    };
    /** An alarm that is moved may get an earlier last occurrence. */
    const followAnswers = (alarmId: string, since: OccurrenceKey): void => {
      const before = answersSince.get(alarmId);
      if (before !== undefined) {
        if (before <= since) {
          return;
        }
        unbindFirebaseEventHandlerForValueChanged(APP, latestAnswers(alarmId, before));
      }
      answersSince.set(alarmId, since);
      followValue(latestAnswers(alarmId, since), (value) => {
        take(alarmId, { answers: { since, value } });
        firstLoad.arrived(`${alarmId} answers`);
      });
    };
    /** Nobody writes to an alarm without others. */
    const followChat = (alarm: Alarm): void => {
      if (!chats.has(alarm.id) && getPeople(alarm).length > 0) {
        chats.add(alarm.id);
        dispatch(followUnseenMessages(alarm.id));
      }
    };
    /** The phone may still ring for it: what became of it, the backend says in another way. */
    const close = (alarmId: string): void => {
      closed.add(alarmId);
      reads.set(alarmId, { ...reads.get(alarmId), record: undefined });
      if (findParticipantAlarm(getState(), alarmId)) {
        dispatch(addDueLooks([alarmId]));
        void dispatch(lookAtDueAlarms());
      }
      firstLoad.arrived(`${alarmId} answers`);
      firstLoad.arrived(alarmId);
    };
    const followRecord = (alarmId: string): void => {
      const onRecord = (record: unknown): void => {
        const alarm = createAlarm(record);
        if (alarm?.id === alarmId) {
          followAnswers(alarmId, getFirstKeyThatMatters(alarm));
          followChat(alarm);
        } else {
          firstLoad.arrived(`${alarmId} answers`);
        }
        take(alarmId, { record });
        firstLoad.arrived(alarmId);
      };
      followValue(alarmPath(alarmId), onRecord, () => close(alarmId));
    };
    const follow = (alarmId: string): void => {
      if (closed.delete(alarmId)) {
        followRecord(alarmId);
      }
      if (reads.has(alarmId)) {
        return;
      }
      reads.set(alarmId, {});
      firstLoad.expect(alarmId, `${alarmId} answers`, `${alarmId} status changes`);
      followRecord(alarmId);
      followValue(latestStatusChange(alarmId), (statusChanges) => {
        take(alarmId, { statusChanges });
        firstLoad.arrived(`${alarmId} status changes`);
      });
    };
    /**
     * Of somebody else's alarm that is off nothing is held, and after years there are hundreds that rang once: of those only
     * that they are switched on matters. One that is still to come may have been answered ahead of time.
     */
    const followOthers = (alarmId: string, date: unknown): void => {
      if (!isNumber(date) || date > getPassedTime() - MSEC_IN_DAY || closed.has(alarmId)) {
        follow(alarmId);
      } else if (!reads.has(alarmId) && !dormant.has(alarmId)) {
        dormant.add(alarmId);
        firstLoad.expect(`${alarmId} status`);
        const onStatus = (status: unknown): void => {
          if (status !== false) {
            follow(alarmId);
          }
          firstLoad.arrived(`${alarmId} status`);
        };
        followValue(alarmFieldPath(alarmId, 'status'), onStatus, () => {
          dormant.delete(alarmId);
          firstLoad.arrived(`${alarmId} status`);
        });
      }
    };
    const followList = (path: string, name: string): void =>
      followValue(path, (list) => {
        idsIn(list).forEach((id) => (name === 'own' ? follow(id) : followOthers(id, isRecord(list) && list[id])));
        firstLoad.arrived(name);
      });

    firstLoad.expect('own', 'others', 'groups', 'blocked');
    const { alarms, backupAlarms } = getState();
    for (const alarm of [...alarms.alarms, ...backupAlarms.alarms]) {
      follow(alarm.id);
      followAnswers(alarm.id, getFirstKeyThatMatters(alarm)); // at once, which saves waiting for the record
    }
    followList(userInfoFieldPath(uid, 'alarms'), 'own');
    followList(userInfoFieldPath(uid, 'backupForAlarms'), 'others');
    followValue(userInfoFieldPath(uid, 'groups'), (list) => {
      const before = groupIds ?? [];
      const now = idsIn(list);
      const left = before.filter((id) => !now.includes(id));
      const joined = now.filter((id) => !before.includes(id));
      const isFirst = !groupIds;
      groupIds = now;
      for (const id of joined) {
        firstLoad.expect(id);
        followList(groupAlarmsIndexPath(id), id);
      }
      for (const id of left) {
        unbindFirebaseEventHandlerForValueChanged(APP, databaseRef(groupAlarmsIndexPath(id)));
        firstLoad.arrived(id);
      }
      if (isFirst || left.length + joined.length > 0) {
        updateOnceLoaded(reads.keys());
      }
      firstLoad.arrived('groups');
    });

    followValue(userInfoFieldPath(uid, 'blockedContacts'), (blocked) => {
      dispatch(addBlockedContacts(idsIn(blocked)));
      updateOnceLoaded(reads.keys());
      firstLoad.arrived('blocked');
    });

    return () => {
      firstLoad.stop();
      postponed.stop();
    };
  };
