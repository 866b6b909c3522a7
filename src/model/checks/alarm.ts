import { UserAnalyticsEvents, type AnalyticsEvent } from '../../core/constants/analytics.ts';
import {
  ACCEPT_ALARM,
  ALARM_RESPONSE_PENDING,
  AlarmCreationModes,
  AlarmCreationSources,
  AlarmTypes,
  ParticipantStates,
  REJECT_ALARM,
  RepeatTypes,
  TIMEZONE_SETTINGS,
} from '../../core/constants/alarm.ts';
import { CascadingAlarmIntervals, RecipientAlarmIntervals } from '../../core/constants/options.ts';
import { ContactSources } from '../../core/constants/people.ts';
import {
  isAnything,
  isNameIn,
  isNullable,
  isNumber,
  isOneOf,
  isOptional,
  isText,
  isYesNo,
  orElse,
  readEntries,
  readForm,
  type Reader,
} from '../../core/guards.ts';
import { computeRingerSettings } from '../alarm/ringerSettings.ts';
import { isKey } from '../paths.ts';
import type {
  AlarmBackups,
  AlarmLink,
  AlarmParentLink,
  AlarmParticipant,
  EnterpriseAlertIncident,
  StoredAlarm,
  StoredAlarmGroup,
} from '../records/alarm.ts';
import { omit } from '../records/omit.ts';
import { session } from '../session.ts';
import { readAvatarImages } from './images.ts';
import { readRingerSettings } from './ringer.ts';
import { isDuration, isTime, isTimezoneOffset } from './times.ts';

/** Each waits for all before, so that a place far behind them would lie beyond the calendar. */
const isPlace = (value: unknown): value is number => isNumber(value) && Math.abs(value) <= 10_000;

const readParticipant = readForm<AlarmParticipant>({
  id: isKey,
  name: orElse(isText, ''),
  mobileNumber: orElse(isText, ''),
  order: isOptional(isPlace),
  responseStatus: isOptional(isOneOf([ACCEPT_ALARM, REJECT_ALARM, ALARM_RESPONSE_PENDING])),
  hadAccepted: isOptional(isYesNo),
  seenOn: isNullable(isTime),
  deliveredOn: isNullable(isTime),
  state: isOptional(isOneOf(ParticipantStates)),
  blocked: isOptional(isYesNo),
  lastSnoozeOn: isNullable(isTime),
  lastSnoozeFor: isNullable(isDuration),
  ringerSettings: { read: readRingerSettings },
  preReminderDuration: isOptional(isDuration),
  role: isOptional(isOneOf(['admin'])),
  source: isOptional(isOneOf(ContactSources)),
  images: { read: readAvatarImages },
});

function readParticipants(eventOfInvalidOnes: AnalyticsEvent): Reader<Record<string, AlarmParticipant>> {
  return readEntries((value) => {
    const participant = readParticipant(value);
    if (!participant) {
      session.logEvent(eventOfInvalidOnes);
    }
    return participant;
  });
}

const readGroup = readForm<StoredAlarmGroup>({
  name: orElse(isText, ''),
  members: { read: readParticipants(UserAnalyticsEvents.INVALID_GROUP_PARTICIPANT) },
});

const readBackups = readForm<AlarmBackups>({
  group: { read: readEntries(readGroup) },
  contacts: { read: readParticipants(UserAnalyticsEvents.INVALID_CONTACT_PARTICIPANT) },
});

const readLink = readForm<AlarmLink>({
  url: isText,
  relativeTimezone: isOptional(isYesNo),
  subscribers: { read: readEntries((alarmId) => (isKey(alarmId) ? alarmId : null)) },
  deletedByCreator: isOptional(isYesNo),
});

const readParentLink = readForm<AlarmParentLink>({
  url: isText,
  alarmId: isKey,
  creatorName: isText,
  creatorId: isKey,
});

const readIncident = readForm<EnterpriseAlertIncident>({
  enterpriseAccountId: isText,
  alertId: isText,
  incidentId: isText,
});

const choicesInMenus = ['ODD_NUMBERED_DAYS', 'EVEN_NUMBERED_DAYS', 'NO_REPEAT', 'EVERY_DAY'] as const;
export const isStoredRepeatType = isOneOf({ ONCE: '', ...omit(RepeatTypes, choicesInMenus) });

/**
 * The database's record of an alarm. Only what a ring can't be worked out without makes it unusable, and a creator
 * nobody could be told of; whatever else an older or newer release wrote differently must not keep it from ringing.
 */
export const readStoredAlarm = readForm<StoredAlarm>({
  id: isKey,
  name: isText,
  date: isTime,
  status: isYesNo,
  repeatType: isStoredRepeatType,
  repeat: isText,
  endDate: isOptional(isTime),
  creator: isKey,

  // The creator's ring is due at `date` whatever the type.
  type: orElse(isOneOf(AlarmTypes), AlarmTypes.CASCADING),
  creatorName: orElse(isText, ''),
  creatorMobileNumber: orElse(isText, ''),
  lastUpdatedAt: orElse(isTime, 0),

  dateString: isOptional(isText),
  creatorTimezoneOffset: isOptional(isTimezoneOffset),
  creatorTimezone: isOptional(isText),
  timezoneSetting: isOptional(isOneOf(TIMEZONE_SETTINGS)),
  notes: isOptional(isText),
  alarmPhotoUrl: isNullable(isText),
  cascadingAlarmInterval: isNullable(isNameIn(CascadingAlarmIntervals)),
  recipientAlarmInterval: isNullable(isNameIn(RecipientAlarmIntervals)),
  historyStartDate: isOptional(isTime),
  release: isOptional(isText),
  ringerSettings: {
    read(value) {
      const chosen = readRingerSettings(value);
      return chosen && computeRingerSettings(chosen);
    },
  },
  creationMode: isOptional(isOneOf(AlarmCreationModes)),
  source: isOptional(isOneOf([...Object.values(AlarmCreationSources), 'createdManuallyFromWeb', 'duplicatedFromWeb'])),
  link: { read: readLink },
  firstAlarmDate: isOptional(isTime),
  preReminderDuration: isOptional(isDuration),
  parentLink: { read: readParentLink },
  joinLink: isOptional(isAnything),
  isDeleted: isNullable(isYesNo),
  alarmDeletedTimestamp: isNullable(isTime),
  lastSnoozeByCreatorOn: isNullable(isTime),
  lastSnoozeByCreatorFor: isNullable(isDuration),
  enterpriseAlertIncident: { read: readIncident },
  backups: { read: readBackups },
  groupId: isOptional(isKey),
  recipient: { read: readParticipant },
});
