import { expect, test, vi } from 'vitest';
import { phone } from '../core/phone';
import { task } from './phone';

type Run = (data: unknown) => Promise<unknown>;

const { headless } = vi.hoisted(() => ({ headless: new Map<string, () => Run>() }));
vi.mock('react-native', () => ({
  AppRegistry: { registerHeadlessTask: (name: string, provide: () => Run) => headless.set(name, provide) },
  NativeModules: {},
  Platform: { OS: 'android' },
}));
vi.mock('expo-task-manager', () => ({ defineTask() {} }));
vi.mock('./notifications/iphone', () => ({}));
vi.mock('./notifications/iphoneModules', () => ({}));

test('a task that fails on Android is over, and its failure is reported', async () => {
  const report = vi.spyOn(phone.crashRecorder, 'recordError');
  const failure = new Error('Could not allocate CursorWindow');
  task('AlarmActionHandler', () => Promise.reject(failure));
  await headless.get('AlarmActionHandler')?.()({});
  expect(report.mock.calls).toEqual([[failure]]);
});
