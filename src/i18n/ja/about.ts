import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'フィードバック',
  enterFeedback: 'どのように改善できますか？',
  describeProblem: '問題の内容を説明してください',
  emailId: 'あなたのメールアドレス',
  enterEmailIdForFeedback: '返信とお知らせに使用します',
  submit: '送信',
  specifyValidEmailId: 'メールアドレスが有効ではありません。',
  thanksForFeedback: '改善にご協力いただきありがとうございます。',
  updateAppAfterFeedback:
    '古いバージョンのアプリをお使いのようです。より快適にご利用いただくために、アプリを更新してください。',

  // About and help
  version: 'バージョン',
  updateAvailable: '更新があります',
  alarmDidntRingHelp: 'アラームが鳴らなかった場合のヘルプ',
  resetAlarms: 'アラームを更新',
  resetAlarmsTooltipMessage:
    '削除したアラームがまだ鳴るなど、アラームが正しく動作しない場合は、すべてのアラームを更新してください。問題が続く場合は、「問題を報告」からお知らせください。',
  resetAlarmsAlert: 'すべてのアラームを更新しました。問題が続く場合は、「問題を報告」からお問い合わせください。',
  usingIosFocus: 'iOSのFocusの使用',
  onboardingAlarms: 'はじめてのアラーム',
  faq: 'よくある質問',
  howtoVideos: '使い方の動画',
  tervaniTrademark: 'QuorelはTervaniの商標です。',
  licensesHeader:
    'Quorelには、他者からライセンスを受けたソフトウェアが含まれています。帰属表示とライセンスは、ライセンスのページでご覧いただけます。',
  showLicenses: '> サードパーティライセンス',
  privacyPolicyHeader:
    'データはあなたのものです。販売することは決してありません。\n\nアラームを見ることができるのは、そのアラームの参加者と、あなたがリンクを送った相手だけです。\n\nQuorelが電話帳を読み取るのは、「連絡先」タブに知り合いを表示するためだけです。\n\nカメラと写真は、プロフィール、グループ、アラームに設定する画像と、ブラウザーでのログインに使うコードの読み取りに使用します。\n\nサーバーへのリクエストには、スマートフォンの公開アドレスと固有の識別子が含まれます。これらは不正利用の検出にのみ使用します。\n\n以上は要約です。詳しくはプライバシーポリシーをご覧ください：',
  showPrivacyPolicy: '> プライバシーポリシー',
  termsOfServiceHeader:
    'Quorelを使用すると、利用規約に同意したことになります。\n\nQuorelは、あなたと周りの人が大切な予定を逃さないための、個人とグループのアラームです。\n\n規約に同意する場合にのみQuorelをご利用ください。規約はこちらでご覧いただけます：',
  showTermsOfService: '> 利用規約',

  // Taking the alarms along
  getAccountData: 'アラームデータの書き出し',
  getAccountDataPrompt:
    'すべてのアラームを記載したテキストファイルをお送りします。送信先のメールアドレスを入力してください。',
  sendingAccountData: 'アラームデータを書き出し中...',
  accountDataMailSubject: 'あなたのアラーム',
  accountDataMailText: 'このファイルには、あなたのすべてのアラームが含まれています。',

  // When alarms do not ring
  troubleshootingHelperText: '次の設定が原因で、アラームが正しく鳴らない可能性があります。設定をご確認ください。',
  autoStartSetting: '自動起動',
  autoStartSettingHelperText:
    'お使いのスマートフォンに自動起動の設定がある場合は、Quorelの自動起動が有効になっていることを確認してください。',
  drawOverOtherApps: '他のアプリの上に重ねて表示',
  drawOverOtherAppsHelperText: 'Quorelのアラームを最前面に表示することを許可します',
  batteryOptimization: '電池の最適化',
  batteryOptimizationHelperText: 'Quorelの電池の最適化を無効にします',
  dndAccess: 'サイレントモードへのアクセス',
  dndHelperText: 'スマートフォンがサイレントモードのときも、Quorelがアラームを鳴らすことを許可します。',
  getMoreHelpText: 'まだ問題がありますか？',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'アプリの更新、機能の使い方、今後の機能、アプリのレビューなどの最新情報をご覧いただけます。Quorelチームと交流することもできます。',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'リリースノートを読み込んでいます。インターネットに接続していることを確認してください。',
  currentRelease: '（現在のバージョン）',
};
