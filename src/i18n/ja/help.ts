import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    'スマートフォンの着信スイッチがオフのときや、着信音量が0のときは、アラームは鳴りません。\n\nスマートフォンを消音にしたまま一部のアプリの通知を受け取るには、Appleが推奨するFocus（集中モード）をご利用ください。Quorel用に設定するには、次の手順に従ってください。',
  settingFocus: 'Focusの設定：',
  enablingFocus: 'Focusの有効化：',
  iosFocusModePara2: 'スクリーンショット付きの詳しい手順については、{{website}}/ios-focus をご覧ください',
  settingFocusFootNotes:
    'FocusにはiOS 15以降が必要です。\n\nご質問やご意見がございましたら、「設定 > フィードバック」からお知らせください。',
  openAppSettings: 'アプリの設定を開く',
};
