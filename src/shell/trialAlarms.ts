import { AlarmCreationModes, MSEC_IN_HOUR, MSEC_IN_MINUTE, TIMEZONE_SETTINGS } from '../core/constants/alarm';
import { getDefaultRingerSettings } from '../model/alarm/ringerSettings';
import { createPushKey } from '../model/pushKey';
import type { Alarm, AlarmParticipant } from '../model/records/alarm';
import { getBuddyInterval } from '../model/rings/distances';
import { session } from '../model/session';
import { shaveSecondsFromDate } from '../model/time/days';
import { getFormattedDateAsStringInTimezone } from '../model/time/texts';
import { getTimezoneOffsetForTimezone } from '../model/time/timezones';
import { carryAnswersOver, numberContacts } from '../model/writes/answers';
import { moveAlarmToDate } from '../model/writes/newTime';
import type { RootState } from '../state/rootReducer';
import { contactListSelector } from '../state/selectors/contacts';
import { sortedGroupListSelectorForAlarmParticipant } from '../state/selectors/groups';

/** So soon does a new alarm ring, on the full minute. */
const AHEAD = 5 * MSEC_IN_MINUTE;

function createAlarm({ userInfo }: RootState, changes: Partial<Alarm>): Alarm {
  const now = session.now();
  const timezone = session.timezone();
  const first = shaveSecondsFromDate(now + AHEAD);
  const date = changes.date ?? first + getBuddyInterval(changes);
  const alarm: Alarm = {
    id: createPushKey(),
    name: 'Alarm',
    type: 'Personal',
    date,
    firstAlarmDate: date,
    dateString: getFormattedDateAsStringInTimezone(date, timezone),
    repeatType: 'days',
    repeat: '1',
    endDate: 0,
    status: true,
    creator: session.userId() ?? '',
    creatorName: userInfo.name,
    creatorMobileNumber: userInfo.mobileNumber,
    creatorTimezone: timezone,
    creatorTimezoneOffset: getTimezoneOffsetForTimezone(timezone),
    timezoneSetting: TIMEZONE_SETTINGS.DEVICE,
    backupGroup: null,
    backupContacts: [],
    recipient: null,
    ringerSettings: getDefaultRingerSettings(),
    historyStartDate: now,
    lastUpdatedAt: now,
    source: 'createdManually',
    ...changes,
  };
  return carryAnswersOver(alarm, undefined, now);
}

const getContacts = (state: RootState): AlarmParticipant[] =>
  contactListSelector(state).map(({ id, name, mobileNumber, source }) => ({ id, name, mobileNumber, source }));

const getGroup = (state: RootState) => sortedGroupListSelectorForAlarmParticipant(state)[0] ?? null;

/** What can be made, by the label of its button; nothing while nobody is there to take part. */
export const newAlarms: Record<string, (state: RootState) => Alarm | undefined> = {
  'For me, then my friends'(state) {
    const backupContacts = numberContacts(getContacts(state));
    return createAlarm(state, { name: 'Medicine', cascadingAlarmInterval: '15mins', backupContacts });
  },
  'For my group, in this time zone'(state) {
    const backupGroup = getGroup(state);
    const timezoneSetting = TIMEZONE_SETTINGS.EXPLICIT;
    return backupGroup
      ? createAlarm(state, { name: 'Rehearsal', type: 'Group', backupGroup, timezoneSetting })
      : undefined;
  },
  'For a friend, then me'(state) {
    const [recipient] = getContacts(state);
    const buddy = { type: 'Recipient', recipientAlarmInterval: '15mins', recipient } as const;
    return recipient && createAlarm(state, { name: 'Homework', ...buddy });
  },
  'For my group, now'(state) {
    const backupGroup = getGroup(state);
    const date = shaveSecondsFromDate(session.now());
    const instant = { creationMode: AlarmCreationModes.INSTANT_ALARM, date, repeatType: '', repeat: '' } as const;
    return backupGroup ? createAlarm(state, { name: 'Come down', type: 'Group', backupGroup, ...instant }) : undefined;
  },
};

const change = (alarm: Alarm, changes: Partial<Alarm>): Alarm => ({
  ...alarm,
  ...changes,
  lastUpdatedAt: session.now(),
});

/** Gives nothing where an alarm has no such thing. */
export type AlarmChange = (alarm: Alarm) => Alarm | undefined;

/** What can be changed, by the label of its button. */
export const alarmChanges: Record<string, AlarmChange> = {
  'An hour later'(alarm) {
    const date = alarm.date + MSEC_IN_HOUR;
    return { ...moveAlarmToDate(alarm, date), firstAlarmDate: date };
  },
  'Other days': (alarm) => (alarm.repeatType ? change(alarm, { repeat: alarm.repeat === '1' ? '2' : '1' }) : undefined),
  'Without the last one': (alarm) =>
    alarm.backupContacts.length > 0 ? change(alarm, { backupContacts: alarm.backupContacts.slice(0, -1) }) : undefined,
};
