import './src/platform/facts'; // first: labels are looked up while modules load
import { registerRootComponent } from 'expo';
import { createElement, lazy, Suspense } from 'react';
import { AppRegistry } from 'react-native';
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
const Root = () => createElement(Suspense, null, createElement(App));

whenShown(() => {
  AppRegistry.registerComponent('QuorelApp', () => Root); // the phone's native layer opens the screens by this name
  registerRootComponent(Root);
});
