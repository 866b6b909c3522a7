/** How an iPhone starts the app's tasks and raises its events. On Android the app's own native layer does so. */
import { getMessaging, setBackgroundMessageHandler } from '@react-native-firebase/messaging';
import { registerTaskAsync as registerFetch } from 'expo-background-task';
import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import isEqual from 'react-fast-compare';
import { AppState, DeviceEventEmitter } from 'react-native';
import { logError } from '../../core/LogUtils';
import type { Events } from '../events';
import type { PlannedNotification } from '../services';

type Tell = (payload: unknown) => unknown;
type Run = (data: unknown) => Promise<unknown>;

const held: { event: keyof Events; payload: unknown }[] = [];

/** A tap may have started the app, whose screens listen later. */
function raise(event: keyof Events, payload: unknown): void {
  if (DeviceEventEmitter.listenerCount(event) > 0) DeviceEventEmitter.emit(event, payload);
  else held.push({ event, payload });
}

/** Whoever begins to listen gets what was held for it. */
export function tellHeld(event: keyof Events, tell: Tell): void {
  for (const entry of held.filter((other) => other.event === event)) {
    held.splice(held.indexOf(entry), 1);
    queueMicrotask(() => tell(entry.payload));
  }
}

/**
 * All of it travels along as text: iOS takes no null in what a notification carries. Phones hold some that name it
 * `request`.
 */
export const packNotification = (notification: PlannedNotification): Record<string, unknown> => ({
  request: JSON.stringify(notification),
});

export function unpackNotification({ data }: Notifications.NotificationContent): PlannedNotification | undefined {
  const text: unknown = data?.request;
  return typeof text === 'string' ? (JSON.parse(text) as PlannedNotification) : undefined;
}

/** What Firebase has sent, if it was a push. */
const pushIn = ({ trigger }: Notifications.NotificationRequest): Record<string, unknown> | undefined =>
  trigger && 'payload' in trigger ? trigger.payload : undefined;

/** The user has tapped on a notification or pressed one of its buttons. */
function answer(response: Notifications.NotificationResponse, runAction: Run, hasStartedApp: boolean): void {
  const { actionIdentifier: action, notification } = response;
  const push = pushIn(notification.request);
  const data = push ?? unpackNotification(notification.request.content)?.data;
  if (action !== Notifications.DEFAULT_ACTION_IDENTIFIER) {
    void runAction({ action, data });
  } else if (push) {
    if (hasStartedApp) raise('initialNotification', JSON.stringify(push));
    else raise('notificationTapped', push);
  } else {
    raise(data?.isForPreReminder ? 'preReminderNotificationTapped' : 'viewAlarmEvent', data);
  }
}

/** Where the phone refuses, the app starts all the same. */
async function bind(name: string, register: () => unknown): Promise<void> {
  try {
    await register();
  } catch (error) {
    logError(error, `The phone does not start ${name}`);
  }
}

/** What starts each task. The others are Android's. */
const starters: Record<string, (name: string, run: Run) => void> = {
  IphoneButtonHandler(_name, run) {
    Notifications.setNotificationHandler({
      async handleNotification({ request }) {
        const isShown = !pushIn(request); // the open app tells of a push in its own way
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: isShown,
          shouldSetBadge: isShown,
        };
      },
    });
    const first = Notifications.getLastNotificationResponse();
    Notifications.addNotificationResponseReceivedListener((response) => {
      if (!isEqual(response, first)) answer(response, run, false); // the one that starts the app often comes again
    });
    if (first) answer(first, run, true);
  },

  RemoteNotificationHandler(name, run) {
    // It runs for every push, whether the app is in front or not.
    defineTask<Notifications.NotificationTaskPayload>(name, async ({ data: received }) => {
      const push = 'data' in received ? received.data : {};
      if (AppState.currentState === 'active') raise('remoteNotificationReceived', { ...push, foreground: true });
      else await run({ notification: push });
    });
    void bind(name, () => Notifications.registerTaskAsync(name));
    // Firebase's module also waits for an answer to each. Without one iOS takes the app for slow, and wakes it less often.
    void bind(name, () => setBackgroundMessageHandler(getMessaging(), async () => {}));
  },

  BackgroundFetchHandler(name, run) {
    defineTask(name, run);
    void bind(name, () => registerFetch(name, { minimumInterval: 30 }));
  },
};

export const startTask = (name: string, run: Run): void => starters[name]?.(name, run);
