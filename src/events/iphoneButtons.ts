import { ACCEPT_ALARM, AlarmTypes, REJECT_ALARM } from '../core/constants/alarm';
import { IOS_NOTIFICATION_ACTIONS_IDENTIFIERS } from '../core/constants/notification';
import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isNameIn, isNumber, isOneOf, isOptional, isText } from '../core/guards';
import { I18n } from '../core/I18n';
import { changeBadge } from '../device/shownNotifications';
import { isKey } from '../model/paths';
import type { AlarmType } from '../model/records/alarm';
import { session } from '../model/session';
import { shaveSecondsFromDate } from '../model/time/days';
import { findStoredAlarm } from '../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../state/store';
import { findOccurrenceNow } from '../model/writes/timezone';
import { respond, runForAlarm, settle, snooze } from './answerTasks';

const { DONE, SKIP, SNOOZE, PPA_SKIP, RA_DONE, RA_SKIP, RCA_SKIP, CONFIRM, DECLINE, ACCEPT, REJECT } =
  IOS_NOTIFICATION_ACTIONS_IDENTIFIERS;

/** What a notification is about: a ring, or the alarm to which the user is invited. */
type Subject = {
  alarmId: string;
  alarmType: AlarmType;
  alarmName?: string;
  type: string;
  /** The one that rang. */
  occurrenceDate?: number;
  /** In which its times were reckoned. */
  timezone?: string;
  autoSnooze?: string;
  autoSnoozeDuration?: number;
};

type Act = (subject: Subject) => AsyncAction<void | Promise<void>>;

const refuse: Act = (subject) => settle(subject, true);

/** No alarm screen holds the snooze: like one made in the app it begins with a full minute, and the phone is told of it. */
const snoozeHere: Act = ({ autoSnooze, autoSnoozeDuration, ...subject }) =>
  snooze({
    ...subject,
    snoozeDuration: autoSnooze === 'true' ? autoSnoozeDuration : undefined,
    snoozeDate: shaveSecondsFromDate(session.now()),
  });

const answerInvitation =
  (response: typeof ACCEPT_ALARM | typeof REJECT_ALARM): Act =>
  ({ alarmId, alarmType }) =>
  async (dispatch) => {
    await dispatch(respond(alarmId, alarmType, response));
    await changeBadge(-1);
  };

/** What each button does, and how the open app confirms it. */
const buttons = {
  [DONE]: [settle, 'alarmIsMarkedDone'],
  [RA_DONE]: [settle, 'alarmIsMarkedDone'],
  [CONFIRM]: [settle, 'alarmIsConfirmed'],
  [SKIP]: [refuse, 'alarmIsSkipped'],
  [PPA_SKIP]: [refuse, 'alarmIsSkipped'],
  [RA_SKIP]: [refuse, 'alarmIsSkipped'],
  [RCA_SKIP]: [refuse, 'alarmIsSkipped'],
  [DECLINE]: [refuse, 'alarmIsDeclined'],
  [SNOOZE]: [snoozeHere, 'alarmIsSnoozed'],
  [ACCEPT]: [answerInvitation(ACCEPT_ALARM), 'alarmIsAccepted'],
  [REJECT]: [answerInvitation(REJECT_ALARM), 'alarmIsRejected'],
} as const satisfies Record<string, readonly [Act, string]>;

const isPressed = hasForm<{ action: keyof typeof buttons; data: Subject }>({
  action: isNameIn(buttons),
  data: hasForm<Subject>({
    alarmId: isKey,
    alarmType: isOneOf(AlarmTypes),
    alarmName: isOptional(isText),
    type: isText,
    occurrenceDate: isOptional(isNumber),
    timezone: isOptional(isText),
    autoSnooze: isOptional(isText),
    autoSnoozeDuration: isOptional(isNumber),
  }),
});

/** A button of an iPhone's notification was pressed, with the app open or not. */
export async function handleIphoneButton(input: unknown): Promise<void> {
  if (!isPressed(input)) {
    return;
  }
  const { alarmId, alarmName = '', occurrenceDate, timezone } = input.data;
  const [act, confirmation] = buttons[input.action];
  await runForAlarm(alarmId, async (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId);
    const occurrence = alarm && occurrenceDate && findOccurrenceNow(alarm, occurrenceDate, timezone);
    await dispatch(act({ ...input.data, ...(occurrence && { occurrenceDate: occurrence }) }));
    if (findStoredAlarm(getState(), alarmId)) {
      const text = I18n.t(confirmation, { alarmName });
      GlobalConfig.eventEmitter.emit('notificationAnswered', { alarmId, occurrence, confirmation: text });
    }
  });
}
