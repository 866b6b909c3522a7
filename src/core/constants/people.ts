export const ContactSources = {
  QUOREL: 'quorel',
  PHONE_ADDRESS_BOOK: 'phoneAddressBook',
} as const;

/** Marks the row that sums up the phone contacts who do not use the app. */
export const OTHER_CONTACTS_SUMMARY_SOURCE = 'otherContactSummary';
