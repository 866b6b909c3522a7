import { link } from '../link';
import type { PushService } from '../services';

export const push: PushService = {
  getToken: async () => link.facts.device.pushToken,
  onNewToken: () => () => {}, // a page has one for good
};
