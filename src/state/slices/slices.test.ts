import { describe, expect, test } from 'vitest';
import type { AlarmParticipant } from '../../model/records/alarm.ts';
import type { AlarmCategory } from '../../model/records/category.ts';
import type { ConversationMessage } from '../../model/records/conversation.ts';
import type { StoredGroup } from '../../model/records/group.ts';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms.ts';
import type { Action } from '../Action.ts';
import * as answers from '../actions/alarmActions.ts';
import * as own from '../actions/alarms.ts';
import { setConnectionStatus } from '../actions/appState.ts';
import * as people from '../actions/contacts.ts';
import * as chat from '../actions/conversations.ts';
import * as group from '../actions/groups.ts';
import * as others from '../actions/participantAlarms.ts';
import { removePendingAction } from '../actions/pendingActions.ts';
import { resetProgress, setProgress } from '../actions/progress.ts';
import * as user from '../actions/userInfo.ts';
import * as settings from '../actions/userSettings.ts';
import { initialState, rootReducer } from '../rootReducer.ts';

const after = (...actions: Action[]) => actions.reduce(rootReducer, initialState);

const alarm = createTestAlarm({ id: 'A' });
const ben = { id: 'ben', name: 'Ben', mobileNumber: '1', source: 'quorel' } as const;
const storedGroup: StoredGroup = {
  id: 'G',
  name: 'Family',
  creator: 'anna',
  state: 'left',
  lastUpdatedAt: 1,
  members: {
    ben: { id: 'ben', name: 'Ben', mobileNumber: '1', order: 1 },
    nameless: { id: 'nameless', name: '', mobileNumber: '2', order: 2 },
  },
};
const category: AlarmCategory = { id: 'C', name: 'Home', color: 'blue', source: 'user', alarmIds: ['A'] };
const message = (createdAt: number): ConversationMessage => ({
  id: `m${createdAt}`,
  createdAt,
  text: 'Hello',
  userId: 'ben',
  username: 'Ben',
  mobileNumber: '1',
});
/** Messages sent at these times, first and last included, in the order in which the database sends them. */
const messages = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, place) => message(first + place));
const answer = { occurrenceTimeString: '2026-06-10 08:00', uid: 'anna', timestamp: 5, response: 'Done' } as const;

describe('what changes nothing keeps the very same state, so that nothing is worked out or drawn again', () => {
  const state = after(
    own.addLocalAlarm(alarm),
    own.setExistingAlarmsLoaded(),
    others.addBackupAlarm('A', alarm),
    group.updateGroup('G', storedGroup),
    people.addContact(ben),
    user.createAlarmCategoryLocally('C', category),
    chat.updateUnseenMessagesForAlarm('A', 1),
    answers.addAlarmAcknowledgements('A', [answer]),
    answers.addAlarmStatusChangeAction('A', 5, true),
    setConnectionStatus(false),
  );

  test.each<Action>([
    own.updateLocalAlarm({ ...alarm, id: 'X' }),
    own.softUpdateLocalAlarm({ ...alarm, id: 'X' }),
    own.removeLocalAlarm('X'),
    own.removeLocalAlarms(['X']),
    own.markAlarmsAsExpired([]),
    own.updateAlarmsLocally([]),
    own.unsnoozeAlarmsLocally([]),
    own.setExistingAlarmsLoaded(),
    own.removeLocalChecklist('X'),
    others.removeBackupAlarm('X'),
    others.removeParticipantAlarms(['X']),
    others.unsnoozeParticipantAlarmsLocally(['A'], 'stranger'),
    group.updateGroup('G', { ...storedGroup, name: '' }),
    group.updateGroupAvatarImages('X', {}),
    group.removeGroup('X'),
    people.addContacts([{ ...ben }]),
    people.deleteContact('X'),
    people.deleteConnectionAvatarImages('X'),
    user.hideAlarmCategoryLocally('X'),
    user.addAlarmToAlarmCategoryLocally('X', 'A'),
    user.removeAlarmFromAlarmCategoryLocally('C', 'X'),
    user.removeSystemAlert('X'),
    chat.updateUnseenMessagesForAlarm('A', 1),
    chat.setIsLoadingEarlierMessagesForAlarm('X', true),
    chat.removeMessageFromAlarmConversation('X', 'm1'),
    answers.addAlarmStatusChangeAction('A', 5, false),
    answers.removeAlarmAcknowledgementActions('X'),
    removePendingAction('X'),
    resetProgress(),
    setConnectionStatus(false),
  ])('$type', (action) => {
    expect(rootReducer(state, action)).toBe(state);
  });
});

