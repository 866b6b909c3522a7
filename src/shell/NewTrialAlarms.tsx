import isEqual from 'react-fast-compare';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '../state/rootReducer';
import type { AsyncAction, Dispatch } from '../state/store';
import { addAlarm } from '../sync/alarms/changes';
import { ActionButton } from '../ui/controls/ActionButton';
import { MyText } from '../ui/texts/MyText';
import { newAlarms } from './trialAlarms';

const make =
  (label: string): AsyncAction =>
  (dispatch, getState) => {
    const alarm = newAlarms[label]?.(getState());
    if (alarm) {
      dispatch(addAlarm(alarm));
    }
  };

const findPossible = (state: RootState): string[] =>
  Object.entries(newAlarms).flatMap(([label, create]) => (create(state) ? [label] : []));

/** A button for each kind of alarm for which there are people. */
export function NewTrialAlarms({ close }: { close: () => void }) {
  const dispatch = useDispatch<Dispatch>();
  const labels = useSelector(findPossible, isEqual);
  const makeAndClose = (label: string) => {
    dispatch(make(label));
    close();
  };
  return (
    <>
      <MyText>In five minutes</MyText>
      {labels.map((label) => (
        <ActionButton key={label} label={label} outline={false} onPress={() => makeAndClose(label)} />
      ))}
    </>
  );
}
