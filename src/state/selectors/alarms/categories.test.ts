import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import type { Alarm } from '../../../model/records/alarm.ts';
import type { AlarmCategory } from '../../../model/records/category.ts';
import { createTestAlarm } from '../../../model/testing/alarms.ts';
import { setWorld } from '../../../model/testing/world.ts';
import { updateAlarms } from '../../actions/alarms.ts';
import { addBackupAlarm } from '../../actions/participantAlarms.ts';
import { hideAlarmCategoryLocally, setAlarmCategories, unhideAlarmCategoryLocally } from '../../actions/userInfo.ts';
import { initialState, rootReducer } from '../../rootReducer.ts';
import { Selectors } from '../../Selectors.ts';

const createCategory = (id: string, alarmIds?: string[], name = id): AlarmCategory => ({
  id,
  name,
  color: 'blue',
  source: 'user',
  alarmIds,
});

const own = (id: string, status: boolean): Alarm => createTestAlarm({ id, status });
const others = (responseStatus: Alarm['responseStatus']): Alarm =>
  createTestAlarm({ id: responseStatus, creator: 'ben', responseStatus });

const state = [
  updateAlarms([own('on', true), own('off', false)]),
  ...[others('Accept'), others('Decline'), others('Not Responded')].map((alarm) => addBackupAlarm(alarm.id, alarm)),
  setAlarmCategories({
    work: createCategory('work', ['on', 'off', 'Accept', 'Decline', 'Not Responded']),
    home: createCategory('home', ['on']),
    new: createCategory('new'),
  }),
].reduce(rootReducer, initialState);

const getIds = (alarms: { id: string }[]) => alarms.map(({ id }) => id).sort();
const getAlarms = (id: string, from = state) => getIds(Selectors.makeAlarmsInCategorySelector()(from, { id }));
const getCategoryOf = (alarmId: string, from = state) =>
  Selectors.makeAlarmCategoryForAlarmIdSelector()(from, { alarmId }).id;

beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => void vi.restoreAllMocks());

test.each([
  ['work', ['Accept', 'Decline', 'Not Responded', 'off', 'on']],
  ['home', ['on']],
  ['new', []],
  ['unknown', []],
  ['uncategorized', []],
])('the alarms in category "%s"', (id, alarmIds) => {
  expect(getAlarms(id)).toEqual(alarmIds);
});

it("counts somebody else's unanswered alarm among those that are on and those that are off", () => {
  const props = { id: 'work' };
  const on = Selectors.makeAllEnabledAlarmsInCategorySelector()(state, props);
  const off = Selectors.makeAllDisabledAlarmsInCategorySelector()(state, props);
  expect(getIds(on)).toEqual(['Accept', 'Not Responded', 'on']);
  expect(getIds(off)).toEqual(['Decline', 'Not Responded', 'off']);
  const summary = Selectors.makeAlarmCategorySummaryDataSelector()(state, props);
  expect(summary).toEqual({ numAlarms: 5, numMissedAlarms: 3 });
});

it('names the last of several categories of an alarm', () => {
  expect([getCategoryOf('on'), getCategoryOf('off'), getCategoryOf('nowhere')]).toEqual([
    'home',
    'work',
    'uncategorized',
  ]);
});

it('hiding a category empties it, and showing it again does not fill it', () => {
  const hidden = rootReducer(state, hideAlarmCategoryLocally('work'));
  expect(getAlarms('work', hidden)).toEqual([]);
  expect(getAlarms('uncategorized', hidden)).toEqual(['Accept', 'Decline', 'Not Responded', 'off']);
  expect(Object.keys(Selectors.alarmCategoriesSelector(hidden))).toEqual(['work', 'home', 'new', 'uncategorized']);
  expect(Object.keys(Selectors.enabledAlarmCategoriesSelector(hidden))).toEqual(['home', 'new']);

  const shown = rootReducer(hidden, unhideAlarmCategoryLocally('work'));
  expect(Object.keys(Selectors.enabledAlarmCategoriesSelector(shown))).toEqual(['work', 'home', 'new']);
  expect(getAlarms('work', shown)).toEqual([]);
});

it('leaves out a category without a name, so that its alarms have none', () => {
  const nameless = rootReducer(state, setAlarmCategories({ broken: createCategory('broken', ['on'], '') }));
  expect(Object.keys(Selectors.alarmCategoriesSelector(nameless))).toEqual(['uncategorized']);
  expect(getAlarms('uncategorized', nameless)).toHaveLength(5);
  expect(getCategoryOf('on', nameless)).toBe('uncategorized');
});
