import { expect, test } from 'vitest';
import { alarmPath, contactPath, participantFieldPath, taskPath } from './paths.ts';

test('every part of a path is a single key', () => {
  expect(participantFieldPath({ alarmId: '-N_1', kind: 'group', groupId: 'g', uid: 'u' }, 'order')).toBe(
    'alarms/-N_1/backups/group/g/members/u/order',
  );
  for (const id of ['', 'a/b', 'a.b', 'a#b', 'a$b', 'a[b', 'a]b', 'a\ud800', 'hasOwnProperty', '€'.repeat(70)]) {
    expect(() => alarmPath(id)).toThrow(/Not a key/);
    expect(() => contactPath('u', id)).toThrow(/Not a key/);
    expect(() => taskPath(id, 't')).toThrow(/Not a key/);
  }
});
