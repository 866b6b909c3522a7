import { logEvent } from '../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../core/constants/analytics';
import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isNumber, isOptional, isRecord, isText, type Guard } from '../core/guards';
import { logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import { isKey } from '../model/paths';
import type { Events } from '../platform/events';
import { on } from '../platform/phone';
import type { Stop } from '../platform/services';
import type { AsyncAction } from '../state/store';
import { syncAlarmsStatusLocally } from '../sync/alarms/expiry';
import { followPhoneTimezone } from '../sync/alarms/timezone';
import type { OwnNavigation } from '../ui/navigation/stack';
import { handleNotification } from './notifications';
import { openAlarm, openNewPersonalAlarm } from './openFromOutside';
import { confirmAnswer, showPreReminder, type PreReminder } from './prompts';
import { isRing, openRingPage, receiveRing } from './rings';
import { openShortcut } from './shortcuts';

const isTappedAlarm = hasForm<{ alarmId: string; eventSource?: string }>({
  alarmId: isKey,
  eventSource: isOptional(isText),
});
const isPreReminder = hasForm<PreReminder>({
  alarmId: isKey,
  title: isText,
  alertBody: isText,
  fireDate: isOptional(isNumber),
});

/** Records of the native layer may come as their JSON text. */
function parse(payload: unknown): unknown {
  try {
    return typeof payload === 'string' ? JSON.parse(payload) : payload;
  } catch {
    return undefined;
  }
}

/** Passes on what makes sense, and nothing else. An event that fails is not for the phone to deal with again. */
function listen<Payload>(event: keyof Events, guard: Guard<Payload>, act: (payload: Payload) => unknown): Stop {
  const handle = async (payload: unknown): Promise<void> => {
    const content = parse(payload);
    if (guard(content)) {
      await act(content);
    }
  };
  return on(event, (payload) => {
    handle(payload).catch((error: unknown) => logError(error, `Unable to act on ${event}`));
  });
}

/** All that the phone tells the open app, until it is stopped. */
export const followPhone =
  (stack: OwnNavigation): AsyncAction<Stop> =>
  (dispatch) => {
    const notify = (push: unknown) => dispatch(handleNotification(push, stack));
    const answers = GlobalConfig.eventEmitter.addListener('notificationAnswered', (answered) =>
      confirmAnswer(answered, stack),
    );
    const stops = [
      () => answers.remove(),
      on('alarmNotificationReceived', (ring) => dispatch(receiveRing(parse(ring), stack))),
      listen('viewAlarmEvent', isRing, async (ring) => {
        if (phone.os === 'ios') {
          // There the tap is the first that the open app hears of a ring, and perhaps of a journey before it.
          await dispatch(followPhoneTimezone()).catch((error: unknown) => logError(error, 'The ring may be another'));
          dispatch(syncAlarmsStatusLocally());
        }
        dispatch(openRingPage(ring, stack));
        void logEvent(UserAnalyticsEvents.VIEW_ALARM_NOTIFICATION_ACTION);
      }),
      listen('remoteNotificationReceived', isRecord, notify),
      listen('notificationTapped', isRecord, notify),
      listen('preReminderNotificationReceived', isPreReminder, (reminder) =>
        dispatch(showPreReminder(reminder, stack)),
      ),
      listen('preReminderNotificationTapped', isTappedAlarm, ({ alarmId, eventSource }) =>
        dispatch(openAlarm(alarmId, stack, eventSource)),
      ),
      listen('viewAlarmDetailsEvent', isTappedAlarm, ({ alarmId, eventSource }) =>
        dispatch(openAlarm(alarmId, stack, eventSource)),
      ),
      listen('newPersonalAlarmEvent', hasForm({ eventSource: isText }), ({ eventSource }) =>
        openNewPersonalAlarm(stack, eventSource),
      ),
      listen('quickActionShortcut', isRecord, (item) => dispatch(openShortcut(item, stack))),
    ];
    return () => stops.forEach((stop) => stop());
  };

/** The notification that opened the app. It may need the backend, and so waits for the first sign-in. */
export const followInitialNotification =
  (stack: OwnNavigation, signedIn: Promise<void>): AsyncAction<Stop> =>
  (dispatch) =>
    listen('initialNotification', isRecord, async (push) => {
      await signedIn;
      await dispatch(handleNotification(push, stack));
    });
