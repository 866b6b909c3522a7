import { MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import type { Acknowledgements } from '../../model/alarm/acknowledgements.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type { AlarmAcknowledgements } from '../../model/records/alarmActions.ts';
import { session } from '../../model/session.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { rememberForEach } from './rememberForEach.ts';

/** What is true of an alarm only for now: its answers, the minute and who is signed in decide it. */
export type Moment = {
  acknowledgements: Acknowledgements;
  clock: string;
};

export const alarmAcknowledgementsSelector = (state: RootState) => state.alarmActions.alarmAcknowledgements;

export const userIdSelector = () => session.userId();

/** Alarms come and pass by the minute. As an input it lets no list outlive its minute. */
export const clockSelector = () => `${Math.floor(session.now() / MSEC_IN_MINUTE)} ${session.userId()}`;

export const momentSelector = createSelector(
  [alarmAcknowledgementsSelector, clockSelector],
  (acknowledgements, clock): Moment => ({ acknowledgements, clock }),
);

const NO_ANSWERS: AlarmAcknowledgements = {};

/** Works a fact out again only for alarms that changed or were answered, and once a minute for all. */
export function rememberForNow<Value>(
  derive: (alarm: Alarm, acknowledgements: Acknowledgements) => Value,
): (alarm: Alarm, moment: Moment) => Value {
  const remembered = rememberForEach((alarm: Alarm, answers: AlarmAcknowledgements, _clock: string) =>
    derive(alarm, { [alarm.id]: answers }),
  );
  return (alarm, { acknowledgements, clock }) => remembered(alarm, acknowledgements[alarm.id] ?? NO_ANSWERS, clock);
}
