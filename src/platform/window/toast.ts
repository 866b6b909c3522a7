import { ToastAndroid } from 'react-native';
import type { ToastService } from '../services';

export const toast: ToastService = {
  show: async (text) => ToastAndroid.show(text, ToastAndroid.SHORT),
};
