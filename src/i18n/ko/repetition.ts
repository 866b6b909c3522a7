import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: '매일',
  daysOfWeek: '매주 (요일 선택)',
  monthly: '매월',
  yearly: '매년',
  noRepeat: '반복 안 함',
  everyNHours: '매시간',
  everyMHoursNMinutes: '시간 및 분',
  hoursAndMinutes: '시간 및 분',
  days: '일',
  weeks: '주',
  months: '월',
  years: '년',
  oddNumberedDays: '홀수 날짜',
  evenNumberedDays: '짝수 날짜',

  // Repetitions in words
  every: '매주',
  everyDaySmall: '매일',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: '{{repeatString}} 마다',
  everyNHoursAndMinutesRepetitionString:
    '{{daysString}} {{startTimeString}} 부터 {{endTimeString}} 까지 {{hoursAndMinutes}} 마다',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    '{{startTimeString}} 부터 {{endTimeString}} 까지 {{hoursAndMinutes}} 마다',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: '{{endTimeString}} 까지 {{hoursAndMinutes}} 마다',
  lastDayOfMonth: '매월 마지막 날',
  dayOfWeekInMonth: '매월 {{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonth: '매월 마지막 {{dayName}}',
  dayOfWeekInMonthInYear: '매년 {{monthName}} {{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonthInYear: '매년 {{monthName}} 마지막 {{dayName}}',
  lastDayOfMonthInYear: '매년 {{monthName}} 마지막 날',
  dayOfWeekInMonthInYearSummary: '{{monthName}} {{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonthInYearSummary: '{{monthName}} 마지막 {{dayName}}',
  lastDayOfMonthInYearSummary: '{{monthName}} 마지막 날',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: '알람을 반복할 요일을 하나 이상 선택하세요.',
  chooseNumberOfDaysForAlarmRepetition: '알람을 며칠마다 반복할지 입력하세요.',
  chooseNumberOfWeeksForAlarmRepetition: '알람을 몇 주마다 반복할지 입력하세요.',
  chooseNumberOfMonthsForAlarmRepetition: '알람을 몇 개월마다 반복할지 입력하세요.',
  chooseNumberOfYearsForAlarmRepetition: '알람을 몇 년마다 반복할지 입력하세요.',

  // The pages on which rules are set
  frequency: '빈도',
  configuration: '구성',
  repeatEvery: '반복 간격',
  repeatEveryDays: '일',
  repeatEveryWeeks: '주',
  repeatEveryMonths: '개월',
  repeatEveryYears: '년',
  ringEveryHours: '울림 간격',
  startTimeOfDay: '시작 시간',
  endTimeOfDay: '종료 시간',
  ringOnDays: '울리는 요일',
  selectAtleastOneDay: '이 알람이 울릴 요일을 선택하세요.',
  chooseADaysConfiguration: '구성을 선택해 주세요',
  chooseAMonthsConfiguration: '구성을 선택해 주세요.',
  chooseAYearsConfiguration: '구성을 선택해 주세요.',

  // Further texts, by key
  alarmRingMessageForSpecificDates: '이 알람은 {{dayOfMonth}} 일 이상 있는 달에만 울립니다. 계속하시겠습니까?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    '이 알람은 {{weekNumberOfDayInMonth}} {{dayName}} 이 있는 달에만 울립니다. 계속하시겠습니까?',
  alarmWillRingEveryMHoursAndNMinutes:
    '알람은 {{dayString}} 부터 {{repeatString}} 마다 울립니다. 그다음에는 {{otherDaysString}} 와 같이 계속됩니다.',
  alarmWillRingEveryNDays: {
    zero: '알람이 매일 울립니다.',
    one: '알람이 격일로 울립니다.',
    other: '알람이 {{dayWithOrdinal}} 일마다 울립니다.',
  },
  alarmWillRingEveryNMonths: {
    zero: '알람이 매월 울립니다.',
    one: '알람이 격월로 울립니다.',
    other: '알람이 {{monthWithOrdinal}} 개월마다 울립니다.',
  },
  alarmWillRingEveryNWeeks: {
    zero: '알람이 매주 울립니다.',
    one: '알람이 격주로 울립니다.',
    other: '알람이 {{weekWithOrdinal}} 주마다 울립니다.',
  },
  alarmWillRingEveryNYears: {
    zero: '알람이 매년 울립니다.',
    one: '알람이 격년으로 울립니다.',
    other: '알람이 {{yearWithOrdinal}} 년마다 울립니다.',
  },
  cantSetEndTime: '종료 시간을 설정할 수 없음',
  cantSetStartTime: '시작 시간을 설정할 수 없음',
  cascadingAlarmIntervalGreaterThanRepetitionInterval: "'참가자 알림 간격'은 반복 간격보다 짧아야 합니다.",
  daysRepetitionEvenString: { one: '짝수 날짜 ({{daysString}})', other: '모든 짝수 날짜' },
  daysRepetitionOddString: { one: '홀수 날짜 ({{daysString}})', other: '모든 홀수 날짜' },
  daysRepetitionPreviewString: { one: '이 알람은 매일 울립니다.', other: '이 알람은 {{count}} 일마다 울립니다.' },
  endTimeShouldBeGreater: '종료 시간은 시작 시간보다 늦어야 합니다.',
  evenNumberedRepetitionPreviewString: {
    one: '알람은 {{daysString}} 에 해당하는 짝수 날짜의 지정된 시간에 울립니다.',
    other: '알람은 모든 짝수 날짜의 지정된 시간에 울립니다.',
  },
  everyNDays: { one: '매일', other: '{{count}} 일마다' },
  everyNHoursRepetitionString: {
    one: '{{daysString}} {{startTimeString}} 부터 {{endTimeString}} 까지 1시간마다',
    other: '{{daysString}} {{startTimeString}} 부터 {{endTimeString}} 까지 {{count}} 시간마다',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: '{{endTimeString}} 까지 1시간마다',
    other: '{{endTimeString}} 까지 {{count}} 시간마다',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: '{{startTimeString}} 부터 {{endTimeString}} 까지 1시간마다',
    other: '{{startTimeString}} 부터 {{endTimeString}} 까지 {{count}} 시간마다',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: '{{startTimeString}} ~ {{endTimeString}} 1시간마다',
    other: '{{startTimeString}} ~ {{endTimeString}} {{count}} 시간마다',
  },
  everyNMonths: { one: '매월', other: '{{count}} 개월마다' },
  everyNWeeks: { one: '매주', other: '{{count}} 주마다' },
  everyNYears: { one: '매년', other: '{{count}} 년마다' },
  hourlyRepetitionPreviewString: {
    one: '이 알람은 다음 시간에 한 번 울립니다 ({{daysString}}):',
    other: '이 알람은 다음 시간에 {{count}} 번 울립니다 ({{daysString}}):',
  },
  numberOfDaysShouldBeAtLeastOne: '일수는 1 이상이어야 합니다',
  numberOfMonthsShouldBeAtLeastOne: '개월 수는 1 이상이어야 합니다',
  numberOfWeeksShouldBeAtLeastOne: '주 수는 1 이상이어야 합니다',
  numberOfYearsShouldBeAtLeastOne: '연수는 1 이상이어야 합니다',
  oddNumberedRepetitionPreviewString: {
    one: '알람은 {{daysString}} 에 해당하는 홀수 날짜의 지정된 시간에 울립니다.',
    other: '알람은 모든 홀수 날짜의 지정된 시간에 울립니다.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval: "'나에게 알림' 간격은 반복 간격보다 짧아야 합니다.",
  selectAtLeastOneHourOrMinute: '시간이나 분 중 하나는 0이 아니어야 합니다',
  selectDurationWithinTheSameDay: '일정은 자정을 넘길 수 없습니다.',
  startTimeShouldBeLess: '시작 시간은 종료 시간보다 빨라야 합니다.',
  weeksRepetitionPreviewString: { one: '이 알람은 매주 울립니다.', other: '이 알람은 {{count}} 주마다 울립니다.' },
};
