import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { addTranslation } from '../../../src/core/I18n.ts';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../../../src/model/testing/alarms.ts';
import { startServer } from '../../server.ts';
import { openClient } from '../../tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-export-'));
const server = await startServer({ folder, port: 0 });
const anna = openClient(server);
const annaId = await anna.signUp();
const mail = vi.spyOn(server.services, 'mail');

afterAll(async () => {
  await anna.close();
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const stored = (id: string, changes: Partial<Alarm>) => ({
  [`alarms/${id}`]: JSON.parse(JSON.stringify(createAlarmObject(createTestAlarm({ id, ...changes })))),
});
const others = { creator: 'ben', creatorName: 'Ben' };
const [me, cleo] = [
  createTestParticipant(annaId, { name: 'Anna', order: 2 }),
  createTestParticipant('cleo', { order: 1 }),
];
const values = {
  ...stored('own', { creator: annaId, backupContacts: [cleo], notes: '<p>With <b>water</b></p>' }),
  ...stored('off', { creator: annaId, name: 'Gym', status: false, repeatType: '', repeat: '' }),
  ...stored('shared', { ...others, name: 'Dinner', backupContacts: [cleo, me] }),
  ...stored('buddy', { creator: annaId, name: 'Homework', type: 'Recipient', recipient: cleo }),
  ...stored('party', { ...others, name: 'Party', type: 'Group', backupContacts: [me, cleo] }),
  ...stored('late', {
    ...others,
    name: 'Night',
    date: Date.parse('2026-06-01T23:45+02:00'),
    repeatType: 'daysOfWeek',
    repeat: 'every_mon',
    backupContacts: [cleo, me],
  }),
  ...stored('blocked', { ...others, name: 'Nuisance', backupContacts: [{ ...me, blocked: true }] }),
  ...stored('foreign', { ...others, name: 'Secret' }),
  [`userInfos/${annaId}`]: {
    alarms: { own: 1, off: 1, buddy: 1 },
    backupForAlarms: { shared: 1, late: 1, blocked: 1, foreign: 1, party: 1 },
  },
  'userInfos/ben': { alarms: { shared: 1, blocked: 1, foreign: 1, party: 1 } },
};

beforeEach(() => {
  server.database.write([], { ...values, exportsOf: null }, 'backend');
  mail.mockClear();
});

const send = (email: unknown = ' anna@example.com ') => anna.call('sendAccountBackup', { uid: 'ben', email });
const readNotices = () => anna.read(`userInfos/${annaId}/alerts`);

test('the file holds the alarms of whoever asks, at their times, whatever the request says, and leaves a notice', async () => {
  expect(await send()).toMatchObject({ status: 'success' });
  const [{ to, file } = { to: '', file: undefined }] = mail.mock.calls[0] ?? [];
  expect(to).toBe('anna@example.com');
  const [day, daily] = ['Date: 2026-06-01', 'Repeat: Every day'];
  expect(file?.text.split('\n\n').toSorted()).toEqual([
    `Dinner\n${day} 08:30 (Europe/Berlin)\n${daily}\nCreator: Ben\nBackups: Cleo, Anna`,
    `Disabled alarm Gym\n${day} 08:00 (Europe/Berlin)\nRepeat: Once only`,
    `Homework\n${day} 08:00 (Europe/Berlin)\nTime for Buddy: 2026-06-01 07:45\n${daily}\nRecipient: Cleo`,
    `Medicine\n${day} 08:00 (Europe/Berlin)\n${daily}\nBackups: Cleo\nNotes: \nWith water`,
    `Night\nDate: 2026-06-02 00:15 (Europe/Berlin)\nRepeat: Every Tuesday\nCreator: Ben\nBackups: Cleo, Anna`,
    `Party\n${day} 08:00 (Europe/Berlin)\n${daily}\nCreator: Ben\nParticipants: Cleo, Anna`,
  ]);
  expect(Object.values(Object(await readNotices()))).toEqual([
    JSON.stringify({ type: 'sentAccountBackup', data: { email: 'anna@example.com' } }),
  ]);
});

test('mail and file are in the language of the app that asks', async () => {
  addTranslation('xa', {
    accountDataMailSubject: 'Deine Wecker',
    date: 'Datum',
    repeat: 'Wie oft',
    onceOnly: 'Einmal',
  });
  await anna.call('sendAccountBackup', { email: 'anna@example.com', locale: 'xa' });
  const [{ subject, file } = { subject: '', file: undefined }] = mail.mock.calls[0] ?? [];
  expect(subject).toBe('Deine Wecker');
  expect(file?.text).toMatch(/\nDatum: 2026-06-01 08:00 \(Europe\/Berlin\)\nWie oft: Einmal\n/);
});

test.each(['', null, 'anna@', 'anna@example.com, ben@example.com', 'anna@example.com\nBcc: ben@example.com'])(
  'nothing is sent to "%s"',
  async (email) => {
    expect(await send(email)).toMatchObject({ status: 'failure', error: 'Email address is not valid.' });
    expect(mail).not.toHaveBeenCalled();
  },
);

test('a mail that no provider takes is no success, and there is an end to them for each day', async () => {
  mail.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('The line is down'));
  const refused = { status: 'failure', error: 'The mail could not be sent.' };
  expect([await send(), await send()]).toMatchObject([refused, refused]);
  expect(await readNotices()).toBeNull();
  for (let sent = 2; sent < 10; sent += 1) await send();
  expect(await send()).toMatchObject({ status: 'failure' });
  expect(mail).toHaveBeenCalledTimes(10);
});
