import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Buka "Pengaturan Ponsel > Fokus".',
  settingFocusInstruction2: 'Ketuk profil fokus "Jangan Ganggu".',
  settingFocusInstruction3: 'Ketuk "Aplikasi" dan tambahkan Quorel.',
  settingFocusInstruction4: 'Lakukan hal yang sama untuk profil Fokus lain yang Anda atur.',
  enablingFocusInstruction1: 'Usap ke bawah dari tepi kanan atas untuk melihat Pusat Kontrol.',
  enablingFocusInstruction2: 'Ketuk Fokus.',
  enablingFocusInstruction3: 'Ketuk Jangan Ganggu atau profil Fokus lain yang ingin Anda aktifkan.',
  enablingFocusInstruction4:
    'Fokus yang sedang aktif tampak terpilih. Anda dapat mengetuknya lagi untuk menonaktifkannya.',
  androidChangeAppLanguageInstruction1: 'Ketuk tombol "Buka Pengaturan Aplikasi" di bawah.',
  androidChangeAppLanguageInstruction2: 'Ketuk "Bahasa" dan pilih bahasa yang ingin Anda gunakan untuk Quorel.',
  androidChangeAppLanguageInstruction3:
    'Setelah memilih bahasa, kembali ke sini dan klik tombol "Mulai Ulang Aplikasi" di bawah.',
  iosChangeAppLanguageInstruction1:
    'Buka "Pengaturan Ponsel > Umum > Bahasa & Wilayah". Pastikan bahasa yang ingin Anda gunakan untuk Quorel ada dalam daftar bahasa pilihan.',
  iosChangeAppLanguageInstruction2: 'Kembali ke "Pengaturan Ponsel" dan ketuk "Quorel" dalam daftar aplikasi di bawah.',
  iosChangeAppLanguageInstruction3:
    'Ketuk "Bahasa" dan pilih bahasa yang ingin Anda atur untuk Quorel. Kembali ke aplikasi setelah memilih bahasa',

  // What alarms need of the phone
  requestRequiredPermissions: 'Quorel memerlukan izin berikut untuk membunyikan alarm',
  allowDisallowedPermissions: 'Ketuk untuk mengizinkan',
  allowNotifications: 'Izinkan Pemberitahuan',
  allowNotificationsDescription: 'Untuk menampilkan alarm saat berdering.',
  notificationsAreEnabled: 'Izin untuk menampilkan pemberitahuan sudah diberikan.',
  disableBatteryOptimization: 'Kelola Optimalisasi Baterai',
  disableBatteryOptimizationDescription: 'Agar Quorel dapat berjalan di latar belakang.',
  scheduleExactAlarms: 'Jadwalkan Alarm',
  scheduleExactAlarmsDescription: 'Untuk membunyikan alarm pada waktu yang tepat.',
  showFullScreenIntents: 'Tampilkan Alarm di Layar Penuh',
  showFullScreenIntentsDescription: 'Alarm akan muncul di layar penuh saat ponsel terkunci.',

  // Choosing a picture
  takePhoto: 'Ambil Foto',
  chooseFromLibrary: 'Pilih dari Galeri',

  // How alarms sound
  alarmRingtone: 'Nada Dering Alarm',
  ringtoneDuration: 'Durasi Nada Dering',
  volume: 'Volume',
  playRingtone: 'Putar Nada Dering',
  stopRingtone: 'Hentikan Nada Dering',
  announceAlarmName: 'Ucapkan Judul Alarm',
  ttsHelperText:
    'Judul alarm akan diucapkan saat alarm berdering. Anda dapat mengetuk tombol putar di depan judul alarm untuk mendengar contohnya.',
  pickASong: 'Pilih musik dari ponsel',
  fetchMusicFromPhone: 'Mencari musik yang tersedia.',
  noMusicAlert: 'Tidak ada file musik.',
  alarmWillRingWithRandomRingtone: 'Nada dering acak akan dipilih untuk alarm.',
  alarmWillRingWithRandomRingtoneGlobal: 'Nada dering acak akan dipilih untuk semua alarm.',

  // Ringing while the phone is muted
  criticalAlerts: 'Peringatan Kritis',
  criticalAlertsEnabled:
    'Peringatan Kritis diaktifkan. Alarm akan berdering meskipun ponsel Anda dibisukan atau Fokus aktif.',
  criticalAlertsDisabledShort: 'Alarm tidak akan berdering saat ponsel Anda dibisukan.',
  criticalAlertsDisabledShortGlobal: 'Semua alarm tidak akan berdering saat ponsel Anda dibisukan.',
  allowCriticalAlerts: 'Izinkan Peringatan Kritis',

  // Snoozing by itself
  autoSnooze: 'Tunda Semua Alarm Otomatis',
  autoSnoozePerAlarm: 'Tunda Alarm Otomatis',
  duration: 'Durasi',
  repeat: 'Ulangi',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'Pemberitahuan alarm tidak akan muncul di layar kunci. Ketuk untuk memperbaiki.',
  alarmLockScreenNotificationlDisabled:
    'Pemberitahuan alarm tidak akan ditampilkan di layar kunci. \n\nKetuk "Aktifkan", lalu izinkan pemberitahuan alarm tampil di layar kunci.',
  alarmNotificationChannelDisabled:
    'Notifikasi alarm tidak akan muncul di layar. \n\nKetuk "Aktifkan", lalu izinkan notifikasi alarm muncul di layar.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Alarm tidak akan berdering saat ponsel dibisukan karena peringatan kritis dinonaktifkan.\n\nBuka Pengaturan > Quorel > Pemberitahuan dan aktifkan "Peringatan Kritis".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'Alarm tidak akan muncul di layar karena pemberitahuan dinonaktifkan.\n\nKetuk "Aktifkan", pilih "Pemberitahuan", dan izinkan pemberitahuan.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Alarm tidak akan berdering karena pemberitahuan dinonaktifkan.\n\nBuka Pengaturan > Quorel > Pemberitahuan dan aktifkan "Peringatan", "Suara", dan "Spanduk".',
  androidChangeAppLanguagePara1:
    'Quorel mengikuti bahasa dari pengaturan ponsel Anda. Silakan ikuti langkah berikut untuk mengubah bahasa aplikasi Quorel:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Alarm mungkin tidak berdering karena Quorel tidak memiliki izin untuk penyegaran di latar belakang.\n\nKetuk "Aktifkan", lalu aktifkan "Penyegaran Aplikasi Latar Belakang".',
  cantAnnounceAlarmTitle: 'Judul alarm tidak akan diucapkan',
  cantDeleteImage: 'Tidak dapat menghapus gambar',
  cantOpenPhotoLibrary: 'Tidak dapat membuka galeri foto',
  cantTakePhoto: 'Tidak dapat mengambil foto',
  cantUploadImage: 'Tidak dapat mengunggah gambar',
  criticalAlertsConfiguration:
    'Alarm akan berdering pada volume {{criticalAlertsVolume}}% meskipun ponsel Anda dibisukan atau Fokus aktif.',
  criticalAlertsConfigurationGlobal:
    'Semua alarm akan berdering pada volume {{criticalAlertsVolume}}% meskipun ponsel Anda dibisukan atau Fokus aktif.',
  criticalAlertsPermissionDenied:
    'Quorel memerlukan izin dari ponsel Anda untuk menampilkan peringatan kritis. Harap aktifkan izin ini di pengaturan ponsel Anda.',
  errorSpeakingAlarmName:
    'Tidak dapat mengucapkan judul alarm. Silakan hubungi dukungan melalui "Pengaturan > Masukan".',
  errorUploadingImageToServer: 'Kesalahan saat mengunggah gambar ke server. Silakan coba lagi nanti.',
  iosChangeAppLanguagePara1:
    'Quorel mengikuti bahasa dari pengaturan ponsel Anda. Silakan ikuti langkah berikut untuk mengubah bahasa aplikasi Quorel:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'iOS mengizinkan aplikasi menjadwalkan hingga 64 pemberitahuan. Anda telah menggunakan semuanya. Anda mungkin melewatkan beberapa alarm.',
    one: 'iOS mengizinkan aplikasi menjadwalkan hingga 64 pemberitahuan. Anda telah menggunakan {{numNotifications}} di antaranya.',
  },
  noLongerAvailableMusic: '{{fileName}} tidak lagi tersedia. Nada dering telah diubah menjadi {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid:
    'Pemberitahuan alarm tidak akan muncul di layar. Ketuk untuk memperbaiki.',
  notificationsDisabledAndroid:
    'Pemberitahuan alarm tidak akan muncul di layar.\n\nKetuk "Aktifkan", pilih "Pemberitahuan", dan izinkan pemberitahuan.',
  notificationsDisabledIos:
    'Alarm tidak akan berdering karena Quorel tidak memiliki izin untuk menampilkan pemberitahuan.\n\nBuka Pengaturan > Quorel > Pemberitahuan dan aktifkan "Peringatan", "Suara", dan "Spanduk".',
  percentVolume: 'Volume {{volume}}%',
  calendarPurpose: 'Quorel menambahkan alarm yang Anda pilih ke kalender Anda.',
  cameraPurpose: 'Quorel mengambil foto untuk profil dan alarm Anda, serta membaca kode yang menghubungkan peramban.',
  contactsPurpose:
    'Quorel mengirim nama dan nomor kontak Anda ke layanannya untuk menemukan siapa saja yang juga menggunakan Quorel.',
  photosPurpose: 'Quorel menampilkan gambar yang Anda pilih untuk profil dan alarm Anda.',
  permissionDeniedToAccessCalendarAndroid:
    'Quorel tidak memiliki izin untuk mengakses kalender.\nBuka Pengaturan > Aplikasi > Quorel > Izin dan izinkan akses ke Kalender.',
  permissionDeniedToAccessCalendarIos:
    'Quorel tidak memiliki izin untuk mengakses kalender.\nBuka Pengaturan > Kalender dan izinkan akses untuk Quorel.',
  permissionDeniedToAccessCameraAndroid:
    'Quorel tidak memiliki izin untuk mengakses kamera.\n\nBuka Pengaturan > Aplikasi > Quorel > Izin dan izinkan akses ke kamera.',
  permissionDeniedToAccessCameraIos:
    'Quorel tidak memiliki izin untuk mengakses kamera. \n\nBuka Pengaturan > Quorel dan izinkan akses ke kamera.',
  permissionDeniedToAccessPhotosAndroid:
    'Quorel tidak memiliki izin untuk mengakses foto.\n\nBuka Pengaturan > Aplikasi > Quorel > Izin dan izinkan akses ke penyimpanan.',
  permissionDeniedToAccessPhotosIos:
    'Quorel tidak memiliki izin untuk mengakses foto.\n\nBuka Pengaturan > Quorel dan izinkan akses ke foto.',
  earlierPhoneRings:
    'Quorel belum diizinkan berdering di ponsel ini. Sampai diizinkan, alarm hanya berdering di ponsel Anda sebelumnya, jika masih digunakan. Ketuk untuk memperbaiki.',
  earlierPhoneRingsForWrongDate:
    'Tanggal di ponsel ini salah. Sampai Anda memperbaikinya, alarm hanya berdering di ponsel Anda sebelumnya, jika masih digunakan.',
  storageIsFull:
    'Penyimpanan ponsel ini penuh. Perubahan yang Anda buat sekarang bisa hilang. Harap kosongkan sebagian ruang.',
  requiredPermissionsDisabledWarningAndroid:
    'Quorel tidak memiliki izin yang diperlukan untuk membunyikan alarm. Ketuk untuk memperbaiki.',
  requiredPermissionsDisabledWarningIos:
    'Pemberitahuan dinonaktifkan. Alarm tidak akan berdering. Ketuk untuk memperbaiki.',
  ringtoneDurationIsSmall:
    'Durasi nada dering harus setidaknya 5 detik agar judul alarm dapat diucapkan.\n\nApakah Anda ingin melanjutkan dengan pengaturan ini?',
  soundAndVibrationSummaryString: {
    zero: 'Volume {{volume}}%, {{ringtoneName}}',
    one: 'Volume {{volume}}%, {{ringtoneName}}, Ucapkan Judul',
  },
  soundAndVibrationSummaryStringIos: { zero: '{{ringtoneName}}', one: 'Kritis, Volume {{volume}}%, {{ringtoneName}}' },
  storagePermissionDenied: 'Tidak dapat mengakses file musik karena izin penyimpanan ditolak.',
  updateParticipantPreReminderDuration:
    'Tidak dapat memperbarui durasi pra-pengingat saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToUpdateAlarmPreReminderDuration:
    'Tidak dapat memperbarui durasi pra-pengingat saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToUpdateAlarmRingerSettings:
    'Tidak dapat memperbarui pengaturan dering saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Tidak dapat memperbarui pengaturan dering saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToUpdateParticipantPreReminderDuration:
    'Tidak dapat memperbarui durasi pra-pengingat saat ini. Silakan coba lagi dalam beberapa saat.',
};
