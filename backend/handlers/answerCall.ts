import { isNameIn } from '../../src/core/guards.ts';
import { readRequestCipher } from '../../src/core/ciphers/requestCipher.ts';
import { clock } from '../clock.ts';
import type { Services } from '../services.ts';
import { isBranch } from '../database/tree.ts';
import { failure, idOf, localeOf, putIntoWords, type AnyCaller, type Parameters, type Reply } from './operation.ts';
import { operations } from './table.ts';

const isOperation = isNameIn(operations);

type Asking = Omit<AnyCaller, 'deviceUid'>;

async function answer(name: string, data: Parameters, caller: Asking, services: Services): Promise<Reply> {
  const operation = isOperation(name) ? operations[name] : undefined;
  if (!operation) return failure('UNKNOWN_OPERATION', `The backend has no operation "${name}".`);

  const deviceUid = idOf(readRequestCipher(data.cipher, services.cipherKey, clock.now()));
  if (!deviceUid) return failure('INVALID_CREDENTIAL', 'requestNotValid');

  const { uid } = caller;
  try {
    if (operation.openToAll) return await operation.run(data, { ...caller, deviceUid }, services);
    if (uid === null) return failure('NOT_SIGNED_IN', 'nobodySignedIn');
    const isSomebodyElse = typeof data.fromUid === 'string' && data.fromUid !== uid;
    if (isSomebodyElse) return failure('OTHER_USER', 'otherUserSignedIn');
    return await operation.run(data, { ...caller, uid, deviceUid }, services);
  } catch (error) {
    console.error(`The operation "${name}" failed.`, error);
    return failure('UNEXPECTED', 'unexpectedFailure');
  }
}

/** Answers one call of the app. `uid`: the user whose sign-in came with it. */
export async function answerCall(
  name: string,
  sent: unknown,
  sender: Omit<Asking, 'locale'>,
  services: Services,
): Promise<Reply> {
  const data: Parameters = isBranch(sent) ? sent : {};
  const locale = await localeOf(data);
  return putIntoWords(await answer(name, data, { ...sender, locale }, services), locale);
}
