/** The phone's services beside the app's own native modules. Each has a phone file and a browser file here. */
import type { DevicePermission } from '../core/constants/options';
import type { Planned } from '../model/rings/plannedNotification';
import type { NotificationInfo } from './modules';

export type Stop = () => void;

/** "denied" may still be asked for, "blocked" only changes in the phone's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type PermissionService = {
  check(permission: DevicePermission | 'POST_NOTIFICATIONS'): Promise<PermissionStatus>;
  request(permission: DevicePermission | 'POST_NOTIFICATIONS'): Promise<PermissionStatus>;
};

export type NetworkService = {
  isConnected(): Promise<boolean>;
  onChange(listener: (isConnected: boolean) => void): Stop;
};

export type PushService = {
  /** Where the backend sends this phone's pushes. */
  getToken(): Promise<string>;
  /** It may change while the app is open. */
  onNewToken(listener: (token: string) => void): Stop;
};

export type DeviceService = {
  /** Names this phone, the same after a new start of the app. */
  getId(): Promise<string>;
  getMaker(): string;
  getModel(): string;
  /** Android's API level, or the version of iOS. */
  getSystemVersion(): number;
  /** Part of the addresses of the app's own sounds. */
  getPackageId(): string;
  /** Counts up with every build that reaches the store. */
  getBuildNumber(): number;
};

export type SoundSource = { type: 'inbuilt' | 'music'; value: string };

export type SoundService = {
  /** Plays a sound; its number names it. Null when there is no such sound. `onEnd` is not called for a stopped one. */
  play(source: SoundSource, options: { loop: boolean; onEnd?: (well: boolean) => void }): Promise<number | null>;
  stop(id: number): void;
  /** Lengths of pause and vibration in turn, in milliseconds. */
  vibrate(pattern: readonly number[]): void;
  stopVibration(): void;
};

export type PhoneBookContact = {
  givenName: string;
  familyName: string;
  middleName: string;
  phoneNumbers: { label: string; number: string }[];
  hasBirthday: boolean;
};

export type NewContact = { givenName: string; familyName: string; displayName: string; number: string; label: string };

export type PhoneBookService = {
  getAll(): Promise<PhoneBookContact[]>;
  openNewContactForm(contact: NewContact): Promise<void>;
};

export type DeviceCalendar = {
  id: string;
  title: string;
  color: string;
  isPrimary: boolean;
  allowsModifications: boolean;
  type: string;
  source: string;
};

export type CalendarEvent = {
  title: string;
  calendarId: string;
  /** ISO 8601 in UTC, as is `endDate`. */
  startDate: string;
  endDate: string;
  notes: string;
  recurrence?: { frequency: 'daily' | 'weekly' | 'monthly' | 'yearly'; interval?: number; endDate?: string };
};

export type CalendarService = {
  getCalendars(): Promise<DeviceCalendar[]>;
  saveEvent(event: CalendarEvent): Promise<void>;
};

export type Picture = { size: number; path: string };

export type PictureService = {
  /** Null when the user backs out. Quality goes from 0 to 1. */
  takePhoto(quality: number): Promise<Picture | null>;
  choosePhoto(quality: number): Promise<Picture | null>;
};

export type ShareService = {
  /** False when the user backs out. `tint`: of what can be tapped on an iPhone's sheet. */
  share(content: { title: string; message: string; tint: string }): Promise<boolean>;
  /** Opens a page, a call (tel:), a message (sms:) or a mail (mailto:). */
  openAddress(address: string): Promise<void>;
  /** The link that started the app, as it was tapped, or none. One that comes later is the event "linkOpened". */
  getInitialLink(): Promise<string | null>;
};

export type ToastService = {
  /** Android's own line of text, which needs no screen of the app: for background tasks. */
  show(text: string): Promise<void>;
};

export type NoticeService = {
  /** A notification that lies there until the user deals with it: for what they must learn while the app is closed. */
  show(text: string): Promise<void>;
};

/** Android only. */
export type BackgroundRunService = {
  /**
   * Whether the phone shall start the closed app for `BackgroundFetchHandler`: some minutes from now, as soon as it has a
   * network, and then again and again until that is not wanted any more.
   */
  want(isWanted: boolean): Promise<void>;
};

/** With all that the app wants to know of the alarm. */
export type PlannedNotification = Planned<NotificationInfo & { uid: string; username: string }>;

/** What still lies there for the user to see. `data` is that of a planned notification that has come; a push has other data or none. */
export type ShownNotification = { id: string; data: unknown };

export type NotificationButton = { identifier: string; title: string };

/** iPhones only: in place of an alarm clock. */
export type PlannedNotificationService = {
  /** The buttons of each category. They do not open the app. */
  setCategories(categories: Record<string, NotificationButton[]>): Promise<void>;
  /** What is still to come. The phone keeps the 64 soonest, and forgets the others without a word. */
  getPending(): Promise<PlannedNotification[]>;
  add(notification: PlannedNotification): Promise<void>;
  remove(ids: string[]): Promise<void>;
  getShown(): Promise<ShownNotification[]>;
  removeShown(ids: string[]): Promise<void>;
  /** The number on the app's icon. */
  getBadge(): Promise<number>;
  setBadge(count: number): Promise<void>;
  mayBeCritical(): Promise<boolean>;
  askToBeCritical(): Promise<boolean>;
};

/** What the browser's phone answers for these services; a call names one of them and its function. */
export type PhoneServices = {
  permissions: PermissionService;
  sound: {
    play(source: SoundSource, loop: boolean): Promise<number | null>;
    stop(id: number): void;
    vibrate(pattern: readonly number[]): void;
    stopVibration(): void;
  };
  phoneBook: PhoneBookService;
  calendar: CalendarService;
  pictures: PictureService;
  share: ShareService;
  toast: ToastService;
  notices: NoticeService;
  backgroundRun: BackgroundRunService;
  plannedNotifications: PlannedNotificationService;
  crashRecorder: { recordError(message: string, stack: string): void; log(text: string): void };
};
