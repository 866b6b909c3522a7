import type { repetitionTexts as english } from '../en/repetition.ts';
import type { Translated } from '../TextTable.ts';

export const repetitionTexts: Translated<typeof english> = {
  // Repetition kinds, by the values of `RepeatTypes`
  everyDay: 'Setiap hari',
  daysOfWeek: 'Mingguan (pilih hari)',
  monthly: 'Setiap bulan',
  yearly: 'Setiap tahun',
  noRepeat: 'Tidak berulang',
  everyNHours: 'Setiap jam',
  everyMHoursNMinutes: 'Jam dan Menit',
  hoursAndMinutes: 'Jam dan menit',
  days: 'Hari',
  weeks: 'Minggu',
  months: 'Bulan',
  years: 'Tahun',
  oddNumberedDays: 'Tanggal Ganjil',
  evenNumberedDays: 'Tanggal Genap',

  // Repetitions in words
  every: 'Setiap',
  everyDaySmall: 'hari',
  everyGivenDay: '{{day}}',
  everyGivenDays: '{{days}}',
  everyMHoursAndNMinutesRepetitionString: 'Setiap {{repeatString}}',
  everyNHoursAndMinutesRepetitionString:
    'Setiap {{hoursAndMinutes}} dari {{startTimeString}} sampai {{endTimeString}} setiap {{daysString}}',
  everyNHoursAndMinutesRepetitionStringForCalendar:
    'Setiap {{hoursAndMinutes}} dari {{startTimeString}} sampai {{endTimeString}}',
  everyNHoursAndMinutesRepetitionStringForAlarmSummary: 'Setiap {{hoursAndMinutes}} sampai {{endTimeString}}',
  lastDayOfMonth: 'Hari terakhir tiap bulan',
  dayOfWeekInMonth: 'Hari {{dayName}} ke-{{weekNumberOfDayInMonth}} tiap bulan',
  lastDayOfWeekInMonth: 'Hari {{dayName}} terakhir tiap bulan',
  dayOfWeekInMonthInYear: 'Setiap tahun pada hari {{dayName}} ke-{{weekNumberOfDayInMonth}} bulan {{monthName}}',
  lastDayOfWeekInMonthInYear: 'Setiap tahun pada hari {{dayName}} terakhir bulan {{monthName}}',
  lastDayOfMonthInYear: 'Setiap tahun pada hari terakhir bulan {{monthName}}',
  dayOfWeekInMonthInYearSummary: 'Hari {{dayName}} ke-{{weekNumberOfDayInMonth}} bulan {{monthName}}',
  lastDayOfWeekInMonthInYearSummary: 'Hari {{dayName}} terakhir bulan {{monthName}}',
  lastDayOfMonthInYearSummary: 'Hari terakhir bulan {{monthName}}',

  // Rules that cannot be saved
  selectAtLeastOneDayForRepetition: 'Pilih setidaknya satu hari untuk mengulang alarm.',
  chooseNumberOfDaysForAlarmRepetition: 'Masukkan setelah berapa hari alarm harus berulang.',
  chooseNumberOfWeeksForAlarmRepetition: 'Masukkan setelah berapa minggu alarm harus berulang.',
  chooseNumberOfMonthsForAlarmRepetition: 'Masukkan setelah berapa bulan alarm harus berulang.',
  chooseNumberOfYearsForAlarmRepetition: 'Masukkan setelah berapa tahun alarm harus berulang.',

  // The pages on which rules are set
  frequency: 'Frekuensi',
  configuration: 'Konfigurasi',
  repeatEvery: 'Berulang setiap',
  repeatEveryDays: 'hari',
  repeatEveryWeeks: 'minggu',
  repeatEveryMonths: 'bulan',
  repeatEveryYears: 'tahun',
  ringEveryHours: 'Berdering setiap',
  startTimeOfDay: 'Mulai di',
  endTimeOfDay: 'Berakhir di',
  ringOnDays: 'Berdering pada',
  selectAtleastOneDay: 'Pilih hari saat alarm ini harus berdering.',
  chooseADaysConfiguration: 'Silakan pilih konfigurasi',
  chooseAMonthsConfiguration: 'Silakan pilih konfigurasi.',
  chooseAYearsConfiguration: 'Silakan pilih konfigurasi.',

  // Further texts, by key
  alarmRingMessageForSpecificDates:
    'Alarm ini hanya akan berdering pada bulan yang memiliki setidaknya {{dayOfMonth}} hari. Apakah Anda ingin melanjutkan?',
  alarmRingMessageForSpecificDayOfWeekInMonth:
    'Alarm ini hanya akan berdering pada bulan yang memiliki hari {{dayName}} ke-{{weekNumberOfDayInMonth}}. Apakah Anda ingin melanjutkan? ',
  alarmWillRingEveryMHoursAndNMinutes:
    'Alarm akan berdering setiap {{repeatString}} mulai {{dayString}}. Setelah itu, {{otherDaysString}} dan seterusnya.',
  alarmWillRingEveryNDays: {
    zero: 'Alarm akan berdering setiap hari.',
    one: 'Alarm akan berdering dua hari sekali.',
    other: 'Alarm akan berdering {{dayWithOrdinal}} hari sekali.',
  },
  alarmWillRingEveryNMonths: {
    zero: 'Alarm akan berdering setiap bulan.',
    one: 'Alarm akan berdering dua bulan sekali.',
    other: 'Alarm akan berdering {{monthWithOrdinal}} bulan sekali.',
  },
  alarmWillRingEveryNWeeks: {
    zero: 'Alarm akan berdering setiap minggu.',
    one: 'Alarm akan berdering dua minggu sekali.',
    other: 'Alarm akan berdering {{weekWithOrdinal}} minggu sekali.',
  },
  alarmWillRingEveryNYears: {
    zero: 'Alarm akan berdering setiap tahun.',
    one: 'Alarm akan berdering dua tahun sekali.',
    other: 'Alarm akan berdering {{yearWithOrdinal}} tahun sekali.',
  },
  cantSetEndTime: 'Tidak dapat mengatur waktu akhir',
  cantSetStartTime: 'Tidak dapat mengatur waktu mulai',
  cascadingAlarmIntervalGreaterThanRepetitionInterval:
    '"Waktu antara peringatan peserta" harus lebih singkat daripada interval pengulangan.',
  daysRepetitionEvenString: { one: 'Setiap tanggal genap ({{daysString}})', other: 'Setiap tanggal genap' },
  daysRepetitionOddString: { one: 'Setiap tanggal ganjil ({{daysString}})', other: 'Setiap tanggal ganjil' },
  daysRepetitionPreviewString: {
    one: 'Alarm ini akan berdering setiap hari.',
    other: 'Alarm ini akan berdering setiap {{count}} hari.',
  },
  endTimeShouldBeGreater: 'Waktu akhir harus setelah waktu mulai.',
  evenNumberedRepetitionPreviewString: {
    one: 'Alarm akan berdering pada waktu yang ditentukan pada tanggal genap yang jatuh pada hari {{daysString}}.',
    other: 'Alarm akan berdering pada waktu yang ditentukan pada semua tanggal genap.',
  },
  everyNDays: { one: 'Setiap hari', other: 'Setiap {{count}} hari' },
  everyNHoursRepetitionString: {
    one: 'Setiap jam dari {{startTimeString}} sampai {{endTimeString}} setiap {{daysString}}',
    other: 'Setiap {{count}} jam dari {{startTimeString}} sampai {{endTimeString}} setiap {{daysString}}',
  },
  everyNHoursRepetitionStringForAlarmSummary: {
    one: 'Setiap jam sampai {{endTimeString}}',
    other: 'Setiap {{count}} jam sampai {{endTimeString}}',
  },
  everyNHoursRepetitionStringForCalendar: {
    one: 'Setiap jam dari {{startTimeString}} sampai {{endTimeString}}',
    other: 'Setiap {{count}} jam dari {{startTimeString}} sampai {{endTimeString}}',
  },
  everyNHoursRepetitionStringShortSummary: {
    one: '{{startTimeString}} sampai {{endTimeString}} Setiap jam',
    other: '{{startTimeString}} sampai {{endTimeString}} Setiap {{count}} jam',
  },
  everyNMonths: { one: 'Setiap bulan', other: 'Setiap {{count}} bulan' },
  everyNWeeks: { one: 'Setiap minggu', other: 'Setiap {{count}} minggu' },
  everyNYears: { one: 'Setiap tahun', other: 'Setiap {{count}} tahun' },
  hourlyRepetitionPreviewString: {
    one: 'Alarm ini akan berdering sekali setiap {{daysString}} di:',
    other: 'Alarm ini akan berdering {{count}} kali setiap {{daysString}} di:',
  },
  numberOfDaysShouldBeAtLeastOne: 'Jumlah hari harus setidaknya 1',
  numberOfMonthsShouldBeAtLeastOne: 'Jumlah bulan harus setidaknya 1',
  numberOfWeeksShouldBeAtLeastOne: 'Jumlah minggu harus setidaknya 1',
  numberOfYearsShouldBeAtLeastOne: 'Jumlah tahun harus setidaknya 1',
  oddNumberedRepetitionPreviewString: {
    one: 'Alarm akan berdering pada waktu yang ditentukan pada tanggal ganjil yang jatuh pada hari {{daysString}}.',
    other: 'Alarm akan berdering pada waktu yang ditentukan pada semua tanggal ganjil.',
  },
  recipientAlarmIntervalGreaterThanRepetitionInterval:
    'Interval "Ingatkan aku" harus lebih singkat daripada interval pengulangan.',
  selectAtLeastOneHourOrMinute: 'Jam atau menit harus lebih dari nol',
  selectDurationWithinTheSameDay: 'Acara tidak boleh melewati tengah malam.',
  startTimeShouldBeLess: 'Waktu mulai harus sebelum waktu akhir.',
  weeksRepetitionPreviewString: {
    one: 'Alarm ini akan berdering setiap minggu.',
    other: 'Alarm ini akan berdering setiap {{count}} minggu.',
  },
};
