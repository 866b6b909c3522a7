import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Quorelの確認コードは{{code}} です。誰にも教えないでください。',
  verificationCall: 'こんにちは、Quorelです。確認コードは、{{spokenCode}} です。繰り返します。{{spokenCode}} です。',
  invitationTextMessage:
    '{{senderName}} からQuorelへの招待です。アプリを入れてこの番号で登録してください：{{downloadLink}}',
};
