import { expect, test } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type { AlarmCategory } from '../../model/records/category.ts';
import { goBack } from '../../model/checklist/before.ts';
import type { Checklist } from '../../model/records/checklist.ts';
import type { PendingAction } from '../../model/records/pendingAction.ts';
import { createTestAlarm } from '../../model/testing/alarms.ts';
import type { SliceAction } from '../Action.ts';
import * as queue from '../actions/pendingActions.ts';
import { pendingActions } from './pendingActions.ts';

const a = createTestAlarm({ id: 'A', name: 'first' });
const a2 = { ...a, name: 'second' };
const a3 = { ...a, name: 'third' };
const moved = { ...a, date: a.date + 3_600_000 };
const later = { ...a, date: a.date + 7_200_000 };
const b = createTestAlarm({ id: 'B', name: 'other' });
const category: AlarmCategory = { id: 'C', name: 'Home', color: 'blue', source: 'user' };
const list: Checklist = {
  id: 'L',
  creator: 'anna',
  name: 'old',
  items: [],
  lastUpdatedAt: 1,
  showCompletedItems: true,
};
const renamedList = { ...list, name: 'new' };

const settings = (volume: number) => ({
  alarmRingtone: GlobalConfig.defaultAlarmRingtone,
  vibrate: true,
  volume,
  ringtoneDuration: 1,
  autoSnooze: true,
  autoSnoozeDuration: 1,
  autoSnoozeCount: 1,
  ringOnVibrate: true,
  announceAlarmName: true,
  criticalAlerts: true,
  criticalAlertsVolume: 1,
});

const done = (alarm: Alarm, timestamp = 2) =>
  queue.addOccurrenceAnswerSoftPendingAction('markPersonalAlarmDone', {
    alarm,
    occurrenceTime: 1,
    timestamp,
    response: 'Done',
  });
const snooze = (snoozedBefore = false) =>
  queue.addStartSnoozeForCreatorSoftPendingAction('A', 600, 1000, snoozedBefore);
const snoozeB = queue.addStartSnoozeForCreatorSoftPendingAction('B', 600, 1000, false);
const stopSnooze = () => queue.addStopSnoozeForCreatorSoftPendingAction('A');
const ringByDefault = queue.addUpdateRingParticipantAlarmsByDefaultSettingSoftPendingAction;
const updateCategory = queue.addUpdateAlarmCategorySoftPendingAction;
const hide = () => updateCategory('C', { disabled: true, alarmIds: null });

type Row = { did: string; actions: SliceAction[]; left: Partial<PendingAction>[] };

