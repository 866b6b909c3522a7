import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Täglich',
  daysOfWeek: 'Wöchentlich (Tage wählen)',
  monthly: 'Monatlich',
  yearly: 'Jährlich',
  noRepeat: 'Wiederholt sich nicht',
  everyNHours: 'Stündlich',
  everyMHoursNMinutes: 'Stunden und Minuten',
  hoursAndMinutes: 'Stunden und Minuten',
  days: 'Tage',
  weeks: 'Wochen',
  months: 'Monate',
  years: 'Jahre',
  oddNumberedDays: 'Ungerade Tage',
  evenNumberedDays: 'Gerade Tage',

  // Repetitions in words
  every: 'Jeden',
  everyDaySmall: 'täglich',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'Alle {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'Alle {{hoursAndMinutes}} von {{startTimeString}} bis {{endTimeString}} ({{daysString}})',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'Alle {{hoursAndMinutes}} von {{startTimeString}} bis {{endTimeString}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'Alle {{hoursAndMinutes}} bis {{endTimeString}}',
  lastDayOfMonth: 'Am letzten Tag jedes Monats',
  dayOfWeekInMonth: 'Am {{weekNumberOfDayInMonth}} {{dayName}} jedes Monats',
  lastDayOfWeekInMonth: 'Am letzten {{dayName}} jedes Monats',
  dayOfWeekInMonthInYear: 'Am {{weekNumberOfDayInMonth}} {{dayName}} im {{monthName}} jedes Jahres',
  lastDayOfWeekInMonthInYear: 'Am letzten {{dayName}} im {{monthName}} jedes Jahres',
  lastDayOfMonthInYear: 'Am letzten Tag im {{monthName}} jedes Jahres',
  dayOfWeekInMonthInYearSummary: 'Am {{weekNumberOfDayInMonth}} {{dayName}} im {{monthName}}',
  lastDayOfWeekInMonthInYearSummary: 'Am letzten {{dayName}} im {{monthName}}',
  lastDayOfMonthInYearSummary: 'Am letzten Tag im {{monthName}}',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: 'Wählen Sie mindestens einen Tag, an dem sich der Alarm wiederholen soll.',
  chooseNumberOfDaysForAlarmRepetition: 'Geben Sie an, nach wie vielen Tagen sich der Alarm wiederholen soll.',
  chooseNumberOfWeeksForAlarmRepetition: 'Geben Sie an, nach wie vielen Wochen sich der Alarm wiederholen soll.',
  chooseNumberOfMonthsForAlarmRepetition: 'Geben Sie an, nach wie vielen Monaten sich der Alarm wiederholen soll.',
  chooseNumberOfYearsForAlarmRepetition: 'Geben Sie an, nach wie vielen Jahren sich der Alarm wiederholen soll.',

  // The pages on which rules are set
  frequency: 'Häufigkeit',
  configuration: 'Einstellung',
  repeatEvery: 'Alle',
  repeatEveryDays: 'Tag(e)',
  repeatEveryWeeks: 'Woche(n)',
  repeatEveryMonths: 'Monat(e)',
  repeatEveryYears: 'Jahr(e)',
  ringEveryHours: 'Klingelt alle',
  startTimeOfDay: 'Beginnt um',
  endTimeOfDay: 'Endet um',
  ringOnDays: 'Klingelt am',
  selectAtleastOneDay: 'Wählen Sie die Tage, an denen dieser Alarm klingeln soll.',
  chooseADaysConfiguration: 'Bitte wählen Sie eine Einstellung',
  chooseAMonthsConfiguration: 'Bitte wählen Sie eine Einstellung.',
  chooseAYearsConfiguration: 'Bitte wählen Sie eine Einstellung.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    'Dieser Alarm klingelt nur in Monaten mit mindestens {{dayOfMonth}} Tagen. Möchten Sie fortfahren?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'Dieser Alarm klingelt nur in Monaten, die einen {{weekNumberOfDayInMonth}} {{dayName}} haben. Möchten Sie fortfahren?',
  alarmWillRingEveryMHoursAndNMinutes:
    'Der Alarm klingelt alle {{repeatString}}. Erstes Mal: {{dayString}}. Danach: {{otherDaysString}} und so weiter.',
  alarmWillRingEveryNDays: {
    zero: 'Der Alarm klingelt jeden Tag.',
    one: 'Der Alarm klingelt jeden zweiten Tag.',
    other: 'Der Alarm klingelt jeden {{dayWithOrdinal}}. Tag.',
  },
  alarmWillRingEveryNMonths: {
    zero: 'Der Alarm klingelt jeden Monat.',
    one: 'Der Alarm klingelt jeden zweiten Monat.',
    other: 'Der Alarm klingelt jeden {{monthWithOrdinal}}. Monat.',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'Der Alarm klingelt jede Woche.',
    one: 'Der Alarm klingelt jede zweite Woche.',
    other: 'Der Alarm klingelt jede {{weekWithOrdinal}}. Woche.',
  },
  alarmWillRingEveryNYears: {
    zero: 'Der Alarm klingelt jedes Jahr.',
    one: 'Der Alarm klingelt jedes zweite Jahr.',
    other: 'Der Alarm klingelt jedes {{yearWithOrdinal}}. Jahr.',
  },
  cantSetEndTime: 'Endzeit kann nicht gesetzt werden',
  cantSetStartTime: 'Startzeit kann nicht gesetzt werden',
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    'Die "Zeit zwischen den Teilnehmern" muss kürzer sein als der Abstand der Wiederholungen.',
  daysRepetitionEvenString: { one: 'An geraden Tagen ({{daysString}})', other: 'An allen geraden Tagen' },
  daysRepetitionOddString: { one: 'An ungeraden Tagen ({{daysString}})', other: 'An allen ungeraden Tagen' },
  daysRepetitionPreviewString: {
    one: 'Dieser Alarm klingelt jeden Tag.',
    other: 'Dieser Alarm klingelt alle {{count}} Tage.',
  },
  endTimeShouldBeGreater: 'Die Endzeit muss nach der Startzeit liegen.',
  evenNumberedRepetitionPreviewString: {
    one: 'Der Alarm klingelt zur angegebenen Zeit an geraden Tagen, wenn sie auf einen dieser Wochentage fallen: {{daysString}}.',
    other: 'Der Alarm klingelt zur angegebenen Zeit an allen geraden Tagen.',
  },
  everyNDays: { one: 'Jeden Tag', other: 'Alle {{count}} Tage' },
  everyNHoursRepetitionString: {
    one: 'Jede Stunde von {{startTimeString}} bis {{endTimeString}} ({{daysString}})',
    other: 'Alle {{count}} Stunden von {{startTimeString}} bis {{endTimeString}} ({{daysString}})',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'Jede Stunde bis {{endTimeString}}',
    other: 'Alle {{count}} Stunden bis {{endTimeString}}',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'Jede Stunde von {{startTimeString}} bis {{endTimeString}}',
    other: 'Alle {{count}} Stunden von {{startTimeString}} bis {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: '{{startTimeString}} bis {{endTimeString}} jede Stunde',
    other: '{{startTimeString}} bis {{endTimeString}} alle {{count}} Stunden',
  },
  everyNMonths: { one: 'Jeden Monat', other: 'Alle {{count}} Monate' },
  everyNWeeks: { one: 'Jede Woche', other: 'Alle {{count}} Wochen' },
  everyNYears: { one: 'Jedes Jahr', other: 'Alle {{count}} Jahre' },
  hourlyRepetitionPreviewString: {
    one: 'Dieser Alarm klingelt einmal ({{daysString}}) um:',
    other: 'Dieser Alarm klingelt {{count}}-mal ({{daysString}}) um:',
  },
  numberOfDaysShouldBeAtLeastOne: 'Die Anzahl der Tage muss mindestens 1 sein',
  numberOfMonthsShouldBeAtLeastOne: 'Die Anzahl der Monate muss mindestens 1 sein',
  numberOfWeeksShouldBeAtLeastOne: 'Die Anzahl der Wochen muss mindestens 1 sein',
  numberOfYearsShouldBeAtLeastOne: 'Die Anzahl der Jahre muss mindestens 1 sein',
  oddNumberedRepetitionPreviewString: {
    one: 'Der Alarm klingelt zur angegebenen Zeit an ungeraden Tagen, wenn sie auf einen dieser Wochentage fallen: {{daysString}}.',
    other: 'Der Alarm klingelt zur angegebenen Zeit an allen ungeraden Tagen.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    'Die Zeit unter "Mich erinnern" muss kürzer sein als der Abstand der Wiederholungen.',
  selectAtLeastOneHourOrMinute: 'Stunden oder Minuten müssen größer als 0 sein',
  selectDurationWithinTheSameDay: 'Der Termin darf nicht über Mitternacht hinausgehen.',
  startTimeShouldBeLess: 'Die Startzeit muss vor der Endzeit liegen.',
  weeksRepetitionPreviewString: {
    one: 'Dieser Alarm klingelt jede Woche.',
    other: 'Dieser Alarm klingelt alle {{count}} Wochen.',
  },
};
