import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    '휴대폰의 벨소리 스위치가 꺼져 있거나 벨소리 음량이 0이면 알람이 울리지 않습니다.\n\n휴대폰을 무음으로 두면서 일부 앱의 알림을 받으려면 Apple에서 권장하는 집중 모드를 사용하세요. Quorel에 맞게 설정하려면 다음 단계를 따라 주세요.',
  settingFocus: '집중 모드 설정:',
  enablingFocus: '집중 모드 켜기:',
  iosFocusModePara2: '스크린샷이 포함된 자세한 방법은 {{website}}/ios-focus 에서 확인하세요',
  settingFocusFootNotes:
    "집중 모드에는 iOS 15 이상이 필요합니다.\n\n질문이나 의견이 있으면 '설정 > 의견'에서 보내 주세요.",
  openAppSettings: '앱 설정 열기',
};
