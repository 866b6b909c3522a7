import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { deleteApp, getApps } from 'firebase/app';
import { goOffline, goOnline } from 'firebase/database';
import { vi } from 'vitest';
import { startServer } from '../../../backend/server';
import type { RingRequest } from '../../platform/modules';
import { findPhoneBookChange } from '../../platform/records/phoneBookChange';
import type { PermissionStatus, PhoneBookContact } from '../../platform/services';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import type { AlertButton } from '../../ui/dialogs/options';
import { createIPhone, type IPhone } from './iPhone';
import { keepSignIn } from './keepSignIn';

type Push = Record<string, string>;

/** What ends the work of each opened phone: its timers would go on without a database. */
const ends = new Set<() => void>();

/** Where the pushes of each phone arrive. */
const phones = new Map<string, (push: Push) => void>();

const played = {
  push(token: string, data: Push): boolean {
    phones.get(token)?.(data);
    return phones.has(token);
  },
  sms: () => false,
  call: () => false,
  hasNumber: () => false,
  numberOf: () => undefined,
};

const refuse = (): never => {
  throw new Error('Only the backend answers here');
};

/** A real backend, whose pushes reach the phones opened here. Started anew as `earlier` it goes on where that was. */
export async function startBackend(earlier?: { folder: string; port: number }) {
  const folder = earlier?.folder ?? fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-'));
  const server = await startServer({ folder, port: earlier?.port ?? 0 }, () => ({
    front: { request: refuse, upgrade: refuse },
    wire: refuse,
    phones: played,
  }));
  return Object.assign(server, { folder });
}

export type TestBackend = Awaited<ReturnType<typeof startBackend>>;

/** What the phone's alarm clock holds, and what it was asked to do. */
function createAlarmClock() {
  const rings = new Map<string, RingRequest>();
  const snoozes = new Map<string, RingRequest>();
  /** Alarms that ring at present, as the test says. */
  const sounding = new Set<string>();
  const calls: string[] = [];
  /** What it goes by where a ring does not say otherwise, as it was told last. */
  const preferences: Record<string, unknown[]> = {};
  const actions: Record<string, (argument: never) => unknown> = {
    scheduleAlarm: (ring: RingRequest) => rings.set(ring.alarmId, ring),
    scheduleSnoozeAlarm: (ring: RingRequest) => snoozes.set(ring.alarmId, ring),
    cancelAlarm: (alarmId: string) => [rings, snoozes, sounding].forEach((held) => held.delete(alarmId)),
    cancelOnlyAlarm: (alarmId: string) => rings.delete(alarmId),
    cancelSnoozeAlarm: (alarmId: string) => snoozes.delete(alarmId),
    getScheduledAlarmIds: () => [...rings.keys(), ...snoozes.keys()],
    cancelAllAlarms() {
      rings.clear();
      snoozes.clear();
    },
  };
  const module = new Proxy(
    {},
    {
      get:
        (_, name) =>
        (...args: [never]) => {
          calls.push(String(name));
          preferences[String(name).replace(/^update|Preferences$/g, '')] = args;
          return actions[String(name)]?.(...args);
        },
    },
  );
  return { rings, snoozes, sounding, calls, preferences, module };
}

/** Files of the app in whose place something is played, until the phones are closed. */
const replaced = new Set<string>();
function replace(name: string, content: object): void {
  const file = `../../${name}`;
  replaced.add(file);
  vi.doMock(file, () => content);
}

