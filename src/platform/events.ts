/** What the app hears from the phone. Records of the native layer may arrive as their JSON text. */
import type { RingRequest, ShortcutItem } from './modules';

type MaybeText<Value> = Value | string;

export type Insets = { top: number; bottom: number };

/** A push as it reaches the phone: `message` is its visible text. */
export type PushData = { type: string; message: string; foreground?: boolean; [field: string]: unknown };

export type TappedAlarm = { type: string; alarmId: string; eventSource?: string; [field: string]: unknown };

export type Events = {
  /** Or its clock was turned. Of a closed app the phone starts the background task "TimezoneChangeHandler" instead. */
  timezoneChanged: { timezone: string };
  viewAlarmEvent: MaybeText<TappedAlarm>;
  viewAlarmDetailsEvent: MaybeText<TappedAlarm>;
  preReminderNotificationTapped: MaybeText<TappedAlarm>;
  newPersonalAlarmEvent: { eventSource: string };
  remoteNotificationReceived: PushData;
  notificationTapped: MaybeText<PushData>;
  /** JSON text of the notification that opened the app. */
  initialNotification: string;
  /** An alarm rings, and the app is in front. A listener that cannot show it answers false: then the phone does. */
  alarmNotificationReceived: MaybeText<RingRequest>;
  /** The phone rings by itself and shows its own alarm screen, perhaps for a ring that the app has shown until now. */
  alarmScreenShown: { alarmId: string };
  preReminderNotificationReceived: MaybeText<RingRequest & { title: string; alertBody: string }>;
  quickActionShortcut: ShortcutItem;
  appUpdateDownloaded: { versionCode: number };
  /** The whole text of a received message. */
  smsReceived: string;

  /** A listener that has dealt with it answers true; the latest is asked first. */
  hardwareBackPress: null;
  appState: 'active' | 'background';
  /** As it was tapped: `readFullLink` knows what a short one stands for. */
  linkOpened: string;
  /** Browser only: what the phone's bars cover of the app. */
  insetsChanged: Insets;
  /** Browser only; on phones the network and the sound have listeners of their own. */
  networkChanged: boolean;
  soundEnded: { id: number; well: boolean };
  darkChanged: boolean;
};
