import { expect, test } from 'vitest';
import { createForm } from '../../model/editor/newForm';
import { createTestParticipant } from '../../model/testing/alarms';
import { chooseParticipants, listParticipants } from './people';
import { getWindowToEdit } from './repetitions';

test('who declined is shown last, also when picked again, and nobody waits for them', () => {
  const ben = createTestParticipant('ben', { order: 1, responseStatus: 'Decline' });
  const cleo = createTestParticipant('cleo', { order: 2 });
  const before = { ...createForm('Personal'), backupContacts: [ben, cleo] };
  const picked = ['ben', 'mona', 'cleo'].map((id) => createTestParticipant(id));
  const form = { ...before, ...chooseParticipants(before, picked, null) };
  expect(listParticipants(form).map(({ id, order }) => [id, order])).toEqual([
    ['ben', 3],
    ['mona', 1],
    ['cleo', 2],
  ]);
});

test('a member whom the group leaves out is alerted when picked as a contact', () => {
  const cleo = createTestParticipant('cleo', { order: 2, state: 'inactive', responseStatus: 'Accept' });
  const before = { ...createForm('Personal'), backupGroup: { id: 'band', name: 'The band', members: [cleo] } };
  const { backupContacts } = chooseParticipants(before, [createTestParticipant('cleo')], null);
  expect(backupContacts).toMatchObject([{ id: 'cleo', state: undefined, responseStatus: 'Accept' }]);
});

test.each([
  ['everyNHours', '8:0:20:0:2:every_mon', '8:0:20:0:120:every_mon'],
  ['hoursAndMinutes', '8:0:18:0:150:', '8:0:18:0:150:'],
  ['months', '3', ''],
] as const)('%s "%s" is edited as "%s"', (repeatType, repeat, expected) => {
  expect(getWindowToEdit({ repeatType, repeat })).toBe(expected);
});
