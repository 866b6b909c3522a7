import './src/platform/start/facts'; // first: labels are looked up while modules load
import { registerRootComponent } from 'expo';
import { createElement, lazy, Suspense } from 'react';
import { AppRegistry } from 'react-native';
import { I18n, loadTranslation } from './src/core/I18n';
import { logError } from './src/core/LogUtils';
import { startCore } from './src/core/start';
import { errorHooks } from './src/platform/start/errorHooks';
import * as platform from './src/platform/phone';
import { ErrorBoundary } from './src/shell/ErrorBoundary';

const endWith = startCore(errorHooks);

// Without its texts the app speaks English, and rings all the same.
const texts = loadTranslation(I18n.currentLocale())
  .catch((error: unknown) => logError(error, 'No texts were loaded'))
  .then(() => platform.nameLanguage(I18n.textLanguage()));

/** Registered at once: a phone that starts the app for a task does not wait for it. */
const task: typeof platform.task = (name, run) =>
  platform.task(name, async (data) => {
    await texts;
    return run(data);
  });

// Tasks run while the app is closed, and soon: they load no screens.
task('RemoteNotificationHandler', async (data) => {
  await import('./src/shell/startUp');
  const { handleRemoteNotification } = await import('./src/events/backgroundTasks');
  await handleRemoteNotification(data);
});
task('TimezoneChangeHandler', async () => {
  await import('./src/shell/startUp');
  const { handleNewTimezone } = await import('./src/events/backgroundTasks');
  await handleNewTimezone();
});
task('BackgroundFetchHandler', async () => {
  await import('./src/shell/startUp');
  const { handleBackgroundFetch } = await import('./src/events/backgroundTasks');
  await handleBackgroundFetch();
});
task('AlarmActionHandler', async (data) => {
  await import('./src/shell/startUp');
  const { handleAlarmAction } = await import('./src/events/answerTasks');
  await handleAlarmAction(data);
});
task('NotificationActionHandler', async (data) => {
  await import('./src/shell/startUp');
  const { handleNotificationAction } = await import('./src/events/answerTasks');
  await handleNotificationAction(data);
});
task('IphoneButtonHandler', async (data) => {
  await import('./src/shell/startUp');
  const { handleIphoneButton } = await import('./src/events/iphoneButtons');
  await handleIphoneButton(data);
});
task('GoogleAssistantActionHandler', async (data) => {
  await import('./src/shell/startUp');
  const { handleVoiceRequest } = await import('./src/events/voiceRequests');
  await handleVoiceRequest(data);
});

const App = lazy(async () => {
  await Promise.all([texts, platform.shown()]);
  return { default: (await import('./src/shell/App')).App };
});
const Root = () =>
  createElement(ErrorBoundary, { onError: endWith, children: createElement(Suspense, null, createElement(App)) });

AppRegistry.registerComponent('QuorelApp', () => Root); // the phone's native layer opens the screens by this name
registerRootComponent(Root);
