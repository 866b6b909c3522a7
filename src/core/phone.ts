/** Texts follow the phone's font size up to this and grow no further. */
export const MAX_FONT_SCALE = 1.3;

/** What this build was made with. Secrets come from settings, never from the sources. */
export type BuildSettings = {
  /** Names the build to the backend; it says nothing about a person. */
  appSecret: string;
  /** Key of the cipher that travels with every call to the backend. */
  cipherKey: string;
  /** Domain prefix of shareable links. */
  dynamicLinkDomain: string;
  /** The app's number in the App Store. */
  appStoreId: string;
  /** Address of the picture with which messengers show a link. */
  logoUrl: string;
  gcmSenderId: string;
  appHashDebug: string;
  appHashRelease: string;
  /** Starts as `testUser` whatever the phone has stored. Refused in a production build. */
  test: boolean;
  testUser: string;
  /** Web site of the help pages, without a "/" at its end. */
  website: string;
  /** Where answers to support tickets come from: `helpDeskEmail` in texts. */
  helpDeskEmail: string;
  /** Where mails with a user's data come from: `mailServiceEmail` in texts. */
  mailServiceEmail: string;
  /** Answers with the caller's public address as `{ip}`. */
  publicAddressUrl: string;
  /** Service that answers "/check" with the country of the caller's public address. */
  addressCountryUrl: string;
  addressCountryKey: string;
  /** Configuration of a real Firebase project; null means the backend that served this page. */
  firebase: Record<string, string> | null;
  /** Host and port of that backend for real phones, where no page tells it. */
  backendAddress?: string;
};

export type CrashRecorder = {
  recordError(error: Error): void;
  log(text: string): void;
};

export type PhoneFacts = {
  os: 'android' | 'ios';
  /** Preferred languages, most preferred first, as tags such as "en-US". */
  locales: readonly string[];
  /** With which weeks begin where the phone is at home. Sunday is 0. */
  firstWeekday: number;
  fontScale: number;
  dark: boolean;
  production: boolean;
  crashRecorder: CrashRecorder;
  /** Only on real phones: the official client counts in browsers alone. */
  countEvent?: (name: string, parameters: object) => void;
  build: BuildSettings;
};

/**
 * The one thing the core knows of the phone. The entry fills it before it loads anything else, because labels
 * are looked up while modules load. These values serve plain Node: tests, backend and scripts.
 */
export const phone: PhoneFacts = {
  os: 'android',
  locales: ['en-US'],
  firstWeekday: 0,
  fontScale: 1,
  dark: false,
  production: false,
  crashRecorder: { recordError() {}, log() {} },
  build: {
    appSecret: '',
    cipherKey: '',
    dynamicLinkDomain: '',
    appStoreId: '',
    logoUrl: '',
    gcmSenderId: '',
    appHashDebug: '',
    appHashRelease: '',
    test: false,
    testUser: '',
    website: 'https://quorel.example',
    helpDeskEmail: 'help@quorel.example',
    mailServiceEmail: 'mail@quorel.example',
    publicAddressUrl: '',
    addressCountryUrl: '',
    addressCountryKey: '',
    firebase: null,
  },
};
