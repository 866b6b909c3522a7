import { getDevicePushTokenAsync } from 'expo-notifications';
import type { PushService } from './services';

export const push: PushService = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
};
