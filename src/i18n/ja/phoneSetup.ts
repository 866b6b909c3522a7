import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'アラームが鳴らない可能性があります',
  setupAdvice: '{{title}}。\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'アラームの通知は数秒で消えます。応答するまで画面に表示し続けるには：\n\n - 下の「設定を開く」をタップし、次に「通知」をタップします。\n - 「バナースタイル」をタップし、「持続的」を選択します。\n\n詳しくは、{{website}}/setup-ios-15 をご覧ください',
  iosSetupInstructions:
    'アラームの通知は数秒で消えます。応答するまで画面に表示し続けるには：\n\n - 下の「設定を開く」をタップし、次に「通知」をタップします。\n - 「バナースタイル」をタップし、「持続的」を選択します。\n\n詳しくは、{{website}}/setup-ios をご覧ください',
  xiaomiSetupInstructions:
    'お使いのスマートフォンでは、アプリの自動起動が制限され、アラームが鳴らないことがあります。Quorelの起動を許可するには：\n\n - 下の「自動起動を有効にする」をタップします。\n - リストで「Quorel」を見つけて、オンにします。\n\n詳しくは、{{website}}/setup-mi をご覧ください',
  oppo8AndLowerSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了され、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 下の「自動起動を有効にする」をタップし、「自動起動」を許可します。\n - 最近使ったアプリの一覧を開き、「Quorel」を下にドラッグして、「ロック」をタップします。\n\n詳しくは、{{website}}/setup-oppo-8 をご覧ください',
  oppoSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了され、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 下の「自動起動を有効にする」をタップし、「自動起動」を許可します。\n - 最近使ったアプリの一覧を開き、「Quorel」のメニューをタップして、「ロック」を選択します。\n\n詳しくは、{{website}}/setup-oppo をご覧ください',
  vivo8AndLowerSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了され、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 下の「自動起動を有効にする」をタップし、「Quorel」をオンにします。\n - 下の「電池の使用量」をタップし、次に「バックグラウンドでの高い電力消費」をタップして、「Quorel」をオンにします。\n\n詳しくは、{{website}}/setup-vivo-8 をご覧ください',
  vivoSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了され、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 「設定 > アプリ > 自動起動」を開き、「Quorel」をオンにします。\n - 「設定 > バッテリー > バックグラウンドの電力消費管理」を開き、「Quorel」をタップして、「バックグラウンドでの電力使用を制限しない」を選択します。\n\n詳しくは、{{website}}/setup-vivo をご覧ください',
  huawei7AndLowerAdditionalSetupInstructions:
    'お使いのスマートフォンでは、画面がオフのときにアプリが終了され、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 下の「保護されたアプリ」をタップします。\n - リストで「Quorel」を見つけて、オンにします。\n\n詳しくは、{{website}}/setup-huawei-7 をご覧ください',
  huaweiAdditionalSetupInstructions:
    'お使いのスマートフォンでは、実行できるアプリが自動的に決められ、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 下の「アプリ起動の管理」をタップします。\n - リストで「Quorel」を見つけて、「自動管理」をオフにします。\n - 「自動起動」と「バックグラウンドで実行」をオンにします。\n\n詳しくは、{{website}}/setup-huawei をご覧ください',
  meizuSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了されることがあります。Quorelがアラームを鳴らせるようにするには、{{website}}/setup-meizu の手順に従ってください',
  tecnoSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了されることがあります。Quorelがアラームを鳴らせるようにするには、{{website}}/setup-tecno の手順に従ってください',
  infinixSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了されることがあります。Quorelがアラームを鳴らせるようにするには、{{website}}/setup-infinix の手順に従ってください',
  asusSetupInstructions:
    'お使いのスマートフォンでは、アプリの自動起動が制限され、アラームが鳴らないことがあります。Quorelの起動を許可するには：\n\n - 下の「自動起動を有効にする」をタップします。\n - 「自動起動マネージャー」を開き、「Quorel」をオンにします。\n\n詳しくは、{{website}}/setup-asus をご覧ください',
  nokia8AndLowerAdditionalSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了され、アラームが鳴らないことがあります。Quorelの自動起動を許可するには：\n\n - 下の「自動起動を有効にする」をタップします。\n - 制限されないアプリに「Quorel」を追加します。\n\n詳しくは、{{website}}/setup-nokia-8 をご覧ください',
  nokiaAdditionalSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが制限され、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 下の「制限されたアプリ」をタップします。\n - 「Quorel」がリストにある場合は、削除します。\n\n詳しくは、{{website}}/setup-nokia をご覧ください',
  samsungAdditionalSetupInstructions:
    'お使いのスマートフォンでは、使っていないアプリがスリープ状態になり、アラームが鳴らないことがあります。Quorelをスリープさせないようにするには：\n\n - 下の「監視対象外のアプリ」をタップし、次に画面下部の「監視対象外のアプリ」をタップします。\n - 「アプリを追加」をタップし、「Quorel」を選択します。\n\n詳しくは、{{website}}/setup-samsung-8 をご覧ください',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'お使いのスマートフォンでは、アラームの通知がボタンなしで簡易表示されます。通知全体を表示するには：\n\n - 「設定 > 通知 > 通知ポップアップスタイル」を開きます。\n - 「詳細」を選択します。\n\n詳しくは、{{website}}/setup-samsung をご覧ください',
  lenovoSetupInstructions:
    'お使いのスマートフォンでは、バックグラウンドのアプリが終了され、アラームが鳴らないことがあります。Quorelを実行できるようにするには：\n\n - 最近使ったアプリの一覧を開きます。\n - 「Quorel」の横にある鍵をタップします。\n\n詳しくは、{{website}}/setup-lenovo をご覧ください',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: '自動起動を有効にする',
  batteryUsage: '電池の使用量',
  enableProtected: '保護されたアプリ',
  manageAppLaunch: 'アプリ起動の管理',
  restrictedApps: '制限されたアプリ',
  unmonitoredApps: '監視対象外のアプリ',
};
