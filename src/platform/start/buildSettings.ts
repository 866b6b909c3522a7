import { isRecord, isText } from '../../core/guards.ts';
import type { BuildSettings } from '../../core/phone.ts';

declare const process: { env: Record<string, string | undefined> };

/**
 * What the build was given. The bundler writes the values in place of these names, so each must stand here in full.
 * A build for the local backend needs none of them.
 */
const given = {
  appSecret: process.env.EXPO_PUBLIC_APP_SECRET,
  cipherKey: process.env.EXPO_PUBLIC_CIPHER_KEY,
  dynamicLinkDomain: process.env.EXPO_PUBLIC_DYNAMIC_LINK_DOMAIN,
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID,
  logoUrl: process.env.EXPO_PUBLIC_LOGO_URL,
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

/** The console gives those that exist: before there is a database, its address is missing. */
const NEEDED_OF_PROJECT = ['apiKey', 'appId', 'databaseURL', 'projectId', 'storageBucket'];

const isProject = (value: unknown): value is Record<string, string> =>
  isRecord(value) && NEEDED_OF_PROJECT.every((name) => value[name]) && Object.values(value).every(isText);

function readProject(text: string): Record<string, string> {
  try {
    const project: unknown = JSON.parse(text);
    if (isProject(project)) {
      return project;
    }
  } catch {
    // It is no JSON.
  }
  const form = `{${NEEDED_OF_PROJECT.map((name) => `"${name}":"…"`).join(',')}}`;
  throw new Error(`EXPO_PUBLIC_FIREBASE can't be read.\nFound: ${text}\nExpected, on one line: ${form}`);
}

/** Where the backend itself shows short links, unless they have a domain of their own. */
function findLinkDomain(project: Record<string, string> | undefined): string | undefined {
  const { backendAddress } = given;
  return project
    ? `https://us-central1-${project.projectId}.cloudfunctions.net/openLink`
    : backendAddress && `http://${backendAddress}/link`;
}

/** Only what was given: the rest is as the backend or the defaults have it. */
export function readBuildSettings(production = process.env.NODE_ENV === 'production'): Partial<BuildSettings> {
  if (production && test) {
    throw new Error('EXPO_PUBLIC_TEST signs everybody in as one user: unset it for production builds.');
  }
  const project = firebase ? readProject(firebase) : undefined;
  const dynamicLinkDomain = findLinkDomain(project);
  return {
    ...(dynamicLinkDomain && { dynamicLinkDomain }),
    ...Object.fromEntries(Object.entries(given).filter(([, value]) => value)),
    ...(test && { test }),
    ...(project && { firebase: project }),
  };
}
