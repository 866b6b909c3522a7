import { Linking, Share } from 'react-native';
import type { ShareService } from './services';

export const share: ShareService = {
  share: async (content) => (await Share.share(content)).action === Share.sharedAction,
  openAddress: async (address) => {
    await Linking.openURL(address);
  },
  getInitialLink: async () => (await Linking.getInitialURL()) ?? null,
};
