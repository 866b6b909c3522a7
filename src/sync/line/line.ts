/** Whether the backend can be reached: `appState.isConnected` of the store, which nobody else sets. */
import { get, onValue } from 'firebase/database';
import { database } from '../../cloud/firebase';
import { databaseRef } from '../../cloud/database';
import { Refusal } from '../../cloud/getReason';
import { connectNow, expectAnswer, reconnect } from '../../cloud/keepTrying';
import { I18n } from '../../core/I18n';
import { waitForTime } from '../../core/Utils';
import { network } from '../../platform/network';
import type { Stop } from '../../platform/services';
import { setConnectionStatus } from '../../state/actions/appState';
import type { AsyncAction } from '../../state/store';

/** So long may the first line take, on which each way takes 3 s. A phone that has none by then counts as offline until it has. */
const FIRST_LINE_LIMIT = 20_000;
/** So long does a user wait who wants something done now. On a slow line question and answer take 3 s each. */
const ANSWER_LIMIT = 8000;

const followLine = (tell: (isOpen: boolean) => void): Stop =>
  onValue(databaseRef('.info/connected'), (snapshot) => tell(snapshot.val() === true));

/** Keeps the store informed from now on. `onChange`: once it is known, and whenever it changes. */
export const watchLine =
  (onChange: (isConnected: boolean) => void): AsyncAction<Stop> =>
  (dispatch) => {
    let hasNetwork: boolean | undefined;
    let hasLine: boolean | undefined;
    let told: boolean | undefined;

    const update = (): void => {
      const isConnected = hasNetwork && hasLine;
      if (isConnected !== undefined && isConnected !== told) {
        told = isConnected;
        dispatch(setConnectionStatus(isConnected));
        onChange(isConnected);
      }
    };
    const setNetwork = (isConnected: boolean): void => {
      hasNetwork = isConnected;
      update();
    };

    const stopNetwork = network.onChange(setNetwork);
    network.isConnected().then(
      (isConnected) => hasNetwork === undefined && setNetwork(isConnected),
      () => hasNetwork === undefined && setNetwork(false),
    );
    const timer = setTimeout(() => {
      hasLine ??= false;
      update();
    }, FIRST_LINE_LIMIT);
    const stopLine = followLine((isOpen) => {
      // The first answer is always "no": the line is still being opened.
      if (isOpen || hasLine !== undefined) {
        hasLine = isOpen;
        update();
      }
    });
    return () => {
      clearTimeout(timer);
      stopNetwork();
      stopLine();
    };
  };

/** So long may others join a question: a phone that slept would take an old answer for a new one. */
const SHARING_LIMIT = 500;

let asked: { at: number; answer: Promise<void> } | undefined;

/**
 * Settles once the backend has answered, after all that it had to say before. What is asked for is refused. Whoever asks
 * while a question is under way that has just been asked shares its answer.
 */
export function waitForAnswer(): Promise<void> {
  if (!asked || Math.abs(Date.now() - asked.at) > SHARING_LIMIT) {
    const end = () => {
      if (asked?.answer === answer) {
        asked = undefined;
      }
    };
    const answer: Promise<void> = get(databaseRef('anybodyThere')).then(end, end);
    asked = { at: Date.now(), answer };
    expectAnswer(answer);
  }
  return asked.answer;
}

/** For somebody who waits: a line that dies meanwhile fails the question, and its answer, come late, is not heard. */
export const answerSoon = <Answer>(question: Promise<Answer>): Promise<Answer> =>
  Promise.race([
    question,
    waitForTime(2 * ANSWER_LIMIT).then(() => {
      throw new Refusal(I18n.t('deviceOffline'));
    }),
  ]);

/** Settles once the backend has answered, be it only to open a line. */
async function waitForSign(): Promise<void> {
  let stop: Stop = () => {};
  const opened = new Promise<void>((resolve) => {
    let wasOpen = true;
    stop = followLine((isOpen) => {
      if (isOpen && !wasOpen) {
        resolve();
      }
      wasOpen = isOpen;
    });
  });
  await Promise.race([opened, waitForAnswer()]);
  stop();
}

/** For all who want to know until it is answered: on a slow line that may be after the first has given up. */
let question: Promise<boolean> | undefined;

/** Whether the backend answers soon. */
function isAnybodyThere(): Promise<boolean> {
  question ??= waitForSign().then(() => {
    question = undefined;
    return true;
  });
  connectNow(database); // the client may wait for minutes until its next attempt
  return Promise.race([question, waitForTime(ANSWER_LIMIT).then(() => false)]);
}

/**
 * For a task that must end soon: a line on which nobody has answered yet is begun anew, unless it is still being opened. With
 * the app open this would end a long load again and again.
 */
export function giveUpSilentLine(): void {
  const stop = followLine((isOpen) => {
    if (isOpen && question) {
      reconnect(database);
    }
  });
  stop();
}

/** A fresh look, for somebody who needs the backend now: a line may have died unnoticed. */
export const checkLine = (): AsyncAction<Promise<boolean>> => async (dispatch) => {
  const isConnected = (await network.isConnected()) && (await isAnybodyThere());
  if (isConnected) {
    dispatch(setConnectionStatus(true));
  }
  return isConnected;
};
