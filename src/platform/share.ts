import { Linking, Share } from 'react-native';
import type { ShareService } from './services';

export const share: ShareService = {
  async share({ title, message, tint }) {
    const { action } = await Share.share({ title, message }, { dialogTitle: title, tintColor: tint });
    return action === Share.sharedAction;
  },
  openAddress: async (address) => {
    await Linking.openURL(address);
  },
  getInitialLink: async () => (await Linking.getInitialURL()) ?? null,
};
