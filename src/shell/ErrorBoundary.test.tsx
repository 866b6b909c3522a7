import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { startCore } from '../core/start';
import { ErrorBoundary } from './ErrorBoundary';

test('an error while a page is drawn is told like all others that end the app', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const showAlert = vi.fn();
  const onError = startCore({ onScriptError() {}, onNativeError() {}, showAlert, endApp() {} });
  const Page = ({ title }: { title?: string }) => <Text>{title?.trim() ?? JSON.parse('{')}</Text>;
  await render(
    <ErrorBoundary onError={onError}>
      <Text>Home</Text>
      <Page />
    </ErrorBoundary>,
  );
  expect(showAlert).toHaveBeenCalledExactlyOnceWith(
    'Unexpected error occurred',
    expect.stringContaining('SyntaxError'),
    expect.anything(),
  );
  expect(screen.queryByText('Home')).toBeNull();
});
