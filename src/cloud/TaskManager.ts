import { FirebaseError } from 'firebase/app';
import {
  get,
  off,
  onValue,
  push,
  remove,
  runTransaction,
  set,
  type DatabaseReference,
  type DataSnapshot,
} from 'firebase/database';
import { httpsCallable } from 'firebase/functions';
import { INVALID_CREDENTIAL } from '../core/constants/account';
import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isNullable, isOneOf, isText } from '../core/guards';
import { I18n } from '../core/I18n';
import { describeFailure, logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import { createRequestCipher } from '../core/ciphers/requestCipher';
import { waitForTime } from '../core/Utils';
import { newUuid } from '../core/ciphers/uuid';
import type { CloudFunctionName, CloudFunctionParameters } from '../model/calls';
import { numberOfQueuedTasksPath, queuedTasksPath, taskPath, taskResultPath } from '../model/paths';
import { session } from '../model/session';
import { isReplyOf, type CloudReply } from './cloudFunctions';
import { databaseRef, newKey } from './database';
import { database, firstLine } from './firebase';
import { auth, functions } from './FirebaseProxy';
import { reconnect } from './keepTrying';

const WAIT_LIMIT = 30_000;
const DEVICE_CHECK_INTERVAL = 20;
/** So long does a call wait for the first line, which tells the time. Most phones' clocks are right without it. */
const LINE_LIMIT = 3000;

type Task = Record<string, unknown>;
export type TaskResult = Task & { status?: string | null };

const isTaskResult = hasForm({ status: isNullable(isText) });

/** The phone's id is looked up at every start, and a call without it would be refused. */
async function getDeviceUid(): Promise<string> {
  for (let waited = 0; waited < WAIT_LIMIT; waited += DEVICE_CHECK_INTERVAL) {
    if (GlobalConfig.deviceUid) {
      return GlobalConfig.deviceUid;
    }
    await waitForTime(DEVICE_CHECK_INTERVAL);
  }
  throw new Error('The id of this phone is not known');
}

const getSender = () => ({
  fromUid: GlobalConfig.uid ?? null,
  ip: GlobalConfig.ip ?? null,
  locale: I18n.currentLocale(),
});
const getDevice = () => ({ deviceUid: GlobalConfig.deviceUid ?? null });

const hasBadCredential = hasForm({ errorCode: isOneOf([INVALID_CREDENTIAL]) });

/** For all calls that were refused together. */
let newLine: Promise<unknown> | undefined;

/** Settles once a new line has told the backend's time, or does not come for now. */
function askForTime(): Promise<unknown> {
  if (!newLine) {
    reconnect(database);
    const answer = get(databaseRef('anybodyThere')).catch(() => {});
    newLine = Promise.race([answer, waitForTime(WAIT_LIMIT)]).finally(() => (newLine = undefined));
  }
  return newLine;
}

/** By the phone's clock the sign-in still holds, by the backend's it has run out: one of them was turned. */
async function renewSignIn(failure: unknown): Promise<void> {
  const user = auth().currentUser;
  if (!user || !(failure instanceof FirebaseError) || failure.code !== 'functions/unauthenticated') {
    throw failure;
  }
  await user.getIdToken(true);
}

/**
 * Calls a function of the backend. Rejects with the reply when the function reports a failure (`errorCode`, `error`),
 * and with the client's error when it could not be called. Fills in who asks on the given parameters.
 */
export async function addHttpsCloudTask<Name extends CloudFunctionName>(
  name: Name,
  parameters: CloudFunctionParameters[Name],
): Promise<CloudReply<Name>> {
  await Promise.race([firstLine, waitForTime(LINE_LIMIT)]); // a call of a phone whose clock is wrong would be refused
  const deviceUid = await getDeviceUid();
  const call = httpsCallable<unknown, unknown>(functions(), `${name}Https`);
  const ask = async (): Promise<unknown> => {
    const cipher = createRequestCipher(deviceUid, phone.build.cipherKey, session.sharedNow());
    return (await call(Object.assign(parameters, getSender(), { cipher }))).data;
  };
  let reply = await ask().catch((failure: unknown) => renewSignIn(failure).then(ask));
  if (hasBadCredential(reply)) {
    await askForTime(); // the phone's clock may have been put right since the line was opened
    reply = await ask();
  }
  if (typeof reply === 'object' && reply !== null && 'status' in reply && reply.status === 'failure') {
    throw reply;
  }
  if (!isReplyOf(name, reply)) {
    throw new Error(`The backend gave an unknown reply to ${name}`);
  }
  return reply;
}

/** The first value that the place holds. Fails with the write that should bring it about, or when none comes in time. */
function waitForValue(place: DatabaseReference, cause: Promise<unknown>): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const stop = () => {
      clearTimeout(timer);
      off(place, 'value', handle);
    };
    const fail = (error: unknown) => {
      stop();
      reject(error);
    };
    const handle = (snapshot: DataSnapshot) => {
      if (snapshot.exists()) {
        stop();
        resolve(snapshot.val());
      }
    };
    const timer = setTimeout(() => fail(new Error('The backend did not answer in time')), WAIT_LIMIT);
    onValue(place, handle, fail);
    cause.catch(fail);
  });
}

