import { logEvent } from '../cloud/FirebaseProxy';
import { ACCEPT_ALARM, AlarmTypes, REJECT_ALARM } from '../core/constants/alarm';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../core/constants/analytics';
import { NotificationTypes } from '../core/constants/notification';
import { hasForm, isNumber, isOneOf, isOptional, isRecord, isText, isYesNo } from '../core/guards';
import { getText, I18n, loadTranslation } from '../core/I18n';
import { limits } from '../core/limits';
import { languages } from '../i18n/languages';
import { isKey } from '../model/paths';
import type { AlarmType } from '../model/records/alarm';
import { session } from '../model/session';
import { isInFront } from '../platform/phone';
import { addDueLooks } from '../state/actions/alarms';
import { findStoredAlarm } from '../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../state/store';
import { settleRing } from '../sync/answers/alarmScreen';
import { followPhoneTimezone } from '../sync/alarms/timezone';
import { reportMissingAlarm } from '../sync/alarms/report';
import {
  describeLength,
  updateSnoozeStatusForCreatorAlarm,
  updateSnoozeStatusForParticipantAlarm,
} from '../sync/alarms/snoozes/snooze';
import { findMissingAlarm } from '../sync/answers/missingAlarm';
import { setBackupResponseStatusForAlarm, setRecipientResponseStatusForAlarm } from '../sync/answers/participation';
import { runTask } from './backgroundTasks';

type ScreenAction = {
  eventType: string;
  alarmId: string;
  alarmType: AlarmType;
  /** "alarm" for an own alarm, "backupAlarm" for one in which the user takes part. */
  type: string;
  /** The one that rang. */
  occurrenceDate?: number;
  snoozeDuration?: number;
  snoozeDate?: number;
  /** Nobody was there: the phone snoozed by itself. */
  isAutomatic?: boolean;
};

type Answered = Pick<ScreenAction, 'alarmId' | 'alarmType' | 'occurrenceDate'>;
type Snoozed = Omit<ScreenAction, 'eventType' | 'alarmType'>;

const isScreenAction = hasForm<ScreenAction>({
  eventType: isText,
  alarmId: isKey,
  alarmType: isOneOf(AlarmTypes),
  type: isText,
  occurrenceDate: isOptional(isNumber),
  snoozeDuration: isOptional(isNumber),
  snoozeDate: isOptional(isNumber),
  isAutomatic: isOptional(isYesNo),
});

const answerEvents = {
  Personal: UserAnalyticsEvents.MARK_PERSONAL_ALARM_DONE,
  Recipient: UserAnalyticsEvents.MARK_BUDDY_ALARM_DONE,
  Group: UserAnalyticsEvents.CONFIRM_GROUP_ALARM,
} as const;
const doneEvents = {
  Personal: UserAnalyticsEvents.MARK_PERSONAL_ALARM_DONE_NOTIFICATION_ACTION,
  Recipient: UserAnalyticsEvents.MARK_BUDDY_ALARM_DONE_NOTIFICATION_ACTION,
  Group: UserAnalyticsEvents.CONFIRM_GROUP_ALARM_NOTIFICATION_ACTION,
} as const;

/** The user says "Done" or "Confirm", whichever fits the alarm, or refuses: "Skip" or "Decline". */
export const settle =
  ({ alarmId, alarmType, occurrenceDate }: Answered, isRefused = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const answeredAt = session.now();
    const alarm = findStoredAlarm(getState(), alarmId) ?? (await dispatch(findMissingAlarm(alarmId)));
    if (alarm) {
      dispatch(settleRing(alarm, answeredAt, occurrenceDate, isRefused));
    } else {
      reportMissingAlarm('alarmDoneEvent');
    }
    if (!isRefused) {
      void (alarm && logEvent(answerEvents[alarmType]));
      void logEvent(doneEvents[alarmType]);
    }
  };

export const snooze =
  ({ alarmId, type, occurrenceDate: occurrence, snoozeDuration, snoozeDate, isAutomatic }: Snoozed): AsyncAction =>
  (dispatch) => {
    const length = snoozeDuration || limits.defaultSnoozeInterval;
    const update =
      type === NotificationTypes.ALARM ? updateSnoozeStatusForCreatorAlarm : updateSnoozeStatusForParticipantAlarm;
    dispatch(update(alarmId, { start: snoozeDate || session.now(), length, occurrence, isAutomatic }));
    void logEvent(UserAnalyticsEvents.SNOOZE_ALARM_NOTIFICATION_ACTION, {
      [UserAnalyticsEventParameters.SNOOZE_ALARM_DURATION]: describeLength(length),
    });
  };

/** An alarm that the phone does not hold can only be answered once the backend can be asked for it. */
export const runForAlarm = (alarmId: string, act: AsyncAction<void | Promise<void>>): Promise<void> =>
  runTask(async (dispatch, connected) => {
    const isStored = dispatch((_, getState) => findStoredAlarm(getState(), alarmId) !== undefined);
    if (!isStored) {
      await connected();
    }
    await dispatch(act);
    dispatch(addDueLooks([alarmId])); // who had declined has not heard of all that was changed since
    await dispatch(followPhoneTimezone()); // after a journey the alarm may have waited for this ring
  });

/** An answer on the phone's own alarm screen, which has stopped ringing, or holds the snooze, already. */
export async function handleAlarmAction(input: unknown): Promise<void> {
  const action = isRecord(input) ? input.alarm : undefined;
  if (!isScreenAction(action)) {
    return;
  }
  if (isInFront()) {
    void logEvent(UserAnalyticsEvents.APP_IN_FOREGROUND_IN_HEADLESS_JS_TASK);
  }
  if (action.eventType === 'alarmDoneEvent') {
    await runForAlarm(action.alarmId, settle(action));
  } else if (action.eventType === 'snoozeAlarmEvent') {
    await runForAlarm(action.alarmId, snooze(action));
  }
}

type Response = typeof ACCEPT_ALARM | typeof REJECT_ALARM;

/** To an invitation, whatever was answered before. */
export const respond = (alarmId: string, alarmType: string, response: Response): AsyncAction<Promise<void>> =>
  (alarmType === AlarmTypes.RECIPIENT ? setRecipientResponseStatusForAlarm : setBackupResponseStatusForAlarm)(
    alarmId,
    response,
    true,
  );

type Button = { action: string; alarmId: string; alarmType: string };

const isButton = hasForm<Button>({ action: isText, alarmId: isKey, alarmType: isText });

/** What a button says. It may have come when the phone spoke another language. */
async function readResponse(label: string): Promise<Response | undefined> {
  for (const locale of [I18n.currentLocale(), 'en', ...Object.keys(languages)]) {
    await loadTranslation(locale).catch(() => {}); // another may do
    const response = ([ACCEPT_ALARM, REJECT_ALARM] as const).find((answer) => getText(locale, answer) === label);
    if (response) {
      return response;
    }
  }
  return undefined;
}

/** A button of a notification, known by its label. */
export async function handleNotificationAction(input: unknown): Promise<void> {
  const button = isRecord(input) ? input.notification : undefined;
  if (!isButton(button)) {
    return;
  }
  const { action, alarmId, alarmType } = button;
  const response = await readResponse(action);
  if (response) {
    await runForAlarm(alarmId, respond(alarmId, alarmType, response));
  }
}
