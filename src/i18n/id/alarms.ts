import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: 'Alarm Baru',
  editAlarm: 'Ubah Alarm',
  newPersonalAlarm: 'Alarm Pribadi Baru',
  editPersonalAlarm: 'Ubah Alarm Pribadi',
  newGroupAlarm: 'Alarm Grup Baru',
  editGroupAlarm: 'Ubah Alarm Grup',
  newRecipientAlarm: 'Alarm Teman Baru',
  editRecipientAlarm: 'Ubah Alarm Teman',

  // What can be done with an alarm from a list
  markAlarmDone: 'Tandai Alarm Selesai',
  skipAlarm: 'Lewati Alarm',
  confirmGroupAlarm: 'Konfirmasi Keikutsertaan',
  declineGroupAlarm: 'Tolak Keikutsertaan',
  snoozeAlarm: 'Tunda Alarm',
  duplicateAlarm: 'Duplikat Alarm',
  deleteAlarmQuickAction: 'Hapus Alarm',
  addPreReminder: 'Tambahkan Pengingat Awal',
  changeAlarmCategory: 'Ubah Kategori Alarm',
  shareAlarm: 'Bagikan Alarm',
  deleteAlarm: 'Hapus Alarm?',
  sharedAlarm: 'Ubah Alarm yang Dibagikan',
  confirmRejectAlarm: 'Tolak Alarm?',
  confirmDisableAlarm: 'Nonaktifkan Alarm?',
  confirmDisableGroupAlarm: 'Menonaktifkan alarm grup juga akan menonaktifkan alarm bagi peserta lain. Lanjutkan?',

  // Too many alarms
  alarmLimitReached: 'Batas Alarm Tercapai',
  deletePastAlarms: 'Hapus Alarm Tidak Aktif',
  deleteInactiveAlarms: 'Hapus Alarm Tidak Aktif',
  deletePastAlarmsTitle: 'Hapus alarm tidak aktif yang lebih lama dari',
  aWeek: 'Seminggu',
  aMonth: 'Sebulan',
  allInactiveAlarms: 'Semua Alarm Tidak Aktif',

  // The summary of the alarm list
  nextFiveAlarms: '5 Alarm Berikutnya',
  missed: 'Terlewat',
  categories: 'Kategori',
  newAlarmCategoryTitle: 'Kategori Baru',

  // Some of the alarms
  viewingAlarmsDueToday: 'Melihat alarm untuk hari ini',
  noAlarmsDueToday: 'Tidak ada alarm hari ini',
  viewingAlarmsDueTomorrow: 'Melihat alarm untuk besok',
  noAlarmsDueTomorrow: 'Tidak ada alarm besok',
  viewingAllAlarms: 'Melihat Semua Alarm',
  viewingExpiredAlarms: 'Melihat Alarm Kedaluwarsa',
  noExpiredAlarms: 'Tidak ada alarm kedaluwarsa',
  viewingAlertIncidents: 'Melihat Insiden',
  noAlertIncidents: 'Tidak ada insiden',
  viewingRecentlyDeletedAlarms: 'Melihat Alarm yang Baru Dihapus',
  noRecentlyDeletedAlarms: 'Tidak ada alarm yang baru dihapus',
  markAlarmsAsComplete: 'Tandai alarm sebagai selesai',
  markAlarmsAsCompleteExplanation:
    'Alarm satu kali akan ditandai selesai dan muncul di bagian alarm "Tidak Aktif".\n\nAlarm berulang akan ditandai selesai dan dipindahkan ke kejadian berikutnya.',
  markedAlarmsAsComplete: { one: '1 alarm ditandai selesai.', other: '{{count}} alarm ditandai selesai.' },

  // What can be done with a category
  editAlarmCategory: 'Ubah Kategori',
  deleteAlarmCategory: 'Hapus Kategori',
  editAlarmCategoryColor: 'Ubah Warna',
  hideCategory: 'Sembunyikan Kategori',
  unhideCategory: 'Tampilkan Kategori',
  enableAllAlarms: 'Aktifkan semua alarm',
  disableAllAlarms: 'Nonaktifkan semua alarm',
  deleteAllAlarms: 'Hapus semua alarm',
  deleteCategoryAlertTitle: 'Hapus Kategori?',
  hideCategoryAlertTitle: 'Sembunyikan Kategori?',
  enableAllAlarmsInCategory: 'Aktifkan semua alarm dalam kategori ini?',
  disableAllAlarmsInCategory: 'Nonaktifkan semua alarm dalam kategori ini?',

  // Durations
  enterDuration: 'Durasi',
  chooseDuration: 'Ketuk durasi. Anda dapat mengetuk beberapa kali.',
  resetDuration: 'Atur Ulang',
  preReminder: 'Pra-Pengingat',
  helperTextForPreReminder: 'Ketuk tombol atur ulang di atas untuk menghapus pra-pengingat.',
  specifySnoozeDuration: 'Tentukan durasi tunda',
  specifySnoozeUnit: 'Tentukan unit tunda',
  snoozeUnit: 'Unit',
  snoozeUnitMinutes: 'Menit',
  snoozeUnitHours: 'Jam',
  snoozeUnitDays: 'Hari',
  selectMinutes: 'Tentukan menit',
  selectHours: 'Tentukan jam',
  selectDays: 'Tentukan hari',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Alarm untuk {{alarmName}} pada {{dateString}} ditambahkan',
  addedTimerFromVoiceCommand: 'Penghitung waktu {{duration}} ditambahkan',
  ageOutInactiveAlarmsMessage:
    'Anda memiliki {{count}} alarm yang tidak aktif selama lebih dari 60 hari. Terlalu banyak alarm tidak aktif dapat memperlambat aplikasi.\n\nApakah Anda ingin menghapus alarm-alarm ini?',
  alarmByCategories: 'Alarm {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 alarm termasuk dalam kategori ini. Apakah Anda ingin menghapusnya?\n\nAlarm peserta tidak dihapus.',
    other:
      '{{count}} alarm termasuk dalam kategori ini. Apakah Anda ingin menghapusnya?\n\nAlarm peserta tidak dihapus.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} terlewat',
    other: '{{alarmsSummary}}, {{count}} terlewat',
  },
  alarmCategoryWithSameNameExists: 'Kategori dengan nama ini sudah ada. Silakan tentukan nama lain.',
  alarmCurrentlyDisabled: 'Alarm ini sedang dinonaktifkan',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'Tanggal akhir alarm harus setelah tanggal mulainya.',
  restoreDeletedAlarms: 'Pulihkan Alarm yang Dihapus',
  deleteAlarmAlert:
    'Anda dapat menemukan alarm yang dihapus di "Lihat Alarm yang Baru Dihapus" pada menu daftar alarm. Alarm itu disimpan selama 30 hari.',
  adjustingAlarmsAfterTimezoneChange:
    'Kami mendeteksi bahwa Anda telah pindah ke zona waktu lain. Kami sedang menyesuaikan alarm Anda.',
  alarmDoesntExist: 'Alarm tidak ada.',
  alarmDoesntHaveNextDate: 'Alarm tidak memiliki tanggal berikutnya yang valid.',
  alarmDurationAndroid: 'Alarm akan berdering dalam {{durationString}}.',
  alarmDurationIos: 'Alarm akan berdering dalam {{durationString}}.',
  othersNotToldYet: 'Yang lain baru akan mengetahuinya setelah koneksi tersambung lagi.',
  alarmEndDateSetOnAlarm: 'Tanggal akhir alarm adalah {{endDateString}}.',
  alarmExistsWithDeepLinkMessage: 'Alarm yang dibuat dengan tautan ini sudah ada di ponsel Anda.',
  alarmExistsWithDeepLinkTitle: 'Duplikat Alarm',
  alarmLinkRelativeToTimezone: 'Buat alarm dalam zona waktu penerima',
  alarmNotFound: 'Alarm Tidak Ditemukan',
  alarmNotFoundMessage:
    'Alarm ini mungkin baru saja dihapus. Ketuk "Menghapus" untuk menonaktifkan pemberitahuan selanjutnya untuk alarm ini.',
  alarmOverAllowedLimit: {
    zero: '\nAnda telah mencapai batas {{limit}} alarm.\n\nSilakan hapus atau gunakan kembali alarm yang ada.',
    one: 'Anda telah mencapai batas {{limit}} alarm.\n\nAnda memiliki 1 alarm tidak aktif yang dapat dihapus atau digunakan kembali.',
    other:
      'Anda telah mencapai batas {{limit}} alarm.\n\nAnda memiliki {{count}} alarm tidak aktif yang dapat dihapus atau digunakan kembali.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Pengingat {{durationString}}',
  alarmSubscribers: 'Pengikut Alarm',
  allAlarmsAlreadyDisabled: 'Semua alarm dalam kategori ini sudah dinonaktifkan.',
  allAlarmsAlreadyEnabled: 'Semua alarm dalam kategori ini sudah diaktifkan.',
  alreadySharedAlarmDescription: {
    zero: 'Anda belum memiliki pengikut untuk alarm ini.\n\nAnda dapat terus membagikan alarm ini kepada lebih banyak orang dengan tautan. Saat mereka mengetuk tautan itu, salinan alarm ini akan dibuat di ponsel mereka.',
    one: '{{count}} orang mengikuti alarm ini.\n\nAnda dapat terus membagikan alarm ini kepada lebih banyak orang dengan tautan. Saat mereka mengetuk tautan itu, salinan alarm ini akan dibuat di ponsel mereka.',
    other:
      '{{count}} orang mengikuti alarm ini.\n\nAnda dapat terus membagikan alarm ini kepada lebih banyak orang dengan tautan. Saat mereka mengetuk tautan itu, salinan alarm ini akan dibuat di ponsel mereka.',
  },
  cannotDuplicateAlarm: 'Tidak Dapat Menduplikat Alarm',
  cannotMapRepeatTypeInTheDeviceCalendar:
    'Tidak dapat "Ekspor ke Kalender" karena pengaturan "Ulangi" alarm Anda tidak didukung oleh kalender.',
  cantDeletePastAlarmsInBulk: 'Tidak Dapat Menghapus Alarm Tidak Aktif Sekaligus',
  cantExportToCalendar: 'Tidak Dapat Mengekspor ke Kalender',
  cantRestoreAlarm: 'Tidak Dapat Memulihkan Alarm',
  cantRestoreInstantAlarmMessage:
    'Alarm instan tidak dapat dipulihkan. Anda dapat melihat obrolan dan informasi lain untuk alarm ini jika perlu. Alarm ini akan dihapus permanen 30 hari setelah penghapusan.',
  cantSaveAlarm: 'Tidak Dapat Menyimpan Alarm',
  checklistTasks: '{{name}}',
  confirmDeleteTask: 'Hapus {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'Anda akan diingatkan tentang "{{alarmName}}" di {{alarmTime}} pada {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: 'Semuanya siap!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Anda akan diingatkan tentang "{{alarmName}}": {{repetitionString}}',
    one: 'Anda akan diingatkan tentang "{{alarmName}}": {{repetitionString}} di {{alarmTime}} mulai {{alarmDate}}',
  },
  creatingLink: 'Membuat tautan.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: 'Alarm tidak dibuat. Tautan itu mungkin sudah lama atau tidak valid.',
  deepLinkNoLongerValidTitle: 'Ups!',
  defaultInstantAlarmTitleForContact: 'Peringatan dari {{creatorName}}',
  defaultInstantAlarmTitleForGroup: 'Peringatan {{groupName}} dari {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: '1 alarm termasuk dalam kategori ini. Menghapus kategori ini akan mengosongkan kategori alarm itu.',
    other:
      '{{count}} alarm termasuk dalam kategori ini. Menghapus kategori ini akan mengosongkan kategori alarm-alarm itu.',
  },
  deleteSubscribedAlarm: 'Ya, hapus',
  deletedOnDate: 'Dihapus pada {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 alarm)',
    one: '{{option}} (1 alarm)',
    other: '{{option}} ({{count}} alarm)',
  },
  disabledAlarm: 'Alarm {{name}} dinonaktifkan',
  disabledAlarmsCount: { one: '1 alarm dinonaktifkan.', other: '{{count}} alarm dinonaktifkan.' },
  editAlarmCategoryColorTitle: 'Ubah Warna untuk {{name}}',
  editingPublishedAlarm: {
    one: 'Anda mengubah alarm yang telah Anda bagikan dengan tautan. Saat ini {{count}} orang mengikuti alarm ini.\n\nJika Anda mengubah alarm ini, orang itu akan diberi tahu tentang perubahannya.',
    other:
      'Anda mengubah alarm yang telah Anda bagikan dengan tautan. Saat ini {{count}} orang mengikuti alarm ini.\n\nJika Anda mengubah alarm ini, mereka akan diberi tahu tentang perubahannya.',
  },
  editingSubscribedAlarm:
    'Anda mengikuti alarm ini dari {{creatorName}}. Anda tidak akan menerima pembaruan alarm ini setelah mengubahnya.',
  enabledAlarmsCount: { one: '1 alarm diaktifkan.', other: '{{count}} alarm diaktifkan.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 alarm diaktifkan. Alarm tanpa kejadian mendatang tetap dinonaktifkan.',
    other: '{{count}} alarm diaktifkan. Alarm tanpa kejadian mendatang tetap dinonaktifkan.',
  },
  eventExportedFromQuorel: '"Diekspor dari Quorel pada {{dateString}} di {{timeString}}."',
  eventWillEndAt: 'Acara akan berakhir di {{timeString}}.',
  groupAlarmDescription:
    'Gunakan alarm grup untuk kegiatan bersama seperti jalan-jalan, pesta, atau acara lainnya. Alarm berdering pada waktu yang sama untuk semua peserta dan mereka dapat mengonfirmasi keikutsertaannya.',
  groupAlarmsFeatureDescription:
    'Gunakan alarm grup untuk kegiatan bersama seperti jalan-jalan, pesta, atau acara lainnya. Alarm berdering pada waktu yang sama untuk semua peserta dan mereka dapat mengonfirmasi keikutsertaannya.',
  groupAlarmWillRingAtSameTime: 'Semua peserta akan diperingatkan di {{timeString}}.',
  hideCategoryAlertMessage: {
    zero: 'Anda tidak akan dapat menggunakan kategori ini lagi.',
    one: '1 alarm termasuk dalam kategori ini. Menyembunyikan kategori ini akan mengosongkan kategori alarm itu.\n  \nAnda tidak akan dapat menggunakan kategori ini lagi.',
    other:
      '{{count}} alarm termasuk dalam kategori ini. Menyembunyikan kategori ini akan mengosongkan kategori alarm-alarm itu.\n  \nAnda tidak akan dapat menggunakan kategori ini lagi.',
  },
  ignoreSubscribedAlarm: 'Tidak, abaikan',
  joinedGroupAlarmFromDeepLinkMessage:
    'Anda akan diingatkan tentang "{{alarmName}}" di {{alarmTime}} pada {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Anda akan diingatkan tentang "{{alarmName}}": {{repetitionString}}',
    one: 'Anda akan diingatkan tentang "{{alarmName}}": {{repetitionString}} di {{alarmTime}} mulai {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Ketuk tautan ini untuk bergabung dengan acara grup ini pada {{dateString}}',
  nMorePastAlarms: { one: '1 alarm tidak aktif lainnya', other: '{{count}} alarm tidak aktif lainnya' },
  noNotificationsScheduledAlarmInPast: 'Waktu alarm sudah lewat. Tidak ada pemberitahuan yang dijadwalkan.',
  nParticipants: { one: '1 peserta lain', other: '{{count}} peserta lain' },
  nPeopleFollowingAlarm: {
    zero: 'Anda belum memiliki pengikut untuk alarm ini.',
    one: '{{count}} orang mengikuti alarm ini.',
    other: '{{count}} orang mengikuti alarm ini.',
  },
  numAlarms: { zero: 'Tidak ada alarm', one: '{{count}} alarm', other: '{{count}} alarm' },
  numTasks: { zero: 'Tidak ada tugas', one: '1 tugas', other: '{{count}} tugas' },
  numTasksWithCompleted: { one: '1 tugas, {{completed}} selesai', other: '{{count}} tugas, {{completed}} selesai' },
  otherSubscribersCount: {
    one: '1 pengikut lagi yang tidak ada di kontak Anda',
    other: '{{count}} pengikut lagi yang tidak ada di kontak Anda',
  },
  personalAlarmDescription:
    'Gunakan alarm pribadi untuk bangun tidur, minum obat, atau tugas lain untuk diri Anda. Jika mau, Anda dapat menambahkan peserta yang diperingatkan bila Anda melewatkan alarm, agar mereka dapat mengingatkan Anda. Peserta juga diberi tahu saat Anda menandai alarm selesai.',
  personalAlarmsFeatureDescription:
    'Gunakan alarm pribadi untuk bangun tidur, minum obat, atau tugas lain untuk diri Anda. Jika mau, Anda dapat menambahkan peserta yang diperingatkan bila Anda melewatkan alarm, agar mereka dapat mengingatkan Anda. Peserta juga diberi tahu saat Anda menandai alarm selesai.',
  preReminderShortAlert: 'Pra-Pengingat {{duration}}',
  preReminderTitle: '{{alarmName}} di {{date}}',
  preReminderWillRingAt: 'Pengingat awal untuk alarm ini akan berdering \ndi {{timeString}}.',
  quickAlarmName: {
    zero: 'Pengingat {{minutes}} menit',
    one: 'Pengingat {{hours}} jam',
    other: 'Pengingat {{hours}} jam {{minutes}} menit',
  },
  quickAlarmWillRingAt: 'Alarm akan berdering di {{timeString}}.',
  recentlyDeletedAlarmFooterText: 'Alarm ini telah dihapus pada {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: 'Anda ditambahkan sebagai penerima alarm {{alarmName}} oleh {{alarmCreatorName}}. Anda akan diperingatkan di {{alarmTimeString}} {{alarmDateString}}',
    one: 'Anda ditambahkan sebagai peserta alarm {{alarmName}} oleh {{alarmCreatorName}}. Anda akan diperingatkan di {{alarmTimeString}} {{alarmDateString}}',
  },
  respondToRepeatingAlarm: {
    zero: 'Anda ditambahkan sebagai penerima alarm {{alarmName}} oleh {{alarmCreatorName}}. Anda akan diperingatkan di {{alarmTimeString}} {{alarmRepetitionString}} mulai {{alarmDateString}}',
    one: 'Anda ditambahkan sebagai peserta alarm {{alarmName}} oleh {{alarmCreatorName}}. Anda akan diperingatkan di {{alarmTimeString}} {{alarmRepetitionString}} mulai {{alarmDateString}}',
  },
  restoreAlarm: 'Pulihkan Alarm',
  restoreAlarmConfirmation: 'Pulihkan Alarm?',
  selectCascadingInterval:
    'Jika Anda tidak menandai alarm selesai, peserta pertama akan diperingatkan {{firstParticipantDurationString}} setelah waktu alarm, peserta kedua {{secondParticipantDurationString}} setelah waktu alarm, dan seterusnya.',
  selectRecipientAlarmInterval: {
    zero: 'Anda akan diperingatkan pada waktu yang sama dengan penerima',
    one: 'Anda akan diperingatkan {{durationString}} setelah waktu alarm jika penerima tidak menandai alarm "Selesai"',
    other:
      'Anda akan diperingatkan {{durationString}} setelah waktu alarm jika penerima tidak menandai alarm "Selesai"',
  },
  shareAlarmDescription:
    'Anda dapat membagikan alarm ini kepada orang lain dengan tautan. Saat mereka mengetuk tautan itu, salinan alarm ini dibuat di ponsel mereka dan mereka mulai mengikuti alarm ini.',
  shareLink: 'Bagikan Tautan',
  shareParentAlarmDescription:
    'Anda mengikuti alarm ini dari {{creatorName}}.\n\nAnda juga dapat membagikan alarm ini kepada orang lain dengan tautan. Saat mereka mengetuk tautan itu, salinan alarm ini dibuat di ponsel mereka dan mereka juga dapat mulai mengikuti alarm ini.',
  sharePersonalAlarmDeepLinkDescription: 'Ketuk tautan ini untuk membuat alarm bagi acara ini pada {{dateString}}.',
  showingAlarmsForDate: 'Menampilkan alarm untuk {{date}}',
  specifyTimeInFutureForAlarm: 'Waktu alarm tidak boleh sudah lewat.',
  specifyTimeInFutureForPreReminder: 'Waktu pra-pengingat alarm sudah lewat.',
  subscribedAlarmDeleted: '{{alarmCreatorName}} telah menghapus {{alarmName}}. Apakah Anda ingin menghapus alarm Anda?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} telah menghapus alarmnya.\nHapus alarm Anda?',
  subscribedAlarmEdited:
    '{{alarmCreatorName}} telah memperbarui {{alarmName}}. Apakah Anda ingin memperbarui alarm Anda?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} telah mengubah alarmnya.\nPerbarui alarm Anda?',
  unableToCreateLink: 'Tidak dapat membuat tautan. {{error}}',
  unableToDeleteAlarm: 'Tidak dapat menghapus alarm saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToExportEventToCalendar:
    'Tidak dapat mengekspor acara ke kalender. Harap pastikan Anda telah memberi izin untuk mengakses kalender di perangkat. Kirim masukan kepada kami melalui "Pengaturan > Masukan" jika masalah berlanjut.',
  unableToShowQuickActions: 'Tidak dapat menampilkan tindakan cepat saat ini. Silakan coba lagi dalam beberapa saat.',
  updateSubscribedAlarm: 'Ya, perbarui',
  viewAlarm: 'Lihat Alarm',
  youHaveSubscribedToThisAlarm: 'Anda mengikuti alarm ini dari {{creatorName}}.',
};
