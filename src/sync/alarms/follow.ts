import { databaseRef } from '../../cloud/database';
import { unbindFirebaseEventHandlerForValueChanged } from '../../cloud/FirebaseManager';
import { isNumber, isRecord } from '../../core/guards';
import {
  alarmActionsPath,
  alarmPath,
  groupAlarmsIndexPath,
  isKey,
  unseenMessagesPath,
  userInfoFieldPath,
} from '../../model/paths';
import type { Stop } from '../../platform/services';
import type { SliceAction } from '../../state/Action';
import { updateUnseenMessagesForAlarm } from '../../state/actions/conversations';
import { batchActions } from '../../state/actions/root';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { APP, followValue } from '../line/listeners';
import { postponeReads } from '../queue/postponed';
import { getChangesByRead, isChangedHere, type AlarmRead } from './changesByRead';
import { addMissingPreReminders } from './preReminders';

/** So long does the first load wait for what has not arrived, before the store gets what has. */
const FIRST_LOAD_LIMIT = 5000;

const idsIn = (value: unknown): string[] => (isRecord(value) ? Object.keys(value).filter(isKey) : []);

/**
 * Keeps the user's alarms, those of others in which the user takes part, and the answers to both in the store. Every
 * alarm that the store holds is followed, also one that is in no list any more: that is how the phone learns that it was
 * deleted, or that the user was taken out, while the phone was off.
 */
export const loadAlarms =
  (onFirstLoad: () => void): AsyncAction<Stop> =>
  (dispatch, getState) => {
    const uid = getUserId();
    /** All that is followed, as it was heard last. */
    const reads = new Map<string, AlarmRead>();
    /** Unknown at first. */
    let groupIds: string[] | undefined;

    const isPending = (alarmId: string): boolean => isChangedHere(getState(), alarmId);
    const isInGroup = (groupId: string): boolean => groupIds?.includes(groupId) ?? true;
    const getChanges = (alarmId: string): SliceAction[] => {
      if (isPending(alarmId)) {
        postponed.add(alarmId);
        return [];
      }
      return getChangesByRead(getState(), alarmId, reads.get(alarmId) ?? {}, isInGroup);
    };
    const update = (alarmIds: Iterable<string>): SliceAction[] => {
      const changes = [...alarmIds].flatMap(getChanges);
      if (changes.length > 0) {
        dispatch(batchActions(...changes));
      }
      return changes;
    };
    const postponed = postponeReads(isPending, (alarmId) => void update([alarmId]));

    // The first load reaches the store in one step.
    let isFirstLoad = true;
    const missing = new Set(['own', 'others']);
    const endFirstLoad = (): void => {
      if (isFirstLoad) {
        isFirstLoad = false;
        addMissingPreReminders(update(reads.keys()));
        onFirstLoad();
      }
    };
    const timer = setTimeout(endFirstLoad, FIRST_LOAD_LIMIT);
    const arrived = (what: string): void => {
      if (missing.delete(what) && missing.size === 0) {
        endFirstLoad();
      }
    };

    const take = (alarmId: string, part: AlarmRead): void => {
      reads.set(alarmId, { ...reads.get(alarmId), ...part });
      if (!isFirstLoad) {
        update([alarmId]);
      }
    };
    const follow = (alarmId: string): void => {
      if (reads.has(alarmId)) {
        return;
      }
      reads.set(alarmId, {});
      missing.add(alarmId).add(`${alarmId} answers`);
      followValue(alarmPath(alarmId), (record) => {
        take(alarmId, { record });
        arrived(alarmId);
      });
      followValue(alarmActionsPath(alarmId), (actions) => {
        take(alarmId, { actions });
        arrived(`${alarmId} answers`);
      });
      followValue(unseenMessagesPath(alarmId, uid), (value) => {
        const count = isNumber(value) ? value : 0;
        if (count !== (getState().conversations.alarms[alarmId]?.unseenMessages ?? 0)) {
          dispatch(updateUnseenMessagesForAlarm(alarmId, count));
        }
      });
    };
    const followList = (path: string, name: string): void =>
      followValue(path, (list) => {
        idsIn(list).forEach(follow);
        arrived(name);
      });

    const { alarms, backupAlarms } = getState();
    [...alarms.alarms, ...backupAlarms.alarms].forEach(({ id }) => follow(id));
    followList(userInfoFieldPath(uid, 'alarms'), 'own');
    followList(userInfoFieldPath(uid, 'backupForAlarms'), 'others');
    followValue(userInfoFieldPath(uid, 'groups'), (list) => {
      const before = groupIds ?? [];
      const now = idsIn(list);
      const left = before.filter((id) => !now.includes(id));
      const joined = now.filter((id) => !before.includes(id));
      const isFirst = !groupIds;
      groupIds = now;
      left.forEach((id) => unbindFirebaseEventHandlerForValueChanged(APP, databaseRef(groupAlarmsIndexPath(id))));
      joined.forEach((id) => followList(groupAlarmsIndexPath(id), id));
      if (!isFirstLoad && (isFirst || left.length + joined.length > 0)) {
        update(reads.keys());
      }
    });

    return () => {
      clearTimeout(timer);
      postponed.stop();
      isFirstLoad = false;
    };
  };
