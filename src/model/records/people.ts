import type { ContactSources } from '../../core/constants/people.ts';
import type { AvatarImages } from './images.ts';
import type { ValueOf } from './valueOf.ts';

export type ContactSource = ValueOf<typeof ContactSources>;

/** An app user among the signed-in user's contacts; `id` is that user's id. */
export type Contact = {
  id: string;
  name: string;
  mobileNumber: string;
  source: ContactSource;
  images?: AvatarImages;
};

/** A number that was invited and does not use the app yet. */
export type InvitedContact = {
  id: string;
  name: string;
  mobileNumber: string;
};

/** Another user known through shared alarms or groups; `id` is that user's id. */
export type Connection = {
  id: string;
  name: string;
  /** Without country code. */
  mobileNumber: string;
  /** Digits without "+". */
  countryCode: string;
  images?: AvatarImages;
};

/** A connection as the database keeps it, under the other user's id. */
export type StoredConnection = Omit<Connection, 'id' | 'images'>;

/** One phone number of a contact in the phone book. */
export type PhoneBookEntry = {
  givenName: string;
  middleName: string;
  familyName: string;
  /** As typed in the phone book. */
  phoneNumber: string;
  phoneNumberLabel: string;
};
