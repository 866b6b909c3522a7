import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Seu código do Quorel é {{code}}. Não o compartilhe com ninguém.',
  verificationCall: 'Olá, aqui é o Quorel. Seu código é {{spokenCode}}. Mais uma vez: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} quer compartilhar alarmes e lembretes no Quorel. Instale o app e registre-se com este telefone: {{downloadLink}}',
};
