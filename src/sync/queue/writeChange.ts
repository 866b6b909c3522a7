import { isUnanswered } from '../../cloud/unanswered';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { News, PendingAction, PendingActionName, PendingActionOf } from '../../model/records/pendingAction';
import { removeMessageFromAlarmConversation } from '../../state/actions/conversations';
import type { RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { markSnoozeAsRefused } from '../alarms/snoozes/refusedSnooze';
import { isRefusal } from '../line/refusal';
import { subjectsOf } from './order';
import { getPushesToEarlierPhone } from './earlierPhone';
import { withSharedTimes } from './times';
import { writers } from './writers';

/** "unanswered": this one must be tried again. "stopped": nobody is signed in who could send anything. */
export type Outcome = { news?: News | undefined } | 'unanswered' | 'stopped';

const write = <Name extends PendingActionName>(name: Name, entry: PendingActionOf<Name>) => writers[name](entry);

function findName(entry: PendingAction, { alarms, backupAlarms, userInfo }: RootState): string {
  const ids = subjectsOf(entry);
  const things = [
    ...[...alarms.alarms, ...backupAlarms.alarms, ...alarms.checklists, ...Object.values(userInfo.alarmCategories)],
    ...('alarm' in entry ? [entry.alarm] : []), // it may be deleted by now
  ];
  return things.find(({ id }) => ids.includes(id))?.name || I18n.t('settings');
}

/** Here the change stands, and nobody else will ever see it. Only a message leaves its chat again. */
const tellOfRefusal =
  (entry: PendingAction): AsyncAction =>
  (_dispatch, getState) => {
    if (entry.name !== 'markAlarmAsDelivered' && entry.name !== 'markAlarmAsSeen') {
      const message =
        entry.name === 'addMessage'
          ? I18n.t('cantSendMessage')
          : I18n.t('changeRefused', { name: findName(entry, getState()) });
      showTransientAlert({ message, duration: AlertDurations.LONG });
    }
  };

/** Tries the change until the backend has accepted or refused it. Gives what others are to hear. */
export const writeChange =
  (entry: PendingAction, isCurrent: () => boolean, isLastAttempt = false): AsyncAction<Promise<Outcome>> =>
  async (dispatch) => {
    try {
      const toEarlierPhone = await dispatch(getPushesToEarlierPhone(entry)); // once written, the entry must not wait
      const { connect = [], pushes = [] } = (await dispatch(write(entry.name, await withSharedTimes(entry)))) ?? {};
      return { news: { connect, pushes: [...pushes, ...toEarlierPhone] } };
    } catch (error) {
      if (isUnanswered(error)) {
        return 'unanswered';
      }
      if (!(await isRefusal(error)) || !isCurrent()) {
        return 'stopped';
      }
      if (!isLastAttempt) {
        return dispatch(writeChange(entry, isCurrent, true));
      }
      logError(error, 'Unable to handle pending action', entry);
      if (entry.name === 'addMessage') {
        dispatch(removeMessageFromAlarmConversation(entry.alarmId, entry.key)); // the database has shown it for a moment
      }
      if (entry.name === 'startSnoozeForCreator') {
        dispatch(markSnoozeAsRefused(entry.alarmId));
      } else if (entry.name === 'startSnoozeForParticipant') {
        dispatch(markSnoozeAsRefused(entry.alarm.id));
      }
      dispatch(tellOfRefusal(entry));
      return {};
    }
  };