const offline: Row[] = [
  {
    did: 'add an alarm, another one, and edit the first twice',
    actions: [
      queue.addAddAlarmPendingAction(a),
      queue.addAddAlarmPendingAction(b),
      queue.addEditAlarmPendingAction(a2, a, false),
      queue.addEditAlarmPendingAction(a3, a2, false),
    ],
    left: [
      { name: 'addAlarm', alarm: b },
      { name: 'addAlarm', alarm: a3 },
    ],
  },
  {
    did: 'add an alarm, put it into a category and edit it',
    actions: [
      queue.addAddAlarmPendingAction(a),
      queue.addAddAlarmToAlarmCategorySoftPendingAction('C', 'A'),
      queue.addEditAlarmPendingAction(a2, a, false),
    ],
    left: [{ name: 'addAlarm', alarm: a2 }, { name: 'addAlarmToAlarmCategory' }],
  },
  {
    did: 'stop following with one edit of a stored alarm, then edit it again',
    actions: [queue.addEditAlarmPendingAction(a2, a, true), queue.addEditAlarmPendingAction(a3, a2, false)],
    left: [{ name: 'editAlarm', editedAlarm: a3, prevAlarm: a, removeSubscription: true }],
  },
  {
    did: 'edit an alarm, answer it, and edit it twice',
    actions: [
      queue.addEditAlarmPendingAction(a2, a, false),
      done(a2),
      queue.addEditAlarmPendingAction(a, a2, false),
      queue.addEditAlarmPendingAction(a3, a, false),
    ],
    left: [
      { name: 'editAlarm', editedAlarm: a2, prevAlarm: a },
      { name: 'editAlarm', editedAlarm: a3, prevAlarm: a2 },
      { name: 'markPersonalAlarmDone' },
    ],
  },
  {
    did: 'answer an alarm, move it and move it back, where it is to ring',
    actions: [
      done(a),
      queue.addEditAlarmPendingAction(moved, a, false),
      queue.addEditAlarmPendingAction(a, moved, false),
    ],
    left: [
      { name: 'editAlarm', editedAlarm: moved, prevAlarm: a },
      { name: 'editAlarm', editedAlarm: a, prevAlarm: moved },
      { name: 'markPersonalAlarmDone' },
    ],
  },
  {
    did: 'move an alarm twice',
    actions: [queue.addEditAlarmPendingAction(moved, a, false), queue.addEditAlarmPendingAction(later, moved, false)],
    left: [{ name: 'editAlarm', editedAlarm: later, prevAlarm: a }],
  },
  {
    did: 'add, snooze, answer and categorise an alarm, then delete it',
    actions: [
      queue.addAddAlarmPendingAction(a),
      queue.addEnableDisableAlarmPendingAction(b, 1, false),
      snooze(),
      ringByDefault(false),
      done(a),
      queue.addAddAlarmToAlarmCategorySoftPendingAction('C', 'A'),
      queue.addAddAlarmToAlarmCategorySoftPendingAction('C', 'B'),
      queue.addDeleteAlarmPendingAction(a),
    ],
    left: [
      { name: 'enableDisableAlarm', alarm: b },
      { name: 'deleteAlarm', alarm: a },
      { name: 'updateRingParticipantAlarmsByDefaultSetting' },
      { name: 'addAlarmToAlarmCategory', alarmId: 'B' },
    ],
  },
  {
    did: 'edit a stored alarm and delete it',
    actions: [queue.addEditAlarmPendingAction(a2, a, false), queue.addDeleteAlarmPendingAction(a2)],
    left: [{ name: 'deleteAlarm', alarm: a2 }],
  },
  {
    did: 'switch an alarm on and off, another one between',
    actions: [
      queue.addEnableDisableAlarmPendingAction(a, 1, true),
      queue.addEnableDisableAlarmPendingAction(b, 2, true),
      queue.addEnableDisableAlarmPendingAction(a, 3, false),
    ],
    left: [
      { name: 'enableDisableAlarm', alarm: b },
      { name: 'enableDisableAlarm', alarm: a, timestamp: 3, alarmStatus: false },
    ],
  },
  { did: 'turn a switch twice', actions: [ringByDefault(false), ringByDefault(true)], left: [] },
  {
    did: 'turn a switch three times',
    actions: [ringByDefault(false), ringByDefault(true), ringByDefault(false)],
    left: [{ name: 'updateRingParticipantAlarmsByDefaultSetting', ringParticipantAlarmsByDefault: false }],
  },
  {
    did: 'change two settings that have no change of their own, the first twice',
    actions: [
      queue.addUpdateSettingsSoftPendingAction({ webColorScheme: 'dark' }),
      queue.addUpdateSettingsSoftPendingAction({ timeFormat: '24Hour' }),
      queue.addUpdateSettingsSoftPendingAction({ webColorScheme: 'light' }),
    ],
    left: [{ name: 'updateSettings', settings: { webColorScheme: 'light', timeFormat: '24Hour' } }],
  },
  {
    did: 'change the default ringer settings twice, an answer between',
    actions: [
      queue.addUpdateGlobalAlarmRingerSettingsSoftPendingAction(settings(10)),
      done(a),
      queue.addUpdateGlobalAlarmRingerSettingsSoftPendingAction(settings(20)),
    ],
    left: [{ name: 'markPersonalAlarmDone' }, { name: 'updateGlobalAlarmRingerSetings', ringerSettings: settings(20) }],
  },
  {
    did: 'change the ringer settings of two alarms, the first twice',
    actions: [
      queue.addUpdateParticipantAlarmRingerSettingsSoftPendingAction(a),
      queue.addUpdateParticipantAlarmRingerSettingsSoftPendingAction(b),
      queue.addUpdateParticipantAlarmRingerSettingsSoftPendingAction({ ...a, name: 'Changed since' }),
    ],
    left: [
      { name: 'updateParticipantAlarmRingerSettings', alarm: b },
      { name: 'updateParticipantAlarmRingerSettings', alarm: a },
    ],
  },
  {
    did: 'answer the same occurrence twice',
    actions: [done(a), done(a, 3)],
    left: [{ timestamp: 2 }, { timestamp: 3 }],
  },
  {
    did: 'snooze twice and stop, another alarm snoozed too',
    actions: [snooze(), snoozeB, snooze(true), stopSnooze()],
    left: [{ name: 'startSnoozeForCreator', alarmId: 'B' }],
  },
  {
    did: 'snooze again what was snoozed online, then stop',
    actions: [snooze(true), snooze(true), stopSnooze()],
    left: [{ name: 'stopSnoozeForCreator', alarmId: 'A' }],
  },
  {
    did: 'stop a snooze made online, and snooze',
    actions: [stopSnooze(), snooze()],
    left: [{ name: 'startSnoozeForCreator', alarmId: 'A' }],
  },
  {
    did: 'stop a snooze made online, snooze and stop again',
    actions: [stopSnooze(), snooze(), stopSnooze()],
    left: [{ name: 'stopSnoozeForCreator', alarmId: 'A' }],
  },
  {
    did: 'snooze as a participant and stop',
    actions: [
      queue.addStartSnoozeForParticipantSoftPendingAction(a, 600, 1000, false),
      queue.addStopSnoozeForParticipantSoftPendingAction(a),
    ],
    left: [],
  },
  {
    did: 'put an alarm into a category, recolour it, hide it and show it again',
    actions: [
      queue.addAddAlarmToAlarmCategorySoftPendingAction('C', 'A'),
      queue.addRemoveAlarmFromAlarmCategorySoftPendingAction('C', 'B'),
      updateCategory('C', { color: 'pink' }),
      queue.addAddAlarmToAlarmCategorySoftPendingAction('D', 'A'),
      hide(),
      updateCategory('C', { disabled: null }),
    ],
    left: [
      { name: 'updateAlarmCategory', alarmCategory: { color: 'pink', disabled: null, alarmIds: null } },
      { name: 'addAlarmToAlarmCategory', alarmCategoryId: 'D' },
    ],
  },
  {
    did: 'create, fill, rename and delete a category',
    actions: [
      queue.addCreateAlarmCategorySoftPendingAction('C', category),
      queue.addAddAlarmToAlarmCategorySoftPendingAction('C', 'A'),
      updateCategory('C', { name: 'Garden' }),
      queue.addDeleteAlarmCategorySoftPendingAction('C'),
    ],
    left: [{ name: 'deleteAlarmCategory', alarmCategoryId: 'C' }],
  },
  {
    did: 'add a checklist, an alarm, and edit the checklist',
    actions: [
      queue.addAddChecklistPendingAction(list),
      queue.addAddAlarmPendingAction(a),
      queue.addEditChecklistPendingAction(renamedList, list),
    ],
    left: [{ name: 'addChecklist', checklist: renamedList }, { name: 'addAlarm' }],
  },
  {
    did: 'add, edit and remove a checklist',
    actions: [
      queue.addAddChecklistPendingAction(list),
      queue.addEditChecklistPendingAction(renamedList, list),
      queue.addRemoveChecklistPendingAction('L'),
    ],
    left: [],
  },
  {
    did: 'edit a stored checklist twice, add an alarm, and remove the checklist',
    actions: [
      queue.addEditChecklistPendingAction(list, list),
      queue.addEditChecklistPendingAction(renamedList, list),
      queue.addAddAlarmPendingAction(a),
      queue.addRemoveChecklistPendingAction('L'),
    ],
    left: [{ name: 'removeChecklist', checklistId: 'L' }, { name: 'addAlarm' }],
  },
];

