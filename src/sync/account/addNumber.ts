/** Gives a phone number to a user who began without one. */
import { Refusal } from '../../cloud/getReason';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { isUnanswered } from '../../cloud/unanswered';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { createAlarmAcknowledgementsFromAlarmActions } from '../../model/alarm/storedAnswers';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmActions } from '../../model/records/alarmActions';
import type { PendingActions } from '../../model/records/pendingAction';
import type { SliceAction } from '../../state/Action';
import { addAlarmAcknowledgements } from '../../state/actions/alarmActions';
import { updateAlarm } from '../../state/actions/alarms';
import { setAuthenticatedWithFirebase } from '../../state/actions/appState';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { setPendingActions } from '../../state/actions/pendingActions';
import { setUserMobileNumber } from '../../state/actions/userInfo';
import type { RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';
import { showAlert } from '../../ui/dialogs/alerts';
import { switchAccount } from './account';
import { loadAppData, unloadAppData } from '../appData';
import { getUserId } from '../line/currentUser';
import {
  awaitAnswer,
  forgetNumberRequest,
  keepNumberRequest,
  readNumberRequest,
  type NumberRequest,
  type PhoneNumber,
} from './numberRequest';
import { handlePendingActions } from '../queue/outbox';
import { doubtSignIn, keepPhoneId } from './signIn';

/** "merged": the number had an account, which is the phone's from now on, with all that the user's had. */
export type NumberOutcome = 'added' | 'merged';

type Ask = (request: NumberRequest) => Promise<{ existingUserId?: string | null | undefined }>;

/** All that was changed here is to be there when the backend moves it. What others are to hear of it comes along. */
const sendAllChanges = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  await dispatch(handlePendingActions());
  const { pendingActions, softPendingActions } = getState().pendingActions;
  if (softPendingActions.length > 0 || pendingActions.some(({ name }) => name !== 'tellOthers')) {
    throw new Refusal(I18n.t('deviceOffline'));
  }
};

type Luggage = { alarms: Alarm[]; answers: AlarmActions['alarmAcknowledgements']; queues: PendingActions };

/** What was changed since then, and all alarms with their answers: by these the phone rings until the backend's arrive. */
function packLuggage(state: RootState, from: string, to: string): SliceAction[] {
  const luggage: Luggage = {
    alarms: [...state.backupAlarms.alarms, ...state.alarms.alarms],
    answers: state.alarmActions.alarmAcknowledgements,
    queues: state.pendingActions,
  };
  // Ids are random: the old one stands for nothing else.
  const { alarms, answers, queues }: Luggage = JSON.parse(JSON.stringify(luggage).replaceAll(from, to));
  return [
    setPendingActions(queues),
    ...alarms.map((alarm) => (alarm.creator === to ? updateAlarm : addBackupAlarm)(alarm.id, alarm)),
    ...Object.entries(answers).map(([alarmId, alarmAcknowledgements]) =>
      addAlarmAcknowledgements(alarmId, createAlarmAcknowledgementsFromAlarmActions({ alarmAcknowledgements })),
    ),
  ];
}

/**
 * Has the backend give the number to the user, and follows where the user's data went. Meanwhile nothing is read, as what
 * moves would look deleted, and nothing written to an account that may be gone. Without an answer that goes on until the
 * next sign-in.
 */
const carryOut =
  (request: NumberRequest, ask: Ask): AsyncAction<Promise<NumberOutcome>> =>
  async (dispatch, getState) => {
    const uid = getUserId();
    const { phoneId, ...number } = request;
    const { authenticatedWithFirebase: wasSignedIn } = getState().appState;
    const goOn = async (): Promise<void> => {
      if (wasSignedIn) {
        dispatch(setAuthenticatedWithFirebase(true));
        await dispatch(handlePendingActions());
        dispatch(loadAppData());
      }
    };
    dispatch(setAuthenticatedWithFirebase(false));
    dispatch(unloadAppData());
    let existingUserId: string | null | undefined;
    try {
      ({ existingUserId } = await awaitAnswer(ask(request)));
    } catch (error) {
      await (isUnanswered(error) && wasSignedIn ? dispatch(doubtSignIn()) : goOn());
      throw error;
    }
    if (existingUserId && existingUserId !== uid) {
      const luggage = packLuggage(getState(), uid, existingUserId);
      await dispatch(switchAccount({ uid: existingUserId, phoneId, number }, luggage));
      void dispatch(handlePendingActions());
      return 'merged';
    }
    dispatch(setUserMobileNumber(number.mobileNumber, number.countryCode));
    await keepPhoneId(phoneId);
    await forgetNumberRequest();
    await goOn();
    return 'added';
  };

let current: Promise<NumberOutcome> | undefined;

/** Once at a time: a code may be typed while the phone reads it from the message. */
const carryOutOnce =
  (request: NumberRequest, ask: Ask): AsyncAction<Promise<NumberOutcome>> =>
  async (dispatch) => {
    current ??= dispatch(carryOut(request, ask)).finally(() => {
      current = undefined;
    });
    return current;
  };

const askWithoutCode: Ask = ({ phoneId, countryCode, mobileNumber, cca2 }) => {
  const user = { name: mobileNumber, uid: GlobalConfig.uid, phoneId, os: phone.os };
  return addHttpsCloudTask('registerPreVerifiedExistingUser', { countryCode, mobileNumber, cca2, ...user });
};

const askWithCode =
  (proof: { requestId: string; code: string; username: string }): Ask =>
  ({ phoneId, countryCode, mobileNumber, cca2 }) => {
    const user = { uid: GlobalConfig.uid, phoneId, os: phone.os };
    return addHttpsCloudTask('verifyCodeForExistingUser', { countryCode, mobileNumber, cca2, ...user, ...proof });
  };

/** Finds out what has become of a request without an answer. Gives nothing when there is none, or nothing came of it. */
export const finishNumberRequest = (): AsyncAction<Promise<NumberOutcome | undefined>> => async (dispatch) => {
  const request = await readNumberRequest();
  try {
    const question = askWithCode({ requestId: '', code: '', username: '' }); // proves nothing, so changes nothing
    return request && (await dispatch(carryOutOnce(request, question)));
  } catch (error) {
    if (isUnanswered(error)) {
      throw error;
    }
    return undefined;
  }
};

const addNumber =
  (number: PhoneNumber, ask: Ask): AsyncAction<Promise<NumberOutcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(finishNumberRequest());
    if (outcome) {
      return outcome;
    }
    await dispatch(sendAllChanges());
    const earlier = await readNumberRequest();
    const request = await keepNumberRequest(number, earlier?.phoneId);
    try {
      return await dispatch(carryOutOnce(request, ask));
    } catch (error) {
      if (!earlier && !isUnanswered(error)) {
        await forgetNumberRequest();
      }
      throw error;
    }
  };

/** Gives the user a number that the phone itself has offered. Fails when the backend wants a code as well. */
export const addOfferedNumber = (number: PhoneNumber) => addNumber(number, askWithoutCode);

/** Gives the user a number that the code proves to be theirs. */
export const addNumberWithCode = (number: PhoneNumber, proof: Parameters<typeof askWithCode>[0]) =>
  addNumber(number, askWithCode(proof));

/** Where all the alarms come from that are there now. */
export function explainNumber(outcome: NumberOutcome): void {
  if (outcome === 'merged') {
    showAlert(I18n.t('accountAlreadyExists'), I18n.t('accountsMerged'));
  }
}
