import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Ежедневно',
  daysOfWeek: 'Еженедельно (выбрать дни)',
  monthly: 'Ежемесячно',
  yearly: 'Ежегодно',
  noRepeat: 'Не повторяется',
  everyNHours: 'Ежечасно',
  everyMHoursNMinutes: 'Часы и минуты',
  hoursAndMinutes: 'Часы и минуты',
  days: 'Дни',
  weeks: 'Недели',
  months: 'Месяцы',
  years: 'Годы',
  oddNumberedDays: 'Нечётные числа',
  evenNumberedDays: 'Чётные числа',

  // Repetitions in words
  every: 'По',
  everyDaySmall: 'все',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'Раз в {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'С {{startTimeString}} до {{endTimeString}}, интервал {{hoursAndMinutes}} (дни: {{daysString}})',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'С {{startTimeString}} до {{endTimeString}}, интервал {{hoursAndMinutes}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'До {{endTimeString}}, интервал {{hoursAndMinutes}}',
  lastDayOfMonth: 'Последний день каждого месяца',
  dayOfWeekInMonth: 'Каждый месяц, {{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonth: 'Каждый месяц, посл. {{dayName}}',
  dayOfWeekInMonthInYear: '{{monthName}}, {{weekNumberOfDayInMonth}} {{dayName}}, каждый год',
  lastDayOfWeekInMonthInYear: '{{monthName}}, посл. {{dayName}}, каждый год',
  lastDayOfMonthInYear: '{{monthName}}, последний день, каждый год',
  dayOfWeekInMonthInYearSummary: '{{monthName}}, {{weekNumberOfDayInMonth}} {{dayName}}',
  lastDayOfWeekInMonthInYearSummary: '{{monthName}}, посл. {{dayName}}',
  lastDayOfMonthInYearSummary: '{{monthName}}, последний день',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: 'Выберите хотя бы один день, в который сигнал должен повторяться.',
  chooseNumberOfDaysForAlarmRepetition: 'Введите, через сколько дней сигнал должен повторяться.',
  chooseNumberOfWeeksForAlarmRepetition: 'Введите, через сколько недель сигнал должен повторяться.',
  chooseNumberOfMonthsForAlarmRepetition: 'Введите, через сколько месяцев сигнал должен повторяться.',
  chooseNumberOfYearsForAlarmRepetition: 'Введите, через сколько лет сигнал должен повторяться.',

  // The pages on which rules are set
  frequency: 'Частота',
  configuration: 'Настройка',
  repeatEvery: 'Раз в',
  repeatEveryDays: 'дн.',
  repeatEveryWeeks: 'нед.',
  repeatEveryMonths: 'мес.',
  repeatEveryYears: 'год(а)/лет',
  ringEveryHours: 'Интервал',
  startTimeOfDay: 'Начало',
  endTimeOfDay: 'Конец',
  ringOnDays: 'Дни',
  selectAtleastOneDay: 'Выберите дни, в которые должен звучать сигнал.',
  chooseADaysConfiguration: 'Пожалуйста, выберите вариант',
  chooseAMonthsConfiguration: 'Пожалуйста, выберите вариант.',
  chooseAYearsConfiguration: 'Пожалуйста, выберите вариант.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    'Этот сигнал будет звучать только в те месяцы, где есть {{dayOfMonth}}-е число. Продолжить?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'Этот сигнал будет звучать только в те месяцы, где есть {{weekNumberOfDayInMonth}} {{dayName}}. Продолжить?',
  alarmWillRingEveryMHoursAndNMinutes:
    'Сигнал будет звучать раз в {{repeatString}}. Первый раз: {{dayString}}. Затем: {{otherDaysString}} и так далее.',
  alarmWillRingEveryNDays: {
    zero: 'Сигнал будет звучать каждый день.',
    one: 'Сигнал будет звучать через день.',
    other: 'Сигнал будет звучать каждый {{dayWithOrdinal}}-й день.',
  },
  alarmWillRingEveryNMonths: {
    zero: 'Сигнал будет звучать каждый месяц.',
    one: 'Сигнал будет звучать раз в два месяца.',
    other: 'Сигнал будет звучать каждый {{monthWithOrdinal}}-й месяц.',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'Сигнал будет звучать каждую неделю.',
    one: 'Сигнал будет звучать раз в две недели.',
    other: 'Сигнал будет звучать каждую {{weekWithOrdinal}}-ю неделю.',
  },
  alarmWillRingEveryNYears: {
    zero: 'Сигнал будет звучать каждый год.',
    one: 'Сигнал будет звучать раз в два года.',
    other: 'Сигнал будет звучать каждый {{yearWithOrdinal}}-й год.',
  },
  cantSetEndTime: 'Невозможно задать время окончания',
  cantSetStartTime: 'Невозможно задать время начала',
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    'Интервал "Время между оповещениями участников" должен быть меньше интервала повтора.',
  daysRepetitionEvenString: { one: 'По чётным числам ({{daysString}})', other: 'По всем чётным числам' },
  daysRepetitionOddString: { one: 'По нечётным числам ({{daysString}})', other: 'По всем нечётным числам' },
  daysRepetitionPreviewString: {
    one: 'Этот сигнал будет звучать каждый день.',
    other: 'Этот сигнал будет звучать каждый {{count}}-й день.',
  },
  endTimeShouldBeGreater: 'Время окончания должно быть позже времени начала.',
  evenNumberedRepetitionPreviewString: {
    one: 'Сигнал будет звучать в указанное время по чётным числам (дни недели: {{daysString}}).',
    other: 'Сигнал будет звучать в указанное время по всем чётным числам.',
  },
  everyNDays: { one: 'Каждый день', other: 'Каждый {{count}}-й день' },
  everyNHoursRepetitionString: {
    one: 'Каждый час с {{startTimeString}} до {{endTimeString}} (дни: {{daysString}})',
    other: 'Раз в {{count}} ч с {{startTimeString}} до {{endTimeString}} (дни: {{daysString}})',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'Каждый час до {{endTimeString}}',
    other: 'Раз в {{count}} ч до {{endTimeString}}',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'Каждый час с {{startTimeString}} до {{endTimeString}}',
    other: 'Раз в {{count}} ч с {{startTimeString}} до {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: 'С {{startTimeString}} до {{endTimeString}} каждый час',
    other: 'С {{startTimeString}} до {{endTimeString}} раз в {{count}} ч',
  },
  everyNMonths: { one: 'Каждый месяц', other: 'Каждый {{count}}-й месяц' },
  everyNWeeks: { one: 'Каждую неделю', other: 'Каждую {{count}}-ю неделю' },
  everyNYears: { one: 'Каждый год', other: 'Каждый {{count}}-й год' },
  hourlyRepetitionPreviewString: {
    one: 'Сигнал прозвучит один раз за день (дни: {{daysString}}):',
    other: 'Сигналов за день: {{count}} (дни: {{daysString}}):',
  },
  numberOfDaysShouldBeAtLeastOne: 'Количество дней должно быть не меньше 1',
  numberOfMonthsShouldBeAtLeastOne: 'Количество месяцев должно быть не меньше 1',
  numberOfWeeksShouldBeAtLeastOne: 'Количество недель должно быть не меньше 1',
  numberOfYearsShouldBeAtLeastOne: 'Количество лет должно быть не меньше 1',
  oddNumberedRepetitionPreviewString: {
    one: 'Сигнал будет звучать в указанное время по нечётным числам (дни недели: {{daysString}}).',
    other: 'Сигнал будет звучать в указанное время по всем нечётным числам.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval: 'Интервал "Напомнить мне" должен быть меньше интервала повтора.',
  selectAtLeastOneHourOrMinute: 'Часы или минуты должны быть больше нуля',
  selectDurationWithinTheSameDay: 'Событие не может переходить на следующий день.',
  startTimeShouldBeLess: 'Время начала должно быть раньше времени окончания.',
  weeksRepetitionPreviewString: {
    one: 'Этот сигнал будет звучать каждую неделю.',
    other: 'Этот сигнал будет звучать каждую {{count}}-ю неделю.',
  },
};
