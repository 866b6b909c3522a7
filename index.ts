import './src/platform/facts'; // first: labels are looked up while modules load
import { registerRootComponent } from 'expo';
import { createElement, lazy, Suspense } from 'react';
import { startCore } from './src/core/start';
import { errorHooks } from './src/platform/errorHooks';
import { task, whenShown } from './src/platform/phone';

startCore(errorHooks);

// Tasks run while the app is closed, and soon: they load no screens.
task('RemoteNotificationHandler', async (data) => {
  const { handleRemoteNotification } = await import('./src/events/backgroundTasks');
  await handleRemoteNotification(data);
});

const App = lazy(async () => ({ default: (await import('./src/shell/App')).App }));
whenShown(() => registerRootComponent(() => createElement(Suspense, null, createElement(App))));
