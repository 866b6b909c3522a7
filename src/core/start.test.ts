import { expect, test, vi } from 'vitest';
import { silenceConsole } from './debug.ts';
import { format, installStringFormat } from './texts/format.ts';
import { logError } from './LogUtils.ts';
import { phone } from './phone.ts';
import { installErrorHandlers, type ErrorHooks } from './uncaughtErrors.ts';

test.each([
  ['{0} of {1}', [3, 5], '3 of 5'],
  ['{1}{0}', ['a', 'b'], 'ba'],
  ['{0}{0}', ['x'], 'xx'],
  ['{0} and {2}', ['a'], 'a and {2}'],
  ['{0}', ['{1}', 'no'], '{1}'],
  ['{x} { 1}', ['a', 'b'], '{x} { 1}'],
])('the template %s', (template, values, expected) => {
  expect(format(template, ...values)).toBe(expected);
});

test('a String.format that is there already stays', () => {
  const given = () => '';
  String.format = given;
  installStringFormat();
  expect(String.format).toBe(given);
  delete String.format;
});

function startWithHooks() {
  const heard: { script?: (error: Error, isFatal: boolean) => void; native?: (text: string) => void } = {};
  const hooks = {
    onScriptError: (handle) => (heard.script = handle),
    onNativeError: (handle) => (heard.native = handle),
    showAlert: vi.fn<ErrorHooks['showAlert']>(),
    endApp: vi.fn(),
  } satisfies ErrorHooks;
  installErrorHandlers(hooks);
  return { ...hooks, heard };
}

test('a fatal error is recorded and shown, and closing the alert ends the app', () => {
  const recordError = vi.spyOn(phone.crashRecorder, 'recordError').mockReturnValue();
  const { heard, showAlert, endApp } = startWithHooks();

  heard.script?.(new Error('harmless'), false);
  expect(recordError).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();

  const error = new TypeError('x is undefined');
  heard.script?.(error, true);
  expect(recordError).toHaveBeenCalledExactlyOnceWith(error);
  expect(showAlert).toHaveBeenCalledExactlyOnceWith(
    'Unexpected error occurred',
    '\n        Error: Fatal: TypeError x is undefined' +
      '\n        We have reported this to our team ! Please close the app and start again!\n        ',
    { text: 'Close', onPress: endApp },
  );

  heard.native?.('out of memory');
  expect(recordError).toHaveBeenLastCalledWith(new Error('out of memory'));
  recordError.mockRestore();
});

test('a report holds the error alone, and a recorder that fails harms nobody', () => {
  const recordError = vi.spyOn(phone.crashRecorder, 'recordError').mockReturnValue();
  logError({ status: 'failure', error: 'Device Changed', cipher: 'c' }, 'context', { appSecret: 's' });
  expect(recordError).toHaveBeenCalledExactlyOnceWith(new Error('Device Changed'));
  logError([new Error('database or disk is full')]);
  expect(recordError).toHaveBeenLastCalledWith(new Error('database or disk is full'));
  recordError.mockImplementation(() => {
    throw new Error('full');
  });
  expect(() => logError(new Error('x'))).not.toThrow();
  recordError.mockRestore();
});

test('a silent console answers false and keeps its other operations', () => {
  const output = { ...console, log: vi.fn() };
  silenceConsole(output);
  expect([output.log('x'), output.assert(false)]).toEqual([false, false]);
  expect(output.debug).toBe(console.debug);
});
