import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setWorld } from '../testing/world.ts';
import { createUpdateForDefaultOrder, moveMember, putInTurn, switchMember, type MemberInTurn } from './memberOrder.ts';
import { createNewGroup } from './newGroup.ts';

beforeEach(() => setWorld('2026-06-11T12:00+02:00'));
afterEach(() => vi.restoreAllMocks());

const members: MemberInTurn[] = [
  { id: 'a', order: 1, state: 'active' },
  { id: 'b', order: 2 },
  { id: 'c', order: 3, state: 'inactive' },
  { id: 'd', order: 4, state: 'inactive' },
];
const show = (list: MemberInTurn[]) =>
  list.map(({ id, order, state }) => `${id}${order}${state === 'inactive' ? '-' : ''}`).join(' ');

test.each<[string, MemberInTurn[], string]>([
  ['an inactive one is the last to be alerted', switchMember(members, 'd', true), 'a1 b2 c4- d3'],
  ['the first of the inactive ones keeps its place', switchMember(members, 'c', true), 'a1 b2 c3 d4-'],
  ['an active one goes to the end', switchMember(members, 'a', false), 'a4- b1 c2- d3-'],
  ['what is so already stays', switchMember(members, 'b', true), 'a1 b2 c3- d4-'],
  ['one moves up', moveMember(members, 'b', -1), 'a2 b1 c3- d4-'],
  ['the first moves no further', moveMember(members, 'a', -1), 'a1 b2 c3- d4-'],
  ['the last active one moves no further', moveMember(members, 'b', 1), 'a1 b2 c3- d4-'],
  [
    'stored orders with gaps and inactive ones between',
    putInTurn([
      { id: 'x', order: 2, state: 'inactive' },
      { id: 'y', order: 7 },
      { id: 'z', order: 5 },
    ]),
    'x3- y2 z1',
  ],
])('%s', (_, changed, order) => expect(show(changed)).toBe(order));

test('the order for future alarms names only who is still there, without a gap', () => {
  const present = [{ id: 'b' }, { id: 'd' }, { id: 'anna' }];
  expect(createUpdateForDefaultOrder('anna', 'us', members, present)).toEqual({
    'userInfos/anna/groups/us/members/b/order': 1,
    'userInfos/anna/groups/us/members/b/state': 'active',
    'userInfos/anna/groups/us/members/d/order': 2,
    'userInfos/anna/groups/us/members/d/state': 'inactive',
    'userInfos/anna/groups/us/lastUpdatedAt': Date.parse('2026-06-11T12:00+02:00'),
  });
});

test('a group asked for again is the same one, until its form changes', () => {
  const ben = { id: 'ben', name: 'Ben', mobileNumber: '1' };
  const sent = createNewGroup(' Us ', [ben]);
  expect(sent.name).toBe('Us');
  expect(createNewGroup('Us', [{ ...ben }], sent)).toBe(sent);
  expect(createNewGroup('We', [ben], sent).groupId).not.toBe(sent.groupId);
  expect(createNewGroup('Us', [ben, { ...ben, id: 'cleo' }], sent).groupId).not.toBe(sent.groupId);
});
