import { logEvent } from '../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../core/constants/analytics';
import { isRecord } from '../core/guards';
import { I18n } from '../core/I18n';
import { makeAlarm } from '../model/editor/makeAlarm';
import { readVoiceRequest, type VoiceRequest } from '../model/editor/voiceRequest';
import { getFormattedDateAsString } from '../model/time/texts';
import { toast } from '../platform/window/toast';
import type { AsyncAction } from '../state/store';
import { addAlarm } from '../sync/alarms/changes';
import { runTask } from './backgroundTasks';

const { DURATION, TITLE, HOUR, MIINUTE } = UserAnalyticsEventParameters;

function report(request: VoiceRequest): void {
  const { title } = request;
  if (request.kind === 'timer') {
    const parameters = { [DURATION]: `${request.length}`, [TITLE]: title };
    void logEvent(UserAnalyticsEvents.CREATE_QUICK_ALARM_FROM_GOOGLE_VOICE_COMMAND, parameters);
  } else {
    const parameters = { [HOUR]: `${request.hour}`, [MIINUTE]: `${request.minute}`, [TITLE]: title };
    void logEvent(UserAnalyticsEvents.CREATE_ALARM_FROM_GOOGLE_VOICE_COMMAND, parameters);
  }
}

/** Gives what the user is told. */
const addAsked =
  (asked: unknown): AsyncAction<string | undefined> =>
  (dispatch, getState) => {
    const request = readVoiceRequest(asked);
    if (!request) {
      return undefined;
    }
    const alarm = makeAlarm(request.form, getState().userInfo);
    dispatch(addAlarm(alarm));
    report(request);
    return request.kind === 'timer'
      ? I18n.t('addedTimerFromVoiceCommand', { duration: request.duration })
      : I18n.t('addedAlarmFromVoiceCommand', {
          alarmName: alarm.name,
          dateString: getFormattedDateAsString(alarm.date),
        });
  };

/** Somebody has asked the phone's voice assistant for a timer or an alarm. The app may be closed. */
export async function handleVoiceRequest(input: unknown): Promise<void> {
  const asked = isRecord(input) ? input.alarm : undefined;
  if (!asked) {
    return;
  }
  let isTold = false;
  const tell = (text: string): Promise<unknown> => {
    isTold = true;
    return toast.show(text);
  };
  await runTask(async (dispatch) => {
    await tell(dispatch(addAsked(asked)) ?? I18n.t('cantSaveAlarm'));
  });
  if (!isTold) {
    await tell(I18n.t('cantSaveAlarm')); // nobody is signed in
  }
}
