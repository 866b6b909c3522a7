import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Kode Quorel Anda adalah {{code}}. Jangan berikan kepada siapa pun.',
  verificationCall: 'Halo, ini Quorel. Kode Anda adalah {{spokenCode}}. Sekali lagi: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} mengundang Anda berbagi alarm dan pengingat di Quorel. Pasang dan daftar dengan nomor ini: {{downloadLink}}',
};
