import * as Notifications from 'expo-notifications';
import type { NoticeService } from '../services';

export const notices: NoticeService = {
  async show(text) {
    await Notifications.scheduleNotificationAsync({ content: { title: 'Quorel', body: text }, trigger: null });
  },
};
