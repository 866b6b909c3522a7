import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { waitForTime } from '../../core/Utils';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { makeAlarmConversationSelector } from '../../state/selectors/chats';
import { openBadLine } from '../testing/badLine';
import { hurryTime } from '../testing/fastTime';
import {
  closeBackend,
  idOf,
  nextMillisecond,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../testing/phone';

const ID = '-walk';

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;
let cleo: TestPhone;

beforeEach(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
  cleo = await openUser(backend, 'Cleo');
  const backupContacts = [ben, cleo].map((phone, place) => createTestParticipant(idOf(phone), { order: place + 1 }));
  const date = Date.now() + 3_600_000;
  anna.store.dispatch(anna.sync.addAlarm(createTestAlarm({ id: ID, creator: idOf(anna), date, backupContacts })));
  await vi.waitUntil(() => [ben, cleo].every(({ store }) => store.getState().backupAlarms.alarms.length > 0));
  const findToken = async ({ GlobalConfig: { uid } }: TestPhone) =>
    (await backend.services.db.ref(`userInfos/${uid}/deviceInfo/deviceToken`).get()).exists();
  await vi.waitUntil(async () => (await Promise.all([anna, ben, cleo].map(findToken))).every(Boolean));
});
afterEach(() => closeBackend(backend));

const place = (path: string) => backend.services.db.ref(`conversations/${path}`);
const read = async (path: string): Promise<unknown> => (await place(path).get()).val();
const scrollBack = ({ store, sync }: TestPhone) => store.dispatch(sync.loadEarlierConversationMessagesForAlarm(ID));
const say = ({ store, sync }: TestPhone, text: string) =>
  store.dispatch(sync.addMessageToAlarmConversation(ID, { text }));
const chatOf = ({ store }: TestPhone) => makeAlarmConversationSelector()(store.getState(), { alarmId: ID });
/** The answer may be to a question that was asked just before, and the messages come after it. */
const open = async (phone: TestPhone): Promise<void> => {
  await phone.store.dispatch(phone.sync.loadLatestConversationMessagesForAlarm(ID));
  await vi.waitUntil(() => chatOf(phone).loadEarlier !== undefined);
};
const textsOf = (phone: TestPhone) => chatOf(phone).messages.map(({ text }) => text);
const unseenOf = (phone: TestPhone) => chatOf(phone).unseenMessages ?? 0;
const typingFor = ({ store }: TestPhone) => store.getState().conversations.alarms[ID]?.currentlyTypingUsers;
const hearOf = ({ pushes }: TestPhone) => pushes.filter(({ type }) => type === 'newAlarmMessage').length;

test('three people talk: each sees all at once, and is told of what the others write as long as the chat is not open', async () => {
  await Promise.all([anna, ben, cleo].map(open));
  await open(ben);
  const leaveOther = ben.store.dispatch(ben.sync.enterChat('-other'));
  const leave = ben.store.dispatch(ben.sync.enterChat(ID));
  leaveOther();
  const shown = new Set<string>();
  anna.store.subscribeToEach(() => shown.add(textsOf(anna).join()));
  say(anna, 'Rain');
  expect(textsOf(anna)).toEqual(['Rain']);
  await vi.waitFor(() => expect([ben, cleo].map(textsOf)).toEqual([['Rain'], ['Rain']]));
  expect([...shown]).toEqual(['Rain']); // never twice
  say(ben, 'So what');
  await vi.waitFor(() => {
    expect([anna, ben, cleo].map(textsOf)).toEqual(Array(3).fill(['So what', 'Rain']));
    expect([anna, ben, cleo].map(unseenOf)).toEqual([1, 0, 2]);
    expect([anna, ben, cleo].map(hearOf)).toEqual([1, 1, 2]);
  });
  await vi.waitFor(async () =>
    expect(await read(`unseenMessages/${ID}`)).toEqual({ [idOf(anna)]: 1, [idOf(cleo)]: 2 }),
  );

  leave();
  cleo.store.dispatch(cleo.sync.enterChat(ID));
  say(anna, 'Umbrella');
  await vi.waitFor(() => expect([ben, cleo].map(unseenOf)).toEqual([1, 0]));
});

test('an open chat goes on when the backend has ended the sign-in, as for each new browser', async () => {
  await open(ben);
  await backend.services.endSignIns(idOf(ben));
  await vi.waitUntil(() => !ben.sync.isAppDataLoaded());
  await vi.waitUntil(ben.sync.isAppDataLoaded);
  say(anna, 'Rain');
  await vi.waitFor(() => expect(textsOf(ben)).toEqual(['Rain']));
});

