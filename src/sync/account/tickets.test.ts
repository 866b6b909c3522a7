import * as fs from 'node:fs';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { TICKET_TYPES } from '../../core/constants/account';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

const { GENERAL_FEEDBACK, PROBLEM_REPORT, ACCOUNT_DELETION } = TICKET_TYPES;

let backend: TestBackend;
let anna: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
});
afterAll(() => closeBackend(backend));

const file = (...ticket: Parameters<TestPhone['sync']['createSupportTicket']>) =>
  anna.store.dispatch(anna.sync.createSupportTicket(...ticket));

const readStored = async () => Object.values<object>((await backend.services.db.ref('tickets').get()).val() ?? {});
const readMails = () =>
  fs.readdirSync(`${backend.folder}/mails`).map((name) => fs.readFileSync(`${backend.folder}/mails/${name}`, 'utf8'));

test('a ticket is stored and mailed, and its sender gets a notice', async () => {
  await file(PROBLEM_REPORT, ' anna@example.com ', 'It did not ring.', '{"alarm":{}}');

  const [ticket] = await readStored();
  const told = { uid: idOf(anna), username: 'Anna', type: PROBLEM_REPORT, extras: '{"alarm":{}}' };
  expect(ticket).toMatchObject({ ...told, feedback: 'It did not ring.', email: 'anna@example.com' });
  const [mail = ''] = readMails();
  expect(mail).toMatch(/^To: help@quorel.example\nReply-To: anna@example.com\nSubject: Ticket #1: Problem report\n/);
  expect(mail).toContain('It did not ring.');
  // It signs her in.
  expect(JSON.stringify(ticket) + mail).not.toContain(anna.GlobalConfig.deviceUid);
  await vi.waitFor(() => expect(anna.store.getState().userInfo.systemAlerts).toHaveLength(1));
  expect(anna.store.getState().userInfo.systemAlerts[0]?.message).toContain('#1');
});

test.each(['', 'anna@', 'anna@example.com\nBcc: ben@example.com', 'anna@example.com, ben@example.com'])(
  'a ticket from "%s" is taken without the address',
  async (address) => {
    await file(GENERAL_FEEDBACK, address, 'Nice');

    expect((await readStored()).at(-1)).not.toHaveProperty('email');
    expect(readMails().join()).not.toContain('ben@example.com');
  },
);

test.each([
  ['refuses', () => Promise.reject(new Error('There is no provider'))],
  ['never answers', () => new Promise<boolean>(() => {})],
])('where the provider of mails %s, a ticket is taken all the same', async (_what, mail) => {
  vi.spyOn(backend.services, 'mail').mockImplementationOnce(mail);
  const before = await readStored();

  await file(GENERAL_FEEDBACK, 'anna@example.com', 'Nice');

  expect(await readStored()).toHaveLength(before.length + 1);
});

test('past the daily limit feedback is refused, and nobody is kept from leaving', async () => {
  await backend.services.db.ref(`ticketsOf/${idOf(anna)}`).set(Array(20).fill(Date.now()));
  const before = await readStored();

  await expect(file(GENERAL_FEEDBACK, 'anna@example.com', 'Once more')).rejects.toMatchObject({
    error: 'That is all for today. Please try again tomorrow.',
  });
  await file(ACCOUNT_DELETION, '', '');

  expect(await readStored()).toEqual(before);
});
