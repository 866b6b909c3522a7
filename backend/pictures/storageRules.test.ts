import * as fs from 'node:fs';
import { expect, test } from 'vitest';

type Judge = (request: object, resource: object | null, owner: string, file: string) => boolean;

/** The rules of a real project as JavaScript, from which their expressions differ by `matches` alone: it wants the whole text. */
const rules = fs
  .readFileSync('storage.rules', 'utf8')
  .replaceAll(/([\w.]+)\.matches\('(.+?)'\)/g, (_, text, pattern) => `RegExp('^(${pattern})$').test(${text})`);
const functions = [...rules.matchAll(/function \w+\([^}]+}/g)].join('\n');
const judges = Object.fromEntries(
  [...rules.matchAll(/allow (\w+): if ([^;]+);/g)].map(([, action, expression]) => [
    action,
    new Function('request', 'resource', 'owner', 'file', `${functions}\nreturn ${expression};`) as Judge,
  ]),
);

const PHOTO = 'alarmPhotoFullImage-1.jpg';
const AVATAR = 'avatarFullImage.jpg';

/** `by`: whom the new picture names. `before`: who has uploaded the one that is there. */
test.each([
  { what: 'replaces the own picture', action: 'update', owner: 'anna', file: AVATAR, before: 'anna', may: true },
  { what: "replaces somebody else's", action: 'update', owner: 'ben', file: AVATAR, before: 'ben', may: false },
  { what: 'adds a photo', action: 'create', owner: '-tea', file: PHOTO, may: true },
  { what: 'adds a photo in the name of another', action: 'create', owner: '-tea', file: PHOTO, by: 'ben', may: false },
  { what: 'uploads the same photo again', action: 'update', owner: '-tea', file: PHOTO, before: 'anna', may: true },
  { what: "replaces another's photo", action: 'update', owner: '-tea', file: PHOTO, before: 'ben', may: false },
  { what: 'removes the own photo', action: 'delete', owner: '-tea', file: PHOTO, before: 'anna', may: true },
  { what: "removes another's photo", action: 'delete', owner: '-tea', file: PHOTO, before: 'ben', may: false },
  { what: "replaces a group's picture", action: 'update', owner: '-us', file: AVATAR, before: 'ben', may: true },
  { what: 'adds a page', action: 'create', owner: 'anna', file: AVATAR, contentType: 'text/html', may: false },
])('in a real project, anna $what: $may', ({ action, owner, file, by = 'anna', before, contentType, may }) => {
  const sent = { size: 9, contentType: contentType ?? 'image/jpeg', metadata: { uploadedBy: by } };
  const judge = (auth: object | null) =>
    judges[action]?.({ auth, resource: sent }, before ? { metadata: { uploadedBy: before } } : null, owner, file);
  expect([judge({ uid: 'anna' }), judge(null)]).toEqual([may, false]);
});