/** Resolves with the result that the backend writes for a task, and rejects with it when it tells of a failure. */
async function waitForResult(taskId: string, written: Promise<unknown>): Promise<TaskResult> {
  const place = databaseRef(taskResultPath(taskId));
  const result = await waitForValue(place, written);
  remove(place).catch(() => {});
  if (!isTaskResult(result)) {
    throw new Error('The backend gave an unknown result');
  }
  if (result.status === 'failure') {
    throw result;
  }
  return result;
}

/**
 * Leaves a task in the database, where the backend finds it. Gives the whole result, or true at once when nobody
 * waits for it.
 */
export function addCloudTask(location: string, parameters: Task, wait?: true): Promise<TaskResult>;
export function addCloudTask(location: string, parameters: Task, wait: boolean): Promise<TaskResult | true>;
export async function addCloudTask(location: string, parameters: Task, wait = true): Promise<TaskResult | true> {
  const taskId = newKey();
  const report = (error: unknown) => logError(error, 'Unable to add cloud task', { location, parameters });
  let written: Promise<void>;
  try {
    written = set(databaseRef(taskPath(location, taskId)), Object.assign(parameters, getSender(), getDevice()));
  } catch (error) {
    report(error);
    throw error;
  }
  written.catch(report);
  return wait ? waitForResult(taskId, written) : true;
}

type TaskCallback = (error: unknown, result?: unknown) => void;

async function queueTask(task: Task): Promise<void> {
  try {
    await push(databaseRef(queuedTasksPath()), task);
  } catch (error) {
    logError(error, 'Unable to add task', task);
    throw new Error(`Unable to add task. Error: ${describeFailure(error)}`);
  }
  runTransaction(databaseRef(numberOfQueuedTasksPath()), (count: number | null) => (count ?? 0) + 1).catch(
    (error: unknown) => logError(error, 'Unable to count a task'),
  );
}

/** The older form of a task: all of them in one queue. `task` holds the state in which the queue takes it up. */
export function addTask(task: Task, callback?: TaskCallback): void {
  if (!('_state' in task)) {
    throw new Error("Task doesn't contain the required '_state' property");
  }
  const taskId = newUuid();
  const queued = queueTask(Object.assign(task, { taskId }, getSender(), getDevice()));
  if (!callback) {
    queued.catch(() => {});
    return;
  }
  waitForResult(taskId, queued).then(
    ({ status, result }) => (status ? callback(null, result) : callback("Task result doesn't contain status")),
    (failure: unknown) => callback(describeFailure(failure)),
  );
}
