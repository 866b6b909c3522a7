import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Cada día',
  daysOfWeek: 'Cada semana (elegir días)',
  monthly: 'Cada mes',
  yearly: 'Cada año',
  noRepeat: 'No se repite',
  everyNHours: 'Varias veces al día',
  everyMHoursNMinutes: 'Horas y minutos',
  hoursAndMinutes: 'Horas y minutos',
  days: 'Días',
  weeks: 'Semanas',
  months: 'Meses',
  years: 'Años',
  oddNumberedDays: 'Días impares',
  evenNumberedDays: 'Días pares',

  // Repetitions in words
  every: 'Cada',
  everyDaySmall: 'día',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'Cada {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'Cada {{hoursAndMinutes}} de {{startTimeString}} a {{endTimeString}}, cada {{daysString}}',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'Cada {{hoursAndMinutes}} de {{startTimeString}} a {{endTimeString}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'Cada {{hoursAndMinutes}} hasta las {{endTimeString}}',
  lastDayOfMonth: 'El último día de cada mes',
  dayOfWeekInMonth: 'El {{dayName}} ({{weekNumberOfDayInMonth}} vez del mes)',
  lastDayOfWeekInMonth: 'El último {{dayName}} de cada mes',
  dayOfWeekInMonthInYear: 'El {{dayName}} ({{weekNumberOfDayInMonth}} vez en {{monthName}}) cada año',
  lastDayOfWeekInMonthInYear: 'El último {{dayName}} de {{monthName}} de cada año',
  lastDayOfMonthInYear: 'El último día de {{monthName}} de cada año',
  dayOfWeekInMonthInYearSummary: 'El {{dayName}} ({{weekNumberOfDayInMonth}} vez en {{monthName}})',
  lastDayOfWeekInMonthInYearSummary: 'El último {{dayName}} de {{monthName}}',
  lastDayOfMonthInYearSummary: 'El último día de {{monthName}}',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: 'Elige al menos un día en el que deba repetirse la alarma.',
  chooseNumberOfDaysForAlarmRepetition: 'Escribe cada cuántos días debe repetirse la alarma.',
  chooseNumberOfWeeksForAlarmRepetition: 'Escribe cada cuántas semanas debe repetirse la alarma.',
  chooseNumberOfMonthsForAlarmRepetition: 'Escribe cada cuántos meses debe repetirse la alarma.',
  chooseNumberOfYearsForAlarmRepetition: 'Escribe cada cuántos años debe repetirse la alarma.',

  // The pages on which rules are set
  frequency: 'Frecuencia',
  configuration: 'Configuración',
  repeatEvery: 'Cada',
  repeatEveryDays: 'día(s)',
  repeatEveryWeeks: 'semana(s)',
  repeatEveryMonths: 'mes(es)',
  repeatEveryYears: 'año(s)',
  ringEveryHours: 'Llama cada',
  startTimeOfDay: 'Empieza a las',
  endTimeOfDay: 'Termina a las',
  ringOnDays: 'Llama los días',
  selectAtleastOneDay: 'Elige los días en los que esta alarma debe llamar.',
  chooseADaysConfiguration: 'Elige una configuración',
  chooseAMonthsConfiguration: 'Elige una configuración.',
  chooseAYearsConfiguration: 'Elige una configuración.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    'Esta alarma solo llamará en los meses que tengan al menos {{dayOfMonth}} días. ¿Quieres continuar?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'Esta alarma solo llamará en los meses en los que haya {{dayName}} por {{weekNumberOfDayInMonth}} vez. ¿Quieres continuar?',
  alarmWillRingEveryMHoursAndNMinutes:
    'La alarma llamará cada {{repeatString}} (primera vez: {{dayString}}). Después: {{otherDaysString}} y así sucesivamente.',
  alarmWillRingEveryNDays: {
    zero: 'La alarma llamará cada día.',
    one: 'La alarma llamará un día sí y otro no.',
    other: 'La alarma llamará cada {{dayWithOrdinal}} días.',
  },
  alarmWillRingEveryNMonths: {
    zero: 'La alarma llamará cada mes.',
    one: 'La alarma llamará cada dos meses.',
    other: 'La alarma llamará cada {{monthWithOrdinal}} meses.',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'La alarma llamará cada semana.',
    one: 'La alarma llamará cada dos semanas.',
    other: 'La alarma llamará cada {{weekWithOrdinal}} semanas.',
  },
  alarmWillRingEveryNYears: {
    zero: 'La alarma llamará cada año.',
    one: 'La alarma llamará cada dos años.',
    other: 'La alarma llamará cada {{yearWithOrdinal}} años.',
  },
  cantSetEndTime: 'No se puede fijar la hora de fin',
  cantSetStartTime: 'No se puede fijar la hora de inicio',
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    'El "Tiempo entre avisos a participantes" debe ser menor que el intervalo de repetición.',
  daysRepetitionEvenString: { one: 'Los días pares ({{daysString}})', other: 'Todos los días pares' },
  daysRepetitionOddString: { one: 'Los días impares ({{daysString}})', other: 'Todos los días impares' },
  daysRepetitionPreviewString: {
    one: 'Esta alarma llamará cada día.',
    other: 'Esta alarma llamará cada {{count}} días.',
  },
  endTimeShouldBeGreater: 'La hora de fin debe ser posterior a la de inicio.',
  evenNumberedRepetitionPreviewString: {
    one: 'La alarma llamará a la hora indicada los días pares que caigan en {{daysString}}.',
    other: 'La alarma llamará a la hora indicada todos los días pares.',
  },
  everyNDays: { one: 'Cada día', other: 'Cada {{count}} días' },
  everyNHoursRepetitionString: {
    one: 'Cada hora de {{startTimeString}} a {{endTimeString}}, cada {{daysString}}',
    other: 'Cada {{count}} horas de {{startTimeString}} a {{endTimeString}}, cada {{daysString}}',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'Cada hora hasta las {{endTimeString}}',
    other: 'Cada {{count}} horas hasta las {{endTimeString}}',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'Cada hora de {{startTimeString}} a {{endTimeString}}',
    other: 'Cada {{count}} horas de {{startTimeString}} a {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: 'De {{startTimeString}} a {{endTimeString}}, cada hora',
    other: 'De {{startTimeString}} a {{endTimeString}}, cada {{count}} horas',
  },
  everyNMonths: { one: 'Cada mes', other: 'Cada {{count}} meses' },
  everyNWeeks: { one: 'Cada semana', other: 'Cada {{count}} semanas' },
  everyNYears: { one: 'Cada año', other: 'Cada {{count}} años' },
  hourlyRepetitionPreviewString: {
    one: 'Esta alarma llamará una vez cada {{daysString}} a esta hora:',
    other: 'Esta alarma llamará {{count}} veces cada {{daysString}} a estas horas:',
  },
  numberOfDaysShouldBeAtLeastOne: 'El número de días debe ser al menos 1',
  numberOfMonthsShouldBeAtLeastOne: 'El número de meses debe ser al menos 1',
  numberOfWeeksShouldBeAtLeastOne: 'El número de semanas debe ser al menos 1',
  numberOfYearsShouldBeAtLeastOne: 'El número de años debe ser al menos 1',
  oddNumberedRepetitionPreviewString: {
    one: 'La alarma llamará a la hora indicada los días impares que caigan en {{daysString}}.',
    other: 'La alarma llamará a la hora indicada todos los días impares.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    'El tiempo de "Recordármelo" debe ser menor que el intervalo de repetición.',
  selectAtLeastOneHourOrMinute: 'Las horas o los minutos deben ser más de 0',
  selectDurationWithinTheSameDay: 'El evento no puede pasar de medianoche.',
  startTimeShouldBeLess: 'La hora de inicio debe ser anterior a la de fin.',
  weeksRepetitionPreviewString: {
    one: 'Esta alarma llamará cada semana.',
    other: 'Esta alarma llamará cada {{count}} semanas.',
  },
};
