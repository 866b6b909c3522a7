import { ParticipantStates } from '../../core/constants/alarm.ts';
import { isNumber, isOneOf, isOptional, isText, orElse, readEntries, readForm } from '../../core/guards.ts';
import { isKey } from '../paths.ts';
import type { GroupMember, StoredGroup } from '../records/group.ts';
import { isTime } from './times.ts';

const readMember = readForm<GroupMember>({
  id: isKey,
  name: isText,
  mobileNumber: orElse(isText, ''),
  order: orElse(isNumber, 0),
  state: isOptional(isOneOf(ParticipantStates)),
  role: isOptional(isOneOf(['admin'])),
});
/** A member's own copy of a group, as the database keeps it. */
export const readGroup = readForm<StoredGroup>({
  id: isKey,
  name: isText,
  creator: orElse(isText, ''),
  state: isOptional(isText),
  lastUpdatedAt: orElse(isTime, 0),
  members: { read: readEntries(readMember) },
});
