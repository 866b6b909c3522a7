/** A browser that signs in beside the phone once the phone has read its code. There is one at a time. */
import type { Database } from 'firebase-admin/database';
import { seal } from '../../../src/core/ciphers/cipher.ts';
import { hasForm, isNumber, isText } from '../../../src/core/guards.ts';
import { newUuid } from '../../../src/core/ciphers/uuid.ts';
import { isKey, userInfoFieldPath, webHandshakePath } from '../../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { accountPath } from './accounts.ts';
import { isWithin } from '../dailyLimit.ts';
import { changeAllInTurn } from '../people/groups.ts';
import { idOf, malformed, success, type Operation } from '../operation.ts';
import { read } from '../read.ts';

/** The rules of the database close an answer as late. */
const ANSWER_LIFETIME = 60_000;

/** When each answer was given, by session. */
const ANSWERS = 'quorelOnWebAnswers';

/** The browser that may sign in, and the one that is to take its place. */
const browserPath = (uid: string): string => `${accountPath(uid)}/browser`;
const nextBrowserPath = (uid: string): string => `${accountPath(uid)}/nextBrowser`;

const isBrowser = hasForm({ sessionId: isKey, key: isText });
const isNextBrowser = hasForm({ sessionId: isKey, key: isText, since: isNumber });

const removeAnswer = (sessionId: string): DatabaseUpdate => ({
  [webHandshakePath(sessionId)]: null,
  [`${ANSWERS}/${sessionId}`]: null,
});

/** Nobody has come for them. */
async function removeOldAnswers(db: Database, now: number): Promise<DatabaseUpdate> {
  const answers = await read(db, ANSWERS);
  const old = Object.entries(isBranch(answers) ? answers : {}).filter(
    ([, since]) => !isWithin(ANSWER_LIFETIME, Number(since), now),
  );
  return Object.assign({}, ...old.map(([sessionId]) => removeAnswer(sessionId)));
}

/**
 * The answer lies open to whoever knows the session, and every copy of the app can read it: it names a key for this
 * browser alone.
 */
export const pairWebCompanion: Operation = {
  async run(data, { uid }, { db, appSecret }) {
    const sessionId = idOf(data.sessionId);
    if (!sessionId) return malformed();
    const browser = { sessionId, key: newUuid(), since: clock.now() };
    await db.ref().update({
      ...(await removeOldAnswers(db, browser.since)),
      [nextBrowserPath(uid)]: browser,
      [webHandshakePath(sessionId)]: seal(`${uid}:${browser.key}`, appSecret),
      [`${ANSWERS}/${sessionId}`]: browser.since,
    });
    return success();
  },
};

/** Nothing is left of a browser. Its sign-in has to be ended apart. */
export const forgetBrowser = (uid: string): DatabaseUpdate => ({
  [browserPath(uid)]: null,
  [nextBrowserPath(uid)]: null,
  [userInfoFieldPath(uid, 'activeSessionId')]: null,
  [userInfoFieldPath(uid, 'sessions')]: null,
});

/** The key goes first, or the browser would sign in anew. The rest says until the end that there is one to throw out. */
async function throwOut(uid: string, { db, endSignIns }: Services): Promise<void> {
  await db.ref(`${browserPath(uid)}/key`).remove();
  await endSignIns(uid);
}

/** Whether a browser may sign in with this key. With the first use of a new one, the browser before is thrown out. */
async function admit(uid: string, key: unknown, services: Services): Promise<boolean> {
  const { db } = services;
  const browser = await read(db, browserPath(uid));
  // One that logs out by itself only takes its session away.
  if (isBrowser(browser) && browser.key === key)
    return (await read(db, userInfoFieldPath(uid, 'activeSessionId'))) !== null;

  const next = await read(db, nextBrowserPath(uid));
  if (!isNextBrowser(next) || next.key !== key || !isWithin(ANSWER_LIFETIME, next.since, clock.now())) return false;
  if (browser !== null) await throwOut(uid, services);
  const { sessionId } = next;
  await db.ref().update({
    ...forgetBrowser(uid),
    ...removeAnswer(sessionId),
    [browserPath(uid)]: { sessionId, key },
    [userInfoFieldPath(uid, 'activeSessionId')]: sessionId,
  });
  return true;
}

/**
 * The token for a browser with this key, or null. It is made in turn with a log-out: one made just after the sign-ins
 * have ended would keep in a browser of which nobody knows any more.
 */
export async function admitBrowser(uid: string, key: unknown, services: Services): Promise<string | null> {
  const { db, customToken } = services;
  const known = [await read(db, `${browserPath(uid)}/key`), await read(db, `${nextBrowserPath(uid)}/key`)];
  if (!isText(key) || !known.includes(key)) return null;
  let token: string | null = null;
  await changeAllInTurn(db, [uid], async () => {
    if (await admit(uid, key, services)) token = await customToken(uid);
  });
  return token;
}

export const endWebSession: Operation = {
  async run(_data, { uid }, services) {
    const { db } = services;
    await changeAllInTurn(db, [uid], async () => {
      await db.ref(nextBrowserPath(uid)).remove();
      await throwOut(uid, services);
      await db.ref().update(forgetBrowser(uid));
    });
    return success();
  },
};
