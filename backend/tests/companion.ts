/** A browser that wants to be signed in beside a phone: it shows a code, and waits for an answer. */
import { onValue } from 'firebase/database';
import { open, seal } from '../../src/core/ciphers/cipher.ts';
import { SESSION_CODE_MARK } from '../../src/model/webSession.ts';
import type { Secrets } from '../signIn/secrets.ts';
import { openClient } from './client.ts';

export function openCompanion(backend: { port: number; secrets: Secrets }, sessionId: string) {
  const client = openClient(backend);
  const { appSecret } = backend.secrets;
  const answer = new Promise<string>((resolve, reject) => {
    onValue(client.at(`quorelOnWebHandshake/${sessionId}`), (value) => value.exists() && resolve(value.val()), reject);
  });
  answer.catch(() => {});
  const readAnswer = async (): Promise<[uid: string, key: string]> => {
    const [uid = '', key = ''] = open(await answer, appSecret).split(':');
    return [uid, key];
  };
  return {
    client,
    code: seal(`${SESSION_CODE_MARK}:${sessionId}`, appSecret),
    readAnswer,
    async signIn(): Promise<void> {
      const [uid, key] = await readAnswer();
      await client.signIn(uid, key);
      const session = { browser: `Browser ${sessionId}`, platform: 'Linux', lastActive: '5 June, 10:00' };
      await client.update({
        [`userInfos/${uid}/activeSessionId`]: sessionId,
        [`userInfos/${uid}/sessions/${sessionId}`]: session,
      });
    },
    /** As its user does it there. */
    async logOut(): Promise<void> {
      const [uid] = await readAnswer();
      await client.update({ [`userInfos/${uid}/activeSessionId`]: null, [`userInfos/${uid}/sessions`]: null });
      await client.auth.signOut();
    },
  };
}