const loadOperations = async () => ({
  ...(await import('../../device/phoneBookSync')),
  ...(await import('../account/account')),
  ...(await import('../account/addNumber')),
  ...(await import('../account/changeNumber')),
  ...(await import('../account/deleteAccount')),
  ...(await import('../alarms/changes')),
  ...(await import('../alarms/loading/delivered')),
  ...(await import('../alarms/expiry')),
  ...(await import('../alarms/loading/leftovers')),
  ...(await import('../alarms/ownRinging')),
  ...(await import('../alarms/photo')),
  ...(await import('../alarms/loading/refresh')),
  ...(await import('../alarms/links/sharingLink')),
  ...(await import('../alarms/snoozes/snooze')),
  ...(await import('../alarms/status')),
  ...(await import('../alarms/timezone')),
  ...(await import('../alarms/categories/alarmCategories')),
  ...(await import('../answers/markAlarmsAsComplete')),
  ...(await import('../answers/history')),
  ...(await import('../answers/occurrences')),
  ...(await import('../answers/participation')),
  ...(await import('../appData')),
  ...(await import('../people/avatars')),
  ...(await import('../people/blocking')),
  ...(await import('../chat/currentChat')),
  ...(await import('../chat/messages')),
  ...(await import('../chat/typing')),
  ...(await import('../chat/unseen')),
  ...(await import('../checklists/changes')),
  ...(await import('../account/stayOnline')),
  ...(await import('../people/groupChanges')),
  ...(await import('../people/groupMembers')),
  ...(await import('../alarms/newMembers')),
  ...(await import('../line/line')),
  ...(await import('../people/newContact')),
  ...(await import('../people/newGroup')),
  ...(await import('../queue/outbox')),
  ...(await import('../people/pictures')),
  ...(await import('../account/pushToken')),
  ...(await import('../account/registration')),
  ...(await import('../account/signIn')),
  ...(await import('../account/tickets')),
  ...(await import('../account/userName')),
  ...(await import('../account/webCompanion')),
  ...(await import('../notices/setupAdvice')),
  ...(await import('../user/mute')),
  ...(await import('../notices/userTips')),
});

let opened = 0;

/**
 * Loads the app as on a phone of its own: what it asks of the phone is played here, the backend is a real one. As often
 * as a test likes; each phone has its own modules, so its operations are those in `sync`. `texts`: what another run left
 * stored. `iPhone`: the phone is one, a new one by `createIPhone()`, or that of another run. `ahead`: how wrong its clock is.
 */
