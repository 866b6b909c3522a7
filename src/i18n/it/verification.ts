import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Il tuo codice Quorel è {{code}}. Non condividerlo con nessuno.',
  verificationCall: 'Ciao, qui è Quorel. Il tuo codice è {{spokenCode}}. Ripeto: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} ti invita a condividere allarmi e promemoria su Quorel. Installalo e registrati con questo numero: {{downloadLink}}',
};
