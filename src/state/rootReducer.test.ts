import { describe, expect, test } from 'vitest';
import { createTestAlarm } from '../model/testing/alarms.ts';
import { ActionCreators } from './ActionCreators.ts';
import { addLocalAlarm, removeLocalAlarm } from './actions/alarms.ts';
import { addOccurrenceAnswerSoftPendingAction } from './actions/pendingActions.ts';
import { batchActions, resetApp } from './actions/root.ts';
import { setMuteAlarms } from './actions/userSettings.ts';
import { initialState, rootReducer } from './rootReducer.ts';

const a = createTestAlarm({ id: 'A' });
const b = createTestAlarm({ id: 'B' });

describe('changes to the whole store', () => {
  const full = [
    ActionCreators.setConnectionStatus(true),
    setMuteAlarms(true),
    addLocalAlarm(a),
    addOccurrenceAnswerSoftPendingAction('markPersonalAlarmDone', {
      alarm: a,
      occurrenceTime: 1,
      timestamp: 2,
      response: 'Done',
    }),
    ActionCreators.setUserName('Anna'),
  ].reduce(rootReducer, initialState);

  test('a reset keeps the settings and what this run has learnt', () => {
    const { appState, userSettings } = full;
    expect(rootReducer(full, resetApp())).toEqual({ ...initialState, appState, userSettings });
  });

  test('a batch is one change, and neither resets nor nests', () => {
    expect(rootReducer(full, batchActions())).toBe(full);
    const nested = [resetApp(), batchActions(removeLocalAlarm('A'))];
    expect(rootReducer(full, Object.assign(batchActions(), { actions: nested }))).toBe(full);
    const both = rootReducer(full, batchActions(addLocalAlarm(b), removeLocalAlarm('A')));
    expect(both.alarms.alarms).toMatchObject([{ id: 'B' }]);
  });

  test('panels of the web companion change nothing', () => {
    expect(rootReducer(full, ActionCreators.hideAlarmDetailsScreen())).toBe(full);
  });
});
