import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: '毎日',
  daysOfWeek: '毎週（曜日を選択）',
  monthly: '毎月',
  yearly: '毎年',
  noRepeat: '繰り返さない',
  everyNHours: '毎時',
  everyMHoursNMinutes: '時間と分',
  hoursAndMinutes: '時間と分',
  days: '日',
  weeks: '週',
  months: '月',
  years: '年',
  oddNumberedDays: '奇数日',
  evenNumberedDays: '偶数日',

  // Repetitions in words
  every: '毎週',
  everyDaySmall: '毎日',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: '{{repeatString}} ごと',
  everyNHoursAndMinutesRepetitionString:
    '{{daysString}} の{{startTimeString}} から{{endTimeString}} まで{{hoursAndMinutes}} ごと',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    '{{startTimeString}} から{{endTimeString}} まで{{hoursAndMinutes}} ごと',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: '{{endTimeString}} まで{{hoursAndMinutes}} ごと',
  lastDayOfMonth: '毎月の最終日',
  dayOfWeekInMonth: '毎月{{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonth: '毎月最後の{{dayName}}',
  dayOfWeekInMonthInYear: '毎年{{monthName}} の{{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonthInYear: '毎年{{monthName}} の最後の{{dayName}}',
  lastDayOfMonthInYear: '毎年{{monthName}} の最終日',
  dayOfWeekInMonthInYearSummary: '{{monthName}} の{{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonthInYearSummary: '{{monthName}} の最後の{{dayName}}',
  lastDayOfMonthInYearSummary: '{{monthName}} の最終日',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: 'アラームを繰り返す曜日を1つ以上選択してください。',
  chooseNumberOfDaysForAlarmRepetition: 'アラームを何日ごとに繰り返すかを入力してください。',
  chooseNumberOfWeeksForAlarmRepetition: 'アラームを何週間ごとに繰り返すかを入力してください。',
  chooseNumberOfMonthsForAlarmRepetition: 'アラームを何か月ごとに繰り返すかを入力してください。',
  chooseNumberOfYearsForAlarmRepetition: 'アラームを何年ごとに繰り返すかを入力してください。',

  // The pages on which rules are set
  frequency: '頻度',
  configuration: '設定',
  repeatEvery: '繰り返しの間隔',
  repeatEveryDays: '日',
  repeatEveryWeeks: '週間',
  repeatEveryMonths: 'か月',
  repeatEveryYears: '年',
  ringEveryHours: '鳴る間隔',
  startTimeOfDay: '開始時刻',
  endTimeOfDay: '終了時刻',
  ringOnDays: '鳴る曜日',
  selectAtleastOneDay: 'このアラームを鳴らす曜日を選択してください。',
  chooseADaysConfiguration: '設定を選択してください',
  chooseAMonthsConfiguration: '設定を選択してください。',
  chooseAYearsConfiguration: '設定を選択してください。',

  // Further texts, by key
  alarmRingMessageForSpecificDates: 'このアラームは、{{dayOfMonth}} 日以上ある月にのみ鳴ります。続行しますか？',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'このアラームは、{{weekNumberOfDayInMonth}} {{dayName}} がある月にのみ鳴ります。続行しますか？',
  alarmWillRingEveryMHoursAndNMinutes:
    'アラームは{{dayString}} から{{repeatString}} ごとに鳴ります。その後は{{otherDaysString}} のように続きます。',
  alarmWillRingEveryNDays: {
    zero: 'アラームは毎日鳴ります。',
    one: 'アラームは1日おきに鳴ります。',
    other: 'アラームは{{dayWithOrdinal}} 日ごとに鳴ります。',
  },
  alarmWillRingEveryNMonths: {
    zero: 'アラームは毎月鳴ります。',
    one: 'アラームは1か月おきに鳴ります。',
    other: 'アラームは{{monthWithOrdinal}} か月ごとに鳴ります。',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'アラームは毎週鳴ります。',
    one: 'アラームは1週間おきに鳴ります。',
    other: 'アラームは{{weekWithOrdinal}} 週間ごとに鳴ります。',
  },
  alarmWillRingEveryNYears: {
    zero: 'アラームは毎年鳴ります。',
    one: 'アラームは1年おきに鳴ります。',
    other: 'アラームは{{yearWithOrdinal}} 年ごとに鳴ります。',
  },
  cantSetEndTime: '終了時刻を設定できない',
  cantSetStartTime: '開始時刻を設定できない',
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    '「参加者への通知の間隔」は、繰り返しの間隔より短くしてください。',
  daysRepetitionEvenString: { one: '偶数日 ({{daysString}})', other: 'すべての偶数日' },
  daysRepetitionOddString: { one: '奇数日 ({{daysString}})', other: 'すべての奇数日' },
  daysRepetitionPreviewString: {
    one: 'このアラームは毎日鳴ります。',
    other: 'このアラームは{{count}} 日ごとに鳴ります。',
  },
  endTimeShouldBeGreater: '終了時刻は開始時刻より後にしてください。',
  evenNumberedRepetitionPreviewString: {
    one: 'アラームは、{{daysString}} に当たる偶数日の指定した時刻に鳴ります。',
    other: 'アラームは、すべての偶数日の指定した時刻に鳴ります。',
  },
  everyNDays: { one: '毎日', other: '{{count}} 日ごと' },
  everyNHoursRepetitionString: {
    one: '{{daysString}} の{{startTimeString}} から{{endTimeString}} まで1時間ごと',
    other: '{{daysString}} の{{startTimeString}} から{{endTimeString}} まで{{count}} 時間ごと',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: '{{endTimeString}} まで1時間ごと',
    other: '{{endTimeString}} まで{{count}} 時間ごと',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: '{{startTimeString}} から{{endTimeString}} まで1時間ごと',
    other: '{{startTimeString}} から{{endTimeString}} まで{{count}} 時間ごと',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: '{{startTimeString}} ～{{endTimeString}} 1時間ごと',
    other: '{{startTimeString}} ～{{endTimeString}} {{count}} 時間ごと',
  },
  everyNMonths: { one: '毎月', other: '{{count}} か月ごと' },
  everyNWeeks: { one: '毎週', other: '{{count}} 週間ごと' },
  everyNYears: { one: '毎年', other: '{{count}} 年ごと' },
  hourlyRepetitionPreviewString: {
    one: 'このアラームは、{{daysString}} の次の時刻に1回鳴ります：',
    other: 'このアラームは、{{daysString}} の次の時刻に{{count}} 回鳴ります：',
  },
  numberOfDaysShouldBeAtLeastOne: '日数は1以上にしてください',
  numberOfMonthsShouldBeAtLeastOne: '月数は1以上にしてください',
  numberOfWeeksShouldBeAtLeastOne: '週数は1以上にしてください',
  numberOfYearsShouldBeAtLeastOne: '年数は1以上にしてください',
  oddNumberedRepetitionPreviewString: {
    one: 'アラームは、{{daysString}} に当たる奇数日の指定した時刻に鳴ります。',
    other: 'アラームは、すべての奇数日の指定した時刻に鳴ります。',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval: '「リマインダー」の間隔は、繰り返しの間隔より短くしてください。',
  selectAtLeastOneHourOrMinute: '時間と分のどちらかを1以上にしてください',
  selectDurationWithinTheSameDay: '予定は日付をまたぐことができません。',
  startTimeShouldBeLess: '開始時刻は終了時刻より前にしてください。',
  weeksRepetitionPreviewString: {
    one: 'このアラームは毎週鳴ります。',
    other: 'このアラームは{{count}} 週間ごとに鳴ります。',
  },
};
