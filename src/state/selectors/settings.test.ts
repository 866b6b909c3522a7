import { afterEach, expect, test } from 'vitest';
import { phone } from '../../core/phone.ts';
import type { AppState } from '../slices/appState.ts';
import { initialState } from '../rootReducer.ts';
import { Selectors } from '../Selectors.ts';

const { os } = phone;
afterEach(() => void (phone.os = os));

test.each<[system: 'android' | 'ios', permissions: Partial<AppState>, criticalAlerts: boolean, isEnough: boolean]>([
  ['android', {}, true, true],
  ['android', { notificationsEnabled: false }, true, false],
  ['android', { batteryOptimizationDisabled: false }, true, false],
  ['android', { scheduleExactAlarmsEnabled: false }, true, false],
  ['ios', { criticalAlertsEnabled: true }, true, true],
  ['ios', { criticalAlertsEnabled: false }, true, false],
  ['ios', { criticalAlertsEnabled: false }, false, true],
  ['ios', { criticalAlertsEnabled: true, notificationsEnabled: false }, false, false],
])('%s with %o, critical alerts wanted: %s', (system, permissions, criticalAlerts, isEnough) => {
  phone.os = system;
  const state = {
    ...initialState,
    appState: { ...initialState.appState, ...permissions },
    userSettings: { ...initialState.userSettings, criticalAlerts },
  };
  expect(Selectors.requiredPermissionsEnabledSelector(state)).toBe(isEnough);
});
