import { readRequestCipher } from '../../src/core/requestCipher.ts';
import { clock } from '../clock.ts';
import type { Services } from '../services.ts';
import { isBranch } from '../tree.ts';
import { failure, idOf, type AnyCaller, type Parameters, type Reply } from './operation.ts';
import { operations } from './table.ts';

/** Answers one call of the app. `uid`: the user whose sign-in came with it. */
export async function answerCall(
  name: string,
  sent: unknown,
  { uid, address }: Omit<AnyCaller, 'deviceUid'>,
  services: Services,
): Promise<Reply> {
  const operation = Object.hasOwn(operations, name) ? operations[name] : undefined;
  if (!operation) return failure('UNKNOWN_OPERATION', `The backend has no operation "${name}".`);

  const data: Parameters = isBranch(sent) ? sent : {};
  const deviceUid = idOf(readRequestCipher(data.cipher, services.cipherKey, clock.now()));
  if (!deviceUid) return failure('INVALID_CREDENTIAL', 'The request is not valid, or no longer valid.');

  try {
    if (operation.openToAll) return await operation.run(data, { uid, deviceUid, address }, services);
    if (uid === null) return failure('NOT_SIGNED_IN', 'Nobody is signed in.');
    const isSomebodyElse = typeof data.fromUid === 'string' && data.fromUid !== uid;
    if (isSomebodyElse) return failure('OTHER_USER', 'Another user is signed in.');
    return await operation.run(data, { uid, deviceUid, address }, services);
  } catch (error) {
    console.error(`The operation "${name}" failed.`, error);
    return failure('UNEXPECTED', 'The backend could not do this. Please try again later.');
  }
}
