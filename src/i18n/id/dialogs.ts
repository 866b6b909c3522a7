import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'Oke',
  cancel: 'Batal',
  delete: 'Menghapus',
  select: 'Pilih',
  name: 'Nama',
  save: 'Simpan',
  next: 'Berikutnya',
  changesAreLost: 'Ada perubahan yang belum disimpan.\n\nApakah Anda ingin menyimpannya sebelum keluar?',
  edit: 'Sunting',
  update: 'Perbarui',
  continue: 'Lanjutkan',
  notNow: 'Jangan Sekarang',
  goBack: 'Kembali ke Sebelumnya',
  register: 'Daftar',
  resend: 'Kirim Ulang',
  invited: 'Diundang',
  warning: 'Perhatian',
  alreadyDone: 'Selesai',
  changeRefused:
    'Perubahan Anda pada "{{name}}" tidak diterima, dan orang lain tidak melihatnya. Silakan periksa dan coba lagi.',

  // Times and durations
  chooseHours: 'Pilih jam',
  chooseMins: 'Pilih menit',
  changeHours: 'Ubah jam',
  chooseSnoozeInterval: 'Ingatkan saya lagi dalam',
  chooseDifferentDuration: 'Pilih durasi lain',

  noActionItems: 'Tidak ada yang perlu dilakukan.',
  entityAlarm: 'alarm',
  entityGroup: 'grup',
  entityContact: 'kontak',

  // Permissions
  openSettings: 'Buka Pengaturan',
  enableNotification: 'Aktifkan',
  quorelRequiresAccessToAudioFilesPermission:
    'Beberapa alarm menggunakan musik ponsel sebagai nada dering. Harap beri izin untuk mengakses file audio di perangkat Anda agar alarm itu berdering dengan nada yang dipilih.',
  quorelRequiresAccessToContactsPermission:
    'Quorel meminta izin untuk mengakses kontak Anda. Informasi ini dikirim ke servernya untuk mengenali kontak Anda yang menggunakan Quorel. Pengguna ini dapat ditambahkan sebagai peserta alarm Anda.',
  autoDetectVerificationCode:
    'Untuk mempermudah pendaftaran, Quorel dapat mendeteksi kode verifikasi secara otomatis jika Anda mengizinkan Quorel melihat SMS.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    'Peserta menjadi cadangan untuk alarm ini. Mereka diingatkan jika Anda melewatkan alarm.\n\nUntuk menggunakan fitur ini dan banyak fitur menarik lainnya, silakan daftar dengan nomor telepon Anda.',
  phoneNumberRequiredGroupAlarmHeaderText:
    'Alarm grup dapat digunakan untuk membuat pengingat bagi sekelompok orang.\n\nUntuk menggunakan fitur ini dan banyak fitur menarik lainnya, silakan daftar dengan nomor telepon Anda.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    'Alarm teman dapat digunakan untuk membuat alarm bagi teman dan keluarga, agar mereka ingat hal yang perlu dilakukan.\n\nUntuk menggunakan fitur ini dan banyak fitur menarik lainnya, silakan daftar dengan nomor telepon Anda.',
};
