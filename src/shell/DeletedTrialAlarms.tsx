import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '../state/rootReducer';
import type { Dispatch } from '../state/store';
import { restoreAlarm } from '../sync/alarms/status';
import { ActionButton } from '../ui/controls/ActionButton';

export function DeletedTrialAlarms() {
  const dispatch = useDispatch<Dispatch>();
  const alarms = useSelector((state: RootState) => state.alarms.recentlyDeletedAlarms);
  return alarms.map(({ id, name }) => (
    <ActionButton key={id} label={`Restore ${name}`} onPress={() => dispatch(restoreAlarm(id))} />
  ));
}
