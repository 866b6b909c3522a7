import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'Alarm Anda mungkin tidak berdering',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'Pemberitahuan alarm menghilang setelah beberapa detik. Agar tetap di layar sampai Anda menjawab:\n\n - Ketuk "Buka Pengaturan" di bawah, lalu "Pemberitahuan".\n - Ketuk "Gaya Spanduk", lalu pilih "Persisten".\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-ios-15',
  iosSetupInstructions:
    'Pemberitahuan alarm menghilang setelah beberapa detik. Agar tetap di layar sampai Anda menjawab:\n\n - Ketuk "Buka Pengaturan" di bawah, lalu "Pemberitahuan".\n - Ketuk "Gaya Spanduk", lalu pilih "Persisten".\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'Ponsel Anda mencegah aplikasi dimulai secara otomatis, sehingga alarm tidak berdering. Untuk mengizinkan Quorel dimulai:\n\n - Ketuk "Aktifkan Mulai Otomatis" di bawah.\n - Cari Quorel dalam daftar, lalu aktifkan.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang, sehingga alarm tidak berdering. Agar Quorel tetap berjalan:\n\n - Ketuk "Aktifkan Mulai Otomatis" di bawah, lalu izinkan "Mulai Otomatis".\n - Buka daftar aplikasi terkini, seret Quorel ke bawah, lalu ketuk "Kunci".\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang, sehingga alarm tidak berdering. Agar Quorel tetap berjalan:\n\n - Ketuk "Aktifkan Mulai Otomatis" di bawah, lalu izinkan "Mulai Otomatis".\n - Buka daftar aplikasi terkini, ketuk menu Quorel, lalu pilih "Kunci".\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang, sehingga alarm tidak berdering. Agar Quorel tetap berjalan:\n\n - Ketuk "Aktifkan Mulai Otomatis" di bawah, lalu aktifkan Quorel.\n - Ketuk "Penggunaan Baterai" di bawah, lalu "Konsumsi daya latar belakang tinggi", dan aktifkan Quorel.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang, sehingga alarm tidak berdering. Agar Quorel tetap berjalan:\n\n - Buka "Pengaturan > Aplikasi > Mulai otomatis", lalu aktifkan Quorel.\n - Buka "Pengaturan > Baterai > Manajemen konsumsi daya latar belakang", ketuk Quorel, lalu pilih "Jangan batasi penggunaan daya latar belakang".\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'Ponsel Anda menutup aplikasi saat layarnya mati, sehingga alarm tidak berdering. Agar Quorel tetap berjalan:\n\n - Ketuk "Aplikasi Terlindungi" di bawah.\n - Cari Quorel dalam daftar, lalu aktifkan.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'Ponsel Anda menentukan sendiri aplikasi mana yang boleh berjalan, sehingga alarm mungkin tidak berdering. Agar Quorel tetap berjalan:\n\n - Ketuk "Kelola Peluncuran" di bawah.\n - Cari Quorel dalam daftar, lalu nonaktifkan "Kelola secara otomatis".\n - Aktifkan "Luncurkan otomatis" dan "Jalankan di latar belakang".\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-huawei',
  meizuSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang. Agar Quorel dapat membunyikan alarm Anda, silakan ikuti langkah di {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang. Agar Quorel dapat membunyikan alarm Anda, silakan ikuti langkah di {{website}}/setup-tecno',
  infinixSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang. Agar Quorel dapat membunyikan alarm Anda, silakan ikuti langkah di {{website}}/setup-infinix',
  asusSetupInstructions:
    'Ponsel Anda mencegah aplikasi dimulai secara otomatis, sehingga alarm tidak berdering. Untuk mengizinkan Quorel dimulai:\n\n - Ketuk "Aktifkan Mulai Otomatis" di bawah.\n - Buka "Manajer Mulai Otomatis", lalu aktifkan Quorel.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang, sehingga alarm tidak berdering. Untuk mengizinkan Quorel dimulai secara otomatis:\n\n - Ketuk "Aktifkan Mulai Otomatis" di bawah.\n - Tambahkan Quorel ke aplikasi yang tidak dibatasi.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'Ponsel Anda membatasi aplikasi di latar belakang, sehingga alarm mungkin tidak berdering. Agar Quorel tetap berjalan:\n\n - Ketuk "Aplikasi yang Dibatasi" di bawah.\n - Jika Quorel ada dalam daftar, hapus dari sana.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'Ponsel Anda menidurkan aplikasi yang tidak Anda gunakan, sehingga alarm tidak berdering. Agar Quorel tetap terjaga:\n\n - Ketuk "Aplikasi Tak Dipantau" di bawah, lalu "Aplikasi yang tidak dipantau" di bagian bawah layar.\n - Ketuk "Tambah aplikasi", lalu pilih Quorel.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'Ponsel Anda menampilkan pemberitahuan alarm secara singkat, tanpa tombolnya. Untuk melihat semuanya:\n\n - Buka "Pengaturan > Pemberitahuan > Gaya pop-up pemberitahuan".\n - Pilih "Terperinci".\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-samsung',
  lenovoSetupInstructions:
    'Ponsel Anda menutup aplikasi di latar belakang, sehingga alarm tidak berdering. Agar Quorel tetap berjalan:\n\n - Buka daftar aplikasi terkini.\n - Ketuk gembok di samping Quorel.\n\nUntuk mempelajari lebih lanjut, kunjungi {{website}}/setup-lenovo',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Aktifkan Mulai Otomatis',
  batteryUsage: 'Penggunaan Baterai',
  enableProtected: 'Aplikasi Terlindungi',
  manageAppLaunch: 'Kelola Peluncuran',
  restrictedApps: 'Aplikasi yang Dibatasi',
  unmonitoredApps: 'Aplikasi Tak Dipantau',
};
