import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications';
import type { PushService } from './services';

export const push: PushService = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  onNewToken(listener) {
    const subscription = addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },
};
