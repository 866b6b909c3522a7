import { I18n } from '../../core/I18n';
import { getDateTimeAsString } from '../../model/time/texts';
import type { AvatarImages } from '../../model/records/images';

/** A contact, or somebody who was invited. */
export type Listed = {
  id: string;
  name: string;
  images?: AvatarImages;
  blocked?: boolean;
  invitationPending?: boolean;
};

/** How many there are. `lastSync`: for those whose phone book is too large to be read by itself. */
export function describeContacts(listed: readonly Listed[], lastSync?: number): string {
  const invited = listed.filter(({ invitationPending }) => invitationPending).length;
  const contacts = listed.length - invited;
  const counts = [
    ...(contacts > 0 ? [I18n.t('quorelContacts', { count: contacts })] : []),
    ...(invited > 0 ? [I18n.t('contactsPendingInvitation', { count: invited })] : []),
  ];
  return [
    counts.join(', '),
    ...(lastSync ? [I18n.t('lastContactsSyncedAt', { dateString: getDateTimeAsString(lastSync) })] : []),
    I18n.t('dontSeeAllYourContacts'),
  ].join('\n');
}
