import { RepeatTypes } from '../../core/constants/alarm.ts';
import { NotificationTypes } from '../../core/constants/notification.ts';
import { RANDOM_RINGTONE_VALUE } from '../../core/constants/ringing.ts';
import { I18n } from '../../core/I18n.ts';
import { getRandomRingtone } from '../alarm/ringerSettings.ts';
import type { AlarmRingtone } from '../records/ringer.ts';
import { session } from '../session.ts';
import { getPreReminderDurationAsString } from '../texts/preReminder.ts';
import { getTimeAsString } from '../time/texts.ts';
import { getInstant, getWallTime } from '../time/zones.ts';
import type { RepeatingRing } from './nextFromPayload.ts';

type Repetition = Pick<RepeatingRing, 'repeatType' | 'repeat' | 'creatorTimezone'>;

/** What a notification that rings has to know of its alarm. */
export type RingInfo = Omit<RepeatingRing, keyof Repetition> & {
  alarmId: string;
  alarmName: string;
  type: string;
  /** Only where the ring goes by the phone's clock: the zone in which its times were reckoned. */
  timezone?: string | undefined;
  shortAlarmAlert?: string;
  alarmRingtone?: AlarmRingtone;
  preReminderDuration: number;
  autoSnooze: 'true' | 'false';
  autoSnoozeDuration: number;
  criticalAlerts: 'true' | 'false';
  criticalAlertsVolume: number;
};

export type HeldRing<Info extends RingInfo = RingInfo> = Repetition & {
  fireDate: number;
  isForSnooze: boolean;
  info: Info;
};

/** One of the times at which a ring is heard: -1 is its pre-reminder, 0 the ring itself, then it calls again. */
export type Call<Info extends RingInfo = RingInfo> = { ring: HeldRing<Info>; step: number; fireDate: number };

/** A notification that an iPhone shows and sounds at its time, whether or not the app runs then. */
export type Planned<Info extends RingInfo = RingInfo> = {
  /** One with the same id is replaced. */
  id: string;
  /** One that has come already is shown at once. */
  fireDate: number;
  /**
   * "2026-12-24T04:00:00": it comes when the phone's own clock shows this, wherever the phone is by then. `fireDate` is
   * that moment where it was planned.
   */
  clockTime?: string | undefined;
  title: string;
  subtitle: string;
  body: string;
  /** File name of one of the app's own sounds. */
  sound: string;
  /** Names its buttons; "" has none. */
  category: string;
  /** From 0 to 1: heard even if the phone is muted. Absent: it is not. */
  criticalVolume?: number | undefined;
  /** What comes back with the tap or the button. */
  data: Info & { isForSnooze: boolean; isForPreReminder: boolean };
};

/** Names the buttons that fit the alarm. */
const categories: Record<string, Record<string, string>> = {
  [NotificationTypes.ALARM]: {
    Personal: 'i_am_up',
    Recipient: 'recipient_creator_alarm_skip',
    Group: 'yes_no',
  },
  [NotificationTypes.BACKUP_ALARM]: {
    Personal: 'personal_participant_alarm_skip',
    Recipient: 'recipient_alarm_done',
    Group: 'yes_no',
  },
};

/**
 * An iPhone plays the app's own sounds only, and a short one for all others. A random sound stays with its ring: each new
 * plan would replace all notifications else.
 */
function getSound({ fireDate, info }: HeldRing): string {
  const { alarmRingtone, defaultAlarmRingtone, ringtones } = session.settings();
  const { value } = info.alarmRingtone ?? alarmRingtone ?? defaultAlarmRingtone;
  if (value === RANDOM_RINGTONE_VALUE) {
    return `${getRandomRingtone(Math.abs(Math.sin(fireDate))).value}.caf`;
  }
  return `${ringtones.some((known) => known.value === value) ? value : defaultAlarmRingtone.value}.caf`;
}

function getTexts({ step, ring: { info, fireDate } }: Call): { title: string; subtitle: string } {
  const { alarmName, shortAlarmAlert = '', preReminderDuration } = info;
  return step < 0
    ? {
        title: I18n.t('preReminderTitle', { alarmName, date: getTimeAsString(fireDate) }),
        subtitle: I18n.t('preReminderShortAlert', { duration: getPreReminderDurationAsString(preReminderDuration) }),
      }
    : { title: alarmName, subtitle: shortAlarmAlert };
}

/**
 * A snooze is no clock time, nor is "every eight hours": a medicine would pause for fourteen. Of a time that comes twice
 * the phone would take the first.
 */
function getClockTime({ ring: { isForSnooze, repeatType, info }, fireDate }: Call): string | undefined {
  const { timezone } = info;
  if (!timezone || isForSnooze || repeatType === RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES) {
    return undefined;
  }
  const wallTime = getWallTime(fireDate, timezone);
  return getInstant(wallTime, timezone) === fireDate ? new Date(wallTime).toISOString().slice(0, 19) : undefined;
}

export function createNotification<Info extends RingInfo>(call: Call<Info>, body: string): Planned<Info> {
  const { ring, step, fireDate } = call;
  const { info, isForSnooze } = ring;
  const isForPreReminder = step < 0;
  const clockTime = getClockTime(call);
  return {
    id: [info.alarmId, ring.fireDate, isForSnooze ? 'snooze' : 'ring', step].join(' '),
    fireDate,
    ...(clockTime && { clockTime }),
    ...getTexts(call),
    body,
    sound: getSound(ring),
    category: (!isForPreReminder && categories[info.type]?.[info.alarmType]) || '',
    ...(info.criticalAlerts === 'true' && { criticalVolume: info.criticalAlertsVolume / 100 }),
    data: { ...info, isForSnooze, isForPreReminder },
  };
}

/** When the ring comes that a notification belongs to, where that was planned. */
export const getRingDate = ({ id }: { id: string }): number => Number(id.split(' ')[1]);

/** How much later than planned a notification comes on a phone that has travelled to this zone. */
export const getDelay = ({ fireDate, clockTime }: Pick<Planned, 'fireDate' | 'clockTime'>, timezone: string) =>
  clockTime ? getInstant(Date.parse(`${clockTime}Z`), timezone) - fireDate : 0;
