import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import type { ScreenProps } from '../../ui/navigation/stack';
import { WhatsNewScreen } from './WhatsNewScreen';

type Props = ScreenProps<'WhatsNewScreen'>;

const stack = vi.hoisted(() => ({ removeRoute: vi.fn() }));
vi.mock('../../ui/navigation/stack', () => stack);

const navigation: Props['navigation'] = Object({});
const noEdges = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

test('tells once that it has closed, by its button or by the back key', async () => {
  const onClose = vi.fn();
  const route: Props['route'] = {
    key: 'news',
    name: 'WhatsNewScreen',
    params: { whatsNewArr: ['Photos', 'Chats'], onClose },
  };
  const { unmount } = await render(
    <SafeAreaProvider initialMetrics={noEdges}>
      <WhatsNewScreen navigation={navigation} route={route} />
    </SafeAreaProvider>,
  );
  expect(screen.getByText('2. Chats')).toBeTruthy();
  await fireEvent.press(screen.getByText('Close'));
  expect(stack.removeRoute).toHaveBeenCalledWith(navigation, 'news');
  expect(onClose).not.toHaveBeenCalled(); // the navigator has not taken it away yet
  await unmount();
  expect(onClose).toHaveBeenCalledOnce();
});
