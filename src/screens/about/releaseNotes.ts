import rcompare from 'semver/functions/rcompare';
import valid from 'semver/functions/valid';
import { hasForm, isListOf, isNullable, isText } from '../../core/guards';

const areNotes = hasForm({ notes: isListOf(isText), date: isNullable(isText) });

export type ReleaseNotes = { version: string; notes: string[]; date?: string | null };

/** The newest first. What is no release, such as the reply's status, is left out. */
export const readReleaseNotes = (reply: Record<string, unknown>): ReleaseNotes[] =>
  Object.entries(reply)
    .flatMap(([version, release]) => (valid(version) && areNotes(release) ? [{ version, ...release }] : []))
    .sort((a, b) => rcompare(a.version, b.version));
