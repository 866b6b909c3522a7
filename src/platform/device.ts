import { applicationId, getAndroidId, getIosIdForVendorAsync, nativeBuildVersion } from 'expo-application';
import { Platform } from 'react-native';
import type { DeviceService } from './services';

const android = Platform.OS === 'android' ? Platform.constants : null;

export const device: DeviceService = {
  getId: async () => (android ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')),
  getMaker: () => android?.Manufacturer ?? 'Apple',
  getModel: () => android?.Model ?? 'iPhone',
  getSystemVersion: () => Number.parseInt(String(Platform.Version), 10),
  getPackageId: () => applicationId ?? '',
  getBuildNumber: () => Number(nativeBuildVersion) || 0,
};
