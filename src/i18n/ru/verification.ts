import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Ваш код Quorel: {{code}}. Никому его не сообщайте.',
  verificationCall: 'Здравствуйте, это Quorel. Ваш код: {{spokenCode}}. Повторяю: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} приглашает вас в Quorel: общие сигналы и напоминания. Установите и зарегистрируйтесь с этим номером: {{downloadLink}}',
};
