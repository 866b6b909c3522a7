import { ACCEPT_ALARM } from '../../core/constants/alarm';
import { getPeople } from '../../model/alarm/participants';
import type { Standing } from '../../model/answers/standing';
import type { AlarmParticipant } from '../../model/records/alarm';
import type { AlarmDetails } from '../../state/selectors/alarmDetails';
import type { Named } from '../../state/selectors/people';
import type { ShownAlarm } from './useShownAlarm';

export type Person = Named<AlarmParticipant> & { role?: 'admin' | undefined; part?: 'creator' | 'recipient' };

/** What has no place stands behind what has one. */
const compare = <Value extends string | number>(a: Value | undefined, b: Value | undefined): number =>
  a === b ? 0 : a === undefined ? 1 : b === undefined ? -1 : a < b ? -1 : 1;

/** Creator and buddy first, then by place those who take part, those who sit out, and those who say neither. */
export function listPeople({ alarm }: Pick<ShownAlarm, 'alarm'>): Person[] {
  const {
    creator,
    creatorName,
    creatorMobileNumber,
    creatorKnown = true,
    recipient,
    backupGroup,
    backupContacts,
  } = alarm;
  const others = [...(backupGroup?.members ?? backupContacts)];
  others.sort((a, b) => compare(a.state, b.state) || compare(a.order, b.order));
  return [
    {
      id: creator,
      name: creatorName,
      mobileNumber: creatorMobileNumber,
      known: creatorKnown,
      responseStatus: ACCEPT_ALARM,
      part: 'creator',
    },
    ...(recipient ? [{ ...recipient, part: 'recipient' } as const] : []),
    ...others,
  ];
}

/** What the user calls whoever gave the answer that counts. */
export function getNameOfAnswerer(alarm: AlarmDetails, { answeredBy }: Pick<Standing, 'answeredBy'>): string {
  const people: { id: string; name: string }[] = getPeople(alarm);
  return people.find(({ id }) => id === answeredBy)?.name ?? alarm.creatorName;
}
