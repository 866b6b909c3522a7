import { expect, type Frame } from '@playwright/test';
import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { loadSecrets } from '../backend/signIn/secrets.ts';
import { openClient } from '../backend/tests/client.ts';
import { MSEC_IN_DAY } from '../src/core/constants/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../src/model/testing/alarms.ts';
import { createFirebaseObjectForAddAlarm } from '../src/model/writes/addAlarm.ts';
import { alarmIn, openApp, openPhones, test } from './house.ts';

/** A backend in a process of its own, so that it can be killed. */
async function start(folder: string, port: number): Promise<{ port: number; backend: ChildProcess }> {
  const env = { ...process.env, QUOREL_DATA: folder, PORT: String(port), BUILD: process.env.BUILD ?? 'dist/web' };
  const backend = spawn(process.execPath, ['backend/main.ts'], { env, stdio: ['ignore', 'pipe', 'inherit'] });
  process.once('exit', () => backend.kill('SIGKILL')); // also after a failure
  const [greeting] = await once(backend.stdout, 'data');
  return { port: Number(/:(\d+)/.exec(String(greeting))?.[1]), backend };
}

async function signUp(phone: Frame, name: string): Promise<Frame> {
  const app = await openApp(phone);
  for (const button of ['Later', 'Continue']) await app.getByRole('button', { name: button, exact: true }).click();
  await app.getByPlaceholder('Enter your name').fill(name);
  for (const button of ['Save', 'Skip']) await app.getByRole('button', { name: button, exact: true }).click();
  await expect(app.getByRole('tab', { name: 'Alarms' })).toBeVisible();
  return app;
}

const idsOf = (phone: Frame) =>
  phone.evaluate(async () => {
    const settings = await (await fetch('/phone/settings')).json();
    return { uid: localStorage.getItem('uid') ?? '', deviceUid: String(settings.phone.deviceId) };
  });

test('two new phones: one writes to the other, whose app is closed, and both survive a killed backend', async ({
  page,
}) => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-'));
  const { port, backend } = await start(folder, 0);
  const [dora, gina] = await openPhones(page, { port }, 'dora', 'gina');
  const [appOfDora, appOfGina] = [await signUp(dora, 'Dora'), await signUp(gina, 'Gina')];
  const sender = await idsOf(dora);
  const receiver = await idsOf(gina);
  const client = openClient({ port, secrets: loadSecrets(folder) }, { deviceUid: sender.deviceUid });
  await client.signIn(sender.uid);
  const backupContacts = [createTestParticipant(receiver.uid)]; // only people who share something hear of each other
  const date = Date.now() + MSEC_IN_DAY;
  /** It shows in apps that are signed in, and in no others. */
  const share = async (name: string, apps: Frame[]): Promise<void> => {
    const alarm = createTestAlarm({ id: name, name, date, firstAlarmDate: date, creator: sender.uid, backupContacts });
    await client.update(createFirebaseObjectForAddAlarm(alarm).own);
    for (const app of apps) await expect(alarmIn(app, name)).toBeVisible();
  };
  await share('Tea', [appOfDora, appOfGina]);
  const tell = async (alarmName: string): Promise<string> => {
    const userInfo = { type: 'participantAlarmDisabled', alarmId: 'Tea', alarmName, alarmCreatorName: 'Dora' };
    const notification = { notificationKey: 'ParticipantAlarmDisabled', userInfo, category: '' };
    return (await client.call('sendPushNotification', { uid: receiver.uid, notification })).status;
  };

  await expect.poll(() => tell('Tea')).toBe('success'); // once the app has said where its pushes go
  await expect(appOfGina.getByText('Dora disabled "Tea".')).toBeVisible();
  await gina.evaluate(() => window.phone.set({ permissions: { POST_NOTIFICATIONS: 'granted' } }));
  await gina.evaluate(() => window.phone.app.close());
  expect(await tell('Walk')).toBe('success');
  await expect(gina.getByText('Dora disabled "Walk".')).toBeVisible();
  await expect.poll(() => gina.evaluate(() => window.phone.app.state())).toBe('closed'); // its task is done

  const apps = [appOfDora, await openApp(gina)];
  await share('Lunch', apps);
  backend.kill('SIGKILL');
  await once(backend, 'exit');
  const restarted = await start(folder, port);
  await share('Dinner', apps);

  await client.close();
  restarted.backend.kill();
  await once(restarted.backend, 'exit');
  fs.rmSync(folder, { recursive: true });
  const empty = await start(folder, port);
  await dora.waitForFunction(() => localStorage.getItem('uid') === null); // it is a new phone there, without a reload

  empty.backend.kill();
  await once(empty.backend, 'exit');
  fs.rmSync(folder, { recursive: true });
});