export async function openPhone(
  { port, secrets }: TestBackend,
  texts?: Record<string, string | undefined>,
  iPhone?: IPhone,
  ahead = 0,
) {
  const storage = createMemoryStorage(texts);
  const alerts: string[] = [];
  const progress: string[] = [];
  const alarmClock = createAlarmClock();
  /** What the phone still has to tell of its own alarm screen. */
  const untold: { snoozes: Record<string, string | number>; answers: Record<string, number> } = {
    snoozes: {},
    answers: {},
  };
  const name = `phone ${(opened += 1)}`;

  let leaveHome: (() => void) | undefined;
  /** How often the phone has lost its user, so that the app would begin anew. */
  const onSessionEnded = vi.fn<() => void>();

  vi.resetModules();
  replace('cloud/surroundings', {
    appName: name,
    authPersistence: [keepSignIn(storage.texts)],
    getBackendAddress: () => ({ host: 'localhost', port }),
    keepConnected: () => {},
  });
  replace('platform/storage/StorageManager', { StorageManager: storage });
  const device = {
    getMaker: () => 'Maker',
    getModel: () => 'Model',
    getSystemVersion: () => 34,
    getPackageId: () => 'app',
  };
  replace('platform/device', { device });
  const notifications = iPhone ?? createIPhone();
  const DeviceState = {
    getTimezone: async () => notifications.timezone,
    is24HourFormat: async () => true,
    areNotificationsEnabled: async () => notifications.mayRing,
    canScheduleExactAlarm: async () => true,
    getSnoozingAlarms: async () => untold.snoozes,
    getAcknowledgedAlarms: async () => untold.answers,
    getContactsDelta: async (...books: Parameters<typeof findPhoneBookChange>) => findPhoneBookChange(...books),
  };
  replace('platform/phone', {
    modules: { AlarmManagerModule: alarmClock.module, DeviceState },
    isInFront: () => leaveHome !== undefined,
  });
  /** What is in the phone book, and whether the app may read it. */
  const phoneBook: { contacts: PhoneBookContact[]; permission: PermissionStatus } = {
    contacts: [],
    permission: 'blocked',
  };
  const getPermission = async (name: string) =>
    name === 'POST_NOTIFICATIONS' && notifications.mayRing ? 'granted' : phoneBook.permission;
  replace('platform/permissions', { permissions: { check: getPermission, request: getPermission } });
  replace('platform/records/phoneBook', { phoneBook: { getAll: async () => phoneBook.contacts } });
  replace('platform/notifications/push', { push: { getToken: async () => name } });
  let isSwitchedOff = false;
  const service = new Proxy(notifications.service, {
    get: (played, name) => (isSwitchedOff ? () => new Promise(() => {}) : Reflect.get(played, name)),
  });
  replace('platform/notifications/plannedNotifications', { plannedNotifications: service });
  const networkListeners = new Set<(isConnected: boolean) => void>();
  const network = {
    isConnected: async () => true,
    onChange(listener: (isConnected: boolean) => void) {
      networkListeners.add(listener);
      return () => networkListeners.delete(listener);
    },
  };
  replace('platform/network', { network });
  const runs = { areWanted: false };
  const backgroundRun = { want: async (isWanted: boolean) => void (runs.areWanted = isWanted) };
  replace('platform/start/backgroundRun', { backgroundRun });
  /** The phone's own, which also show while the app is closed. */
  const toasts: string[] = [];
  replace('platform/window/toast', { toast: { show: async (text: string) => toasts.push(text) } });
  /** Notifications that the app has made itself. */
  const notices: string[] = [];
  replace('platform/notifications/notices', {
    notices: { show: async (text: string) => notices.push(text) },
  });
  const showTransientAlert = ({ message }: { message: string }) => alerts.push(message);
  replace('ui/dialogs/toastList', { showTransientAlert });
  let confirm = (): void => {};
  replace('ui/dialogs/alerts', {
    showAlert(_title: string, message: string, buttons: AlertButton[] = []) {
      alerts.push(message);
      confirm = () => buttons.at(-1)?.onPress?.();
    },
  });
  replace('ui/progress', {
    showProgress: (state: string) => progress.push(state),
    dismissProgress: () => progress.push('hidden'),
  });

  const { phone } = await import('../../core/phone');
  phone.os = iPhone ? 'ios' : 'android';
  Object.assign(phone.build, secrets, { dynamicLinkDomain: `http://localhost:${port}/link` });
  const clock = { ahead };
  const { session } = await import('../../model/session');
  session.now = () => Date.now() + clock.ahead;
  const { GlobalConfig } = await import('../../core/GlobalConfig');
  GlobalConfig.deviceUid = storage.texts.deviceUid ??= name;
  GlobalConfig.uid = storage.texts.uid;
  GlobalConfig.phoneId = storage.texts.phoneId;
  const { configureStore } = await import('../../state/store');
  const { store, persistor } = configureStore({ storage });
  Object.assign(GlobalConfig, { store, persistor });
  await persistor.restored;
  const { setConnectionStatus } = await import('../../state/actions/appState');
  const { auth } = await import('../../cloud/FirebaseProxy');
  const { database, firebaseApp } = await import('../../cloud/firebase');
  const { reconnect } = await import('../../cloud/keepTrying');
  const { setAllRings } = await import('../../device/rings/followRings');
  const { handleBackgroundFetch, handleNewTimezone, handleRemoteNotification } =
    await import('../../events/backgroundTasks');
  const { handleAlarmAction, handleNotificationAction } = await import('../../events/answerTasks');
  const { handleIphoneButton } = await import('../../events/iphoneButtons');
  const { handlePush } = await import('../../events/pushes');
  const { handleVoiceRequest } = await import('../../events/voiceRequests');
  const sync = await loadOperations();
  sync.followInstantAlarms(store);
  const pushes: Push[] = [];
  const receive = (notification: object): Promise<void> =>
    leaveHome
      ? store.dispatch(handlePush({ ...notification, foreground: true }))
      : handleRemoteNotification({ notification });
  phones.set(name, (notification) => {
    pushes.push(notification);
    receive(notification).catch((error: unknown) => {
      if (phones.has(name)) {
        throw error; // else the phone was switched off meanwhile, and has no database any more
      }
    });
  });
  ends.add(() => store.dispatch(sync.unloadAppData()));
  const close = (): void => {
    leaveHome?.();
    leaveHome = undefined;
  };
  const setNetwork = (isThere: boolean): void => {
    network.isConnected = async () => isThere;
    store.dispatch(setConnectionStatus(isThere));
  };

  return {
    sync,
    store,
    persistor,
    storage,
    onSessionEnded,
    alerts,
    /** Somebody taps the last button of the last alert. */
    confirm: () => confirm(),
    toasts,
    notices,
    progress,
    /** All that the backend has sent. */
    pushes,
    /** A push arrives. Settles when the phone has dealt with it. */
    receive,
    alarmClock,
    /** The notifications of an iPhone: what is to come, and what has rung. */
    notifications,
    /** Whether the phone is asked to start the closed app once it has a network. */
    runs,
    /** The phone starts the closed app, an iPhone from time to time. Settles like `receive`. */
    fetch: handleBackgroundFetch,
    /** Somebody presses a button of an iPhone's notification, by its identifier. Settles like `receive`. */
    press: (action: string, { data }: { data: object }) => handleIphoneButton({ action, data }),
    /** What the phone says of its network. */
    network,
    /** The phone loses its network, or has it again, and the store knows. */
    setNetwork,
    /**
     * The phone is without a line, or has one again. Not `goOffline`, after which the app opens another line as soon as it
     * has something to send or a push arrives.
     */
    setLine(isThere: boolean): void {
      network.isConnected = async () => isThere;
      networkListeners.forEach((tell) => tell(isThere));
      (isThere ? goOnline : goOffline)(database);
    },
    untold,
    /** Somebody turns the phone's clock, which the app notices within seconds. */
    async turnClock(byHowMuch: number): Promise<void> {
      clock.ahead = byHowMuch;
      reconnect(database);
      await sync.waitForAnswer();
    },
    device,
    phoneBook,
    /** The phone comes to another time zone. Settles like `receive`. A closed app of an iPhone does not hear of it. */
    async travel(timezone: string): Promise<void> {
      notifications.getPending(); // what was due on the way has come
      notifications.timezone = timezone;
      if (leaveHome) {
        await store.dispatch(sync.updateTimezoneAndHandleTimezoneChangeIfNeeded());
      } else if (!iPhone) {
        await handleNewTimezone();
      }
    },
    /** The phone's own alarm screen and its notifications tell of an answer. Both settle like `receive`. */
    handleAlarmAction,
    handleNotificationAction,
    /** Somebody asks the phone's voice assistant for an alarm. Settles like `receive`. */
    ask: (alarm: object) => handleVoiceRequest({ alarm }),
    GlobalConfig,
    auth: auth(),
    database,
    /** The app is opened by its user: the store follows the backend from now on. */
    async openHome(): Promise<void> {
      await setAllRings({ store, persistor });
      leaveHome = store.dispatch(
        sync.stayOnline({
          onSessionEnded,
          onUnsupportedVersion() {},
          onSignedIn: () => void store.dispatch(sync.registerPushToken()),
        }),
      );
      await vi.waitUntil(() => store.getState().alarms.existingAlarmsLoaded);
    },
    /** The app leaves the front; pushes reach its background task. */
    leaveHome: close,
    /** As when the phone is switched off: what is stored stays, in `storage.texts`. */
    async close() {
      close();
      setNetwork(false); // or its queue would go on without a database
      isSwitchedOff = true;
      phones.delete(name);
      await deleteApp(firebaseApp);
    },
  };
}