describe('own alarms', () => {
  test('an alarm changed here counts as not stored online until the database sends its copy', () => {
    const second = createTestAlarm({ id: 'B' });
    const local = after(own.updateAlarms([alarm, second]), own.addLocalAlarm({ ...alarm, name: 'Renamed' }));
    expect(local.alarms.alarms).toEqual([{ ...alarm, name: 'Renamed', persistedOnline: false }, second]);
    expect(rootReducer(local, own.updateAlarm('A', alarm)).alarms.alarms).toEqual([alarm, second]);
  });

  test('marks for drawing again are set and taken away in turn', () => {
    const marked = after(own.addLocalAlarm(alarm), own.markAlarmsAsExpired(['A'], 7));
    expect(marked.alarms.alarms).toMatchObject([{ lastExpiredAt: 7 }]);
    const unmarked = rootReducer(marked, own.markAlarmsAsExpired(['A'], 8));
    expect(unmarked.alarms.alarms).toMatchObject([{ lastExpiredAt: null }]);
  });
});

describe("ending the user's snooze of an alarm of others", () => {
  const snoozed = (id: string) => createTestParticipant(id, { lastSnoozeOn: 5, lastSnoozeFor: 6 });
  const awake = (id: string) => createTestParticipant(id, { lastSnoozeOn: null, lastSnoozeFor: null });
  const family = (...members: AlarmParticipant[]) => ({ id: 'G', name: 'Family', members });

  test.each([
    {
      place: 'a group member, though a contact too',
      before: { backupGroup: family(snoozed('anna'), snoozed('ben')), backupContacts: [snoozed('anna')] },
      now: { backupGroup: family(awake('anna'), snoozed('ben')), backupContacts: [snoozed('anna')] },
    },
    {
      place: 'a contact',
      before: { backupContacts: [snoozed('ben'), snoozed('anna')] },
      now: { backupContacts: [snoozed('ben'), awake('anna')] },
    },
    { place: 'the buddy', before: { recipient: snoozed('anna') }, now: { recipient: awake('anna') } },
  ])('changes only the entry of $place', ({ before, now }) => {
    const added = others.addBackupAlarm('A', createTestAlarm({ id: 'A', ...before }));
    const state = after(added, others.unsnoozeParticipantAlarmsLocally(['A'], 'anna'));
    expect(state.backupAlarms.alarms).toEqual([createTestAlarm({ id: 'A', ...now })]);
  });
});

describe('people', () => {
  test('a group keeps its picture and loses what the new copy lacks; a removed one loses its members', () => {
    const images = { avatarThumbnailUrl: 'picture' };
    const { state: _state, ...newCopy } = storedGroup;
    const known = after(
      group.updateGroup('G', storedGroup),
      group.updateGroupAvatarImages('G', images),
      group.updateGroup('G', newCopy),
    );
    const { members, ...fields } = newCopy;
    expect(known.groups.groups).toEqual([{ ...fields, members: [members?.ben], isRemovedGroup: false, images }]);
    expect(rootReducer(known, group.updateGroup('G', newCopy, true)).groups.groups).toMatchObject([
      { members: [], isRemovedGroup: true, images },
    ]);
  });

  test('contacts keep their places and pictures when a batch comes in another order', () => {
    const images = { avatarThumbnailUrl: 'picture' };
    const cleo = { ...ben, id: 'cleo' };
    const dora = { ...ben, id: 'dora' };
    const state = after(
      people.addContacts([ben, cleo]),
      people.setContactAvatarImages('ben', images),
      people.addContacts([dora, cleo, { ...ben, name: 'Benjamin' }]),
    );
    expect(state.contacts.contacts).toEqual([{ ...ben, name: 'Benjamin', images }, cleo, dora]);
  });

  test("the user's record fills what it has and keeps the e-mail address", () => {
    const known = after(
      user.setUserEmail('anna@example.com'),
      user.setUserInfo({ name: 'Anna', mobileNumber: '3012345678', countryCode: '49', cca2: 'DE' }),
    );
    expect(known.userInfo).toMatchObject({ email: 'anna@example.com', formattedMobileNumberWithCC: '+49 30 12345678' });
    expect(rootReducer(known, user.setUserInfo({ name: 'Anna' })).userInfo).toMatchObject({
      email: 'anna@example.com',
      mobileNumber: '',
      formattedMobileNumberWithCC: '',
      cca2: undefined,
    });
  });

  test('hiding a category empties it, and showing it again does not refill it', () => {
    const hidden = after(user.setAlarmCategories({ C: category }), user.hideAlarmCategoryLocally('C'));
    expect(hidden.userInfo.alarmCategories).toEqual({ C: { ...category, disabled: true, alarmIds: [] } });
    const shown = rootReducer(hidden, user.unhideAlarmCategoryLocally('C'));
    expect(shown.userInfo.alarmCategories).toEqual({ C: { ...category, alarmIds: [] } });
  });
});

