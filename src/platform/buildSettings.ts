import type { BuildSettings } from '../core/phone';

declare const process: { env: Record<string, string | undefined> };

/**
 * What the build was given. The bundler writes the values in place of these names, so each must stand here in full.
 * A build for the local backend needs none of them.
 */
const given = {
  appSecret: process.env.EXPO_PUBLIC_APP_SECRET,
  cipherKey: process.env.EXPO_PUBLIC_CIPHER_KEY,
  dynamicLinkDomain: process.env.EXPO_PUBLIC_DYNAMIC_LINK_DOMAIN,
  gcmSenderId: process.env.EXPO_PUBLIC_GCM_SENDER_ID,
  appHashDebug: process.env.EXPO_PUBLIC_APP_HASH_DEBUG,
  appHashRelease: process.env.EXPO_PUBLIC_APP_HASH_RELEASE,
  testUser: process.env.EXPO_PUBLIC_TEST_USER,
  website: process.env.EXPO_PUBLIC_WEBSITE,
  helpDeskEmail: process.env.EXPO_PUBLIC_HELP_DESK_EMAIL,
  mailServiceEmail: process.env.EXPO_PUBLIC_MAIL_SERVICE_EMAIL,
  publicAddressUrl: process.env.EXPO_PUBLIC_PUBLIC_ADDRESS_URL,
  addressCountryUrl: process.env.EXPO_PUBLIC_ADDRESS_COUNTRY_URL,
  addressCountryKey: process.env.EXPO_PUBLIC_ADDRESS_COUNTRY_KEY,
  backendAddress: process.env.EXPO_PUBLIC_BACKEND_ADDRESS,
};
const test = process.env.EXPO_PUBLIC_TEST === 'true';
const firebase = process.env.EXPO_PUBLIC_FIREBASE;

/** Only what was given: the rest is as the backend or the defaults have it. */
export function readBuildSettings(production: boolean): Partial<BuildSettings> {
  if (production && test) {
    throw new Error('EXPO_PUBLIC_TEST signs everybody in as one user: unset it for production builds.');
  }
  return {
    ...Object.fromEntries(Object.entries(given).filter(([, value]) => value)),
    ...(test && { test }),
    ...(firebase && { firebase: JSON.parse(firebase) }),
  };
}
