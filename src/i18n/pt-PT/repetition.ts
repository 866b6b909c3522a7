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
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'A cada {{hoursAndMinutes}} até às {{endTimeString}}',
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
  selectAtLeastOneDayForRepetition: 'Escolha pelo menos um dia em que o alarme se deve repetir.',
  chooseNumberOfDaysForAlarmRepetition: 'Introduza após quantos dias o alarme se deve repetir.',
  chooseNumberOfWeeksForAlarmRepetition: 'Introduza após quantas semanas o alarme se deve repetir.',
  chooseNumberOfMonthsForAlarmRepetition: 'Introduza após quantos meses o alarme se deve repetir.',
  chooseNumberOfYearsForAlarmRepetition: 'Introduza após quantos anos o alarme se deve repetir.',

  // The pages on which rules are set
  frequency: 'Frequência',
  configuration: 'Configuração',
  repeatEvery: 'A cada',
  repeatEveryDays: 'dia(s)',
  repeatEveryWeeks: 'semana(s)',
  repeatEveryMonths: 'mês/meses',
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
    'Este alarme só toca nos meses que têm pelo menos {{dayOfMonth}} dias. Pretende continuar?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'Este alarme só toca nos meses que têm {{weekNumberOfDayInMonth}}(a) {{dayName}}. Pretende continuar?',
  alarmWillRingEveryMHoursAndNMinutes:
    'O alarme vai tocar a cada {{repeatString}}: {{dayString}}; {{otherDaysString}} e assim sucessivamente.',
  alarmWillRingEveryNDays: {
    zero: 'O alarme vai tocar todos os dias.',
    one: 'O alarme vai tocar dia sim, dia não.',
    other: 'O alarme vai tocar a cada {{dayWithOrdinal}} dias.',
  },
  alarmWillRingEveryNMonths: {
    zero: 'O alarme vai tocar todos os meses.',
    one: 'O alarme vai tocar de dois em dois meses.',
    other: 'O alarme vai tocar a cada {{monthWithOrdinal}} meses.',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'O alarme vai tocar todas as semanas.',
    one: 'O alarme vai tocar de duas em duas semanas.',
    other: 'O alarme vai tocar a cada {{weekWithOrdinal}} semanas.',
  },
  alarmWillRingEveryNYears: {
    zero: 'O alarme vai tocar todos os anos.',
    one: 'O alarme vai tocar de dois em dois anos.',
    other: 'O alarme vai tocar a cada {{yearWithOrdinal}} anos.',
  },
  cantSetEndTime: 'Não é possível definir a hora de fim',
  cantSetStartTime: 'Não é possível definir a hora de início',
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    'O intervalo "Tempo entre alertas aos participantes" tem de ser inferior ao intervalo de repetição.',
  daysRepetitionEvenString: { one: 'Datas pares ({{daysString}})', other: 'Todas as datas pares' },
  daysRepetitionOddString: { one: 'Datas ímpares ({{daysString}})', other: 'Todas as datas ímpares' },
  daysRepetitionPreviewString: {
    one: 'Este alarme vai tocar todos os dias.',
    other: 'Este alarme vai tocar a cada {{count}} dias.',
  },
  endTimeShouldBeGreater: 'A hora de fim tem de ser posterior à hora de início.',
  evenNumberedRepetitionPreviewString: {
    one: 'O alarme vai tocar à hora indicada nas datas pares que calham em: {{daysString}}.',
    other: 'O alarme vai tocar à hora indicada em todas as datas pares.',
  },
  everyNDays: { one: 'Todos os dias', other: 'A cada {{count}} dias' },
  everyNHoursRepetitionString: {
    one: 'A cada hora, das {{startTimeString}} às {{endTimeString}}, a cada {{daysString}}',
    other: 'A cada {{count}} horas, das {{startTimeString}} às {{endTimeString}}, a cada {{daysString}}',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'A cada hora até às {{endTimeString}}',
    other: 'A cada {{count}} horas até às {{endTimeString}}',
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
    one: 'Este alarme vai tocar uma vez a cada {{daysString}}, às:',
    other: 'Este alarme vai tocar {{count}} vezes a cada {{daysString}}, às:',
  },
  numberOfDaysShouldBeAtLeastOne: 'O número de dias tem de ser, no mínimo, 1',
  numberOfMonthsShouldBeAtLeastOne: 'O número de meses tem de ser, no mínimo, 1',
  numberOfWeeksShouldBeAtLeastOne: 'O número de semanas tem de ser, no mínimo, 1',
  numberOfYearsShouldBeAtLeastOne: 'O número de anos tem de ser, no mínimo, 1',
  oddNumberedRepetitionPreviewString: {
    one: 'O alarme vai tocar à hora indicada nas datas ímpares que calham em: {{daysString}}.',
    other: 'O alarme vai tocar à hora indicada em todas as datas ímpares.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    'O intervalo "Lembrar-me" tem de ser inferior ao intervalo de repetição.',
  selectAtLeastOneHourOrMinute: 'As horas ou os minutos têm de ser diferentes de zero',
  selectDurationWithinTheSameDay: 'O evento não pode passar para o dia seguinte.',
  startTimeShouldBeLess: 'A hora de início tem de ser anterior à hora de fim.',
  weeksRepetitionPreviewString: {
    one: 'Este alarme vai tocar todas as semanas.',
    other: 'Este alarme vai tocar a cada {{count}} semanas.',
  },
};
