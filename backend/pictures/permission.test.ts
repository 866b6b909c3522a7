import { expect, test } from 'vitest';
import { mayChange } from './permission.ts';

const root = {
  users: { anna: { name: 'Anna' }, ben: { name: 'Ben' } },
  userInfos: { anna: { groups: { '-family': { id: '-family' }, ben: { id: 'ben' }, '-run': { id: '-run' } } } },
  alarms: { '-tea': { creator: 'anna' }, '-run': { creator: 'ben' }, '-friends': { creator: 'anna' } },
};

test.each([
  ['own picture', 'images/anna/avatarFullImage.jpg', undefined, true],
  ["another user's picture, whose id a group of hers has", 'images/ben/avatarFullImage.jpg', undefined, false],
  ["another user's folder", 'images/ben/alarmPhotoFullImage.jpg', undefined, false],
  ["a member's group", 'images/-family/avatarFullImage.jpg', 'ben', true],
  ['another group, whose id an alarm of hers has', 'images/-friends/avatarFullImage.jpg', undefined, false],
  ['own alarm', 'images/-tea/alarmPhotoFullImage.jpg', 'ben', true],
  ["another's alarm, whose id a group of hers has", 'images/-run/alarmPhotoFullImage.jpg', undefined, false],
  ['an alarm that is not saved yet', 'images/-new/alarmPhotoFullImage-1.jpg', undefined, true],
  ['the same, its photo by somebody else', 'images/-new/alarmPhotoFullImage.jpg', 'ben', false],
  ['another folder', 'anna/avatarFullImage.jpg', undefined, false],
  ['a folder inside', 'images/anna/more/avatarFullImage.jpg', undefined, false],
])('anna and %s', (_, name, uploader, allowed) => expect(mayChange(root, 'anna', name, uploader)).toBe(allowed));