test('two messages at the same moment, and all after them, are seen in an open chat', async () => {
  ben.store.dispatch(ben.sync.enterChat(ID));
  const unseen = `unseenMessages/${ID}/${idOf(ben)}`;
  for (const counts of [[1, 2], [1]]) {
    for (const count of counts) backend.database.write(['conversations'], { [unseen]: count }, 'backend');
    await vi.waitFor(async () => expect(await read(unseen)).toBeNull());
  }
});

/** Written long ago, from `first` to `last`. */
const fill = async (first: number, last: number): Promise<string[]> => {
  const ids = Array.from({ length: last - first + 1 }, (_, count) => `-N${first + count}`);
  const toMessage = (id: string) => ({ id, text: id, createdAt: Number(id.slice(2)), userId: idOf(anna) });
  await place(`alarms/${ID}`).update(Object.fromEntries(ids.map((id) => [id, toMessage(id)])));
  return ids.reverse();
};

test('41 messages come in three pages, without one that cannot be read', async () => {
  const shown = (await fill(11, 51)).filter((id) => id !== '-N31');
  await place(`alarms/${ID}/-N31/createdAt`).set('soon');
  const pages = [];
  for (const load of [open, scrollBack, scrollBack]) {
    await load(ben);
    pages.push([textsOf(ben), chatOf(ben).loadEarlier]);
  }
  expect(pages).toEqual([
    [shown.slice(0, 20), true],
    [shown.slice(0, 38), true],
    [shown, false],
  ]);

  shown.unshift(...(await fill(205, 205)), ...(await fill(100, 100))); // late ones: after -N20, and before all others
  await vi.waitFor(() => expect(textsOf(ben)).toEqual(shown));
  await open(ben); // again
  say(anna, 'new');
  await vi.waitFor(() => expect(textsOf(ben)).toEqual(['new', ...shown]));
  expect(chatOf(ben).loadEarlier).toBe(false);
});

test('what came over a dead line takes the place of older messages, also of those that were asked for', async () => {
  await fill(111, 141);
  await open(ben);
  anna.store.dispatch(anna.sync.addMessageToAlarmConversation(ID, { text: 'Hello' }));
  await vi.waitFor(() => expect(unseenOf(ben)).toBe(1));
  ben.setLine(false);
  const page = scrollBack(ben);
  ben.store.dispatch(ben.sync.enterChat(ID))();
  expect(unseenOf(ben)).toBe(0);
  say(anna, 'Are you there?');
  await vi.waitFor(async () => expect(await read(`unseenMessages/${ID}/${idOf(ben)}`)).toBe(2));
  const newest = await fill(142, 281);
  ben.setLine(true);
  await page;
  expect(textsOf(ben)).toEqual(['Are you there?', 'Hello', ...newest.slice(0, 98)]);
  await vi.waitFor(() => expect(unseenOf(ben)).toBe(2)); // the user has not seen the second one
});

test('a message written offline takes its place between newer ones, in a chat that is open and in one opened again', async () => {
  const old = (await fill(11, 41)).slice(0, 20);
  await Promise.all([anna, ben, cleo].map(open));
  await cleo.persistor.written();
  await cleo.close();
  ben.setLine(false);
  say(anna, 'Where are you?');
  await nextMillisecond();
  say(ben, 'Late');
  await nextMillisecond();
  const newer = Array.from({ length: 25 }, (_, count) => `${count} minutes`);
  newer.forEach((text) => say(anna, text));
  await vi.waitFor(async () => expect(await read(`unseenMessages/${ID}/${idOf(ben)}`)).toBe(26));
  expect(textsOf(anna)).not.toContain('Late');
  ben.setLine(true);

  const all = [...newer.toReversed(), 'Late', 'Where are you?', ...old];
  await vi.waitFor(() => expect([anna, ben].map(textsOf)).toEqual([all, all]));
  const again = await openPhone(backend, { ...cleo.storage.texts, uid: idOf(cleo) });
  await again.openHome();
  await vi.waitUntil(() => again.auth.currentUser);
  expect(textsOf(again)).toEqual(old);
  await open(again);
  await vi.waitFor(() => expect(textsOf(again)).toEqual(all));
  expect([anna, ben, again].map((phone) => chatOf(phone).loadEarlier)).toEqual([true, true, true]);
});

