import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Tema',
  chooseTheme: 'Pilih Tema',
  appLanguage: 'Bahasa Aplikasi',
  rateTheAppSettings: 'Beri Nilai Aplikasi Ini',
  inviteFriends: 'Bagikan Aplikasi Ini',
  quorelOnSocialMedia: 'Quorel di Media Sosial',
  ringerSettingsWillApplyToNewAlarms:
    'Perubahan pada pengaturan suara dan getaran hanya akan berlaku untuk alarm baru.\n\nUntuk alarm yang sudah ada, Anda dapat mengubah alarm itu untuk mengganti pengaturan suara dan getarannya.',
  dontShowAgain: 'Jangan Tampilkan Lagi',

  // Sounds to fall asleep by
  sleepTimer: 'Musik Tidur',
  sleepMusicTooltip:
    'Putar suara alam untuk menenangkan tubuh dan pikiran Anda. Musik berhenti setelah durasi yang ditentukan.',
  sleepTimerTitle: 'Putar Musik Selama',
  play: 'Putar',
  ongoingSleepTimer: 'Musik Tidur Sedang Diputar',
  restartSleepTimer: 'Apakah Anda ingin menghentikan musik ini dan memutar yang baru?',
  stopSleepTimer: 'Apakah Anda ingin menghentikan musik ini?',
  stopSleepMusic: 'Hentikan Musik Tidur',

  // Advanced settings
  info: 'Info',
  graduallyIncreaseVolume: 'Naikkan volume secara bertahap',
  graduallyIncreaseVolumeTooltipMessage:
    'Alarm mulai berdering pelan lalu makin keras, sampai volume yang Anda atur untuknya.',
  whenEarphoneIsConnected: 'Saat earphone terhubung',
  ringOnEarphoneOnly: 'Bunyikan alarm di earphone saja',
  ringOnSpeakerAndEarphone: 'Bunyikan alarm di speaker dan earphone',
  ringOnEarphoneOnlyTooltipTitle: 'Saat earphone terhubung',
  ringOnEarphoneOnlyTooltipMessage:
    'Saat earphone terhubung, alarm dapat berdering di earphone saja, atau juga di speaker ponsel Anda.',
  gestureToDismissAnAlarm: 'Gerakan untuk menutup alarm',
  tapGesture: 'Ketuk',
  slideGesture: 'Geser',
  gestureOptionsTooltipTitle: 'Gerakan untuk menutup alarm',
  gestureOptionsTooltipMessage:
    'Yang Anda lakukan di layar kunci untuk menutup alarm yang berdering. Menggeser mencegah Anda menutupnya secara tidak sengaja.',
  ringParticipantAlarmsByDefault: 'Bunyikan alarm tanpa menerima',
  ringParticipantAlarmsByDefaultTooltipMessage:
    'Alarm yang ditambahkan orang lain untuk Anda akan berdering meskipun Anda belum menerimanya. Alarm itu tidak akan berdering jika Anda menolaknya.',
  alwaysRingParticipantAlarmsOn: 'Alarm dari orang lain akan berdering kecuali Anda menolaknya.',
  alwaysRingParticipantAlarmsOff: 'Alarm dari orang lain tidak akan berdering kecuali Anda menerimanya.',
  specifyTimezoneForAlarm: 'Tentukan zona waktu alarm',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    'Anda dapat memilih zona waktu untuk setiap alarm saat membuat atau mengubahnya. Alarm akan berdering menurut zona waktu itu, di mana pun Anda berada.',
  notificationSettingsTooltipTitle: 'Pengaturan Pemberitahuan',
  notificationSettingsTooltipMessage: 'Pilih jenis pemberitahuan yang ingin Anda terima.',
  someNotificationsAreMuted: 'Beberapa notifikasi dibisukan',
  allNotificationsEnabled: 'Semua notifikasi diaktifkan',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: 'Pemberitahuan Alarm Peserta',
  alarmsfromOthersNotificationsTooltipMessage:
    'Pemberitahuan yang dikirim saat Anda ditambahkan ke alarm sebagai peserta.',
  alarmAcknowledgementNotifications: 'Pemberitahuan Jawaban Alarm',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Pemberitahuan yang dikirim saat peserta menjawab alarm yang juga Anda ikuti.',
  alarmChatNotifictions: 'Pemberitahuan Obrolan Alarm',
  alarmChatNotifictionsTooltipMessage: 'Pemberitahuan yang dikirim untuk pesan obrolan dalam alarm.',
  groupNotifications: 'Pemberitahuan Grup',
  groupNotificationsTooltipMessage:
    'Pemberitahuan yang dikirim saat Anda ditambahkan ke grup, dikeluarkan dari grup, atau orang lain ditambahkan ke atau dikeluarkan dari grup.',
  sharedAlarmNotifications: 'Pemberitahuan Alarm yang Dibagikan',
  sharedAlarmNotificationsTooltipMessage:
    'Pemberitahuan yang dikirim:\n  - saat seseorang mengikuti alarm yang Anda bagikan melalui tautan\n  - saat alarm yang Anda ikuti telah diubah',
  quorelWebNotifications: 'Pemberitahuan Quorel Web',
  quorelWebNotificationsTooltipMessage: 'Pemberitahuan yang dikirim kepada Anda dari Quorel Web.',
  systemNotificationsTooltipMessage:
    'Pemberitahuan yang dibuat aplikasi untuk kejadian seperti:\n  - saat alarm terdampak karena kontak berganti zona waktu\n  - saat kontak yang diundang mendaftar di Quorel\n  - saat alarm terdampak karena seseorang menghapus akunnya',
};
