import { goOffline, onChildAdded, set } from 'firebase/database';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../core/GlobalConfig';
import { phone } from '../core/phone';
import { readRequestCipher } from '../core/ciphers/requestCipher';
import { taskResultPath } from '../model/paths';
import { databaseRef } from './database';
import { database } from './firebase';
import { addCloudTask, addHttpsCloudTask, addTask } from './TaskManager';

vi.mock('./surroundings', () => import('./testSurroundings'));

// The official client, cut off: it answers its own listeners at once, and the tests play the backend.
beforeEach(() => {
  goOffline(database);
  Object.assign(GlobalConfig, { uid: 'anna', ip: undefined, deviceUid: 'phone-1' });
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  Object.assign(GlobalConfig, { uid: undefined, deviceUid: undefined });
});

function answerCallsWith(reply: object) {
  const answer = vi.fn<typeof fetch>(async () => Response.json({ result: reply }));
  vi.stubGlobal('fetch', answer);
  return answer;
}

/** Plays the backend: answers each task that appears below a place. */
function answerTasks(path: string, answer: (task: { taskId?: string }) => unknown) {
  return onChildAdded(databaseRef(path), (task) => {
    void set(databaseRef(taskResultPath(task.val().taskId ?? task.key)), answer(task.val()));
  });
}

test('a call waits for the id of the phone and says who asks', async () => {
  GlobalConfig.deviceUid = undefined;
  const answer = answerCallsWith({ status: 'success', result: { authToken: 'token' } });
  const parameters = { uid: 'anna', phoneId: null };
  const reply = addHttpsCloudTask('generateAuthenticationToken', parameters);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(answer).not.toHaveBeenCalled();

  GlobalConfig.deviceUid = 'phone-1';
  expect((await reply).result.authToken).toBe('token');
  const [address, request] = answer.mock.calls[0] ?? [];
  expect(String(address)).toMatch(/generateAuthenticationTokenHttps$/);
  const { data } = JSON.parse(String(request?.body));
  expect(data).toEqual({
    uid: 'anna',
    phoneId: null,
    fromUid: 'anna',
    ip: null,
    locale: 'en-US',
    cipher: expect.any(String),
  });
  expect(readRequestCipher(data.cipher, phone.build.cipherKey, Date.now())).toBe('phone-1');
  expect(parameters).toEqual(data);
});

test.each([
  ['a failure is thrown as it came', { status: 'failure', errorCode: '10', error: 'Too often' }],
  ['a reply without what the caller needs is a failure', { status: 'success', result: {} }],
])('%s', async (_, reply) => {
  answerCallsWith(reply);
  const expected =
    reply.status === 'failure'
      ? reply
      : new Error('The backend gave an unknown reply to createUserWithoutMobileNumber');
  await expect(addHttpsCloudTask('createUserWithoutMobileNumber', { os: 'android' })).rejects.toEqual(expected);
});

test('a database task gets its own result, and leaves no secret behind', async () => {
  const seen: unknown[] = [];
  const stop = answerTasks('tasks/addContact', (task) => {
    seen.push(task);
    return { status: 'success', result: true };
  });
  await expect(addCloudTask('addContact', { name: 'Ben' })).resolves.toEqual({ status: 'success', result: true });
  expect(seen).toEqual([{ name: 'Ben', fromUid: 'anna', deviceUid: 'phone-1', locale: 'en-US' }]);
  stop();
});

test('a database task that fails, is refused or stays without an answer is given up', async () => {
  const failure = { status: 'failure', error: 'No such number' };
  const stop = answerTasks('tasks/addContact', () => failure);
  await expect(addCloudTask('addContact', { name: 'Ben' })).rejects.toEqual(failure);
  stop();

  await expect(addCloudTask('addContact', { name: undefined })).rejects.toThrow('undefined');

  vi.useFakeTimers();
  const unanswered = expect(addCloudTask('elsewhere', {})).rejects.toThrow('did not answer');
  await vi.advanceTimersByTimeAsync(30_000);
  await unanswered;
});

test('only a failure has to name its status', async () => {
  const stop = answerTasks('tasks/addContact', () => ({ result: false }));
  await expect(addCloudTask('addContact', { name: 'Ben' })).resolves.toEqual({ result: false });
  stop();
});

test('a task of the queue needs its state, and its result a status', async () => {
  expect(() => addTask({ name: 'Ben' })).toThrow('_state');

  const answers = [{ status: 'success', result: 7 }, { status: 'failure', error: 'No' }, { result: 7 }];
  const stop = answerTasks('queue/tasks', () => answers.shift());
  const ask = () => new Promise((resolve) => addTask({ _state: 'new' }, (...heard) => resolve(heard)));
  expect(await ask()).toEqual([null, 7]);
  expect(await ask()).toEqual(['No']);
  expect(await ask()).toEqual(["Task result doesn't contain status"]);
  stop();

  vi.useFakeTimers();
  const unanswered = ask();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await unanswered).toEqual(['The backend did not answer in time']);
});