test.each(offline)('offline: $did', ({ actions, left }) => {
  const queues = actions.reduce(pendingActions, { pendingActions: [], softPendingActions: [] });
  const entries = [...queues.pendingActions, ...queues.softPendingActions];
  expect(entries).toMatchObject(left);
  expect(new Set(entries.map(({ id }) => id)).size).toBe(entries.length);
});

test('a changed answer keeps its place, its id and the alarm as the backend knows it', () => {
  const accept = queue.addSetParticipantAlarmResponseSoftPendingAction(a, 'Accept');
  const decline = queue.addSetParticipantAlarmResponseSoftPendingAction(a2, 'Decline');
  decline.payload.time += 1;
  const actions = [accept, done(b), decline];
  const { softPendingActions } = actions.reduce(pendingActions, { pendingActions: [], softPendingActions: [] });
  expect(softPendingActions).toMatchObject([
    { id: accept.payload.id, alarm: a, participantResponse: 'Decline', time: decline.payload.time },
    { name: 'markPersonalAlarmDone' },
  ]);
});

test('edits of a long checklist leave only what they changed, from which the list is found as it was', () => {
  const tasks = Array.from({ length: 500 }, (_, order) => ({ id: `t${order}`, order, name: 'Milk', checked: false }));
  const [first, second, ...others] = tasks;
  const ticked = others.map((task) => (task.order < 5 ? { ...task, checked: true } : task));
  const added = { id: 'new', order: 500, name: 'Bread', checked: false };
  const steps = [
    { ...list, items: tasks },
    { ...list, items: [{ ...first!, name: 'Oat milk' }, second!, ...others, added] },
    {
      ...list,
      name: 'Shop',
      items: [{ ...first!, name: 'Oat milk', checked: true }, ...ticked, { ...added, name: 'Rye' }],
    },
  ];
  const edits = steps.slice(1).map((now, place) => queue.addEditChecklistPendingAction(now, steps[place]!));
  const { pendingActions: left } = edits.reduce(pendingActions, { pendingActions: [], softPendingActions: [] });
  expect(JSON.stringify(left).length).toBeLessThan(700);
  const before = left[0]?.name === 'editChecklist' ? left[0].before : undefined;
  const was = before && goBack(steps[2]!, before);
  expect(was).toEqual({ ...list, items: [first, ...others, { id: 't1', order: 0, name: '', checked: false }] });
});
