import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Ogni giorno',
  daysOfWeek: 'Ogni settimana (selezionare i giorni)',
  monthly: 'Ogni mese',
  yearly: 'Ogni anno',
  noRepeat: 'Non si ripete',
  everyNHours: 'Più volte al giorno',
  everyMHoursNMinutes: 'Ore e minuti',
  hoursAndMinutes: 'Ore e minuti',
  days: 'Giorni',
  weeks: 'Settimane',
  months: 'Mesi',
  years: 'Anni',
  oddNumberedDays: 'Date dispari',
  evenNumberedDays: 'Date pari',

  // Repetitions in words
  every: 'Ogni',
  everyDaySmall: 'giorno',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'Ogni {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'Ogni {{hoursAndMinutes}} dalle {{startTimeString}} alle {{endTimeString}}, ogni {{daysString}}',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'Ogni {{hoursAndMinutes}} dalle {{startTimeString}} alle {{endTimeString}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'Ogni {{hoursAndMinutes}} fino alle {{endTimeString}}',
  lastDayOfMonth: "L'ultimo giorno di ogni mese",
  dayOfWeekInMonth: '{{dayName}} ({{weekNumberOfDayInMonth}} volta del mese)',
  lastDayOfWeekInMonth: '{{dayName}} (ultima volta del mese)',
  dayOfWeekInMonthInYear: '{{dayName}} ({{weekNumberOfDayInMonth}} volta di {{monthName}}) ogni anno',
  lastDayOfWeekInMonthInYear: '{{dayName}} (ultima volta di {{monthName}}) ogni anno',
  lastDayOfMonthInYear: "L'ultimo giorno di {{monthName}} ogni anno",
  dayOfWeekInMonthInYearSummary: '{{dayName}} ({{weekNumberOfDayInMonth}} volta di {{monthName}})',
  lastDayOfWeekInMonthInYearSummary: '{{dayName}} (ultima volta di {{monthName}})',
  lastDayOfMonthInYearSummary: "L'ultimo giorno di {{monthName}}",

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: "Scegliere almeno un giorno in cui ripetere l'allarme.",
  chooseNumberOfDaysForAlarmRepetition: "Inserire ogni quanti giorni ripetere l'allarme.",
  chooseNumberOfWeeksForAlarmRepetition: "Inserire ogni quante settimane ripetere l'allarme.",
  chooseNumberOfMonthsForAlarmRepetition: "Inserire ogni quanti mesi ripetere l'allarme.",
  chooseNumberOfYearsForAlarmRepetition: "Inserire ogni quanti anni ripetere l'allarme.",

  // The pages on which rules are set
  frequency: 'Frequenza',
  configuration: 'Configurazione',
  repeatEvery: 'Ogni',
  repeatEveryDays: 'giorno/i',
  repeatEveryWeeks: 'settimana/e',
  repeatEveryMonths: 'mese/i',
  repeatEveryYears: 'anno/i',
  ringEveryHours: 'Suona ogni',
  startTimeOfDay: 'Inizia alle',
  endTimeOfDay: 'Termina alle',
  ringOnDays: 'Suona nei giorni',
  selectAtleastOneDay: "Selezionare i giorni in cui l'allarme deve suonare.",
  chooseADaysConfiguration: 'Scegliere una configurazione',
  chooseAMonthsConfiguration: 'Scegliere una configurazione.',
  chooseAYearsConfiguration: 'Scegliere una configurazione.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    'Questo allarme suonerà solo nei mesi che hanno almeno {{dayOfMonth}} giorni. Continuare?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    "Questo allarme suonerà solo nei mesi in cui c'è {{dayName}} per la {{weekNumberOfDayInMonth}} volta. Continuare?",
  alarmWillRingEveryMHoursAndNMinutes:
    "L'allarme suonerà ogni {{repeatString}}. Prima volta: {{dayString}}. Poi: {{otherDaysString}} e così via.",
  alarmWillRingEveryNDays: {
    zero: "L'allarme suonerà ogni giorno.",
    one: "L'allarme suonerà a giorni alterni.",
    other: "L'allarme suonerà ogni {{dayWithOrdinal}} giorni.",
  },
  alarmWillRingEveryNMonths: {
    zero: "L'allarme suonerà ogni mese.",
    one: "L'allarme suonerà ogni due mesi.",
    other: "L'allarme suonerà ogni {{monthWithOrdinal}} mesi.",
  },
  alarmWillRingEveryNWeeks: {
    zero: "L'allarme suonerà ogni settimana.",
    one: "L'allarme suonerà ogni due settimane.",
    other: "L'allarme suonerà ogni {{weekWithOrdinal}} settimane.",
  },
  alarmWillRingEveryNYears: {
    zero: "L'allarme suonerà ogni anno.",
    one: "L'allarme suonerà ogni due anni.",
    other: "L'allarme suonerà ogni {{yearWithOrdinal}} anni.",
  },
  cantSetEndTime: "Impossibile impostare l'ora di fine",
  cantSetStartTime: "Impossibile impostare l'ora di inizio",
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    'L\'intervallo "Orario tra gli avvisi ai partecipanti" deve essere inferiore all\'intervallo di ripetizione.',
  daysRepetitionEvenString: { one: 'Nelle date pari ({{daysString}})', other: 'In tutte le date pari' },
  daysRepetitionOddString: { one: 'Nelle date dispari ({{daysString}})', other: 'In tutte le date dispari' },
  daysRepetitionPreviewString: {
    one: 'Questo allarme suonerà ogni giorno.',
    other: 'Questo allarme suonerà ogni {{count}} giorni.',
  },
  endTimeShouldBeGreater: "L'ora di fine deve essere successiva all'ora di inizio.",
  evenNumberedRepetitionPreviewString: {
    one: "L'allarme suonerà all'orario indicato nelle date pari che cadono di {{daysString}}.",
    other: "L'allarme suonerà all'orario indicato in tutte le date pari.",
  },
  everyNDays: { one: 'Ogni giorno', other: 'Ogni {{count}} giorni' },
  everyNHoursRepetitionString: {
    one: 'Ogni ora dalle {{startTimeString}} alle {{endTimeString}}, ogni {{daysString}}',
    other: 'Ogni {{count}} ore dalle {{startTimeString}} alle {{endTimeString}}, ogni {{daysString}}',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'Ogni ora fino alle {{endTimeString}}',
    other: 'Ogni {{count}} ore fino alle {{endTimeString}}',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'Ogni ora dalle {{startTimeString}} alle {{endTimeString}}',
    other: 'Ogni {{count}} ore dalle {{startTimeString}} alle {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: 'Dalle {{startTimeString}} alle {{endTimeString}}, ogni ora',
    other: 'Dalle {{startTimeString}} alle {{endTimeString}}, ogni {{count}} ore',
  },
  everyNMonths: { one: 'Ogni mese', other: 'Ogni {{count}} mesi' },
  everyNWeeks: { one: 'Ogni settimana', other: 'Ogni {{count}} settimane' },
  everyNYears: { one: 'Ogni anno', other: 'Ogni {{count}} anni' },
  hourlyRepetitionPreviewString: {
    one: "Questo allarme suonerà una volta ogni {{daysString}} a quest'ora:",
    other: 'Questo allarme suonerà {{count}} volte ogni {{daysString}} a queste ore:',
  },
  numberOfDaysShouldBeAtLeastOne: 'Il numero di giorni deve essere almeno 1',
  numberOfMonthsShouldBeAtLeastOne: 'Il numero di mesi deve essere almeno 1',
  numberOfWeeksShouldBeAtLeastOne: 'Il numero di settimane deve essere almeno 1',
  numberOfYearsShouldBeAtLeastOne: 'Il numero di anni deve essere almeno 1',
  oddNumberedRepetitionPreviewString: {
    one: "L'allarme suonerà all'orario indicato nelle date dispari che cadono di {{daysString}}.",
    other: "L'allarme suonerà all'orario indicato in tutte le date dispari.",
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    'L\'intervallo "Promemoria" deve essere inferiore all\'intervallo di ripetizione.',
  selectAtLeastOneHourOrMinute: 'Le ore o i minuti devono essere più di 0',
  selectDurationWithinTheSameDay: "L'evento non può superare la mezzanotte.",
  startTimeShouldBeLess: "L'ora di inizio deve essere precedente all'ora di fine.",
  weeksRepetitionPreviewString: {
    one: 'Questo allarme suonerà ogni settimana.',
    other: 'Questo allarme suonerà ogni {{count}} settimane.',
  },
};
