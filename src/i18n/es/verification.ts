import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Tu código de Quorel es {{code}}. No lo compartas con nadie.',
  verificationCall: 'Hola, esto es Quorel. Tu código es {{spokenCode}}. Repito: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} te invita a compartir alarmas y recordatorios en Quorel. Instala la app y date de alta con este teléfono: {{downloadLink}}',
};
