import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Pengingat Pribadi',
  defaultGroupAlarmName: 'Acara Kelompok',
  defaultRecipientAlarmName: 'Alarm Teman',

  // Choosing what kind of alarm to make
  myself: 'Saya Sendiri',
  group: 'Grup',
  someoneElse: 'Orang Lain',
  whatsThis: 'Apa ini?',
  recipientAlarmDescription:
    'Gunakan alarm teman untuk membuat alarm bagi orang lain, yaitu "teman" Anda. Anda diperingatkan jika teman Anda melewatkan alarm agar Anda dapat mengingatkannya, dan Anda diberi tahu saat ia menandainya selesai. Alarm dibuat dalam zona waktu Anda.',

  // Fields of the form
  timezone: 'Zona Waktu',
  deviceTimezone: 'Zona waktu perangkat',
  alarmCategory: 'Kategori Alarm',
  backups: 'Cadangan',
  remindMeAfter: 'Ingatkan aku.',
  preReminderGroupHelperText:
    'Pra-pengingat ini hanya untuk Anda. Peserta lain dapat mengatur pra-pengingatnya sendiri setelah menerima alarm.',
  speakAlarmTitle: 'Ucapkan judulnya',
  initializingTts: 'Menyiapkan teks ke ucapan',
  specifyTimezoneForAlarmMessage:
    'Pilih zona waktu jika alarm harus selalu berdering menurut jam di satu tempat, di mana pun Anda berada. Jika tidak, alarm berdering menurut zona waktu perangkat Anda.',
  noAlertRecipientIntervalDescription: 'Anda tidak akan diperingatkan.',

  // Repetition
  moreOptions: 'Opsi lainnya...',
  everySunday: 'Setiap hari Minggu',
  everyMonday: 'Setiap hari Senin',
  everyTuesday: 'Setiap hari Selasa',
  everyWednesday: 'Setiap hari Rabu',
  everyThursday: 'Setiap hari Kamis',
  everyFriday: 'Setiap hari Jumat',
  everySaturday: 'Setiap hari Sabtu',

  // End of a repetition
  chooseAlarmEndDate: 'Pilih Tanggal Akhir Alarm',
  noEndDate: 'Tanpa Tanggal Akhir',
  next7Days: '7 Hari dari Hari Ini',
  next30Days: '30 Hari dari Hari Ini',
  next12Months: '12 Bulan dari Hari Ini',
  next10Years: '10 Tahun dari Hari Ini',
  chooseDate: 'Pilih Tanggal...',

  alarmRepetitionAdjustedBasedOnNewDate: 'Pengulangan alarm telah disesuaikan dengan tanggal baru.',
  alarmRingMessageForSpecificYear: 'Alarm ini hanya akan berdering pada tahun kabisat. Apakah Anda ingin melanjutkan?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: 'Dengan tanggal akhir ini, alarm tidak akan pernah berdering.',
  selectAtLeastOneParticipantForGroupAlarm: 'Tambahkan setidaknya satu peserta ke alarm',
  selectRecipientForRecipientAlarm: 'Pilih penerima untuk alarm',

  // Quick reminder
  remindMeIn: 'Ingatkan saya di',
  quickReminderTitle: 'Judul (opsional)',

  // Instant alarm
  send: 'Kirim',
  activeParticipants: 'Peserta Aktif',

  // Notes and photo
  editNotes: 'Ubah catatan',
  enterNotesForAlarm: 'Masukkan catatan untuk alarm',
  notesTooLong: 'Catatan ini terlalu panjang untuk disimpan. Silakan persingkat sekitar {{percent}}%.',
  hideKeyboard: 'Tampilkan atau sembunyikan papan ketik',
  bold: 'Tebal',
  italic: 'Miring',
  underline: 'Garis bawah',
  bulletList: 'Daftar berpoin',
  numberedList: 'Daftar bernomor',
  alarmPhotoFeatureTitle: 'Foto Alarm',
  alarmPhotoFeatureDescription:
    'Dengan fitur ini, Anda dapat menambahkan foto ke alarm sebagai petunjuk visual, misalnya foto obat, petunjuk tugas, atau barang. Foto akan ditampilkan saat alarm berdering.',

  // After the save
  quorelUserTip: 'Tahukah Anda?',
};
