import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'Memulai',
  tryAgain: 'Coba Lagi',
  alarms: 'Alarm',
  checklists: 'Tugas',
  contacts: 'Kontak',
  notificationsTab: 'Pemberitahuan',
  settings: 'Pengaturan',
  back: 'Kembali',
  search: 'Cari',
  clearSearch: 'Kosongkan',
  refresh: 'Segarkan',
  more: 'Lainnya',
  createNewChecklist: 'Daftar Tugas Baru',

  // Above the alarm list
  alarmsAreMuted: 'Semua alarm Anda sedang dibisukan. Ketuk untuk membunyikannya.',
  yourAlarmsMayNotRingTapToFix: 'Alarm Anda mungkin tidak berdering. Ketuk untuk memperbaiki.',
  setNotificationsStyle: 'Atur Gaya Pemberitahuan',
  setNotificationsStyleToDetailed: 'Atur Gaya Pemberitahuan ke "Terperinci"',
  setBannerStyle: 'Atur Gaya Spanduk',
  setBannerStyleToPersistent: 'Atur Gaya Spanduk ke "Persisten"',

  // The menu of the alarm list
  switchToListView: 'Beralih ke Tampilan Daftar',
  switchToSummaryView: 'Beralih ke Tampilan Ringkasan',
  muteAlarms: 'Bisukan Alarm',
  unmuteAlarms: 'Bunyikan Alarm',
  viewRecentlyDeletedAlarms: 'Lihat Alarm yang Baru Dihapus',
  alarmsHaveBeenMuted: 'Alarm Anda telah dibisukan. Alarm tidak akan berdering sampai Anda membunyikannya lagi.',
  alarmsHaveBeenUnmuted: 'Alarm Anda tidak lagi dibisukan. Alarm akan berdering sesuai pengaturan.',

  // After an update, a journey or a long absence
  summaryView: 'Coba Tampilan Ringkasan?',
  summaryViewDescription:
    'Lihat alarm yang diatur menurut tanggal dan kategori.\n\nAnda dapat kembali ke tampilan daftar dengan tombol ⋮ di kanan atas.',
  deviceRestartRequired: 'Aplikasi Perlu Dimulai Ulang',
  timezoneMismatchDetected:
    'Sepertinya Anda berada di zona waktu yang berbeda dari terakhir kali Anda menggunakan Quorel.\n\nSilakan mulai ulang Quorel agar kami dapat menyesuaikan dengan zona waktu baru.',
  restartApp: 'Mulai Ulang Aplikasi',
  userInactiveTitle: 'Selamat datang kembali!',
  userInactiveMessage: 'Anda sudah lama tidak membuat alarm. Apakah Anda ingin membuatnya?',
  createAlarm: 'Buat Alarm',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Bunyikan alarm saat ponsel Anda dibisukan',
  criticalAlertsMessageDescription:
    'Quorel dapat menggunakan Peringatan Kritis iPhone Anda untuk membunyikan alarm meskipun ponsel Anda dibisukan.\n\nApakah Anda ingin mengaktifkannya untuk semua alarm?\n\nAnda juga dapat mengaktifkannya untuk satu alarm di pengaturan suaranya.',
  enableCriticalAlertsForAllAlarms: 'Ya, aktifkan untuk semua alarm',
  selectivelyEnableCriticalAlerts: 'Tidak, saya akan pilih sendiri',

  // An alarm from somebody else
  respond: 'Jawab',
  today: 'hari ini',
  on: 'pada',
  onWeekdays: 'pada hari kerja',
  onWeekends: 'pada akhir pekan',
  createNewAlarmCategory: 'Buat kategori baru dengan mengetuk tombol + di kanan bawah',
  editAlarmCategoryTitle: 'Ubah Kategori',
  newAlarmCategoryNamePlaceholder: 'Tentukan nama',
  color: 'Warna',
  setValidName: 'Tentukan nama yang valid',
};
