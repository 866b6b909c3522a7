import { addNetworkStateListener, type NetworkState } from 'expo-network';
import { expect, test, vi } from 'vitest';
import { network } from './network';

vi.mock('expo-network', () => ({ addNetworkStateListener: vi.fn() }));

test('only another network, or none, is a change: a signal that comes and goes is not', () => {
  const heard: boolean[] = [];
  network.onChange((isConnected) => heard.push(isConnected));
  const tell = vi.mocked(addNetworkStateListener).mock.calls[0]?.[0];
  const wifi = { type: 'WIFI', isConnected: true };
  const mobile = { type: 'CELLULAR', isConnected: true };
  const none = { type: 'NONE', isConnected: false };
  [wifi, wifi, mobile, mobile, none, none, mobile].forEach((state) => tell?.(state as NetworkState));
  expect(heard).toEqual([true, true, false, true]);
});
