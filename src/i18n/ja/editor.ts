import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'リマインダー',
  defaultGroupAlarmName: 'グループの予定',
  defaultRecipientAlarmName: '仲間アラーム',

  // Choosing what kind of alarm to make
  myself: '自分',
  group: 'グループ',
  someoneElse: '他の人',
  whatsThis: 'これは何ですか？',
  recipientAlarmDescription:
    '仲間アラームは、他の人、つまり「仲間」のためにアラームを設定するときにお使いください。仲間がアラームに気づかなかったときは、あなたに通知されるので、知らせてあげることができます。仲間がアラームを完了にしたときも通知されます。アラームはあなたの時間帯で作成されます。',

  // Fields of the form
  timezone: '時間帯',
  deviceTimezone: 'デバイスの時間帯',
  alarmCategory: 'アラーム カテゴリ',
  backups: '見守り役',
  remindMeAfter: 'リマインダー',
  preReminderGroupHelperText:
    'この事前リマインダーはあなただけのものです。他の参加者は、アラームを受け取った後に自分の事前リマインダーを設定できます。',
  speakAlarmTitle: 'タイトルを読み上げる',
  initializingTts: '読み上げの準備中',
  specifyTimezoneForAlarmMessage:
    'どこにいても特定の場所の時刻でアラームを鳴らす場合は、時間帯を選択してください。選択しない場合は、デバイスの時間帯で鳴ります。',
  noAlertRecipientIntervalDescription: 'あなたには通知されません。',

  // Repetition
  moreOptions: 'その他のオプション...',
  everySunday: '毎週日曜日',
  everyMonday: '毎週月曜日',
  everyTuesday: '毎週火曜日',
  everyWednesday: '毎週水曜日',
  everyThursday: '毎週木曜日',
  everyFriday: '毎週金曜日',
  everySaturday: '毎週土曜日',

  // End of a repetition
  chooseAlarmEndDate: 'アラーム終了日付を選択',
  noEndDate: '終了日付なし',
  next7Days: '今日から7日間',
  next30Days: '今日から30日間',
  next12Months: '今日から12か月間',
  next10Years: '今日から10年間',
  chooseDate: '日付を選択...',

  alarmRepetitionAdjustedBasedOnNewDate: '新しい日付に合わせて、アラームの繰り返しを更新しました。',
  alarmRingMessageForSpecificYear: 'このアラームは、うるう年にのみ鳴ります。続行しますか？',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: 'この終了日付では、アラームが鳴る日がありません。',
  selectAtLeastOneParticipantForGroupAlarm: 'アラームに1人以上の参加者を追加してください',
  selectRecipientForRecipientAlarm: 'アラームの受信者を選択してください',

  // Quick reminder
  remindMeIn: '通知までの時間',
  quickReminderTitle: 'タイトル（任意）',

  // Instant alarm
  send: '送信',
  activeParticipants: 'アクティブな参加者',

  // Notes and photo
  editNotes: 'メモを編集',
  enterNotesForAlarm: 'アラームのメモを入力',
  notesTooLong: 'メモが長すぎて保存できません。約{{percent}}% 短くしてください。',
  hideKeyboard: 'キーボードの表示切り替え',
  bold: '太字',
  italic: '斜体',
  underline: '下線',
  bulletList: '箇条書き',
  numberedList: '番号付きリスト',
  alarmPhotoFeatureTitle: 'アラームの写真',
  alarmPhotoFeatureDescription:
    'この機能を使うと、薬、作業の手順、品物などの写真をアラームに追加して、一目でわかるようにできます。写真は、アラームが鳴るときに表示されます。',

  // After the save
  quorelUserTip: 'ご存じですか？',
};
