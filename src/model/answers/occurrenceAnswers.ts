import type { PushKey } from '../pushes/push.ts';
import type { AlarmType } from '../records/alarm.ts';
import type { OccurrenceResponse } from '../records/alarmActions.ts';
import type { OccurrenceAnswerName } from '../records/pendingAction.ts';

type Who = {
  type: AlarmType;
  by: 'creator' | 'participant';
  /** Who hears of it. Nobody where a person only stops being a reminder for others. */
  receivers?: 'participants' | 'creator' | 'everybody';
};

type Row = Partial<Who> & {
  response?: OccurrenceResponse;
  /** An alarm that rings once is switched off by its answer, and on again when that is taken back. */
  status?: boolean;
  push?: PushKey | Record<'Confirm' | 'Decline', PushKey>;
};

const creator: Who = { type: 'Personal', by: 'creator', receivers: 'participants' };
const participant: Who = { type: 'Personal', by: 'participant' };
const buddy: Who = { type: 'Recipient', by: 'participant', receivers: 'creator' };
const creatorForBuddy: Who = { type: 'Recipient', by: 'creator' };
const creatorOfGroupAlarm: Who = { type: 'Group', by: 'creator', receivers: 'everybody' };
const member: Who = { type: 'Group', by: 'participant', receivers: 'everybody' };

const groupPushes = {
  Confirm: 'SimultaneousAlarmInstanceConfirmedNotification',
  Decline: 'SimultaneousAlarmInstanceDeclinedNotification',
} as const;

/** The user chooses the word. */
type OpenAnswerName =
  | 'markCreatorResponseForGroupAlarm'
  | 'markParticipantResponseForGroupAlarm'
  | 'setPastAlarmOccurrenceResponse';

export type FixedAnswerName = Exclude<OccurrenceAnswerName, OpenAnswerName>;

/** Every answer to one occurrence, by the kind under which it waits to be sent: who gives it, and what follows. */
export const occurrenceAnswers: Readonly<
  Record<FixedAnswerName, Row & { response: OccurrenceResponse }> & Record<OpenAnswerName, Row>
> = {
  markPersonalAlarmDone: {
    ...creator,
    response: 'Done',
    status: false,
    push: 'CascadingAlarmAcknowledgedNotification',
  },
  skipPersonalAlarm: { ...creator, response: 'Skip', status: false, push: 'PersonalAlarmSkippedNotification' },
  skipPersonalParticipantAlarm: { ...participant, response: 'Skip' },
  markRecipientAlarmDone: {
    ...buddy,
    response: 'Done',
    status: false,
    push: 'RecipientAlarmAcknowledgedNotification',
  },
  skipRecipientAlarm: { ...buddy, response: 'Skip', status: false, push: 'RecipientAlarmSkippedNotification' },
  skipRecipientCreatorAlarm: { ...creatorForBuddy, response: 'Skip' },

  markPersonalAlarmAsUndone: {
    ...creator,
    response: 'Undone',
    status: true,
    push: 'CascadingAlarmUnacknowledgedNotification',
  },
  markPersonalAlarmAsUnskipped: {
    ...creator,
    response: 'PersonalAlarmUnskip',
    status: true,
    push: 'CascadingAlarmUnskippedNotification',
  },
  markPersonalParticipantAlarmAsUnskipped: { ...participant, response: 'PersonalParticipantAlarmUnskip' },
  markRecipientAlarmAsUndone: {
    ...buddy,
    response: 'Undone',
    status: true,
    push: 'RecipientAlarmUnacknowledgedNotification',
  },
  markRecipientAlarmAsUnskipped: {
    ...buddy,
    response: 'RecipientAlarmUnskip',
    status: true,
    push: 'RecipientAlarmUnskippedNotification',
  },
  markRecipientCreatorAlarmAsUnskipped: { ...creatorForBuddy, response: 'RecipientAlarmCreatorUnskip' },

  markCreatorResponseForGroupAlarm: { ...creatorOfGroupAlarm, push: groupPushes },
  markParticipantResponseForGroupAlarm: { ...member, push: groupPushes },

  /** Only the history has changed: no phone rings by it. */
  setPastAlarmOccurrenceResponse: {},
};
