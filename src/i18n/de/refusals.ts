import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'Die Anfrage ist nicht oder nicht mehr gültig.',
  unexpectedFailure: 'Das hat auf dem Server nicht geklappt. Bitte versuchen Sie es später erneut.',
  unknownRelease: 'Der Server kennt diese Version der App nicht.',
  nobodySignedIn: 'Niemand ist angemeldet.',
  otherUserSignedIn: 'Jemand anderes ist angemeldet.',
  enoughForToday: 'Für heute ist das alles. Bitte versuchen Sie es morgen erneut.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'Diese Telefonnummer ist ungültig.',
  numberNotProven: 'Diese Nummer muss mit einem Code bestätigt werden.',
  numberTaken: 'Diese Nummer hat bereits ein Konto.',
  numberIsOwn: 'Das ist Ihre eigene Telefonnummer.',
  numberNotReached: 'Unter dieser Nummer ist kein Telefon erreichbar.',
  accountHasNumber: 'Nur ein Konto ohne Telefonnummer kann eine erhalten.',
  codeUnderway: 'An diese Nummer wurde gerade erst ein Code gesendet.',
  codeWrong: 'Der Code ist falsch.',
  codeGone: 'Dieser Code ist nicht mehr gültig. Bitte fordern Sie einen neuen an.',
  tooManyCodes: 'Es wurden zu viele Codes angefordert. Bitte versuchen Sie es morgen erneut.',

  // People, groups and alarms
  notYourContact: 'Diese Person ist keiner der Kontakte, die Sie hinzugefügt haben.',
  noLongerUsesQuorel: '{{name}} verwendet Quorel nicht mehr.',
  cannotJoinGroup: '{{name}} kann nicht zu dieser Gruppe hinzugefügt werden.',
  notInGroup: 'Sie sind nicht in dieser Gruppe.',
  groupIsFull: 'Eine Gruppe hat höchstens {{count}} Mitglieder.',
  onlyAdminsRemoveMembers: 'Nur Administratoren entfernen Mitglieder.',
  notInAlarm: 'Sie nehmen an diesem Alarm nicht teil.',

  mailNotSent: 'Die E-Mail konnte nicht gesendet werden.',
};
