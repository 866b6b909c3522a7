import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Ihr Quorel-Code ist {{code}}. Geben Sie ihn an niemanden weiter.',
  verificationCall: 'Hallo, hier ist Quorel. Ihr Code ist {{spokenCode}}. Noch einmal: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} lädt Sie ein, Alarme und Erinnerungen in Quorel zu teilen. Installieren Sie die App und registrieren Sie sich mit dieser Nummer: {{downloadLink}}',
};
