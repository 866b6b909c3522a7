import { spawn } from 'node:child_process';
import * as fs from 'node:fs';
import { createServer } from 'node:net';
import * as path from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { bundleFunctions } from './bundle.ts';
import { operations } from './handlers/table.ts';

const ROOT = path.join(import.meta.dirname, '..');
const folder = path.join(ROOT, 'dist/functions-test'); // finds its packages from here

beforeAll(() => bundleFunctions(folder));

afterAll(() => fs.rmSync(folder, { recursive: true }));

async function findPort(): Promise<number> {
  const server = createServer();
  await new Promise<void>((done) => server.listen(0, done));
  const address = server.address();
  await new Promise((done) => server.close(done));
  return typeof address === 'object' && address ? address.port : 0;
}

/** As a deployment does it: with the command of the official package, which loads the folder and serves the list. */
async function listFunctions(config: object): Promise<string> {
  const port = await findPort();
  const env = {
    ...process.env,
    FUNCTIONS_CONTROL_API: 'true',
    PORT: String(port),
    FIREBASE_CONFIG: JSON.stringify(config),
  };
  const command = path.join(ROOT, 'node_modules/firebase-functions/lib/bin/firebase-functions.js');
  const child = spawn(process.execPath, [command], { cwd: folder, env, stdio: 'ignore' });
  try {
    const answer = await vi.waitFor(() => fetch(`http://localhost:${port}/__/functions.yaml`), 30_000);
    return await answer.text();
  } finally {
    child.kill();
  }
}

const config = {
  databaseURL: 'https://quorel-1-default-rtdb.europe-west1.firebasedatabase.app',
  storageBucket: 'quorel-1.firebasestorage.app',
};

test('a deployment finds every function, with all that it needs in the project', async () => {
  const { endpoints, requiredRoles, requiredAPIs } = JSON.parse(await listFunctions(config));
  const secretEnvironmentVariables = [{ key: 'QUOREL_CIPHER_KEY' }, { key: 'QUOREL_APP_SECRET' }];
  const callable = { callableTrigger: {}, secretEnvironmentVariables, maxInstances: 10 };
  const { answerTask, openLink, tellOfPicture, storeThumbnail, removeDeletedAlarms, ...callables } = endpoints;
  expect(callables).toEqual(
    Object.fromEntries(Object.keys(operations).map((name) => [`${name}Https`, expect.objectContaining(callable)])),
  );
  expect({ answerTask, openLink, tellOfPicture, storeThumbnail, removeDeletedAlarms }).toMatchObject({
    openLink: { httpsTrigger: {} },
    answerTask: {
      secretEnvironmentVariables,
      maxInstances: 10,
      eventTrigger: {
        eventFilters: { instance: 'quorel-1-default-rtdb' }, // which tells the region
        eventFilterPathPatterns: { ref: 'tasks/{location}/{taskId}' },
      },
    },
    tellOfPicture: {
      eventTrigger: {
        eventFilters: { instance: 'quorel-1-default-rtdb' },
        eventFilterPathPatterns: { ref: 'userInfos/{uid}/images' },
        retry: true,
      },
    },
    storeThumbnail: { eventTrigger: { eventFilters: { bucket: config.storageBucket } }, availableMemoryMb: 1024 },
    removeDeletedAlarms: { scheduleTrigger: { schedule: 'every day 03:00' }, timeoutSeconds: 1800 },
  });
  expect(requiredRoles).toEqual([
    'roles/firebase.sdkAdminServiceAgent',
    'roles/iam.serviceAccountTokenCreator',
    'roles/eventarc.eventReceiver',
    'roles/run.invoker',
  ]);
  expect(requiredAPIs).toContainEqual(expect.objectContaining({ api: 'iamcredentials.googleapis.com' }));
});

test('a deployment names what the project still lacks', async () => {
  const said = await Promise.all(
    Object.keys(config).map((setting) => listFunctions({ ...config, [setting]: undefined })),
  );
  expect(said).toEqual([
    expect.stringContaining('This project has no Realtime Database: there is no "databaseURL"'),
    expect.stringContaining('This project has no Storage: there is no "storageBucket"'),
  ]);
});

test('the project installs the packages that were tested', () => {
  const read = (file: string) => JSON.parse(fs.readFileSync(file, 'utf8'));
  const { packages } = read(path.join(folder, 'package-lock.json'));
  const tested = read(path.join(ROOT, 'package-lock.json')).packages;
  const { '': own, ...others } = packages;
  expect(own.dependencies).toEqual(read(path.join(folder, 'package.json')).dependencies);
  expect(Object.keys(others)).toContain('node_modules/@google-cloud/storage');
  expect(Object.keys(others)).not.toContain('node_modules/react');
  for (const [name, entry] of Object.entries(others)) {
    expect(entry).toMatchObject({ version: tested[name].version, integrity: tested[name].integrity });
    expect(entry).not.toHaveProperty('resolved');
  }
});
