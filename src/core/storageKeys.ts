const ofTheAccount = { account: true } as const;
const ofThePhone = { account: false } as const;

/**
 * Every text that the app keeps on the phone outside its store. What belongs to an account is removed before the
 * values of another account are written. Times are milliseconds in decimal, flags the text "true", records JSON.
 */
export const storageKeys = {
  // Who is signed in, and how far a registration got.
  uid: ofThePhone,
  username: ofTheAccount,
  /** A name that the backend has not got yet. */
  unsentUsername: ofTheAccount,
  phoneId: ofTheAccount,
  /** Since when the account is on this phone: absent until all rings are set, "0" until the backend has said it. */
  phoneSince: ofTheAccount,
  /** A phone number that the backend was asked to give to the account, and that has not been answered. */
  numberRequest: ofTheAccount,
  userRegistrationProgress: ofThePhone,
  userVerificationRequestId: ofThePhone,

  /** Rings that go on as planned although their alarm was changed. */
  ringsUnderWay: ofTheAccount,

  /** By how much the backend's clock is ahead of the phone's. */
  serverTimeOffset: ofThePhone,

  // Versions and appearance.
  reducerVersion: ofThePhone,
  release: ofThePhone,
  pendingAppUpdate: ofThePhone,
  colorScheme: ofThePhone,

  // Phone-book synchronisation.
  contactsDataV2: ofTheAccount,
  lastFullContactsSyncPerformedAt: ofTheAccount,
  numberOfContacts: ofTheAccount,
  numberOfContactsWithBirthdaySet: ofThePhone,
  askedContactsPermission: ofThePhone,

  /** The link that started the app last, empty if none did. */
  lastInitialLink: ofThePhone,

  // Notices that are shown once, and remembered choices.
  askedAudioPermission: ofThePhone,
  askedUserToDisableBatteryOptimization: ofThePhone,
  shownDeleteAlarmAlert: ofThePhone,
  shownInstantAlarmMovedNotice: ofThePhone,
  shownAlarmPhotoFeatureIntroduction: ofThePhone,
  seenSpecifyTimezoneAlert: ofThePhone,
  seenCriticalAlertsMessage: ofThePhone,
  dontShowRingerSettingsAlert: ofThePhone,
  groupsMovedToContactsScreenAlertShown: ofThePhone,
  taskListIntroShown: ofThePhone,
  hideHourlyAlarms: ofThePhone,
  ageOutInactiveAlarmsTimestamp: ofThePhone,
  defaultCalendarInfo: ofThePhone,
  sleepMusicSettings: ofThePhone,
  additionalSetupInstructions: ofThePhone,
  additionalSetupInstructionsFetched: ofThePhone,
  welcomeAlarms: ofThePhone,
} as const satisfies Record<string, { account: boolean }>;

export type StorageKey = keyof typeof storageKeys;

/** Keys of the store's own copy: one for each of its parts. */
export type StoreKey = `root/${string}`;

export const accountStorageKeys: readonly StorageKey[] = (Object.keys(storageKeys) as StorageKey[]).filter(
  (name) => storageKeys[name].account,
);
