import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type BackendServer } from '../../server.ts';
import { openClient, type Client } from '../../tests/client.ts';
import { createShortLink } from './shortLinks.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-links-'));
let server: BackendServer;
let anna: Client;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 });
  anna = openClient(server);
  await anna.signUp();
});
afterAll(async () => {
  await anna.close();
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const WEBSITE = 'https://quorel.example';
const ask = (changes: object = {}) => ({
  link: `${WEBSITE}?command=subscribeToAlarm&alarmId=a`,
  domainUriPrefix: `http://localhost:${server.port}/link`,
  android: { fallbackUrl: `${WEBSITE}/android` },
  ios: { fallbackUrl: `${WEBSITE}/ios` },
  otherPlatform: { fallbackUrl: `${WEBSITE}/?a=1&b=2` },
  social: { title: '"Tea" <script>', descriptionText: 'At five', imageUrl: '' },
  ...changes,
});

test('a short link stands for the long one, and leads each browser to the page for its system', async () => {
  const { shortLink = '' } = (await anna.call('createShortLink', ask())).result ?? {};
  const find = async (link: string) => (await anna.call('getFullLink', { shortLink: link })).result?.link;
  expect(await find(shortLink)).toBe(ask().link);
  const id = shortLink.split('/').at(-1);
  expect(await find(`https://elsewhere.example/link/${id}`)).toBeNull();
  expect(await find(`${shortLink}/../../accounts`)).toBeNull();

  const open = (userAgent: string) => fetch(shortLink, { headers: { 'user-agent': userAgent } });
  const findTarget = async (userAgent: string) => /0; url=([^"]+)/.exec(await (await open(userAgent)).text())?.[1];
  expect(await findTarget('Mozilla/5.0 (Linux; Android 16; Pixel 10)')).toBe(`${WEBSITE}/android`);
  expect(await findTarget('Mozilla/5.0 (iPhone; CPU iPhone OS 19_0 like Mac OS X)')).toBe(`${WEBSITE}/ios`);
  expect(await findTarget('Mozilla/5.0 (X11; Linux x86_64)')).toBe(`${WEBSITE}/?a=1&#38;b=2`);
  const page = await (await open('Messenger')).text();
  expect(page).toContain('<meta property="og:title" content="&#34;Tea&#34; &#60;script&#62;">');
  expect(page).not.toMatch(/<script>|og:image/);
  expect((await fetch(`${shortLink}x`)).status).toBe(404);
});

test.each([
  ['an address that runs a script', { otherPlatform: { fallbackUrl: 'javascript:alert(1)' } }, '30'],
  ['no domain', { domainUriPrefix: '' }, '30'],
  ['a page elsewhere', { android: { fallbackUrl: 'https://quorel.example.evil/android' } }, '31'],
  ['a link elsewhere', { link: 'https://evil.example' }, '31'],
])('no short link is made for %s', async (_, changes, errorCode) => {
  const caller = { uid: 'anna', deviceUid: 'device', address: null, locale: 'en' };
  const services = { ...server.services, website: WEBSITE };
  expect(await createShortLink.run(ask(), caller, services)).toMatchObject({ status: 'success' });
  expect(await createShortLink.run(ask(changes), caller, services)).toMatchObject({ status: 'failure', errorCode });
});
