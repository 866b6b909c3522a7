import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Diariamente',
  daysOfWeek: 'Semanalmente (selecione os dias)',
  monthly: 'Mensalmente',
  yearly: 'Anualmente',
  noRepeat: 'Não se repete',
  everyNHours: 'Várias vezes ao dia',
  everyMHoursNMinutes: 'Horas e minutos',
  hoursAndMinutes: 'Horas e minutos',
  days: 'Dias',
  weeks: 'Semanas',
  months: 'Meses',
  years: 'Anos',
  oddNumberedDays: 'Datas ímpares',
  evenNumberedDays: 'Datas pares',

  // Repetitions in words
  every: 'A cada',
  everyDaySmall: 'dia',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'A cada {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'A cada {{hoursAndMinutes}}, das {{startTimeString}} às {{endTimeString}}, a cada {{daysString}}',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'A cada {{hoursAndMinutes}}, das {{startTimeString}} às {{endTimeString}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'A cada {{hoursAndMinutes}} até {{endTimeString}}',
  lastDayOfMonth: 'Último dia de cada mês',
  dayOfWeekInMonth: '{{weekNumberOfDayInMonth}}(a) {{dayName}} de cada mês',
  lastDayOfWeekInMonth: 'Último(a) {{dayName}} de cada mês',
  dayOfWeekInMonthInYear: '{{weekNumberOfDayInMonth}}(a) {{dayName}} de {{monthName}} de cada ano',
  lastDayOfWeekInMonthInYear: 'Último(a) {{dayName}} de {{monthName}} de cada ano',
  lastDayOfMonthInYear: 'Último dia de {{monthName}} de cada ano',
  dayOfWeekInMonthInYearSummary: '{{weekNumberOfDayInMonth}}(a) {{dayName}} de {{monthName}}',
  lastDayOfWeekInMonthInYearSummary: 'Último(a) {{dayName}} de {{monthName}}',
  lastDayOfMonthInYearSummary: 'Último dia de {{monthName}}',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: 'Escolha pelo menos um dia em que o alarme deve se repetir.',
  chooseNumberOfDaysForAlarmRepetition: 'Digite após quantos dias o alarme deve se repetir.',
  chooseNumberOfWeeksForAlarmRepetition: 'Digite após quantas semanas o alarme deve se repetir.',
  chooseNumberOfMonthsForAlarmRepetition: 'Digite após quantos meses o alarme deve se repetir.',
  chooseNumberOfYearsForAlarmRepetition: 'Digite após quantos anos o alarme deve se repetir.',

  // The pages on which rules are set
  frequency: 'Frequência',
  configuration: 'Configuração',
  repeatEvery: 'A cada',
  repeatEveryDays: 'dia(s)',
  repeatEveryWeeks: 'semana(s)',
  repeatEveryMonths: 'mês(es)',
  repeatEveryYears: 'ano(s)',
  ringEveryHours: 'Toca a cada',
  startTimeOfDay: 'Começa às',
  endTimeOfDay: 'Termina às',
  ringOnDays: 'Toca em',
  selectAtleastOneDay: 'Selecione os dias em que este alarme deve tocar.',
  chooseADaysConfiguration: 'Escolha uma configuração',
  chooseAMonthsConfiguration: 'Escolha uma configuração.',
  chooseAYearsConfiguration: 'Escolha uma configuração.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    'Este alarme só tocará nos meses que têm pelo menos {{dayOfMonth}} dias. Deseja continuar?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'Este alarme só tocará nos meses que têm {{weekNumberOfDayInMonth}}(a) {{dayName}}. Deseja continuar?',
  alarmWillRingEveryMHoursAndNMinutes:
    'O alarme tocará a cada {{repeatString}}: {{dayString}}; {{otherDaysString}} e assim por diante.',
  alarmWillRingEveryNDays: {
    zero: 'O alarme tocará todos os dias.',
    one: 'O alarme tocará em dias alternados.',
    other: 'O alarme tocará a cada {{dayWithOrdinal}} dias.',
  },
  alarmWillRingEveryNMonths: {
    zero: 'O alarme tocará todos os meses.',
    one: 'O alarme tocará a cada dois meses.',
    other: 'O alarme tocará a cada {{monthWithOrdinal}} meses.',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'O alarme tocará todas as semanas.',
    one: 'O alarme tocará a cada duas semanas.',
    other: 'O alarme tocará a cada {{weekWithOrdinal}} semanas.',
  },
  alarmWillRingEveryNYears: {
    zero: 'O alarme tocará todos os anos.',
    one: 'O alarme tocará a cada dois anos.',
    other: 'O alarme tocará a cada {{yearWithOrdinal}} anos.',
  },
  cantSetEndTime: 'Não é possível definir a hora final',
  cantSetStartTime: 'Não é possível definir a hora inicial',
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    'O intervalo "Tempo entre alertas de participantes" deve ser menor que o intervalo de repetição.',
  daysRepetitionEvenString: { one: 'Datas pares ({{daysString}})', other: 'Todas as datas pares' },
  daysRepetitionOddString: { one: 'Datas ímpares ({{daysString}})', other: 'Todas as datas ímpares' },
  daysRepetitionPreviewString: {
    one: 'Este alarme tocará todos os dias.',
    other: 'Este alarme tocará a cada {{count}} dias.',
  },
  endTimeShouldBeGreater: 'A hora final deve ser posterior à hora inicial.',
  evenNumberedRepetitionPreviewString: {
    one: 'O alarme tocará na hora definida em datas pares que caem em: {{daysString}}.',
    other: 'O alarme tocará na hora definida em todas as datas pares.',
  },
  everyNDays: { one: 'Todos os dias', other: 'A cada {{count}} dias' },
  everyNHoursRepetitionString: {
    one: 'A cada hora, das {{startTimeString}} às {{endTimeString}}, a cada {{daysString}}',
    other: 'A cada {{count}} horas, das {{startTimeString}} às {{endTimeString}}, a cada {{daysString}}',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'A cada hora até {{endTimeString}}',
    other: 'A cada {{count}} horas até {{endTimeString}}',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'A cada hora, das {{startTimeString}} às {{endTimeString}}',
    other: 'A cada {{count}} horas, das {{startTimeString}} às {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: 'Das {{startTimeString}} às {{endTimeString}} a cada hora',
    other: 'Das {{startTimeString}} às {{endTimeString}} a cada {{count}} horas',
  },
  everyNMonths: { one: 'Todos os meses', other: 'A cada {{count}} meses' },
  everyNWeeks: { one: 'Todas as semanas', other: 'A cada {{count}} semanas' },
  everyNYears: { one: 'Todos os anos', other: 'A cada {{count}} anos' },
  hourlyRepetitionPreviewString: {
    one: 'Este alarme tocará uma vez a cada {{daysString}}, às:',
    other: 'Este alarme tocará {{count}} vezes a cada {{daysString}}, às:',
  },
  numberOfDaysShouldBeAtLeastOne: 'O número de dias deve ser no mínimo 1',
  numberOfMonthsShouldBeAtLeastOne: 'O número de meses deve ser no mínimo 1',
  numberOfWeeksShouldBeAtLeastOne: 'O número de semanas deve ser no mínimo 1',
  numberOfYearsShouldBeAtLeastOne: 'O número de anos deve ser no mínimo 1',
  oddNumberedRepetitionPreviewString: {
    one: 'O alarme tocará na hora definida em datas ímpares que caem em: {{daysString}}.',
    other: 'O alarme tocará na hora definida em todas as datas ímpares.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    'O intervalo "Lembre-me" deve ser menor que o intervalo de repetição.',
  selectAtLeastOneHourOrMinute: 'As horas ou os minutos devem ser diferentes de zero',
  selectDurationWithinTheSameDay: 'O evento não pode passar para o dia seguinte.',
  startTimeShouldBeLess: 'A hora inicial deve ser anterior à hora final.',
  weeksRepetitionPreviewString: {
    one: 'Este alarme tocará todas as semanas.',
    other: 'Este alarme tocará a cada {{count}} semanas.',
  },
};
