import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'Akun Anda telah dihapus.',
  activeWebSession:
    'Anda sudah memiliki sesi web yang aktif. Anda dapat keluar dari sesi itu atau memulai sesi baru.\n\nMemulai sesi baru akan otomatis mengeluarkan Anda dari sesi web yang sedang aktif.',
  appInstalledUsingSameNumberOnDifferentPhone:
    'Anda telah memasang Quorel di perangkat lain dengan nomor yang sama. Aplikasi di perangkat ini diatur ulang.',
  authenticatingWithServer: 'Menghubungkan...',
  browser: 'Peramban: {{name}}',
  cantContinueWithRegistrationWhenOffline: 'Tidak dapat melanjutkan pendaftaran karena perangkat sedang offline.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'Tidak dapat melanjutkan pendaftaran karena perangkat sedang offline. Pastikan Anda terhubung ke internet.',
  cantContinueWithUpdatingPhoneNumberWhenOffline: 'Tidak dapat mengubah nomor telepon karena perangkat sedang offline.',
  cantEditProfile: 'Tidak Dapat Mengubah Profil',
  cantSaveProfile: 'Tidak Dapat Menyimpan Profil',
  cantSendFeedback: 'Tidak Dapat Mengirim Masukan',
  cantSendVerificationCode: 'Tidak Dapat Mengirim Kode Verifikasi',
  cantSubmitProblem: 'Tidak Dapat Mengirim Laporan Masalah',
  changesNeverArrived: 'Perubahan terakhir pada alarm berikut tidak sampai ke akun Anda:\n\n{{alarmNames}}',
  checkingConnection: 'Memeriksa koneksi',
  closedAt: 'Ditutup pada {{dateTimeString}}',
  confirmWebSessionLogout:
    'Ini akan mengeluarkan Anda dari sesi web saat ini. Anda dapat memulai sesi baru dengan memindai kode lagi.',
  creatingUserProfile: 'Menyiapkan...',
  deleteAccountWarningHeader: 'Peringatan: Tindakan ini tidak dapat dibatalkan. Menghapus akun Anda akan:',
  deleteAccountDeleteAlarms: '• Menghapus semua alarm yang Anda buat',
  deleteAccountDeleteRecipientAlarms: '• Menghapus semua alarm teman yang Anda terima',
  deleteAccountRemoveFromGroups: '• Mengeluarkan Anda dari semua grup',
  deleteAccountWarningFooter:
    'Jika Anda berganti ponsel, cukup pasang aplikasi di ponsel baru dan daftar dengan nomor yang sama. Anda dapat menghapus aplikasi di ponsel ini.\n\nSetelah akun dihapus, Anda tidak dapat memulihkannya lagi.',
  deletingAccount: 'Menghapus akun Anda',
  deletingImageFromServer: 'Menghapus gambar dari server',
  deviceAlreadyRegistered: 'Nomor telepon ini sudah pernah diverifikasi di perangkat ini.',
  deviceOs: 'Perangkat: {{name}}',
  errorSendingAccountData: 'Kesalahan saat mengekspor data alarm: {{error}}',
  existingAccountDataRestored: {
    zero: 'Selamat, semua data telah dipulihkan dari cadangan.',
    one: 'Selamat, semua data telah dipulihkan dari cadangan.',
    other: 'Selamat, semua data telah dipulihkan dari cadangan.',
  },
  getAccountDataConfirmation:
    'Harap diperhatikan bahwa kami akan mengirim file teks berisi semua alarm Anda ke {{email}}.',
  haventReceivedCodeYet: {
    one: 'Belum menerima kode? Anda dapat meminta kode lagi dalam 1 detik.',
    other: 'Belum menerima kode? Anda dapat meminta kode lagi dalam {{count}} detik.',
  },
  havingTroubleRegisteringMessage:
    'Quorel tidak dapat memverifikasi kode setelah beberapa kali mencoba.\n\nApakah Anda ingin melewati pendaftaran dan mulai menggunakan aplikasi?',
  howCanWeImprove: 'Kami sedih Anda pergi. Bagaimana kami bisa menjadi lebih baik?',
  incorrectNumber: 'Nomor Salah?',
  internalErrorDuringRegistration:
    'Terjadi kesalahan internal saat pendaftaran. Silakan coba lagi setelah beberapa menit',
  internalErrorWhileUpdatingPhoneNumber:
    'Terjadi kesalahan internal saat mengubah nomor telepon. Silakan coba lagi setelah beberapa menit',
  invalidQrCodeScanned: 'Kode QR yang dipindai tidak valid.',
  invalidUid: 'Akun pengguna ini sudah tidak ada. Aplikasi Quorel di perangkat ini diatur ulang.',
  unknownAccount:
    'Server Quorel tidak lagi mengenal akun Anda. Alarm Anda masih berdering di ponsel ini. Hapus dan mulai dari awal?',
  loggedInUsingEmail: 'Masuk dengan email {{email}}.',
  loggingOut: 'Sedang keluar.',
  logOut: 'Keluar',
  newTicketReceived:
    'Terima kasih telah menulis kepada kami. Kami telah membuat tiket #{{ticketId}} untuk permintaan Anda.\n\nKami akan membalas ke alamat email yang Anda berikan: {{email}}. Jika alamat ini salah, silakan kirim masukan Anda lagi dengan alamat email yang benar.\n\nHarap tambahkan juga {{helpDeskEmail}} ke buku alamat email Anda agar balasan kami sampai. Kami juga akan mengirim pemberitahuan di sini setelah membalas permintaan Anda.',
  phoneNumberRequired: 'Nomor Telepon Diperlukan',
  recaptchaFailed: 'Verifikasi reCAPTCHA gagal. {{error}}',
  registrationRequired: 'Pendaftaran Diperlukan',
  responseReceivedForTicket:
    'Kami telah membalas tiket Anda #{{ticketId}} ke: {{email}}. Jika tidak ada di Kotak Masuk, silakan cari email dari {{helpDeskEmail}} di folder spam.',
  scanQrCode: 'Buka {{address}} di peramban dan pindai kode QR yang ditampilkan di sana.',
  sendingVerificationCode: 'Mengirim kode verifikasi ke {{formattedMobileNumber}}.',
  sentAccountBackup:
    'Kami telah mengirim data alarm Anda ke {{email}}. Jika tidak ada di Kotak Masuk, silakan cari email dari {{mailServiceEmail}} di folder spam.',
  sentAccountData: 'Data alarm dikirim ke {{email}}.',
  shareAppMessage:
    'Semua urusan saya selesai tepat waktu karena saya membuat pengingat dengan aplikasi Quorel. Lewat aplikasi ini, kita juga bisa saling menyertakan dalam pengingat masing-masing. Saya sarankan Anda mengunduh aplikasi alarm dan pengingat yang inovatif ini. {{downloadLink}}',
  specifyEmailId: 'Alamat email wajib diisi.',
  specifyFeedback: 'Masukan wajib diisi.',
  specifyProblem: 'Penjelasan masalah wajib diisi.',
  startNewSession: 'Mulai Sesi Baru',
  typeConfirmationStringToDeleteAccount: 'Ketik {{confirmationString}} untuk menghapus akun Anda',
  unabeToCreateUserProfile: 'Tidak dapat menyiapkan akun saat ini. Silakan coba lagi dalam beberapa saat.',
  unableToDeleteAccount: 'Tidak dapat menghapus akun. {{error}}',
  unableToRegisterPreVerifiedUser: 'Tidak dapat mendaftarkan pengguna yang sudah diverifikasi.',
  unableToRegisterUserWithoutMobileNumber: 'Tidak dapat melakukan penyiapan. {{error}}',
  unableToScanCode: 'Tidak dapat memindai kode',
  unableToScanCodeMessage:
    'Terjadi masalah saat memindai kode. Silakan coba lagi. Jika masalah masih berlanjut, silakan kirim masukan dari aplikasi ponsel melalui "Pengaturan > Masukan".',
  unableToSendVerificationCode: 'Tidak dapat mengirim kode verifikasi. {{error}}',
  unableToUpdatePhoneNumber: 'Tidak dapat mengubah nomor telepon: {{error}}. Silakan hubungi dukungan.',
  unableToVerifyCode: 'Tidak dapat memverifikasi kode. {{error}}',
  updateUnsupportedVersion: 'Versi aplikasi yang lebih baru diperlukan untuk terus menggunakan Quorel.',
  uploadingImageToServer: 'Mengunggah gambar ke server.',
  verificationCodeSent: 'Kode verifikasi dikirim ke {{formattedMobileNumber}}.',
  verifyNumberCall: 'Anda akan menerima panggilan telepon dengan kode verifikasi di:\n\n{{formattedMobileNumber}}',
  verifyNumberText: 'Kami akan mengirim SMS dengan kode verifikasi ke:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Selamat datang {{name}}',
  wrongPassword: 'Kata sandi salah',

  // First steps
  welcomeAlarmsTitle: 'Ayo mulai!',
  welcomeAlarmsMessage: 'Berikut beberapa alarm yang sering digunakan:',
  welcomeToQuorel: 'Selamat Datang di Quorel',
  appTagline: 'Tak Ada Lagi yang Terlewat',
  agreeToTermsOfServiceAndPrivacyPolicy:
    'Dengan melanjutkan, Anda menyetujui Ketentuan Layanan dan Kebijakan Privasi Quorel.',
  termsOfService: 'Ketentuan Layanan',
  privacyPolicy: 'Kebijakan Privasi',
  usePreviousBackup: 'Saya sudah terdaftar >',
  enterNameAndUploadPhotoForUser: 'Masukkan nama Anda di bawah dan, jika mau, unggah foto profil Anda',
  enterUserName: 'Masukkan nama Anda',
  selectSmallerImage: 'Gambar lebih besar dari 10 MB. Pilih gambar yang lebih kecil.',

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Silakan konfirmasi kode negara dan masukkan nomor telepon Anda.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    'Silakan konfirmasi kode negara dan masukkan nomor telepon baru Anda. Akun Anda akan ditautkan ke nomor ini setelah verifikasi selesai.',
  enterMobileNumber: 'Masukkan nomor Anda',
  verficationCodeInfo: 'Anda akan menerima SMS atau panggilan telepon dengan kode 4 digit.',
  carrierChargesMayApply: 'Biaya operator mungkin berlaku.',
  enterValidMobileNumber: 'Silakan masukkan nomor telepon yang valid untuk mendaftar.',
  proceedAnyway: 'Tetap lanjutkan',
  editNumber: 'Ubah nomor',
  editCountryCode: 'Ubah Kode Negara',
  phoneNumberAutoFilled: 'Quorel akan menggunakan nomor telepon yang dipilih dari akun Google Anda.',

  phoneNumberUpdated: 'Nomor telepon berhasil diubah.',
  phoneNumberUpdatedMessage:
    'Anda dapat menggunakan aplikasi seperti biasa. Harap minta kontak Anda memperbarui nomor telepon Anda di buku alamat mereka.',

  // Verification code
  enterVerificationCode: 'Silakan masukkan kode 4 digit di bawah:',
  resendCode: 'Kirim Ulang Kode',
  didntGetCodeNewUser:
    'Tidak menerima kode?\n\nAnda dapat meminta kode lagi atau melewati pendaftaran untuk saat ini. Anda dapat mendaftar nanti.',
  didntGetCodeExistingUser:
    'Tidak menerima kode?\n\nAnda dapat meminta kode lagi atau membatalkan pendaftaran. Anda dapat mendaftar nanti.',
  didntGetCodeUpdatePhoneNumber: 'Tidak menerima kode?\n\nAnda dapat meminta kode lagi atau mencoba lagi nanti.',
  sendCodeOnCall: 'Kirim Kode lewat Telepon',
  sendCodeOnSmsAgain: 'Kirim Kode Lagi',
  registerLater: 'Lewati Pendaftaran',
  cancelRegistration: 'Batalkan Pendaftaran',
  alreadySentCodeAgain:
    'Kami telah mengirim ulang kode kepada Anda. Jika Anda kesulitan menerima kode, silakan lewati pendaftaran untuk saat ini dan daftar nanti.',
  sendingCodeOnCall: 'Menelepon Anda dengan kode.',
  verifyingCode: 'Memverifikasi kode.',
  verificationCompleted: 'Verifikasi Selesai',
  existingAccountFound: 'Cadangan Dipulihkan',
  noExistingAccountFound: 'Cadangan Tidak Ditemukan',
  createdNewAccount:
    'Nomor telepon ini belum terdaftar di Quorel. Kami telah membuat akun baru dengan nomor telepon ini.',
  accountAlreadyExists: 'Akun yang Ada Ditemukan',
  accountsMerged: 'Kami menemukan akun yang terkait dengan nomor telepon ini. Kami telah menggabungkan kedua akun.',
};
