import { MSEC_IN_MINUTE } from '../../../core/constants/alarm.ts';
import type { Acknowledgements } from '../../../model/alarm/acknowledgements.ts';
import { session } from '../../../model/session.ts';
import type { RootState } from '../../rootReducer.ts';
import { createSelector } from '../createSelector.ts';

/** What decides, beside an alarm itself, where the alarm stands. */
export type Moment = {
  acknowledgements: Acknowledgements;
  /** The minute that has begun. Alarms come and pass by the minute. */
  time: number;
  /** Who is signed in, and the phone's time zone. */
  surroundings: string;
};

export const alarmAcknowledgementsSelector = (state: RootState) => state.alarmActions.alarmAcknowledgements;

export const userIdSelector = () => session.userId();

/** As an input it lets no list outlive its minute, also while nothing in the store changes. */
export const momentSelector = createSelector(
  [
    alarmAcknowledgementsSelector,
    () => Math.floor(session.now() / MSEC_IN_MINUTE) * MSEC_IN_MINUTE,
    () => `${session.userId()} ${session.timezone()}`,
  ],
  (acknowledgements, time, surroundings): Moment => ({ acknowledgements, time, surroundings }),
);
