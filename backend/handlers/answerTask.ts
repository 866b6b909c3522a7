/** Answers what phones leave in the database for the backend, where a rule has seen to it that they name themselves. */
import { isKey, taskPath, taskResultPath, tasksPath } from '../../src/model/paths.ts';
import { FewAtOnce } from '../fewAtOnce.ts';
import type { Services } from '../services.ts';
import { isBranch } from '../database/tree.ts';
import { addContact } from './people/addContact.ts';
import {
  failure,
  idOf,
  localeOf,
  malformed,
  putIntoWords,
  type Operation,
  type Parameters,
  type Reply,
} from './operation.ts';
import { read } from './read.ts';

/** By the place in which they are left. */
const tasks: Record<string, Operation> = { addContact };

async function run(operation: Operation, task: Parameters, locale: string, services: Services): Promise<Reply> {
  const { fromUid: uid, deviceUid } = task;
  if (!isKey(uid)) return malformed();
  try {
    return await operation.run(task, { uid, deviceUid: idOf(deviceUid), address: null, locale }, services);
  } catch (error) {
    console.error('A task failed.', error);
    return failure('UNEXPECTED', 'unexpectedFailure');
  }
}

/**
 * A task names its sender's device, so it goes as soon as its result is there, which only the sender may read. One that
 * is gone is done: a project may call for it twice.
 */
export async function answerTask(location: string, taskId: string, services: Services): Promise<void> {
  const operation = Object.hasOwn(tasks, location) ? tasks[location] : undefined;
  const left = await read(services.db, taskPath(location, taskId));
  if (!operation || left === null) return;
  const task: Parameters = isBranch(left) ? left : {};
  const locale = await localeOf(task);
  const reply = putIntoWords(await run(operation, task, locale, services), locale);
  await services.db.ref().update({
    [taskPath(location, taskId)]: null,
    [taskResultPath(taskId)]: { ...reply, fromUid: task.fromUid ?? null },
  });
}

/** Where no project calls for each task. What was left while the backend was down is done, too. */
export function answerTasks(services: Services): void {
  const senders = new FewAtOnce();
  for (const location of Object.keys(tasks)) {
    services.db.ref(tasksPath(location)).on('child_added', (task) => {
      senders
        .run(String(task.child('fromUid').val()), () => answerTask(location, task.key ?? '', services))
        .catch((error: unknown) => console.error('A task failed.', error));
    });
  }
}
