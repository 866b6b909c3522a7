import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import type { PendingAction, PendingActions } from '../../model/records/pendingAction';
import { session } from '../../model/session';
import { createTestAlarm } from '../../model/testing/alarms';
import type { SliceAction } from '../../state/Action';
import * as queue from '../../state/actions/pendingActions';
import { alarmIdOf } from '../../state/slices/queueRules';
import { pendingActions } from '../../state/slices/pendingActions';
import { findNext, type Progress } from './order';

const alarmOf = (id: string) => createTestAlarm({ id });
const [a, b, c] = [alarmOf('A'), alarmOf('B'), alarmOf('C')];
const add = (alarm: typeof a) => () => queue.addAddAlarmPendingAction(alarm);
const edit = (alarm: typeof a) => () => queue.addEditAlarmPendingAction(alarm, alarm, false);
const remove = (alarm: typeof a) => () => queue.addDeleteAlarmPendingAction(alarm);
const removeOneOfMany = (alarm: typeof a) => () => {
  const { type, payload } = remove(alarm)();
  return { type, payload: { ...payload, isOneOfMany: true } };
};
const snooze = (alarm: typeof a) => () => queue.addStartSnoozeForCreatorSoftPendingAction(alarm.id, 600, 1000, false);
const tell = () => queue.addTellOthersPendingAction({ connect: ['ben'], pushes: [] });
const travel = () =>
  queue.addChangeTimezonePendingAction({ timezone: 'Asia/Tokyo', zonesBefore: { A: 'Europe/Berlin' } });
const category = { id: 'home', name: 'Home', color: 'blue', source: 'user' } as const;
const createCategory = () => queue.addCreateAlarmCategorySoftPendingAction('home', category);
const categorise = (alarm: typeof a) => () => queue.addAddAlarmToAlarmCategorySoftPendingAction('home', alarm.id);

const list = { id: 'L', creator: 'anna', items: [], lastUpdatedAt: 1, showCompletedItems: true };
const renameList = (name: string) => () => queue.addEditChecklistPendingAction({ ...list, name }, list);
const renameCategory = (name: string) => () => queue.addUpdateAlarmCategorySoftPendingAction('home', { name });
const remind = (alarm: typeof a) => () => queue.addUpdateAlarmPreReminderSoftPendingAction(alarm);

const say = (alarm: typeof a) => () => queue.addAddMessageSoftPendingAction(alarm.id, 'Hi');

const clock = vi.spyOn(session, 'now');
beforeEach(() => clock.mockReturnValue(1000));
afterAll(() => clock.mockRestore());

const join = (steps: (() => SliceAction)[]): PendingActions =>
  steps.reduce<PendingActions>((queues, step) => pendingActions(queues, step()), {
    pendingActions: [],
    softPendingActions: [],
  });

const describe = (entry: PendingAction) => [entry.name, alarmIdOf(entry)].filter(Boolean).join(' ');
const nobody = new Set<string>();
const idsOf = (queues: PendingActions, ...names: string[]) =>
  new Set(
    [...queues.pendingActions, ...queues.softPendingActions]
      .filter((entry) => names.includes(describe(entry)))
      .map(({ id }) => id),
  );

/** All that starts as long as nothing is answered. */
function startAll(queues: PendingActions, { unanswered = nobody }: Partial<Progress> = {}, alarmId?: string): string[] {
  const underWay = new Set<string>();
  const started: string[] = [];
  for (;;) {
    const next = findNext(queues, { underWay, unanswered, tried: nobody }, alarmId);
    if (!next) {
      return started;
    }
    underWay.add(next.id);
    started.push(describe(next));
  }
}

/** The order in which entries leave that are answered at once. */
function sendAll({ pendingActions: hard, softPendingActions: soft }: PendingActions): string[] {
  const sent = new Set<string>();
  const order: string[] = [];
  const isLeft = ({ id }: PendingAction) => !sent.has(id);
  for (;;) {
    const left = { pendingActions: hard.filter(isLeft), softPendingActions: soft.filter(isLeft) };
    const next = findNext(left, { underWay: nobody, unanswered: nobody, tried: nobody });
    if (!next) {
      return order;
    }
    sent.add(next.id);
    order.push(describe(next));
  }
}

