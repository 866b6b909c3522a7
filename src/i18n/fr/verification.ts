import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Votre code Quorel est {{code}}. Ne le communiquez à personne.',
  verificationCall: 'Bonjour, ici Quorel. Votre code est {{spokenCode}}. Je répète : {{spokenCode}}.',
  invitationTextMessage:
    "{{senderName}} vous invite à partager des alarmes et des rappels dans Quorel. Installez l'application et inscrivez-vous avec ce numéro : {{downloadLink}}",
};
