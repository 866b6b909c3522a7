import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'La richiesta non è valida o non lo è più.',
  unexpectedFailure: 'Il server non è riuscito a farlo. Riprovare più tardi.',
  unknownRelease: "Il server non conosce questa versione dell'app.",
  nobodySignedIn: "Nessuno ha effettuato l'accesso.",
  otherUserSignedIn: "Un altro utente ha effettuato l'accesso.",
  enoughForToday: 'Per oggi è tutto. Riprovare domani.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'Questo numero di telefono non è valido.',
  numberNotProven: 'Questo numero va confermato con un codice.',
  numberTaken: 'Questo numero ha già un account.',
  numberIsOwn: 'Questo è il tuo numero di telefono.',
  numberNotReached: 'Nessun telefono è raggiungibile a questo numero.',
  accountHasNumber: 'Solo a un account senza numero di telefono se ne può assegnare uno.',
  codeUnderway: 'Un codice è stato inviato a questo numero poco fa.',
  codeWrong: 'Il codice non è corretto.',
  codeGone: 'Questo codice non è più valido. Richiederne uno nuovo.',
  tooManyCodes: 'Sono stati richiesti troppi codici. Riprovare domani.',

  // People, groups and alarms
  notYourContact: 'Non è uno dei contatti che hai aggiunto.',
  noLongerUsesQuorel: '{{name}} non usa più Quorel.',
  cannotJoinGroup: 'Non è possibile aggiungere {{name}} a questo gruppo.',
  notInGroup: 'Non fai parte di questo gruppo.',
  groupIsFull: 'Un gruppo può avere al massimo {{count}} membri.',
  onlyAdminsRemoveMembers: 'Solo un amministratore può rimuovere i membri.',
  notInAlarm: 'Non partecipi a questo allarme.',

  mailNotSent: "Non è stato possibile inviare l'e-mail.",
};
