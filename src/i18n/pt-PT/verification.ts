import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'O seu código Quorel é {{code}}. Não o partilhe com ninguém.',
  verificationCall: 'Olá, daqui fala o Quorel. O seu código é {{spokenCode}}. Mais uma vez: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} quer partilhar alarmes e lembretes consigo no Quorel. Instale a app e registe-se com este telefone: {{downloadLink}}',
};
