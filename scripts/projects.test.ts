import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';

/** What a new build of the apps starts from, made in a copy. */
const copy = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-'));
const read = (file: string) => fs.readFileSync(path.join(copy, file), 'utf8');

beforeAll(() => {
  for (const name of ['app.json', 'app.config.ts', 'package.json', 'src/i18n', 'src/platform', 'src/core'])
    fs.cpSync(name, path.join(copy, name), { recursive: true });
  fs.symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'));
  const ids = '"mobilesdk_app_id": "1:1:android:1", "android_client_info": { "package_name": "app.quorel" }';
  fs.writeFileSync(path.join(copy, 'google-services.json'), `{ "client": [{ "client_info": { ${ids} } }] }`);
  fs.writeFileSync(path.join(copy, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1' };
  const { status, stderr } = spawnSync('expo', ['prebuild', '--no-install'], { cwd: copy, env });
  if (status !== 0) throw new Error(String(stderr));
});
afterAll(() => fs.rmSync(copy, { recursive: true }));

test('Android lets the app do what it asks for, and no more', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const declared = [...manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"([^>]*)/g)];
  const isRemoved = ([, , rest = '']: string[]) => rest.includes('tools:node="remove"');
  expect(declared.filter((entry) => !isRemoved(entry)).map(([, name]) => name)).toEqual([
    'ACCESS_NOTIFICATION_POLICY',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_CALENDAR',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'READ_MEDIA_AUDIO',
    'REQUEST_IGNORE_BATTERY_OPTIMIZATIONS',
    'SCHEDULE_EXACT_ALARM',
    'SYSTEM_ALERT_WINDOW',
    'USE_EXACT_ALARM',
    'USE_FULL_SCREEN_INTENT',
    'VIBRATE',
    'WRITE_CALENDAR',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  expect(declared.filter(isRemoved).map(([, name]) => name)).toEqual(['RECORD_AUDIO', 'WRITE_CONTACTS']);
});

test('nothing of the template is seen while the app starts', () => {
  const styles = read('android/app/src/main/res/values/styles.xml');
  expect(/<style name="Theme.App.SplashScreen"[^]*?<\/style>/.exec(styles)?.[0]).not.toContain('@drawable');
});

test("the app's data stay on the phone that they belong to", () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  expect(manifest).toContain('android:allowBackup="false"');
  const rules = /android:dataExtractionRules="@xml\/(\w+)"/.exec(manifest)?.[1];
  const left = [...read(`android/app/src/main/res/xml/${rules}.xml`).matchAll(/<exclude domain="(\w+)"/g)];
  const kinds = ['root', 'file', 'database', 'sharedpref'];
  expect(left.map(([, domain]) => domain)).toEqual([...kinds, ...kinds.map((kind) => `device_${kind}`), 'external']);
});

test('an iPhone asks only for what the app uses, in its own language, and lets it run in the background', () => {
  const list = read('ios/Quorel/Info.plist');
  const asked = [...list.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>(.+)</g)];
  const names = ['CalendarsFullAccess', 'Calendars', 'Camera', 'Contacts', 'PhotoLibrary'];
  expect(asked.map(([, name]) => name)).toEqual(names.map((name) => `NS${name}UsageDescription`));
  expect(asked.map(([, , text]) => text).join()).not.toContain('PRODUCT_NAME');
  expect(read('ios/Quorel/Supporting/ja.lproj/InfoPlist.strings')).toMatch(/"NSCameraUsageDescription" = "プロ.+";/);
  const modes = /<key>UIBackgroundModes<\/key>\s*<array>([^]*?)<\/array>/.exec(list)?.[1];
  expect(modes?.match(/[\w-]+(?=<\/string>)/g)).toEqual(['audio', 'fetch', 'remote-notification', 'processing']);
});