test.each<[string, (() => SliceAction)[], string[]]>([
  [
    'an alarm, in either queue, in the order of what was done with it',
    [snooze(a), edit(a), snooze(b), remove(c)],
    ['startSnoozeForCreator A', 'editAlarm A', 'startSnoozeForCreator B', 'deleteAlarm C'],
  ],
  [
    'the same, though a list is changed before and after it',
    [renameList('Food'), edit(a), snooze(a), renameList('Tea')],
    ['editChecklist', 'editAlarm A', 'startSnoozeForCreator A'],
  ],
  [
    'the same, though a category is changed before and after it',
    [renameCategory('Work'), snooze(a), edit(a), renameCategory('Sport')],
    ['updateAlarmCategory', 'startSnoozeForCreator A', 'editAlarm A'],
  ],
  [
    'how an alarm rings after an edit that would undo it',
    [remind(a), edit(a), remind(a)],
    ['editAlarm A', 'updateAlarmPreReminderDuration A'],
  ],
  [
    'new alarms before all else, and many deletions last',
    [removeOneOfMany(a), removeOneOfMany(b), add(c), snooze(c)],
    ['addAlarm C', 'startSnoozeForCreator C', 'deleteAlarm A', 'deleteAlarm B'],
  ],
  [
    'another time zone between what was done before and after',
    [removeOneOfMany(b), snooze(a), travel, edit(a)],
    ['startSnoozeForCreator A', 'changeTimezone', 'editAlarm A', 'deleteAlarm B'],
  ],
  ['what others are to hear first', [edit(a), tell], ['tellOthers', 'editAlarm A']],
  [
    'what was said about an alarm before it is deleted',
    [snooze(a), say(a), remove(a)],
    ['addMessage A', 'deleteAlarm A'],
  ],
])('sends %s', (_, steps, order) => {
  expect(sendAll(join(steps))).toEqual(order);
});

test('a clock that was set back brings no answer before its alarm', () => {
  const added = join([add(a)]);
  clock.mockReturnValue(500);
  expect(sendAll(pendingActions(added, snooze(a)()))).toEqual(['addAlarm A', 'startSnoozeForCreator A']);
});

test('what was done with an alarm keeps its order when another one was sent ahead meanwhile', () => {
  const queues = join([edit(a), snooze(a), edit(b), snooze(b)]);
  const [ahead] = idsOf(queues, 'editAlarm B');
  const sent = pendingActions(queues, queue.markPendingActionAsSent(ahead ?? ''));
  expect(sendAll([edit(c), snooze(c)].reduce((state, step) => pendingActions(state, step()), sent))).toEqual([
    'editAlarm B',
    'editAlarm A',
    'startSnoozeForCreator A',
    'startSnoozeForCreator B',
    'editAlarm C',
    'startSnoozeForCreator C',
  ]);
});

test('changes go one by one; news and what gave no answer hold up only what follows from them', () => {
  const queues = join([edit(a), edit(b), snooze(a), snooze(c), tell, removeOneOfMany(alarmOf('D'))]);
  expect(startAll(queues)).toEqual(['tellOthers', 'editAlarm A']);
  const unanswered = idsOf(queues, 'editAlarm A', 'tellOthers');
  expect(startAll(queues, { unanswered })).toEqual(['editAlarm A', 'tellOthers', 'editAlarm B']);
});

test('deletions of many alarms go 20 at a time', () => {
  const many = Array.from({ length: 50 }, (_, place) => removeOneOfMany(alarmOf(`${place}`)));
  expect(startAll(join(many))).toHaveLength(20);
});

test('one alarm can be sent ahead, without what it has nothing to do with', () => {
  const queues = join([edit(b), createCategory, edit(a), snooze(a), categorise(c)]);
  expect(startAll(queues, {}, 'A')).toEqual(['editAlarm A']);
  expect(startAll(queues, {}, 'C')).toEqual([]); // a category says nothing of its alarms
  expect(startAll(join([remove(b), travel, edit(a)]), {}, 'A')).toEqual(['changeTimezone']);
  expect(startAll(join([say(a), categorise(a), snooze(a)]), {}, 'A')).toEqual(['startSnoozeForCreator A']);
});
