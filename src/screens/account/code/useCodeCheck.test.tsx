import { act, renderHook } from '@testing-library/react-native';
import { expect, test, vi } from 'vitest';
import { useCodeCheck } from './useCodeCheck';

test('a code that is typed while the phone reads it from the message is checked once, and another after a failure', async () => {
  const { promise, reject } = Promise.withResolvers<() => void>();
  const verify = vi
    .fn<(code: string, requestId: string) => Promise<() => void>>(async () => () => {})
    .mockReturnValueOnce(promise);
  const [showFailure, onFailed] = [vi.fn<() => void>(), vi.fn<() => void>()];
  const check = { verify, showFailure, whenReady: (run: () => Promise<void>) => void run() };
  const { result } = await renderHook(() => useCodeCheck(check, onFailed));
  for (const code of ['1234', '1234']) result.current(code, 'request');
  expect([verify.mock.calls, onFailed.mock.calls]).toEqual([[['1234', 'request']], []]);
  const wrong = new Error('The code is not right.');
  await act(async () => reject(wrong));
  expect([showFailure.mock.calls, onFailed.mock.calls]).toEqual([[[wrong, expect.any(Function)]], [[wrong]]]);
  result.current('4321', 'request');
  expect(verify).toHaveBeenCalledTimes(2);
});