describe('a page of chat messages', () => {
  const newest = (first: number, last: number) => messages(first, last).reverse();

  test.each([
    { what: '21 mean that there are older ones', held: [], page: messages(1, 21), left: newest(2, 21), more: true },
    { what: '20 are all there are', held: [], page: messages(1, 20), left: newest(1, 20), more: false },
    { what: 'older ones join', held: messages(20, 30), page: messages(5, 20), left: newest(5, 30), more: false },
    { what: 'newer ones join', held: messages(1, 10), page: messages(8, 12), left: newest(1, 12), more: false },
    { what: 'strangers leave no gap', held: messages(1, 5), page: messages(30, 50), left: newest(31, 50), more: true },
    { what: 'none came', held: messages(1, 5), page: [], left: newest(1, 5), more: false },
    { what: 'the last ones come', held: messages(20, 40), page: messages(1, 21), left: newest(2, 40), more: true },
    { what: 'all are held already', held: messages(1, 30), page: messages(11, 31), left: newest(1, 31), more: false },
    {
      what: 'one that came ahead hides no gap',
      held: messages(1, 5),
      ahead: 61,
      page: messages(41, 61),
      left: newest(42, 61),
      more: true,
    },
  ])('$what', ({ held, ahead, page, left, more }) => {
    const opened = held.length > 0 ? [chat.addMessagesToAlarmConversation('A', held, false)] : [];
    const single = ahead ? [chat.addNewMessageToAlarmConversation('A', message(ahead))] : [];
    const { conversations } = after(
      ...opened,
      ...single,
      chat.addMessagesToAlarmConversation('A', page, page.length > 20),
    );
    expect(conversations.alarms.A).toEqual({ messages: left, loadEarlier: more });
  });

  test('one sent late takes its place, once, unless it comes with an earlier page, and goes when it is refused', () => {
    const page = [message(1), message(3), message(5)];
    const sent = [6, 4, 4, 2].map((time) => chat.addNewMessageToAlarmConversation('A', message(time)));
    const state = after(chat.addMessagesToAlarmConversation('A', page, true), ...sent);
    expect(state.conversations.alarms.A?.messages).toEqual(newest(3, 6));
    const refused = rootReducer(state, chat.removeMessageFromAlarmConversation('A', 'm6'));
    expect(refused.conversations.alarms.A?.messages).toEqual(newest(3, 5));
  });
});

describe('answers to occurrences', () => {
  test('one given twice is kept once; two given at different times are both kept', () => {
    const give = (uid: string, timestamp: number, reschedule?: boolean) =>
      answers.addAlarmAcknowledgementAction(alarm, alarm.date, uid, timestamp, 'Done', reschedule);
    const state = after(give('anna', 5), give('ben', 5), give('anna', 5), give('anna', 6, false));
    expect(state.alarmActions.alarmAcknowledgements).toEqual({
      A: {
        '2026-06-01 08:00': {
          anna: [
            { timestamp: 5, response: 'Done', rescheduleAlarm: true },
            { timestamp: 6, response: 'Done', rescheduleAlarm: false },
          ],
          ben: [{ timestamp: 5, response: 'Done', rescheduleAlarm: true }],
        },
      },
    });
  });

  test("the backend's list takes the place of the one held, for its alarms only", () => {
    const state = after(
      answers.updateAlarmsAcknowledgements({ A: [answer, { ...answer, timestamp: 6 }], B: [answer] }),
      answers.addAlarmAcknowledgements('A', [answer]),
    );
    const stored = { '2026-06-10 08:00': { anna: [{ timestamp: 5, response: 'Done', rescheduleAlarm: true }] } };
    expect(state.alarmActions.alarmAcknowledgements).toEqual({ A: stored, B: stored });
  });
});

test('a system message put off twice is listed once, with the later time', () => {
  const state = after(settings.addHiddenSystemMessage('tip', 1), settings.addHiddenSystemMessage('tip', 2));
  expect(state.userSettings.hiddenSystemMessages).toEqual([{ id: 'tip', remindMeLaterTime: 2 }]);
});

test('a progress notice goes without a trace', () => {
  expect(after(setProgress('error', 'No connection', true), resetProgress()).progress).toEqual(initialState.progress);
});
