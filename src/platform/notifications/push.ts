import { getMessaging, getToken, onTokenRefresh } from '@react-native-firebase/messaging';
import type { PushService } from '../services';

export const push: PushService = {
  getToken: () => getToken(getMessaging()),
  onNewToken: (listener) => onTokenRefresh(getMessaging(), listener),
};
