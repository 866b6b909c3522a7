import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Tous les jours',
  daysOfWeek: 'Hebdomadaire (choisir les jours)',
  monthly: 'Chaque mois',
  yearly: 'Chaque année',
  noRepeat: 'Ne se répète pas',
  everyNHours: 'Toutes les heures',
  everyMHoursNMinutes: 'Heures et minutes',
  hoursAndMinutes: 'Heures et minutes',
  days: 'Jours',
  weeks: 'Semaines',
  months: 'Mois',
  years: 'Années',
  oddNumberedDays: 'Dates impaires',
  evenNumberedDays: 'Dates paires',

  // Repetitions in words
  every: 'Tous les',
  everyDaySmall: 'jour',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'Toutes les {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'Toutes les {{hoursAndMinutes}} de {{startTimeString}} à {{endTimeString}} chaque {{daysString}}',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'Toutes les {{hoursAndMinutes}} de {{startTimeString}} à {{endTimeString}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: "Toutes les {{hoursAndMinutes}} jusqu'à {{endTimeString}}",
  lastDayOfMonth: 'Le dernier jour du mois',
  dayOfWeekInMonth: 'Le {{weekNumberOfDayInMonth}} {{dayName}} du mois',
  lastDayOfWeekInMonth: 'Le dernier {{dayName}} du mois',
  dayOfWeekInMonthInYear: 'Le {{weekNumberOfDayInMonth}} {{dayName}} en {{monthName}}, chaque année',
  lastDayOfWeekInMonthInYear: 'Le dernier {{dayName}} en {{monthName}}, chaque année',
  lastDayOfMonthInYear: 'Le dernier jour en {{monthName}}, chaque année',
  dayOfWeekInMonthInYearSummary: 'Le {{weekNumberOfDayInMonth}} {{dayName}} en {{monthName}}',
  lastDayOfWeekInMonthInYearSummary: 'Le dernier {{dayName}} en {{monthName}}',
  lastDayOfMonthInYearSummary: 'Le dernier jour en {{monthName}}',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: "Choisissez au moins un jour où l'alarme doit se répéter.",
  chooseNumberOfDaysForAlarmRepetition: "Entrez le nombre de jours après lesquels l'alarme doit se répéter.",
  chooseNumberOfWeeksForAlarmRepetition: "Entrez le nombre de semaines après lesquelles l'alarme doit se répéter.",
  chooseNumberOfMonthsForAlarmRepetition: "Entrez le nombre de mois après lesquels l'alarme doit se répéter.",
  chooseNumberOfYearsForAlarmRepetition: "Entrez le nombre d'années après lesquelles l'alarme doit se répéter.",

  // The pages on which rules are set
  frequency: 'Fréquence',
  configuration: 'Configuration',
  repeatEvery: 'Intervalle :',
  repeatEveryDays: 'jour(s)',
  repeatEveryWeeks: 'semaine(s)',
  repeatEveryMonths: 'mois',
  repeatEveryYears: 'an(s)',
  ringEveryHours: 'Intervalle',
  startTimeOfDay: 'Commence à',
  endTimeOfDay: 'Finit à',
  ringOnDays: 'Jours de sonnerie',
  selectAtleastOneDay: 'Sélectionnez les jours où cette alarme doit sonner.',
  chooseADaysConfiguration: 'Veuillez choisir une configuration',
  chooseAMonthsConfiguration: 'Veuillez choisir une configuration.',
  chooseAYearsConfiguration: 'Veuillez choisir une configuration.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    "Cette alarme ne sonnera que les mois d'au moins {{dayOfMonth}} jours. Voulez-vous continuer ?",
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'Cette alarme ne sonnera que les mois qui ont un {{weekNumberOfDayInMonth}} {{dayName}}. Voulez-vous continuer ? ',
  alarmWillRingEveryMHoursAndNMinutes:
    "L'alarme sonnera toutes les {{repeatString}} à partir du {{dayString}}. Ensuite, {{otherDaysString}} et ainsi de suite.",
  alarmWillRingEveryNDays: {
    zero: "L'alarme sonnera tous les jours.",
    one: "L'alarme sonnera un jour sur deux.",
    other: "L'alarme sonnera chaque {{dayWithOrdinal}}ème jour.",
  },
  alarmWillRingEveryNMonths: {
    zero: "L'alarme sonnera tous les mois.",
    one: "L'alarme sonnera un mois sur deux.",
    other: "L'alarme sonnera chaque {{monthWithOrdinal}}ème mois.",
  },
  alarmWillRingEveryNWeeks: {
    zero: "L'alarme sonnera toutes les semaines.",
    one: "L'alarme sonnera une semaine sur deux.",
    other: "L'alarme sonnera chaque {{weekWithOrdinal}}ème semaine.",
  },
  alarmWillRingEveryNYears: {
    zero: "L'alarme sonnera tous les ans.",
    one: "L'alarme sonnera un an sur deux.",
    other: "L'alarme sonnera chaque {{yearWithOrdinal}}ème année.",
  },
  cantSetEndTime: "Impossible de définir l'heure de fin",
  cantSetStartTime: "Impossible de définir l'heure de début",
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    'Le "Délai entre les alertes des participants" doit être inférieur à l\'intervalle de répétition.',
  daysRepetitionEvenString: { one: 'Les dates paires ({{daysString}})', other: 'Toutes les dates paires' },
  daysRepetitionOddString: { one: 'Les dates impaires ({{daysString}})', other: 'Toutes les dates impaires' },
  daysRepetitionPreviewString: {
    one: 'Cette alarme sonnera tous les jours.',
    other: 'Cette alarme sonnera tous les {{count}} jours.',
  },
  endTimeShouldBeGreater: "L'heure de fin doit être après l'heure de début.",
  evenNumberedRepetitionPreviewString: {
    one: "L'alarme sonnera à l'heure indiquée aux dates paires qui tombent un de ces jours : {{daysString}}.",
    other: "L'alarme sonnera à l'heure indiquée à toutes les dates paires.",
  },
  everyNDays: { one: 'Chaque jour', other: 'Tous les {{count}} jours' },
  everyNHoursRepetitionString: {
    one: 'Toutes les heures de {{startTimeString}} à {{endTimeString}} chaque {{daysString}}',
    other: 'Toutes les {{count}} heures de {{startTimeString}} à {{endTimeString}} chaque {{daysString}}',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: "Chaque heure jusqu'à {{endTimeString}}",
    other: "Toutes les {{count}} h jusqu'à {{endTimeString}}",
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'Toutes les heures de {{startTimeString}} à {{endTimeString}}',
    other: 'Toutes les {{count}} heures de {{startTimeString}} à {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: '{{startTimeString}} à {{endTimeString}} Toutes les heures',
    other: '{{startTimeString}} à {{endTimeString}} Toutes les {{count}} heures',
  },
  everyNMonths: { one: 'Tous les mois', other: 'Tous les {{count}} mois' },
  everyNWeeks: { one: 'Toutes les semaines', other: 'Toutes les {{count}} semaines' },
  everyNYears: { one: 'Tous les ans', other: 'Tous les {{count}} ans' },
  hourlyRepetitionPreviewString: {
    one: 'Cette alarme sonnera une fois chaque {{daysString}} :',
    other: 'Cette alarme sonnera {{count}} fois chaque {{daysString}} :',
  },
  numberOfDaysShouldBeAtLeastOne: "Le nombre de jours doit être d'au moins 1",
  numberOfMonthsShouldBeAtLeastOne: "Le nombre de mois doit être d'au moins 1",
  numberOfWeeksShouldBeAtLeastOne: "Le nombre de semaines doit être d'au moins 1",
  numberOfYearsShouldBeAtLeastOne: "Le nombre d'années doit être d'au moins 1",
  oddNumberedRepetitionPreviewString: {
    one: "L'alarme sonnera à l'heure indiquée aux dates impaires qui tombent un de ces jours : {{daysString}}.",
    other: "L'alarme sonnera à l'heure indiquée à toutes les dates impaires.",
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    'L\'intervalle "Rappelez-moi" doit être inférieur à l\'intervalle de répétition.',
  selectAtLeastOneHourOrMinute: 'Les heures ou les minutes doivent avoir une valeur autre que zéro',
  selectDurationWithinTheSameDay: "L'événement ne peut pas dépasser minuit.",
  startTimeShouldBeLess: "L'heure de début doit être avant l'heure de fin.",
  weeksRepetitionPreviewString: {
    one: 'Cette alarme sonnera toutes les semaines.',
    other: 'Cette alarme sonnera toutes les {{count}} semaines.',
  },
};
