import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'Masukan',
  enterFeedback: 'Bagaimana kami bisa menjadi lebih baik?',
  describeProblem: 'Jelaskan masalah Anda',
  emailId: 'Alamat Email Anda',
  enterEmailIdForFeedback: 'Untuk mengabari Anda',
  submit: 'Kirim',
  specifyValidEmailId: 'Alamat email tidak valid.',
  thanksForFeedback: 'Terima kasih telah membantu kami menjadi lebih baik.',
  updateAppAfterFeedback:
    'Kami melihat Anda memakai versi lama aplikasi ini. Silakan perbarui untuk pengalaman yang lebih baik.',

  // About and help
  version: 'Versi',
  updateAvailable: 'Pembaruan Tersedia',
  alarmDidntRingHelp: 'Tolong! Alarm saya tidak berdering',
  resetAlarms: 'Segarkan Alarm',
  resetAlarmsTooltipMessage:
    'Segarkan semua alarm jika tidak berjalan sebagaimana mestinya, misalnya jika alarm yang sudah dihapus masih berdering. Jika masalah berlanjut, silakan beri tahu kami melalui "Laporkan Masalah".',
  resetAlarmsAlert:
    'Semua alarm telah disegarkan. Jika masalah masih berlanjut, silakan kirim laporan melalui "Laporkan Masalah".',
  usingIosFocus: 'Menggunakan Fokus iOS',
  onboardingAlarms: 'Alarm Perkenalan',
  faq: 'Pertanyaan yang Sering Diajukan',
  howtoVideos: 'Video Panduan',
  tervaniTrademark: 'Quorel adalah merek dagang Tervani.',
  licensesHeader:
    'Quorel memuat perangkat lunak berlisensi dari pihak lain. Keterangan dan lisensinya ada di halaman lisensi kami.',
  showLicenses: '> Lisensi Pihak Ketiga',
  privacyPolicyHeader:
    'Data Anda adalah milik Anda, dan kami tidak pernah menjualnya.\n\nAlarm Anda dilihat oleh orang yang ikut serta di dalamnya, dan oleh mereka yang Anda kirimi tautan.\n\nQuorel membaca buku telepon Anda untuk mengisi tab kontak, agar Anda menemukan orang yang Anda kenal, dan tidak untuk hal lain.\n\nKamera dan foto digunakan untuk gambar yang Anda pilih bagi diri Anda, grup, dan alarm Anda, serta untuk membaca kode agar Anda dapat masuk di peramban.\n\nSetiap permintaan ke server kami membawa alamat publik ponsel Anda dan ID unik. Kami menggunakannya hanya untuk mendeteksi penyalahgunaan.\n\nIni adalah ringkasan. Anda dapat membaca semuanya dalam kebijakan privasi kami:',
  showPrivacyPolicy: '> Kebijakan Privasi',
  termsOfServiceHeader:
    'Dengan menggunakan Quorel, Anda menyetujui ketentuan layanannya.\n\nQuorel adalah untuk alarm pribadi dan alarm grup, agar Anda dan orang-orang di sekitar Anda tidak pernah melewatkan acara.\n\nSilakan gunakan Quorel hanya jika Anda menyetujui ketentuannya. Anda dapat membacanya di sini:',
  showTermsOfService: '> Ketentuan Layanan',

  // Taking the alarms along
  getAccountData: 'Ekspor Data Alarm',
  getAccountDataPrompt: 'Masukkan alamat email tujuan pengiriman file teks yang berisi semua alarm Anda.',
  sendingAccountData: 'Mengekspor data alarm...',
  accountDataMailSubject: 'Alarm Anda',
  accountDataMailText: 'File ini berisi semua alarm Anda.',

  // When alarms do not ring
  troubleshootingHelperText:
    'Pengaturan berikut mungkin menghalangi alarm berdering sebagaimana mestinya. Silakan periksa pengaturan ini.',
  autoStartSetting: 'Mulai otomatis',
  autoStartSettingHelperText:
    'Jika ponsel Anda memiliki pengaturan mulai otomatis, harap pastikan pengaturan itu aktif untuk Quorel.',
  drawOverOtherApps: 'Tampil di atas aplikasi lain',
  drawOverOtherAppsHelperText: 'Izinkan Quorel menampilkan peringatan alarm di atas',
  batteryOptimization: 'Optimalisasi baterai',
  batteryOptimizationHelperText: 'Nonaktifkan optimalisasi baterai untuk Quorel',
  dndAccess: 'Akses Jangan Ganggu',
  dndHelperText: 'Izinkan Quorel membunyikan alarm saat ponsel Anda dalam mode Jangan Ganggu.',
  getMoreHelpText: 'Masih ada masalah?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'Lihat kabar menarik tentang pembaruan aplikasi, cara memakai fitur, fitur yang akan datang, dan ulasan penting tentang aplikasi. Anda juga dapat berinteraksi dengan tim Quorel di sana.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'Memuat catatan rilis. Harap pastikan Anda terhubung ke internet.',
  currentRelease: '(terpasang saat ini)',
};
