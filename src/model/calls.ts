type Uid = string | null | undefined;
type Os = 'android' | 'ios';

type PhoneNumber = {
  /** Digits without "+". */
  countryCode: string;
  /** Digits, without the country's code. */
  mobileNumber: string;
  /** Two-letter code of the country. */
  cca2: string;
};
type GroupMember = { id: string; mobileNumber: string; name: string };
type OwnContact = { uid: Uid; contactId: string };

/** Where a short link leads: into the app, or to the page that is named for those who don't have it. */
type ShortLinkRequest = {
  /** What the app gets to read. */
  link: string;
  domainUriPrefix: string;
  android: { packageName: string; minimumVersion: string; fallbackUrl: string };
  ios: { bundleId: string; appStoreId: string; minimumVersion: string; fallbackUrl: string };
  /** How messengers show the link. */
  social: { title: string; descriptionText: string; imageUrl: string };
  analytics: { source: string };
  navigation: { forcedRedirectEnabled: boolean };
  otherPlatform: { fallbackUrl: string };
};

/**
 * What the backend can be asked for, and with what. The task client adds who asks, and from where. Lists and records
 * travel as JSON texts where a parameter is a text that holds them.
 */
export type CloudFunctionParameters = {
  // Sign-in and registration
  createUserWithoutMobileNumber: { os: Os };
  /** `appSecret` or `version` tells the build. `phoneSince`: null as long as this phone's rings are not set. */
  generateAuthenticationToken: {
    uid: string;
    phoneId: string | null;
    appSecret?: string;
    version?: string;
    os?: Os;
    phoneSince?: number | null;
  };
  sendVerificationCode: PhoneNumber & { uid?: Uid; os: Os; purpose?: string };
  sendCodeOnCall: Omit<PhoneNumber, 'cca2'> & { requestId: string; os: Os };
  getBlacklistedCountryCodesForCodeOnCall: Record<string, never>;
  verifyCode: PhoneNumber & { requestId: string; code: string; name: string; phoneId: string; os: Os };
  verifyCodeForExistingUser: PhoneNumber & {
    requestId: string;
    code: string;
    phoneId: string;
    uid: Uid;
    username: string;
    os: Os;
  };
  verifyCodeForUpdatingPhoneNumber: PhoneNumber & {
    requestId: string;
    code: string;
    phoneId: string;
    uid: Uid;
    username: string;
    os: Os;
  };
  registerPreVerifiedUser: PhoneNumber & { name: string; phoneId: string; os: Os };
  registerPreVerifiedExistingUser: PhoneNumber & { name: string; phoneId: string; uid: Uid; os: Os };
  deleteAccount: { uid: Uid; phoneId: string | null };
  /** Answers the browser that shows this session as a code. */
  pairWebCompanion: { sessionId: string };
  endWebSession: Record<string, never>;

  // Pushes, alarms and time zones
  sendPushNotification: {
    uid: string;
    notification: { notificationKey: string; userInfo: object; category: 'accept_reject' | '' };
  };
  findDeletedAlarms: { alarmIds: string };
  /** As its record, without telephone numbers; null if it is gone. */
  readSharedAlarm: { alarmId: string };
  /** After somebody has declined or come back: who rings in which place. */
  orderParticipants: { alarmId: string };
  getPreviousOccurrencesOfAlarmBetweenTime: { alarmId: string; startTime: number; endTime: number };
  updateCreatorTimezoneForAlarms: { uid: Uid; timezone: string };
  notifyParticipantsOfTimezoneChange: {
    uid: Uid;
    currentTimezoneOffset: number;
    participantIds: string;
    /** Of those alarms that ring at other moments than before: only they are worth a text. */
    movedAlarmIds: string;
    isDstChange: boolean;
    dstStart: boolean;
  };
  handleAlertIncidentAcknowledged: {
    uid: Uid;
    username: string;
    enterpriseAccountId: string;
    alertId: string;
    incidentId: string;
    acknowledgedAt: number;
    acknowledgedBy: string;
  };

  // Contacts and connections
  /** User ids, joined by ",". */
  addConnections: { uids: string };
  updateConnections: { uid: Uid; name: string };
  findContacts: {
    type: 'full' | 'delta';
    contactTypeToSync?: 'all' | 'manual';
    /** Absent when the phone book may not be read. */
    contactsData?: string;
    uid: Uid;
    version: 2;
  };
  /** From now on the list of stamps has the pictures of all contacts and connections. */
  followPictures: Record<string, never>;
  blockExistingAlarms: OwnContact;
  restoreBlockedAlarms: OwnContact;
  editQuorelContactName: OwnContact & { name: string };
  deleteQuorelContact: OwnContact;
  editInvitedContactName: OwnContact & { name: string };
  deleteInvitedContact: OwnContact;

  // Groups
  addGroup: {
    groupId: string;
    name: string;
    uid: Uid;
    username: string;
    mobileNumber: string;
    members: readonly object[];
  };
  addGroupMembers: { id: string; uid: Uid; username: string; newMembers: readonly GroupMember[]; name: string };
  removeGroupMember: {
    id: string;
    uid: Uid;
    username: string;
    removedMemberId: string;
    removedMemberName: string;
    name: string;
  };
  leaveGroup: { id: string; uid: Uid; username: string; name: string; role: string };
  editGroupName: { id: string; newName: string };

  // Links that others open
  createShortLink: ShortLinkRequest;
  getFullLink: { shortLink: string };

  // The app itself
  isUserRunningMinimumVersion: { version: string };
  getWhatsNewBetweenReleases: { currentRelease: string; os: Os; uid: Uid };
  getReleaseNotesWithDate: { os: Os; uid: Uid };
  getAdditionalSetupInstructions: { manufacturer: string; model: string; apiLevel: number; os: Os };
  sendAccountBackup: { uid: Uid; email: string; username: string };
  sendFeedbackEmail: {
    uid: Uid;
    username: string;
    deviceUid: string | undefined;
    os: Os;
    osVersion: string;
    device: string;
    feedback: string;
    release: string;
    emailId: string;
    type: string;
    appState: string;
    extras: unknown;
  };
};

export type CloudFunctionName = keyof CloudFunctionParameters;
