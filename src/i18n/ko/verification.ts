import type { verificationTexts as english } from '../en/verification.ts';
import type { Translated } from '../TextTable.ts';

export const verificationTexts: Translated<typeof english> = {
  verificationTextMessage: 'Quorel 인증 코드는 {{code}} 입니다. 다른 사람에게 알려 주지 마세요.',
  verificationCall:
    '안녕하세요, Quorel입니다. 인증 코드는 {{spokenCode}} 입니다. 다시 한번 알려 드립니다. {{spokenCode}} 입니다.',
  invitationTextMessage:
    '{{senderName}} 님이 Quorel에 초대했습니다. 앱을 설치하고 이 번호로 등록하세요: {{downloadLink}}',
};
