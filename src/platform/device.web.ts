import { link } from './link';
import type { DeviceService } from './services';

const { id, maker, model, systemVersion } = link.facts.device;

export const device: DeviceService = {
  getId: async () => id,
  getMaker: () => maker,
  getModel: () => model,
  getSystemVersion: () => systemVersion,
  getPackageId: () => 'app.quorel',
  getBuildNumber: () => 1,
};
