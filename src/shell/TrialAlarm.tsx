import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '../state/rootReducer';
import type { AsyncAction, Dispatch } from '../state/store';
import { editAlarm } from '../sync/alarms/changes';
import { findStoredAlarm } from '../sync/answers/findAlarm';
import { ActionButton } from '../ui/controls/ActionButton';
import { alarmChanges, type AlarmChange } from './trialAlarms';

/** Screens draw a little later than the store changes: whoever taps quickly must not bring back what was there before. */
const editLatest =
  (alarmId: string, change: AlarmChange): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId);
    const changed = alarm && change(alarm);
    if (changed) {
      dispatch(editAlarm(changed));
    }
  };

/** A button for each change that the alarm allows. */
export function TrialAlarm({ alarmId }: { alarmId: string }) {
  const dispatch = useDispatch<Dispatch>();
  const alarm = useSelector((state: RootState) => findStoredAlarm(state, alarmId));
  const possible = Object.entries(alarmChanges).filter(([, change]) => alarm && change(alarm));
  return possible.map(([label, change]) => (
    <ActionButton key={label} label={label} onPress={() => dispatch(editLatest(alarmId, change))} />
  ));
}
