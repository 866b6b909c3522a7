/** What the app may call, by name. A test can put its own function in place of any of these. */
import type { Modules, SettingsComponent } from '../../src/platform/modules.ts';
import type { PhoneServices } from '../../src/platform/services.ts';
import type { AlarmClock } from '../alarms/alarmClock.ts';
import type { App } from '../app/app.ts';
import { makeAudioManager, makeSound } from './audio.ts';
import type { BackgroundRuns } from '../app/backgroundRuns.ts';
import { makeCalendar } from './calendar.ts';
import { makeDeviceState } from './deviceState.ts';
import type { Iphone } from '../iphone/iphone.ts';
import type { Links } from './links.ts';
import type { Memory } from '../memory.ts';
import type { Messages } from '../messages/messages.ts';
import type { Notifications } from './notifications.ts';
import type { PermissionName } from './permissionNames.ts';
import { makePermissions } from './permissions.ts';
import { makePhoneBook } from './phoneBook.ts';
import { makePictures } from './pictures.ts';
import type { SettingsStore } from '../settings.ts';
import type { Shade } from '../screens/shade.ts';
import { makeNotificationService } from '../iphone/notificationService.ts';
import { makeShare } from './share.ts';
import type { Shortcuts } from './shortcuts.ts';
import { makeToast } from '../screens/toast.ts';

type Parts = {
  memory: Memory;
  settings: SettingsStore;
  app: App;
  alarms: AlarmClock;
  iphone: Iphone;
  runs: BackgroundRuns;
  shade: Shade;
  notify: Notifications['notify'];
  messages: Messages;
  links: Links;
  shortcuts: Shortcuts;
  verification: Modules['UserVerificationModule'];
  owner: string;
  /** Names and numbers of the other phones. */
  friends: Record<string, string>;
  /** What they are called in the phone book, by their numbers. */
  phoneBook: Record<string, string>;
  isInFront(): boolean;
  openSettings(): void;
  openPermissions(...names: PermissionName[]): void;
  openMakerSettings(screen: SettingsComponent): void;
  /** Takes what the app would send to its crash recorder. */
  crashes: string[];
};

async function refuseUpdate(): Promise<never> {
  throw new Error('This phone has no update. A test can offer one in place of the functions of AppUpdateModule.');
}

export function makeModules(parts: Parts) {
  const { memory, settings, app, alarms, iphone, messages, shortcuts, verification, crashes } = parts;
  const permissions = makePermissions(settings, app, parts.isInFront);
  const plannedNotifications = makeNotificationService(iphone, permissions, parts.shade);
  return {
    AlarmManagerModule: alarms.module,
    DeviceState: makeDeviceState({ ...parts, sendSms: messages.write }),
    AudioManager: makeAudioManager(settings),
    UserVerificationModule: verification,
    ShortcutModule: shortcuts.module,
    AppUpdateModule: {
      checkForUpdate: async () => ({ isNeeded: false, isFlexible: false, versionCode: 1 }), // a page is always the newest
      startFlexibleUpdate: refuseUpdate,
      installUpdate: refuseUpdate,
    },
    permissions,
    sound: makeSound(settings, (event) => app.emit('soundEnded', event, false)),
    phoneBook: makePhoneBook(memory, parts.friends, parts.phoneBook),
    calendar: makeCalendar(memory, parts.owner),
    pictures: makePictures(),
    share: makeShare(messages, parts.links, parts.friends),
    toast: makeToast(),
    notices: {
      async show(text) {
        const target = { to: 'push', data: { type: '', message: text } } as const;
        parts.notify({ id: `notice ${text}`, title: 'Quorel', text, target });
      },
    },
    backgroundRun: parts.runs.service,
    plannedNotifications,
    CriticalAlertModule: { addCriticalRequest: plannedNotifications.add },
    crashRecorder: {
      recordError: (message, stack) => void crashes.push(stack || message),
      log: (text) => void crashes.push(text),
    },
  } satisfies Modules & PhoneServices;
}

/** Of these an iPhone has no more than that. */
const onIphones: Record<string, readonly string[]> = {
  AlarmManagerModule: [],
  AppUpdateModule: [],
  AudioManager: ['speak', 'getMediaVolume', 'setMediaVolume'],
  UserVerificationModule: [],
  toast: [],
  backgroundRun: [],
  DeviceState: [
    'endApp',
    'openAppSettings',
    'openNotificationSettings',
    'isBackgroundRefreshEnabled',
    'is24HourFormat',
    'getTimezone',
    'getContactsDelta',
  ],
};

type PhoneModules = ReturnType<typeof makeModules>;

function partsOf(name: string, modules: PhoneModules, os: 'android' | 'ios'): string[] {
  const parts = Object.keys(Reflect.get(modules, name) ?? {});
  const known = os === 'ios' ? onIphones[name] : undefined;
  return known ? parts.filter((part) => known.includes(part)) : parts;
}

/** Calls a function by the names that the app knows. */
export async function callModule(
  os: 'android' | 'ios',
  modules: PhoneModules,
  name: string,
  operation: string,
  args: unknown[],
): Promise<unknown> {
  const owner: object = Reflect.get(modules, name) ?? {};
  const found: unknown = Reflect.get(owner, operation);
  const parts = partsOf(name, modules, os);
  if (typeof found === 'function' && parts.includes(operation)) return found.apply(owner, args);
  const others = Object.keys(modules).filter((module) => partsOf(module, modules, os).length > 0);
  throw new Error(`This phone has no ${name}.${operation}. It has: ${(parts.length ? parts : others).join(', ')}.`);
}
