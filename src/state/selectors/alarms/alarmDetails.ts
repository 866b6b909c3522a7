import type { Alarm, AlarmGroup, AlarmParticipant } from '../../../model/records/alarm.ts';
import { createSelector } from '../createSelector.ts';
import { NO_RECORD, type NoRecord } from '../noRecord.ts';
import { makeOwnAlarmSelector, makeParticipantAlarmSelector, makeRecentlyDeletedAlarmSelector } from './oneAlarm.ts';
import { peopleSelector, resolveContactName, type Named, type People } from '../people.ts';

type NamedParticipant = Named<AlarmParticipant>;

/** An alarm whose people carry the names that the user knows them by. */
export type AlarmDetails = Omit<Alarm, 'backupGroup' | 'backupContacts' | 'recipient'> & {
  backupGroup: (Omit<AlarmGroup, 'members'> & { members: NamedParticipant[] }) | null;
  backupContacts: NamedParticipant[];
  recipient: NamedParticipant | null;
};

export type ParticipantAlarmDetails = AlarmDetails & { creatorKnown: boolean };

function nameParticipants(alarm: Alarm, people: People): AlarmDetails {
  const { backupGroup, backupContacts, recipient } = alarm;
  const name = (participant: AlarmParticipant) => resolveContactName(participant, people);
  return {
    ...alarm,
    backupGroup: backupGroup && { ...backupGroup, members: (backupGroup.members ?? []).map(name) },
    backupContacts: (backupContacts ?? []).map(name),
    recipient: recipient && name(recipient),
  };
}

const makeDetailsSelector = (selectAlarm: ReturnType<typeof makeOwnAlarmSelector>) =>
  createSelector([selectAlarm, peopleSelector], (alarm, people): AlarmDetails | NoRecord =>
    alarm.id ? { ...nameParticipants(alarm, people), creatorName: people.user.name } : NO_RECORD,
  );

export const makeOwnAlarmDetailsSelector = () => makeDetailsSelector(makeOwnAlarmSelector());
export const makeRecentlyDeletedAlarmDetailsSelector = () => makeDetailsSelector(makeRecentlyDeletedAlarmSelector());

export const makeParticipantAlarmDetailsSelector = () =>
  createSelector(
    [makeParticipantAlarmSelector(), peopleSelector],
    (alarm, people): ParticipantAlarmDetails | NoRecord => {
      if (!alarm.id) {
        return NO_RECORD;
      }
      const creator = resolveContactName(
        { id: alarm.creator, name: alarm.creatorName, mobileNumber: alarm.creatorMobileNumber },
        people,
      );
      return {
        ...nameParticipants(alarm, people),
        creatorName: creator.name,
        creatorMobileNumber: creator.mobileNumber,
        creatorKnown: creator.known,
      };
    },
  );

/** An own alarm, or one of somebody else in which the user takes part. */
export const makeAlarmDetailsSelector = () =>
  createSelector(
    [makeOwnAlarmDetailsSelector(), makeParticipantAlarmDetailsSelector()],
    (ownAlarm, participantAlarm): (AlarmDetails & { creatorKnown?: boolean }) | undefined => {
      const alarm = ownAlarm.id ? ownAlarm : participantAlarm;
      return alarm.id ? alarm : undefined;
    },
  );
