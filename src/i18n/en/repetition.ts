/** Repetition rules: their words, previews and refusals. */
export const repetitionTexts = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Daily',
  daysOfWeek: 'Weekly (select days)',
  monthly: 'Monthly',
  yearly: 'Yearly',
  noRepeat: 'Does not repeat',
  everyNHours: 'Hourly',
  everyMHoursNMinutes: 'Hours and Minutes',
  hoursAndMinutes: 'Hours and minutes',
  days: 'Days',
  weeks: 'Weeks',
  months: 'Months',
  years: 'Years',
  oddNumberedDays: 'Odd Numbered Dates',
  evenNumberedDays: 'Even Numbered Dates',

  // Repetitions in words
  every: 'Every',
  everyDaySmall: 'day',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'Every {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'Every {{hoursAndMinutes}} from {{startTimeString}} to {{endTimeString}} every {{daysString}}',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'Every {{hoursAndMinutes}} from {{startTimeString}} to {{endTimeString}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'Every {{hoursAndMinutes}} till {{endTimeString}}',
  lastDayOfMonth: 'Last day of every month',
  dayOfWeekInMonth: '{{weekNumberOfDayInMonth}} {{dayName}} of every month',
  lastDayOfWeekInMonth: 'Last {{dayName}} of every month',
  dayOfWeekInMonthInYear: '{{weekNumberOfDayInMonth}} {{dayName}} of {{monthName}} every year',
  lastDayOfWeekInMonthInYear: 'Last {{dayName}} of {{monthName}} every year',
  lastDayOfMonthInYear: 'Last day of {{monthName}} every year',
  dayOfWeekInMonthInYearSummary: '{{weekNumberOfDayInMonth}} {{dayName}} of {{monthName}}',
  lastDayOfWeekInMonthInYearSummary: 'Last {{dayName}} of {{monthName}}',
  lastDayOfMonthInYearSummary: 'Last day of {{monthName}}',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: 'Choose at least one day on which the alarm should repeat.',
  chooseNumberOfDaysForAlarmRepetition: 'Enter number of days after which the alarm should repeat.',
  chooseNumberOfWeeksForAlarmRepetition: 'Enter number of weeks after which the alarm should repeat.',
  chooseNumberOfMonthsForAlarmRepetition: 'Enter number of months after which the alarm should repeat.',
  chooseNumberOfYearsForAlarmRepetition: 'Enter number of years after which the alarm should repeat.',

  // The pages on which rules are set
  frequency: 'Frequency',
  configuration: 'Configuration',
  repeatEvery: 'Repeats every',
  repeatEveryDays: 'day(s)',
  repeatEveryWeeks: 'week(s)',
  repeatEveryMonths: 'month(s)',
  repeatEveryYears: 'year(s)',
  ringEveryHours: 'Rings every',
  startTimeOfDay: 'Starts at',
  endTimeOfDay: 'Ends at',
  ringOnDays: 'Rings on',
  selectAtleastOneDay: 'Select days on which this alarm should ring.',
  chooseADaysConfiguration: 'Please choose a configuration',
  chooseAMonthsConfiguration: 'Please choose a configuration.',
  chooseAYearsConfiguration: 'Please choose a configuration.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    'This alarm will only ring in months that have at least {{dayOfMonth}} days. Do you want to continue?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'This alarm will only ring on months that have {{weekNumberOfDayInMonth}} {{dayName}}s. Do you want to continue? ',
  alarmWillRingEveryMHoursAndNMinutes:
    'Alarm will ring after every {{repeatString}} starting {{dayString}}. After that, {{otherDaysString}} and so on.',
  alarmWillRingEveryNDays: {
    zero: 'Alarm will ring every day.',
    one: 'Alarm will ring on alternate days.',
    other: 'Alarm will ring every {{dayWithOrdinal}} day.',
  },
  alarmWillRingEveryNMonths: {
    zero: 'Alarm will ring every month.',
    one: 'Alarm will ring bimonthly.',
    other: 'Alarm will ring every {{monthWithOrdinal}} month.',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'Alarm will ring every week.',
    one: 'Alarm will ring biweekly.',
    other: 'Alarm will ring every {{weekWithOrdinal}} week.',
  },
  alarmWillRingEveryNYears: {
    zero: 'Alarm will ring every year.',
    one: 'Alarm will ring biyearly.',
    other: 'Alarm will ring every {{yearWithOrdinal}} year.',
  },
  cantSetEndTime: "Can't set end time",
  cantSetStartTime: "Can't set start time",
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    '"Time between participant alerts" interval should be less than the repetition interval.',
  daysRepetitionEvenString: { one: 'Even numbered dates ({{daysString}})', other: 'All even numbered dates' },
  daysRepetitionOddString: { one: 'Odd numbered dates ({{daysString}})', other: 'All odd numbered dates' },
  daysRepetitionPreviewString: {
    one: 'This alarm will ring every day.',
    other: 'This alarm will ring every {{count}} days.',
  },
  endTimeShouldBeGreater: 'End time should be greater than start time.',
  evenNumberedRepetitionPreviewString: {
    one: 'Alarm will ring on even numbered dates that fall on {{daysString}} at the specified time.',
    other: 'Alarm will ring on all even numbered dates at the specified time.',
  },
  everyNDays: { one: 'Every day', other: 'Every {{count}} days' },
  everyNHoursRepetitionString: {
    one: 'Every hour from {{startTimeString}} to {{endTimeString}} every {{daysString}}',
    other: 'Every {{count}} hours from {{startTimeString}} to {{endTimeString}} every {{daysString}}',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'Every hour till {{endTimeString}}',
    other: 'Every {{count}} hours till {{endTimeString}}',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'Every hour from {{startTimeString}} to {{endTimeString}}',
    other: 'Every {{count}} hours from {{startTimeString}} to {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: '{{startTimeString}} to {{endTimeString}} Every hour',
    other: '{{startTimeString}} to {{endTimeString}} Every {{count}} hours',
  },
  everyNMonths: { one: 'Every month', other: 'Every {{count}} months' },
  everyNWeeks: { one: 'Every week', other: 'Every {{count}} weeks' },
  everyNYears: { one: 'Every year', other: 'Every {{count}} years' },
  hourlyRepetitionPreviewString: {
    one: 'This alarm will ring once every {{daysString}} at:',
    other: 'This alarm will ring {{count}} times every {{daysString}} at:',
  },
  numberOfDaysShouldBeAtLeastOne: 'Number of days should be at least 1',
  numberOfMonthsShouldBeAtLeastOne: 'Number of months should be at least 1',
  numberOfWeeksShouldBeAtLeastOne: 'Number of weeks should be at least 1',
  numberOfYearsShouldBeAtLeastOne: 'Number of years should be at least 1',
  oddNumberedRepetitionPreviewString: {
    one: 'Alarm will ring on odd numbered dates that fall on {{daysString}} at the specified time.',
    other: 'Alarm will ring on all odd numbered dates at the specified time.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    '"Remind me" interval should be less than the repetition interval.',
  selectAtLeastOneHourOrMinute: 'Either hours or minutes should be a non-zero value',
  selectDurationWithinTheSameDay: "Event can't cross the day boundary.",
  startTimeShouldBeLess: 'Start time should be less than end time.',
  weeksRepetitionPreviewString: {
    one: 'This alarm will ring every week.',
    other: 'This alarm will ring every {{count}} weeks.',
  },
} as const;
