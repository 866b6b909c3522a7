import lt from 'semver/functions/lt.js';
import valid from 'semver/functions/valid.js';
import { GlobalConfig } from './GlobalConfig.ts';

/** Whether there is something to update to. */
export const isNewerRelease = (release = ''): boolean => valid(release) !== null && lt(GlobalConfig.release, release);
