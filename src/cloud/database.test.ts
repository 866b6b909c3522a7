import { goOffline, onValue, remove } from 'firebase/database';
import { expect, test, vi } from 'vitest';
import { databaseRef, updateDatabase } from './database';
import { database } from './firebase';

vi.mock('./surroundings', () => import('./testSurroundings'));

test('an optional field that is undefined does not cost the whole write', () => {
  goOffline(database);
  void remove(databaseRef('alarms')); // from now on the client knows all that is there
  const tea = { name: 'Tea', notes: undefined, times: [{ hours: 7, label: undefined }, { hours: 9 }] };
  void updateDatabase({ 'alarms/tea': tea, 'alarms/walk/name': undefined });

  let written: unknown;
  onValue(databaseRef('alarms'), (snapshot) => (written = snapshot.val()), { onlyOnce: true });
  expect(written).toEqual({ tea: { name: 'Tea', times: [{ hours: 7 }, { hours: 9 }] } });
});