export type TestPhone = Awaited<ReturnType<typeof openPhone>>;

export const idOf = ({ GlobalConfig }: TestPhone): string => GlobalConfig.uid ?? '';

/** A phone of somebody who has just joined, without a number, and stands on the home screen. */
export async function openUser(
  backend: TestBackend,
  name: string,
  iPhone?: IPhone,
  ahead?: number,
): Promise<TestPhone> {
  const phone = await openPhone(backend, undefined, iPhone, ahead);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  await phone.store.dispatch(phone.sync.updateUserName(idOf(phone), name));
  await phone.openHome();
  return phone;
}

/** What two phones do before and after it has an order: they go by their times. */
export async function nextMillisecond(): Promise<void> {
  const before = Date.now();
  await vi.waitUntil(() => Date.now() > before, { interval: 1 });
}

/** Later tests load the app anew. */
export async function closePhones(): Promise<void> {
  ends.forEach((end) => end());
  ends.clear();
  phones.clear();
  await Promise.all(getApps().map(deleteApp));
  replaced.forEach((file) => vi.doUnmock(file));
  replaced.clear();
  vi.resetModules();
}

/** Closes the phones, too. */
export async function closeBackend(backend: TestBackend): Promise<void> {
  await closePhones();
  await backend.close();
  fs.rmSync(backend.folder, { recursive: true });
}
