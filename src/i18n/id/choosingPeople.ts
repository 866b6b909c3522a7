import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'Undang dari Buku Alamat',
  addManualContact: 'Undang Secara Manual',
  giveAccess: 'Izinkan Akses',
  inviteFriendsToInstallQuorel:
    'Kontak adalah orang yang dapat ditambahkan sebagai peserta alarm Anda. Anda dapat mengundang kontak:\n\n1. Dari buku alamat Anda\n\n2. Dengan mengisi nama dan nomor mereka secara manual.\n\nKetuk Segarkan di kiri atas untuk memuat ulang kontak Quorel setelah mereka mendaftar.',
  noContactsWithAppInstalled: 'Tidak ada kontak Anda yang menggunakan Quorel.',
  noGroupsCreated: 'Anda belum membuat grup.',
  selectMembers: 'Pilih Anggota',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm: 'Pilih grup atau beberapa orang sebagai cadangan untuk alarm pribadi Anda.',
  selectParticipantsForGroupAlarm: 'Pilih grup atau beberapa orang untuk kegiatan grup Anda.',
  selectedGroupUnselected:
    'Anda dapat memilih satu grup atau beberapa kontak sebagai peserta. Grup yang sebelumnya Anda pilih akan dibatalkan. Lanjutkan?',
  selectedContactsUnselected:
    'Anda dapat memilih satu grup atau beberapa kontak sebagai peserta. Kontak yang sebelumnya Anda pilih akan dibatalkan. Lanjutkan?',
  removeFromSelection: 'Hapus {{name}}',
  noMembers: 'Tidak ada anggota',

  // Their order
  reorderParticipantsScreenDescription: 'Peserta akan diperingatkan sesuai urutan yang ditampilkan.',
  changeGroupMemberConfigTextForCascadingAlarm: 'Peserta aktif akan diperingatkan sesuai urutan yang ditampilkan.',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Hanya peserta aktif yang akan diperingatkan.',
  useAsDefaultGroupConfiguration: 'Terapkan ke Alarm Mendatang',
  active: 'Aktif',
  moveUp: 'Pindahkan {{name}} ke atas',
  moveDown: 'Pindahkan {{name}} ke bawah',

  // A new contact
  newContactInfo:
    'Silakan isi nama dan nomor telepon kontak.\n\nHanya pengguna Quorel yang terdaftar yang dapat ditambahkan sebagai kontak. Yang lain diundang lewat SMS. Anda juga dapat mengundang orang dari tab Pengaturan, tempat Anda membagikan Quorel.',
  contactName: 'Nama Kontak',
  enterNameForContact: 'Masukkan nama kontak',
  pickCountryForContact: 'Negara Kontak',
  contactMobileNumber: 'Nomor Telepon Kontak',
  enterMobileNumberForContact: 'Masukkan nomor kontak',
  addingContact: 'Menambahkan kontak',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Masukkan nama di bawah dan, jika mau, unggah foto grup',
  enterNameForGroup: 'Masukkan nama grup',
  members: 'Anggota',
  addAtLeastOneMemberToGroup: 'Tambahkan setidaknya satu anggota ke grup',
  addingGroup: 'Menambahkan grup.',
  noLongerYourContact: '{{name}} tidak ada lagi dalam kontak Quorel Anda.',
};
