import { ACCEPT_ALARM } from '../../../core/constants/alarm';
import { getPeople } from '../../../model/alarm/participants';
import type { Standing } from '../../../model/answers/standing';
import { isActive } from '../../../model/groups/memberOrder';
import type { AlarmParticipant } from '../../../model/records/alarm';
import type { AlarmDetails } from '../../../state/selectors/alarms/alarmDetails';
import type { Named } from '../../../state/selectors/people';
import type { ShownAlarm } from '../useShownAlarm';

export type Person = Named<AlarmParticipant> & { role?: 'admin' | undefined; part?: 'creator' | 'recipient' };

/** Who has no place stands behind those who have one. */
const placeOf = ({ order = Number.MAX_SAFE_INTEGER }: AlarmParticipant): number => order;

/** Creator and buddy first, then by place those who take part and those who are left out. */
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
  others.sort((a, b) => Number(isActive(b)) - Number(isActive(a)) || placeOf(a) - placeOf(b));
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
