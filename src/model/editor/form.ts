import type { Alarm, AlarmGroup, AlarmParticipant } from '../records/alarm.ts';
import type { RingerSettings } from '../records/ringer.ts';

/**
 * What an alarm's editor shows and changes. Its times are this phone's: an alarm of another zone stands at the same
 * clock time here, because pickers and rules read this phone's calendar.
 */
export type AlarmForm = Pick<Alarm, 'id' | 'name' | 'type' | 'repeatType' | 'repeat'> & {
  /** Of a buddy alarm the buddy's time, and the weekdays in `repeat` are the buddy's. */
  date: number;
  /** The last second of a day; 0 is no end. */
  endDate: number;
  creationMode: NonNullable<Alarm['creationMode']>;
  source: NonNullable<Alarm['source']>;
  /** In the order in which they are alerted. At most one of contacts and group is chosen. */
  backupContacts: AlarmParticipant[];
  backupGroup: AlarmGroup | null;
  recipient: AlarmParticipant | null;
  cascadingAlarmInterval: NonNullable<Alarm['cascadingAlarmInterval']> | null;
  recipientAlarmInterval: NonNullable<Alarm['recipientAlarmInterval']> | null;
  preReminderDuration: number;
  ringerSettings: RingerSettings;
  /** The chosen zone; without a choice the alarm follows the phone. */
  creatorTimezone: string;
  timezoneSetting: NonNullable<Alarm['timezoneSetting']>;
  notes: string;
  alarmPhotoUrl: string | null;
  /** Stored with the category, not with the alarm. */
  alarmCategoryId: string;
};

/** The alarm that a form changes. What the user did not touch is taken from it, as others may have changed it since. */
export type EditedAlarm = {
  /** The form as it was opened. */
  shown: AlarmForm;
  /** The own alarm as the store holds it now. */
  stored: Alarm;
};
