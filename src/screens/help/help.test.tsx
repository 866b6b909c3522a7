import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ScreenProps } from '../../ui/navigation/stack';
import { ChangeAppLanguageInstructionsScreen } from './ChangeAppLanguageInstructionsScreen';
import { IosFocusModeInstructionsScreen } from './IosFocusModeInstructionsScreen';

const done = vi.hoisted(() => [] as string[]);
vi.mock('../../platform/phone', () => ({
  on: () => () => {},
  modules: { DeviceState: { openAppSettings: async () => done.push('settings') > 1 } },
}));
vi.mock('../../platform/start/restart', () => ({ restart: async () => done.push('restart') }));
vi.mock('../../platform/share', () => ({ share: { openAddress: async (address: string) => done.push(address) } }));
vi.mock('../../ui/dialogs/toastList', () => ({
  showTransientAlert: ({ message }: { message: string }) => done.push(message),
}));
beforeEach(() => void done.splice(0));

const noEdges = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const draw = (page: ReactElement) => render(<SafeAreaProvider initialMetrics={noEdges}>{page}</SafeAreaProvider>);

test('the page on the language leads to the phone’s settings, and then starts the app afresh', async () => {
  await draw(<ChangeAppLanguageInstructionsScreen />);
  expect(screen.getAllByText(/^\d\. /)).toHaveLength(3);
  for (const label of ['Open App Settings', 'Open App Settings', 'Restart App']) {
    await fireEvent.press(screen.getByText(label));
  }
  await vi.waitFor(() =>
    expect(done.toSorted()).toEqual(['Unable to open app settings now', 'restart', 'settings', 'settings']),
  );
});

test('the page on Focus has the title that its opener gives, two lists of steps, and a link', async () => {
  const titles: unknown[] = [];
  const navigation: ScreenProps<'IosFocusModeInstructionsScreen'>['navigation'] = Object({
    setOptions: ({ headerTitle }: { headerTitle: () => ReactElement }) => titles.push(headerTitle().props),
  });
  const params = { screenName: 'Ring on Silent' };
  const route = { key: 'focus', name: 'IosFocusModeInstructionsScreen', params } as const;
  await draw(<IosFocusModeInstructionsScreen navigation={navigation} route={route} />);
  expect(titles).toEqual([{ title: 'Ring on Silent' }]);
  expect(screen.getAllByText(/^[14]\. /)).toHaveLength(4);
  await fireEvent.press(screen.getByRole('link'));
  expect(done).toEqual(['https://quorel.example/ios-focus']);
});
