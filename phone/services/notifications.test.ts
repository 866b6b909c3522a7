import { expect, test } from 'vitest';
import type { AppState } from '../app/app.ts';
import { followTap } from './notifications.ts';

const data = { type: 'backupAlarmAdded', message: 'Ben added you', alarmId: 'tablets' };

test.each<[AppState, unknown[]]>([
  ['closed', ['initialNotification', JSON.stringify(data)]],
  ['background', ['notificationTapped', data]],
  ['open', ['notificationTapped', data]],
])('the app hears how a tap found it: %s', (found, expected) => {
  let state = found;
  const told: unknown[] = [];
  const emit = (...event: unknown[]): boolean => {
    told.push(state, ...event);
    return true;
  };
  const ways = { app: { state: () => state, emit }, openApp: () => void (state = 'open'), openMessages() {} };
  followTap({ target: { to: 'push', data } }, ways);
  expect(told).toEqual(['open', ...expected]);
});
