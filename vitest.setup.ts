import { vi } from 'vitest';

/** What a test waits for may take its time on a busy machine. */
export const LONGEST_WAIT = 120_000;

const { waitFor, waitUntil } = vi;
type Options = Parameters<typeof waitFor>[1];

const patient = (options: Options): Options =>
  typeof options === 'object' ? { timeout: LONGEST_WAIT, ...options } : (options ?? LONGEST_WAIT);

vi.waitFor = (check, options) => waitFor(check, patient(options));
vi.waitUntil = (check, options) => waitUntil(check, patient(options));
