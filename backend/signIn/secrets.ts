/** The backend's secrets. Those that the environment does not give are made at the first start and kept. */
import { randomBytes } from 'node:crypto';
import * as path from 'node:path';
import { DamagedFile, readJson, writeJson } from '../files.ts';
import { isBranch } from '../database/tree.ts';

export interface Secrets {
  /** Signs the sign-in tokens. Never leaves the backend. */
  signingKey: string;
  /** Every copy of the app holds these two: they tell a build, never a person. */
  cipherKey: string;
  appSecret: string;
}

// The app's secret is a text of 50 characters.
const make = (): Secrets => ({
  signingKey: randomBytes(32).toString('hex'),
  cipherKey: randomBytes(16).toString('hex'),
  appSecret: randomBytes(25).toString('hex'),
});

const ADVICE = 'Remove it: new secrets are made, and all phones sign in anew.';

function read(file: string): Partial<Secrets> {
  const kept = readJson<unknown>(file, {}, ADVICE);
  if (!isBranch(kept)) throw new DamagedFile(file, ADVICE);
  return Object.fromEntries(Object.entries(kept).filter(([, value]) => typeof value === 'string'));
}

export function loadSecrets(folder: string, given: Partial<Secrets> = {}): Secrets {
  const file = path.join(folder, 'secrets.json');
  const kept = read(file);
  const secrets = { ...make(), ...kept };
  if (Object.keys(kept).length < Object.keys(secrets).length) writeJson(file, secrets);
  return { ...secrets, ...given };
}
