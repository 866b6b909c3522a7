import { isRelease, isSupported, newsBetween, releases } from '../releases.ts';
import { accountPath } from './account/accounts.ts';
import { failure, success, type Operation } from './operation.ts';
import { read } from './read.ts';

const unknownRelease = () => failure('UNKNOWN_BUILD', 'unknownRelease');

export const isUserRunningMinimumVersion: Operation = {
  openToAll: true,
  async run({ version }) {
    return isRelease(version) ? success({ userIsRunningMinimumVersion: isSupported(version) }) : unknownRelease();
  },
};

/** What is new since the release that this user ran before. Nothing is new to somebody who has just begun. */
export const getWhatsNewBetweenReleases: Operation = {
  async run({ currentRelease }, { uid }, { db }) {
    if (!isRelease(currentRelease)) return unknownRelease();
    const path = `${accountPath(uid)}/release`;
    const before = await read(db, path);
    if (before !== currentRelease) await db.ref(path).set(currentRelease);
    const news = isRelease(before) ? newsBetween(before, currentRelease) : [];
    return success(undefined, { whatsNewArrStr: JSON.stringify(news), latestRelease: releases[0]?.version });
  },
};

/** By version. */
export const getReleaseNotesWithDate: Operation = {
  openToAll: true,
  run: async () =>
    success(undefined, Object.fromEntries(releases.map(({ version, notes, date }) => [version, { notes, date }]))),
};
