import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'Tidak ada alarm mendatang',
  showMore: 'Tampilkan Lebih Banyak',
  retrievingAlarmsFromServer: 'Mengambil alarm dari server...',
  tapToGetStarted: 'Ketuk "+" untuk memulai.',
  quickAlarm: 'Pengingat Cepat',

  noParticipants: 'Tidak Ada Peserta',
  noAlertForBuddyAlarm: 'Anda memilih untuk tidak diperingatkan untuk alarm ini.',
  responsePending: 'Jawaban Anda?',
  confirmAcceptAlarm: 'Terima Alarm?',
  noAlarmDateSetForAlarm: 'Tidak ada tanggal akhir untuk alarm ini.',
  change: 'Ubah',

  firstTimeManagementQuote: '"Waktu yang hilang tidak pernah ditemukan lagi."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Anda boleh menunda, tetapi waktu tidak."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Lebih baik tiga jam terlalu cepat daripada satu menit terlambat."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"Bukan waktu hidup kita yang singkat, tetapi kita banyak menyia-nyiakannya."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"Waktu adalah hal paling berharga yang dapat dihabiskan manusia."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"Jangan bertindak seolah-olah Anda akan hidup sepuluh ribu tahun."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Sembunyikan alarm per jam',
  noAlarmsForThisDay: 'Tidak ada alarm pada tanggal ini',
  showHourlyAlarms: 'Tampilkan alarm per jam',
  selectADate: 'Silakan pilih tanggal untuk melihat alarm',
};
