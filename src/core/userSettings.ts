import { GESTURES_TO_DISMISS_AN_ALARM } from './constants/alarm.ts';
import {
  UserAnalyticsEventParameters as Parameters,
  UserAnalyticsEvents as Events,
  type AnalyticsEvent,
  type AnalyticsParameters,
} from './constants/analytics.ts';
import { COLOR_SCHEMES, TimeFormats } from './constants/options.ts';
import { isOneOf, isRecord, isYesNo, type Guard } from './guards.ts';
import { phone } from './phone.ts';

type Count<Value> = (value: Value) => [event?: AnalyticsEvent | undefined, parameters?: AnalyticsParameters];

export type Setting<Value> = {
  /** What holds until the user chooses otherwise. */
  initial: Value;
  /** Gives what the backend holds of it, null when that is nothing. */
  read(value: unknown): Value | null;
  /** What is counted when the user chooses. */
  count: Count<Value>;
};

const choice = <Value>(isKnown: Guard<Value>, initial: Value, count: Count<Value> = () => []): Setting<Value> => ({
  initial,
  read: (value) => (isKnown(value) ? value : null),
  count,
});

const toggle = (initial: boolean, on?: AnalyticsEvent, off?: AnalyticsEvent) =>
  choice(isYesNo, initial, (isOn) => [isOn ? on : off]);

/** The names are stored: two of them are misspelt for good. */
const notices = {
  alarmsfromOthersNotifications: true,
  alarmAcknowledgementNotifications: true,
  alarmChatNotifictions: true,
  groupNotifications: true,
  sharedAlarmNotifications: true,
  quorelWebNotifications: true,
  systemNotifications: true,
};

/**
 * What the user chose and keeps on the next phone, but for how alarms sound. All else that the app has to know of a
 * setting follows from its line.
 */
export const userSettings = {
  ringParticipantAlarmsByDefault: toggle(
    true,
    Events.ENABLE_RING_PARTICIPANT_ALARMS,
    Events.DISABLE_RING_PARTICIPANT_ALARMS,
  ),
  ringOnEarphoneOnly: toggle(false, Events.RING_ALARM_ON_EARPHONES_ONLY, Events.RING_ALARM_ON_SPEAKER_AND_EARPHONES),
  graduallyIncreaseVolume: toggle(
    true,
    Events.ENABLE_GRADUALLY_INCREASE_VOLUME,
    Events.DISABLE_GRADUALLY_INCREASE_VOLUME,
  ),
  specifyTimezoneForAlarm: toggle(false, Events.SPECIFY_TIMEZONE_FOR_ALARM),
  muteAlarms: toggle(false),
  gestureToDismissAnAlarm: choice(
    isOneOf(GESTURES_TO_DISMISS_AN_ALARM),
    GESTURES_TO_DISMISS_AN_ALARM.TAP,
    (gesture) => [Events.UPDATE_GESTURE_TO_DISMISS_AN_ALARM, { [Parameters.GESTURE]: gesture }],
  ),
  timeFormat: choice(isOneOf(TimeFormats), TimeFormats.TWELVE_HOUR_FORMAT, (format) => [
    Events.CHANGED_TIME_FORMAT,
    { [Parameters.TIME_FORMAT_VALUE]: format },
  ]),
  webColorScheme: choice(isOneOf(COLOR_SCHEMES), phone.dark ? COLOR_SCHEMES.AUTO_DARK : COLOR_SCHEMES.AUTO_LIGHT),
  notificationSettings: {
    initial: notices,
    read(value: unknown) {
      const given = Object.entries(isRecord(value) ? value : {});
      const known = given.filter(([name, isOn]) => Object.hasOwn(notices, name) && isYesNo(isOn));
      return { ...notices, ...Object.fromEntries(known) };
    },
    count: () => [],
  } satisfies Setting<typeof notices>,
};

export type UserSettingValues = { [Name in keyof typeof userSettings]: (typeof userSettings)[Name]['initial'] };

export const initialUserSettings = Object.fromEntries(
  Object.entries(userSettings).map(([name, { initial }]) => [name, initial]),
) as UserSettingValues;
