import type { ColorScheme } from '../../core/constants/options.ts';
import type { UserSettingValues } from '../../core/userSettings.ts';
import type { AlarmType } from './alarm.ts';
import type { AlarmCategory } from './category.ts';
import type { AvatarImages } from './images.ts';
import type { RingerSettings } from './ringer.ts';
import type { SystemAlert } from './systemAlert.ts';

/** How many own alarms of each type the user made and edited. */
export type AlarmsCount = {
  ownAlarms?: { [Type in AlarmType]?: { new?: number; edit?: number } };
};

export type RateTheAppInfo = {
  lastAsked: number;
  done: boolean;
};

/** The user record of the database, as far as phones read it. */
export type UserRecord = {
  name?: string;
  /** Without country code. */
  mobileNumber?: string;
  /** Digits without "+". */
  countryCode?: string;
  email?: string;
  /** Two-letter code of the number's country. */
  cca2?: string;
  /** A hash of it, or the id itself in accounts that have not signed in for long. */
  phoneId?: string;
  /** False while a new account has not been offered the welcome alarms. */
  shownWelcomeAlarms?: boolean;
};

/** What the phone knows of the signed-in user. */
export type UserInfo = {
  name: string;
  /** Empty for somebody without a number, absent until the backend has said so. */
  mobileNumber?: string;
  countryCode: string;
  cca2?: string;
  images: AvatarImages;
  /** User ids. */
  blockedContacts: string[];
  /** The number in international form, empty without a number. */
  formattedMobileNumberWithCC: string;
  email: string;
  systemAlerts: SystemAlert[];
  alarmsCount: AlarmsCount;
  deviceManufacturer: string;
  joinDate: number;
  alarmCategories: Record<string, AlarmCategory>;
  deviceOs: string;
  rateTheAppInfo?: RateTheAppInfo;
};

export type { ColorScheme };

export type TimeFormat = UserSettingValues['timeFormat'];

export type GestureToDismissAnAlarm = UserSettingValues['gestureToDismissAnAlarm'];

/** Which kinds of notices the user gets. */
export type NotificationSettings = UserSettingValues['notificationSettings'];

export type PhoneComponent = {
  packageName: string;
  className: string;
};

/** A button that opens a settings screen of the phone. */
export type SetupActionButton = {
  buttonName: string;
  componentName?: PhoneComponent;
  fallbacks?: PhoneComponent[];
  actionName?: string;
};

/** Advice for phones whose makers keep alarms from ringing, as it is looked up. */
export type SetupAdvice = {
  title?: string;
  instructions: string;
  actions?: { buttons: SetupActionButton[] };
};

/** As it is kept and shown. */
export type SetupInstructions = SetupAdvice & { title: string; isAlreadyDone: boolean };

/** A system message put off for later. */
export type HiddenSystemMessage = {
  id: string;
  remindMeLaterTime: number;
};

/** The user's settings; the ringer settings among them are what new alarms start from. */
export type UserSettings = RingerSettings &
  UserSettingValues & {
    /** Empty until looked up. */
    additionalSetupInstructions: Partial<SetupInstructions>;
    removedSystemMessages: string[];
    hiddenSystemMessages: HiddenSystemMessage[];
    colorScheme: ColorScheme;
    categorizedAlarmView: boolean;
  };
