export const ContactSources = {
  QUOREL: 'quorel',
  PHONE_ADDRESS_BOOK: 'phoneAddressBook',
} as const;
