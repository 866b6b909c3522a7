import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'O seu código Quorel é {{code}}. Não o partilhe com ninguém.',
  verificationCall: 'Olá, daqui fala o Quorel. O seu código é {{spokenCode}}. Mais uma vez: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} convida-o a partilhar alarmes e lembretes no Quorel. Instale-o e registe-se com este número: {{downloadLink}}',
};