test('a line that dies while somebody writes takes the typing mark, and loses no message', async () => {
  await Promise.all([anna, ben].map(open));
  anna.store.dispatch(anna.sync.loadCurrentlyTypingUsers(ID));
  ben.store.dispatch(ben.sync.loadCurrentlyTypingUsers(ID));
  const type = () => ben.store.dispatch(ben.sync.updateUserCurrentlyTyping(ID));
  type();
  say(anna, 'Hello');
  await vi.waitFor(() => expect([textsOf(ben), typingFor(anna)]).toEqual([['Hello'], [idOf(ben)]]));

  ben.setLine(false);
  await vi.waitFor(() => expect(typingFor(anna)).toEqual([]));
  const { setTimeout: wait } = globalThis;
  const hurry = vi.spyOn(globalThis, 'setTimeout');
  hurry.mockImplementation((call, time, ...rest) => wait(call, Number(time) / 100, ...rest));
  const page = scrollBack(ben);
  expect(chatOf(ben).isLoadingEarlier).toBe(true);
  await page;
  hurry.mockRestore();
  expect(chatOf(ben).isLoadingEarlier).toBe(false);

  say(ben, 'Late');
  expect(textsOf(ben)).toEqual(['Late', 'Hello']);
  say(anna, 'Where are you?');
  ben.setLine(true);
  const all = ['Hello', 'Late', 'Where are you?'];
  await vi.waitFor(() => expect([anna, ben].map((phone) => textsOf(phone).toSorted())).toEqual([all, all]));

  await vi.waitFor(() => expect(typingFor(ben)).toEqual([]));
  type();
  await vi.waitFor(() => expect(typingFor(anna)).toEqual([idOf(ben)]));
  ben.store.dispatch(ben.sync.resetUserCurrentlyTyping(ID));
  await vi.waitFor(() => expect(typingFor(anna)).toEqual([]));
});

/** Ben's phone, closed and opened again. */
const openAgain = async ({ backend: there }: Awaited<ReturnType<typeof openBadLine>>): Promise<TestPhone> => {
  await ben.persistor.written();
  await ben.close();
  return openPhone(there, { ...ben.storage.texts, uid: idOf(ben) });
};

test('a message leaves a line that has died without a word within a minute, though its writer types on', async () => {
  const line = await openBadLine(backend);
  const again = await openAgain(line);
  const slowDown = hurryTime();
  (await import('../../cloud/keepTrying')).keepTrying(again.database);
  await again.openHome();
  again.store.dispatch(again.sync.loadCurrentlyTypingUsers(ID));
  await again.sync.waitForAnswer();
  line.forgetLines();
  say(again, 'Hello');
  for (let mark = 0; mark < 6; mark += 1) {
    again.store.dispatch(again.sync.updateUserCurrentlyTyping(ID));
    await waitForTime(5000);
    again.store.dispatch(again.sync.resetUserCurrentlyTyping(ID));
    await waitForTime(5000);
  }
  slowDown();
  expect(again.store.getState().pendingActions.softPendingActions).toEqual([]);
});

test('a chat that was read over a dead line counts as read once there is a new one', async () => {
  const line = await openBadLine(backend);
  const again = await openAgain(line);
  await again.openHome();
  say(anna, 'Hello');
  await vi.waitFor(() => expect(unseenOf(again)).toBe(1));
  line.forgetLines();
  again.store.dispatch(again.sync.enterChat(ID))();
  again.setLine(false);
  again.setLine(true);
  await vi.waitFor(async () => expect(await read(`unseenMessages/${ID}/${idOf(ben)}`)).toBeNull());
  await vi.waitFor(() => expect(unseenOf(again)).toBe(0));
});

test('an app killed while typing leaves no mark, and its message arrives once when it is opened again', async () => {
  await open(anna);
  anna.store.dispatch(anna.sync.loadCurrentlyTypingUsers(ID));
  ben.store.dispatch(ben.sync.updateUserCurrentlyTyping(ID));
  await vi.waitFor(() => expect(typingFor(anna)).toEqual([idOf(ben)]));
  ben.setLine(false);
  say(ben, 'Coming');
  await ben.persistor.written();
  await ben.close();
  await vi.waitFor(() => expect(typingFor(anna)).toEqual([]));

  const again = await openPhone(backend, { ...ben.storage.texts, uid: idOf(ben) });
  expect(textsOf(again)).toEqual(['Coming']);
  await again.openHome();
  await vi.waitFor(() => expect(textsOf(anna)).toEqual(['Coming']));
  await vi.waitUntil(() => again.store.getState().pendingActions.softPendingActions.length === 0);
  expect(textsOf(again)).toEqual(['Coming']);
});

test('a message that the backend refuses leaves the chat, and its writer reads of it', async () => {
  await open(ben);
  await backend.services.db.ref(`alarms/${ID}/isDeleted`).set(true);
  say(ben, 'Too late');
  expect(textsOf(ben)).toEqual(['Too late']);
  await vi.waitFor(() => expect(ben.alerts).toContain("Can't Send Message"));
  await vi.waitFor(() => expect(textsOf(ben)).toEqual([]));
  expect(await read(`alarms/${ID}`)).toBeNull();
});
