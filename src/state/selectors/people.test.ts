import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import type { Alarm } from '../../model/records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms.ts';
import { setWorld } from '../../model/testing/world.ts';
import { updateAlarms } from '../actions/alarms.ts';
import { addConnection, addContacts, addInvitedContact, addPhoneContacts } from '../actions/contacts.ts';
import { addNewMessageToAlarmConversation, updateCurrentlyTypingUsersForAlarm } from '../actions/conversations.ts';
import { updateGroup } from '../actions/groups.ts';
import { addBackupAlarm } from '../actions/participantAlarms.ts';
import { addBlockedContacts, setUserInfo } from '../actions/userInfo.ts';
import { initialState, rootReducer } from '../rootReducer.ts';
import { Selectors } from '../Selectors.ts';

const ids = ['anna', 'ben', 'cleo', 'dora', 'gil'];
const members = Object.fromEntries(
  ids.map((id, index) => [id, { id, name: `stored ${id}`, mobileNumber: '000', order: index + 1 }]),
);
const participants = Object.values(members);

/** Anna's phone: Ben is a contact, Cleo a connection, Gil one without a number, and of Dora it knows nothing. */
const state = [
  setUserInfo({ name: 'Anna', mobileNumber: '301234567', countryCode: '49' }),
  addContacts([{ id: 'ben', name: 'Benny', mobileNumber: '+49 30 2', source: 'quorel' }]),
  addConnection('cleo', { name: 'Cleo C', mobileNumber: '3012345678', countryCode: '49' }),
  addConnection('gil', { name: 'Gil G', mobileNumber: '', countryCode: '' }),
  updateGroup('family', { id: 'family', name: 'family', creator: 'anna', lastUpdatedAt: 1, members }),
  updateGroup('work', { id: 'work', name: 'Work', creator: 'dora', lastUpdatedAt: 1, members }, true),
  updateGroup('band', { id: 'band', name: 'Band', creator: 'anna', lastUpdatedAt: 1, members: {} }),
].reduce(rootReducer, initialState);

beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => void vi.restoreAllMocks());

describe('what a person is called', () => {
  const named = {
    anna: { name: 'Anna', mobileNumber: '301234567', known: true },
    ben: { name: 'Benny', mobileNumber: '+49 30 2', known: true },
    cleo: { name: 'Cleo C', mobileNumber: '+49 30 12345678', known: false },
    dora: { name: 'stored dora', mobileNumber: '000', known: false },
    gil: { name: 'Gil G', mobileNumber: '000', known: false },
  };
  const expected = Object.entries(named).map(([id, names]) => ({ ...members[id], ...names }));

  it('in a group', () => {
    expect(Selectors.makeGroupSelector()(state, { groupId: 'family' })).toMatchObject({ members: expected });
  });

  const group = { id: 'family', name: 'family', members: participants };
  test.each<[string, Partial<Alarm>, object]>([
    ['group', { backupGroup: group }, { backupGroup: { members: expected } }],
    ['contacts', { backupContacts: participants }, { backupContacts: expected }],
    ['buddy', { type: 'Recipient', recipient: participants[1] }, { recipient: expected[1] }],
  ])('in the details of an alarm with a %s', (_name, people, shown) => {
    const own = rootReducer(state, updateAlarms([createTestAlarm({ ...people, creatorName: 'old name' })]));
    const details = Selectors.makeOwnAlarmDetailsSelector()(own, { alarmId: 'alarm-1' });
    expect(details).toMatchObject({ ...shown, creatorName: 'Anna' });
  });

  test.each(['ben', 'cleo', 'dora', 'gil'] as const)("as the creator of somebody else's alarm: %s", (creator) => {
    const alarm = createTestAlarm({ creator, creatorName: `stored ${creator}`, creatorMobileNumber: '000' });
    const { name, mobileNumber, known } = named[creator];
    const details = Selectors.makeParticipantAlarmDetailsSelector()(
      rootReducer(state, addBackupAlarm(alarm.id, alarm)),
      { alarmId: alarm.id },
    );
    expect(details).toMatchObject({ creatorName: name, creatorMobileNumber: mobileNumber, creatorKnown: known });
  });

  it.each([
    ['3012345678', '+49 30 12345678'],
    ['302', '+49 30 2'],
    ['', '+49 30 2'],
  ])('and the number of a contact, who has told of %s since', (mobileNumber, shown) => {
    const told = rootReducer(state, addConnection('ben', { name: 'Ben', mobileNumber, countryCode: '49' }));
    const ben = expect.objectContaining({ name: 'Benny', mobileNumber: shown });
    expect(Selectors.makeGroupSelector()(told, { groupId: 'family' })).toMatchObject({
      members: expect.arrayContaining([ben]),
    });
  });

  it('in a chat, where a "~" marks all but contacts', () => {
    const write = (userId: string, createdAt: number) =>
      addNewMessageToAlarmConversation('alarm-1', {
        id: userId,
        text: 'Hi',
        createdAt,
        userId,
        username: userId,
        mobileNumber: '',
      });
    const typing = updateCurrentlyTypingUsersForAlarm('alarm-1', ['dora', 'cleo', 'ben']);
    const withChat = [write('ben', 1), write('cleo', 2), typing].reduce(rootReducer, state);
    const chat = Selectors.makeAlarmConversationSelector()(withChat, { alarmId: 'alarm-1' });
    expect(chat.messages).toEqual([
      { _id: 'cleo', text: 'Hi', createdAt: new Date(2), user: { _id: 'cleo', name: '~cleo' } },
      { _id: 'ben', text: 'Hi', createdAt: new Date(1), user: { _id: 'ben', name: 'Benny' } },
    ]);
    expect(chat.currentlyTypingUsers).toEqual(['Benny', 'Cleo C']);
  });
});

