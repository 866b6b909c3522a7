import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { updatePendingConversationMessageForAlarm } from '../../state/actions/conversations';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { MessageBar } from './MessageBar';

const done = vi.hoisted((): { line: boolean | Promise<boolean>; steps: string[] } => ({ line: true, steps: [] }));
vi.mock('../../sync/account/reach', () => ({ reachBackend: () => async () => done.line }));
vi.mock('../../ui/navigation/useWhileSeen', () => ({ useWhileSeen() {} }));
vi.mock('../../ui/frames/pageFoot', () => ({ usePageFoot: () => ({}) }));
vi.mock('../../sync/chat/messages', () => ({
  addMessageToAlarmConversation:
    (_: string, { text }: { text: string }) =>
    () =>
      void done.steps.push(`sent ${text}`),
}));
vi.mock('../../sync/chat/typing', () => ({
  updateUserCurrentlyTyping: () => () => void done.steps.push('marked'),
  resetUserCurrentlyTyping: () => () => void done.steps.push('mark removed'),
}));

async function open({ isActive = true, text = '' } = {}) {
  Object.assign(done, { line: true, steps: [] });
  const { store } = configureStore({ storage: createMemoryStorage() });
  const direct = { ...store, subscribe: store.subscribeToEach };
  store.dispatch(updatePendingConversationMessageForAlarm('alarm', text));
  await render(
    <Provider store={direct}>
      <MessageBar alarmId="alarm" isActive={isActive} />
    </Provider>,
  );
  return () => store.getState().pendingConversationMessages.alarms.alarm;
}
afterEach(() => openDialogs.getItems().forEach(openDialogs.remove));

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Type your message'), text);
const send = () => fireEvent.press(screen.getByLabelText('Send'));
const getAlerts = () => openDialogs.getItems().map(({ title, message }) => [title, message]);

test('a message goes without the blanks around it, and only when it has more than those', async () => {
  const getText = await open();
  await type(' \n');
  expect(screen.queryByLabelText('Send')).toBeNull();
  await type(' On my way\n');
  await send();
  expect(done.steps).toEqual(['marked', 'marked', 'sent On my way', 'mark removed']);
  expect([getText(), screen.queryByLabelText('Send')]).toEqual(['', null]);
});

test('without a line the text stays, and what is typed until it is back goes, too, once', async () => {
  const getText = await open({ text: 'On my' });
  done.line = false;
  await send();
  expect(getAlerts()).toEqual([["Can't Send Message", expect.stringMatching(/^Device is offline/)]]);
  expect(getText()).toBe('On my');
  const { promise, resolve } = Promise.withResolvers<boolean>();
  done.line = promise;
  await send();
  await send();
  await type('On my way');
  await act(async () => resolve(true));
  expect(done.steps.filter((step) => step.startsWith('sent'))).toEqual(['sent On my way']);
  expect(getText()).toBe('');
});

test('of an alarm that is off the text can be read, and neither changed nor sent', async () => {
  const getText = await open({ isActive: false, text: 'On my way' });
  expect(screen.getByLabelText("Can't post message to an inactive alarm").props).toMatchObject({
    value: 'On my way',
    editable: false,
  });
  await send();
  expect(getAlerts()).toEqual([["Can't Send Message", "Messages can't be sent for inactive alarms."]]);
  expect([done.steps, getText()]).toEqual([[], 'On my way']);
});
