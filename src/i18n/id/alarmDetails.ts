import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Tanggal',
  time: 'Waktu',
  timeForBuddy: 'Waktu untuk Teman',
  timeForYou: 'Ingatkan saya di',
  title: 'Judul',
  endDate: 'Tanggal Akhir Alarm',
  cascadingAlarmInterval: 'Waktu antara peringatan peserta',
  changeParanthesis: '(ubah)',

  participants: 'Peserta',
  creator: 'Pencipta',
  recipient: 'Penerima',
  notAlerted: '(dikecualikan)',
  personNotInContacts: 'Orang ini tidak ada dalam kontak Quorel Anda.',
  chat: 'Mengobrol',

  alarmDone: 'Alarm Ditandai Selesai',
  alarmSkipped: 'Alarm Dilewati',
  markAlarmDoneInAdvance: 'Tandai alarm "Selesai" lebih awal?',
  skipAlarmInAdvance: '"Lewati" alarm lebih awal?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'Anda mengonfirmasi alarm grup lebih awal. Apakah Anda tetap ingin diingatkan pada waktu alarm?',
  undo: 'Membatalkan',
  dismiss: 'Abaikan',
  remove: 'Menghapus',
  changeSnoozeDuration: 'Ubah Durasi',
  stopSnooze: 'Hentikan Tunda',
  enableAlarm: 'Aktifkan Alarm',
  disableAlarm: 'Nonaktifkan Alarm',
  acceptAlarm: 'Terima Alarm',
  rejectAlarm: 'Tolak Alarm',
  alarmCurrentlyRejected: 'Alarm ini sedang ditolak',

  viewAlarmHistory: 'Lihat Riwayat Alarm',
  alarmFeedbackHeader:
    'Anda akan mengirim sebagian informasi alarm ini untuk mencari kesalahan. Data pribadi seperti nama alarm, catatan, atau peserta tidak akan dibagikan.',

  calendar: 'Kalender',
  durationOfEvent: 'Durasi acara',
  noCalendarsFound: 'Tidak ada kalender di perangkat ini.',
  alarmSavedToCalendar: 'Alarm berhasil disimpan ke kalender.',
};