it('names each stranger of groups and alarms once, for a connection to be asked for', () => {
  const alarm = createTestAlarm({
    creator: 'emil',
    backupContacts: [createTestParticipant('anna'), createTestParticipant('dora'), createTestParticipant('finn')],
  });
  const withAlarm = rootReducer(state, addBackupAlarm(alarm.id, alarm));
  expect(Selectors.missingConnectionIdsSelector(withAlarm)).toEqual(['dora', 'emil', 'finn']);
  const dora = addConnection('dora', { name: 'Dora', mobileNumber: '1', countryCode: '49' });
  const connected = rootReducer(withAlarm, dora);
  expect(Selectors.missingConnectionIdsSelector(connected)).toEqual(['emil', 'finn']);
});

it('offers for an alarm the groups the user is in, without the user', () => {
  const getNames = (groups: { name: string }[]) => groups.map(({ name }) => name);
  expect(getNames(Selectors.sortedGroupListSelector(state))).toEqual(['Band', 'family', 'Work']);
  const offered = Selectors.sortedGroupListSelectorForAlarmParticipant(state);
  expect(getNames(offered)).toEqual(['Band', 'family']);
  expect(offered[1]?.members.map(({ id }) => id)).toEqual(['ben', 'cleo', 'dora', 'gil']);
});

it('lists contacts by name, then invited ones, and last the numbers that can be invited', () => {
  const entry = { givenName: 'Gil', middleName: '', familyName: 'Gray', phoneNumberLabel: 'home' };
  const contacts = [
    addContacts([{ id: 'zoe', name: 'adam', mobileNumber: '1', source: 'quorel' }]),
    addInvitedContact({ id: 'i', name: 'Aaron', mobileNumber: '2' }),
    addBlockedContacts(['ben']),
    addPhoneContacts([
      { ...entry, phoneNumber: '2' },
      { ...entry, phoneNumber: '+49302' },
    ]),
  ].reduce(rootReducer, state);
  expect(Selectors.sortedContactListSelector(contacts)).toMatchObject([
    { name: 'adam', blocked: false },
    { name: 'Benny', blocked: true },
    { name: 'Aaron', invitationPending: true },
  ]);
  expect(Selectors.sortedOtherContactListSelector(contacts)).toEqual([
    { name: 'Gil Gray', mobileNumber: '+49302', label: 'home' },
  ]);
});
