import { ANDROID_APP_LINK, APP_WEBSITE_LINK, IOS_APP_LINK } from '../core/constants/options';
import { GlobalConfig } from '../core/GlobalConfig';
import { phone } from '../core/phone';
import { device } from '../platform/device';
import { addHttpsCloudTask } from './TaskManager';

type Shown = { title: string; descriptionText: string };

/** A short address for a link that only the app can read. `shown`: how messengers present it. */
export async function createShortLink(link: string, shown: Shown, source: string): Promise<string> {
  const { appStoreId, logoUrl } = phone.build;
  const appId = device.getPackageId(); // the same on both systems
  const { result } = await addHttpsCloudTask('createShortLink', {
    link,
    domainUriPrefix: GlobalConfig.dynamicLinkDomain,
    android: { packageName: appId, minimumVersion: '7340635', fallbackUrl: ANDROID_APP_LINK },
    ios: { bundleId: appId, appStoreId, minimumVersion: '3.2.3', fallbackUrl: IOS_APP_LINK },
    social: { ...shown, imageUrl: logoUrl },
    analytics: { source },
    navigation: { forcedRedirectEnabled: true },
    otherPlatform: { fallbackUrl: APP_WEBSITE_LINK },
  });
  return result.shortLink;
}

/** What an opened link stands for: itself, unless the backend knows it as a short one. Needs the backend for those. */
export async function readFullLink(link: string): Promise<string> {
  if (link.startsWith(APP_WEBSITE_LINK)) {
    return link;
  }
  const { result } = await addHttpsCloudTask('getFullLink', { shortLink: link });
  return result.link ?? link;
}
