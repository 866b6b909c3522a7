import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Selesai',
  Skip: 'Lewati',
  Confirm: 'Konfirmasi',
  Decline: 'Menolak',
  Accept: 'Menerima',
  done: 'Selesai',
  skipped: 'Dilewati',
  confirmed: 'dikonfirmasi',
  declined: 'ditolak',
  takesPart: 'ikut serta',

  // How far an alarm has come to somebody
  sent: 'terkirim',
  delivered: 'diterima',
  seen: 'dilihat',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} - Sudah waktunya.',
  MyAlarmNotificationShort: 'Sudah waktunya.',
  ParticipantCascadingAlarmNotification: '{{alarmName}} - Saatnya mengingatkan {{alarmCreatorName}}.',
  ParticipantCascadingAlarmNotificationShort: 'Saatnya mengingatkan {{alarmCreatorName}}.',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. Saatnya mengonfirmasi keikutsertaan Anda.',
  ParticipantSimultaneousAlarmNotificationShort: 'Saatnya mengonfirmasi keikutsertaan Anda.',
  InstantAlarmNotification: '{{alarmName}}. Perhatian Anda diminta segera.',
  InstantAlarmNotificationShort: 'Perhatian Anda diminta segera.',
  MyRecipientAlarmNotification: '{{alarmName}} - Saatnya mengingatkan {{alarmRecipientName}}.',
  MyRecipientAlarmNotificationShort: 'Saatnya mengingatkan {{alarmRecipientName}}.',
  RecipientAlarmNotification: '{{alarmName}} (oleh {{alarmCreatorName}}) - Sudah waktunya.',
  RecipientAlarmNotificationShort: 'Sudah waktunya - oleh {{alarmCreatorName}}.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'Ini adalah pemberitahuan terakhir untuk alarm ini. Tekan lama pemberitahuan ini dan pilih tindakan untuk menjadwalkan kejadian berikutnya dari alarm ini.',
  lastNotificationForOneTimeAlarm: 'Ini adalah pemberitahuan terakhir untuk alarm ini.',
  missedAt: 'Terlewat di {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Tidak dijawab',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} tidak menjawab',
  alarmOccurrenceDisabled: 'Dinonaktifkan untuk kejadian ini',
  noActionAvailableForAlarmOccurrence: 'Tidak ada tindakan untuk kejadian ini.',
  computingAlarmHistory: 'Menghitung ringkasan riwayat alarm...',
  loadMoreHistory: 'Lihat lebih banyak',
  dontSeeCompleteHistory: 'Riwayat tidak lengkap?',
  dontSeeCompleteHistoryExplanation:
    'Riwayat alarm dimulai saat alarm dibuat. Seberapa banyak yang ditampilkan sekaligus tergantung pada pengulangannya: 30 hari untuk alarm harian.\n\nJika Anda mengubah waktu atau pengulangan alarm, riwayatnya dimulai dari awal.',
  deleteAllAlarmHistoryAlertTitle: 'Hapus Riwayat Alarm',
  deleteAllAlarmHistoryAlertMessage:
    'Ketuk "Lanjutkan" untuk menghapus riwayat alarm ini. Tindakan ini tidak dapat dibatalkan.',

  // Answers of a group
  nConfirmed: '{{count}} dikonfirmasi',
  nDeclined: '{{count}} ditolak',
  nPending: '{{count}} menunggu',
  everyoneConfirmed: 'Semua orang telah mengonfirmasi',
  everyoneDeclined: 'Semua orang telah menolak',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Alarm ini kedaluwarsa {{durationString}} yang lalu. Alarm ditandai selesai.',
  skippedPersonalAlarmForCreator: 'Alarm ini kedaluwarsa {{durationString}} yang lalu. Anda telah melewati alarm.',
  acknowledgedPersonalAlarm: 'Anda menandai alarm "Selesai" {{durationString}} yang lalu.',
  skippedPersonalAlarm: 'Anda melewati alarm {{durationString}} yang lalu.',
  expiredPersonalAlarmForParticipant:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. Harap ingatkan {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}} menandai alarm "Selesai" {{durationString}} yang lalu.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. {{creatorName}} menandai alarm "Selesai".',
  expiredGroupAlarm: 'Alarm ini kedaluwarsa {{durationString}} yang lalu. Silakan konfirmasi keikutsertaan Anda.',
  acknowledgedGroupAlarm: 'Alarm ini telah {{acknowledgedAsString}} oleh Anda {{durationString}} yang lalu.',
  acknowledgedExpiredGroupAlarm:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. Alarm ini telah {{acknowledgedAsString}} oleh Anda.',
  expiredRecipientAlarm:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. Ketuk "Selesai" untuk menyelesaikan alarm dan memberi tahu {{creatorName}}.',
  acknowledgedRecipientAlarm: 'Anda menandai alarm ini "Selesai" {{durationString}} yang lalu.',
  skippedRecipientAlarm: 'Anda melewati alarm ini {{durationString}} yang lalu.',
  acknowledgedExpiredRecipientAlarm:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. Anda menandai alarm ini "Selesai".',
  skippedExpiredRecipientAlarm: 'Alarm ini kedaluwarsa {{durationString}} yang lalu. Anda melewati alarm ini.',
  expiredRecipientAlarmForCreator:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. Harap ingatkan {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}} menandai alarm "Selesai" {{durationString}} yang lalu.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. {{recipientName}} menandai alarm "Selesai".',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Anda sudah mengonfirmasi.',
  alarmAlreadyDeclined: 'Anda sudah menolak.',
  alarmAlreadyInSnooze: 'Anda akan diingatkan dalam {{durationString}}.',
  alarmIsAccepted: '{{alarmName}} diterima.',
  alarmIsConfirmed: '{{alarmName}} dikonfirmasi.',
  alarmIsDeclined: '{{alarmName}} ditolak.',
  alarmIsMarkedDone: '{{alarmName}} ditandai selesai.',
  alarmIsRejected: '{{alarmName}} telah ditolak.',
  alarmRejectedByOneAnswer: 'Mulai sekarang, {{alarmName}} tidak akan berdering lagi.',
  alarmIsSkipped: '{{alarmName}} dilewati.',
  alarmIsSnoozed: '{{alarmName}} ditunda.',
  alarmMarkedDone: '{{name}} telah menandai alarm "Selesai".',
  alarmMarkedSkipped: '{{name}} telah melewati alarm.',
  alarmSummaryForHistory:
    'Jawaban sebelumnya untuk {{alarmName}}.\nBerulang {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Berulang {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Jawaban sebelumnya untuk {{alarmName}}',
  alreadySnoozing: 'Sudah Menunda',
  cantDeleteAlarmHistory: 'Tidak Dapat Menghapus Riwayat Alarm',
  creatorIsNotified: '{{creatorName}} diberi tahu.',
  expiredPersonalAlarmForCreator: {
    zero: 'Alarm ini kedaluwarsa {{durationString}} yang lalu. Ketuk "Selesai" untuk menyelesaikan alarm.',
    one: 'Alarm ini kedaluwarsa {{durationString}} yang lalu. Ketuk "Selesai" untuk menyelesaikan alarm dan memberi tahu peserta.',
    other:
      'Alarm ini kedaluwarsa {{durationString}} yang lalu. Ketuk "Selesai" untuk menyelesaikan alarm dan memberi tahu peserta.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Dikonfirmasi di {{timeString}}',
    one: 'Dikonfirmasi di {{timeString}} pada {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Ditolak di {{timeString}}',
    one: 'Ditolak di {{timeString}} pada {{dateString}}',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'Alarm tidak akan berdering pada {{dateTimeString}} jika Anda menandainya "Selesai" sekarang.',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'Alarm tidak akan berdering pada {{dateTimeString}} jika Anda menandainya "Selesai" sekarang.',
  markAlarmUndone: "Anda menandai alarm ini 'Selesai' {{durationString}} yang lalu. Batalkan?",
  markAlarmUnskipped: 'Anda melewati alarm ini {{durationString}} yang lalu. Batalkan?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'Belum ada riwayat alarm',
    one: '{{missedAlarmOccurrences}} terlewat dari {{count}} terakhir',
    other: '{{missedAlarmOccurrences}} terlewat dari {{count}} terakhir',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Ditandai selesai di {{timeString}}',
    one: 'Ditandai selesai di {{timeString}} pada {{dateString}}',
  },
  ownAlarmOccurrenceSkipped: {
    zero: 'Dilewati di {{timeString}}',
    one: 'Dilewati di {{timeString}} pada {{dateString}}',
  },
  participantAlarmOccurrenceDone: {
    zero: 'Ditandai selesai oleh {{participantName}} di {{timeString}}',
    one: 'Ditandai selesai oleh {{participantName}} di {{timeString}} pada {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: 'Dilewati oleh {{participantName}} di {{timeString}}',
    one: 'Dilewati oleh {{participantName}} di {{timeString}} pada {{dateString}}',
  },
  participantsAreNotified: 'Peserta diberi tahu.',
  skipAlarmInAdvanceMessageOneTimeAlarm:
    'Alarm tidak akan berdering pada {{dateTimeString}} jika Anda melewatinya sekarang.',
  skipAlarmInAdvanceMessageRepeatingAlarm:
    'Alarm tidak akan berdering pada {{dateTimeString}} jika Anda melewatinya sekarang.',
  skippedExpiredRecipientAlarmForCreator:
    'Alarm ini kedaluwarsa {{durationString}} yang lalu. {{recipientName}} melewati alarm.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone: 'Tidak dapat menandai alarm selesai saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToMarkAlarmUndone: 'Tidak dapat menandai alarm belum selesai saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToMarkAlarmUnskipped:
    'Tidak dapat menandai alarm tidak dilewati saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToSetAlarmResponse: 'Tidak dapat menyimpan jawaban Anda saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToSetGroupAlarmResponse:
    'Tidak dapat mengirim jawaban "{{response}}" untuk alarm grup saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToSkipAlarm: 'Tidak dapat melewati alarm saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToSnoozeAlarm: 'Tidak dapat menunda alarm.',
  unableToStopSnoozeForAlarm: 'Tidak dapat menghentikan tunda untuk alarm.',
};
