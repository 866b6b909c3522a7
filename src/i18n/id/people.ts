import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'Quorel tidak memiliki izin untuk mengakses kontak ponsel Anda.\n\nSaat Anda mengizinkan akses, orang di kontak ponsel Anda yang menggunakan Quorel akan muncul sebagai kontak Quorel. Mereka dapat ditambahkan sebagai peserta alarm. Ketuk "Izinkan Akses", pilih "Izin", dan aktifkan "Kontak".\n\nAnda tetap dapat menambahkan kontak ke Quorel secara manual.',
  accessToContactsPermissionRequiredIos:
    'Quorel tidak memiliki izin untuk mengakses kontak ponsel Anda.\n\nSaat Anda mengizinkan akses, orang di kontak ponsel Anda yang menggunakan Quorel akan muncul sebagai kontak Quorel. Mereka dapat ditambahkan sebagai peserta alarm. Ketuk "Izinkan Akses" dan aktifkan "Kontak".\n\nAnda tetap dapat menambahkan kontak ke Quorel secara manual.',
  addingMembers: 'Menambahkan anggota.',
  addNewMembersToExistingAlarms:
    'Anda memiliki alarm berikut dengan grup ini:\n\n{{alarmNames}}\n    \nApakah Anda ingin menambahkan anggota baru ke alarm ini?',
  admin: 'Pengelola',
  alarmsInCommon: 'Alarm Bersama',
  alertContact: 'Peringatkan {{name}}',
  alertGroup: 'Peringatkan {{name}}',
  allowed: 'Diizinkan',
  atleastOneMemberShouldBeActive: 'Setidaknya satu peserta harus aktif.',
  blockContact: 'Blokir Kontak',
  blockingContact: 'Memblokir {{name}}.',
  cantAddContactToAlarmBecauseBlocked:
    'Anda memblokir {{name}}. Buka blokirnya untuk menambahkannya sebagai peserta alarm.',
  cantAddContactToGroupBecauseBlocked:
    'Anda memblokir {{name}}. Buka blokirnya untuk menambahkannya sebagai anggota grup.',
  cantAddNewContact: 'Tidak Dapat Menambahkan Kontak Baru',
  cantAddNewGroup: 'Tidak Dapat Menambahkan Grup Baru',
  cantAddPhoneContactPermissionDenied:
    'Quorel tidak memiliki izin untuk mengakses kontak ponsel. Harap beri izin untuk mengakses kontak.',
  cantBlockContact: 'Tidak Dapat Memblokir Kontak',
  cantDeleteContact: 'Tidak Dapat Menghapus Kontak',
  cantEditContact: 'Tidak Dapat Mengubah Kontak',
  cantEditContactMobileNumber:
    'Anda tidak dapat mengubah nomor telepon. Hapus kontak dan tambahkan lagi jika Anda ingin mengganti nomornya.',
  cantEditGroup: 'Tidak Dapat Mengubah Grup',
  cantLoadEarlierMessages: 'Tidak Dapat Memuat Pesan Sebelumnya',
  cantMoveMemberDown: 'Tidak Dapat Memindahkan {{name}} ke Bawah',
  cantMoveMemberUp: 'Tidak Dapat Memindahkan {{name}} ke Atas',
  cantPostMessageToPastAlarm: 'Tidak dapat mengirim pesan ke alarm tidak aktif',
  cantReloadContacts: 'Tidak Dapat Memuat Ulang Kontak',
  cantSaveGroup: 'Tidak Dapat Menyimpan Grup',
  cantSelectContact: 'Tidak Dapat Memilih Kontak',
  cantSendMessage: 'Tidak Dapat Mengirim Pesan',
  cantUnblockContact: 'Tidak Dapat Membuka Blokir Kontak',
  cantUpdateGroupDefaulConfigWhenOffline:
    'Konfigurasi grup yang diubah tidak akan diterapkan ke alarm mendatang karena perangkat sedang offline.',
  changeGroupMemberStateText: {
    zero: 'Ubah anggota yang dapat memperingatkan Anda saat alarm dibuat untuk grup "{{groupName}}".\n\nAnda hanya akan diperingatkan jika alarm dibuat oleh anggota yang diizinkan.',
    one: 'Ubah anggota yang dapat memperingatkan {{memberName}} saat alarm dibuat untuk grup "{{groupName}}".\n\n{{memberName}} hanya akan diperingatkan jika alarm dibuat oleh anggota yang diizinkan.',
  },
  changeMemberState: 'Ubah siapa yang dapat memperingatkan {{memberName}}',
  changeYourGroupState: 'Ubah siapa yang dapat memperingatkan Anda',
  checkInvalidCountryCode:
    'Kode negara {{countryCode}} tidak valid. Jika ada lebih dari satu kode negara, ubah isiannya agar hanya kode yang benar yang tersisa.',
  checkInvalidPhoneNumber: 'Sepertinya nomor {{mobileNumber}} yang Anda masukkan tidak valid.',
  confirmBlockContact: 'Anda tidak akan lagi menerima alarm dari {{name}}. Lanjutkan?',
  confirmDeleteContactTitle: 'Hapus {{name}}?',
  confirmUnblockContact: 'Membuka blokir {{name}} juga akan memulihkan alarm yang diblokir darinya. Lanjutkan?',
  contactAdded: 'Bagus! Sekarang Anda dapat menambahkan {{name}} sebagai peserta alarm Anda.',
  contactInvited: 'SMS telah dikirim ke {{name}} untuk mengundangnya menggunakan Quorel.',
  contactNotRegistered:
    '{{contactName}} belum memasang Quorel. Anda dapat menambahkannya ke alarm setelah ia memasang dan mendaftar dengan nomor teleponnya.',
  contactsPendingInvitation: { one: '1 undangan tertunda', other: '{{count}} undangan tertunda' },
  createAlarmWithContact: 'Buat alarm dengan {{name}}',
  createAlarmWithGroup: 'Buat alarm dengan {{name}}',
  createGroup: 'Buat Grup',
  currentlyTypingUsers: {
    one: '{{currentlyTypingUsers}} sedang mengetik...',
    other: '{{currentlyTypingUsers}} sedang mengetik...',
  },
  groupLeft: 'Anda telah keluar dari grup {{groupName}}.',
  groupName: 'Kelompok: {{name}}',
  instantAlarmMovedToFabNotice:
    'Untuk memperingatkan seseorang secara instan, ketuk tombol "+" di kanan bawah layar. Ikon di atas akan dihilangkan pada rilis berikutnya.',
  inviteContactMessage:
    'Halo {{contactName}}, saya ingin menyertakan Anda dalam alarm dan pengingat saya dengan Quorel. Unduh aplikasinya dari {{downloadLink}}. Silakan daftar dengan nomor ini dan mulai berbagi alarm.',
  lastActive: 'Terakhir aktif: {{timestamp}}',
  lastContactsSyncedAt: 'Terakhir disinkronkan pada {{dateString}}',
  invitedContactJoined: '{{name}} sekarang menggunakan Quorel.',
  leaveGroup: 'Keluar dari Grup',
  leaveGroupAlert:
    'Keluar dari grup akan berdampak pada alarm berikut:\n\n{{alarmNames}}\n\nApakah Anda tetap ingin keluar dari grup?',
  leaveGroupConfirm: 'Apakah Anda ingin keluar dari grup ini?',
  leavingGroup: 'Keluar dari grup.',
  loadEarlierMessages: 'Muat Pesan Sebelumnya',
  memberChangedPhoneNumber:
    '{{memberName}} telah mengganti nomor teleponnya. Harap perbarui buku alamat Anda agar tetap dapat menambahkannya ke alarm Anda.',
  memberDeletedAccount:
    '{{memberName}} telah menghapus akunnya, yang mungkin berdampak pada beberapa alarm dan grup Anda.',
  memberDstChanged: {
    zero: 'Waktu musim panas berakhir untuk {{memberName}}. Alarm terkait telah diperbarui.',
    one: 'Waktu musim panas dimulai untuk {{memberName}}. Alarm terkait telah diperbarui.',
  },
  memberIsFirstParticpant: '{{name}} adalah peserta pertama.',
  memberIsLastParticpant: '{{name}} adalah peserta terakhir.',
  memberLeftGroup: '{{memberName}} keluar dari grup {{groupName}}, yang mungkin berdampak pada beberapa alarm Anda.',
  memberMovedToADifferentTimezone:
    '{{memberName}} pindah ke zona waktu lain, yang mungkin berdampak pada beberapa alarm Anda.',
  memberRemovedFromGroup:
    '{{memberName}} dikeluarkan dari grup {{groupName}}, yang mungkin berdampak pada beberapa alarm Anda.',
  membersAddedToGroup: {
    one: '{{memberNames}} ditambahkan ke grup {{groupName}}.',
    other: '{{memberNames}} ditambahkan ke grup {{groupName}}.',
  },
  memberWithEmailAlreadyAdded: 'Anggota dengan email ini sudah ditambahkan.',
  memberWithPhoneNumberAlreadyAdded: 'Anggota dengan nomor telepon ini sudah ditambahkan.',
  messagesForAlarm: 'Pesan untuk {{name}}',
  newAlarmWith: 'Alarm dengan {{name}}',
  newGroupWith: 'Grup dengan {{name}}',
  noContactsWeb: {
    one: 'Kami tidak menemukan kontak yang menggunakan Quorel. Mungkin kami tidak memiliki izin untuk mengakses kontak Anda, atau tidak ada kontak Anda yang menggunakan Quorel. Anda dapat menyinkronkan kontak dari aplikasi ponsel.\n\nAnda dapat menambahkan kontak yang menggunakan Quorel ke alarm Anda dengan berbagai cara untuk memanfaatkan aplikasi ini',
    other: 'Silakan daftar di aplikasi ponsel untuk mulai menambahkan kontak ke alarm Anda.',
  },
  noGroupsWeb: {
    one: 'Anda belum membuat grup.',
    other: 'Silakan daftar di aplikasi ponsel untuk mulai membuat grup dan menambahkannya ke alarm.',
  },
  notice: 'Pengumuman',
  numMembersInGroup: 'Anggota: {{count}}',
  noOtherContactsFound: 'Semua kontak di buku alamat Anda menggunakan Quorel.',
  otherContacts: { one: '1 kontak lain', other: '{{count}} kontak lain' },
  participantMovedToPosition: '{{name}} pindah ke posisi {{count}}.',
  phoneContactsNotSyncedPermissionDenied:
    'Quorel tidak memiliki izin untuk mengakses kontak ponsel. Kontak ponsel tidak akan disinkronkan.',
  phoneNumberRequiredGroupListHeaderText:
    'Grup adalah kumpulan kontak Quorel agar Anda dapat cepat membuat alarm dengan mereka.\n\nSilakan daftar dengan nomor telepon Anda untuk menemukan kontak yang menggunakan Quorel. Anda dapat menambahkannya ke grup.',
  quorelContacts: { one: '1 Kontak Quorel', other: '{{count}} Kontak Quorel' },
  quorelRequiresAccessToContactsSelectScreen:
    'Quorel tidak memiliki izin untuk mengakses kontak. Harap izinkan akses ke kontak jika Anda ingin menggunakan fitur ini.',
  removeGroup: 'Hapus Grup',
  removeGroupMemberAlert:
    'Mengeluarkan anggota akan berdampak pada alarm berikut:\n\n{{alarmNames}}\n\nApakah Anda tetap ingin mengeluarkan anggota ini?',
  removeMember: 'Keluarkan {{memberName}}',
  removeMemberFromGroup: 'Apakah Anda ingin mengeluarkan {{name}} dari grup ini?',
  removingMember: 'Mengeluarkan anggota.',
  selectedGroupDescription: {
    zero: '{{numActiveMembers}} peserta',
    one: '{{numActiveMembers}} peserta aktif dan {{numInactiveMembers}} tidak aktif',
    other: '{{numActiveMembers}} peserta aktif dan {{numInactiveMembers}} tidak aktif',
  },
  sendMessageNotAllowedForPastAlarms: 'Pesan tidak dapat dikirim untuk alarm tidak aktif.',
  specifyNameForContact: 'Nama kontak wajib diisi',
  specifyNameForGroup: 'Nama grup wajib diisi.',
  specifyValidPhoneNumberForContact: 'Nomor telepon yang valid wajib diisi',
  typeYourMessage: 'Ketik pesan Anda',
  unableToAddGroup: 'Tidak dapat menambahkan grup. {{error}}',
  unableToAddMembers: 'Tidak dapat menambahkan anggota. {{error}}',
  unableToBlockContact: 'Tidak dapat memblokir kontak. {{error}}',
  unableToEditGroup: 'Tidak dapat mengubah grup. {{error}}',
  unableToEditGroupName: 'Tidak dapat memperbarui informasi grup. Silakan coba lagi setelah beberapa waktu.',
  unableToLeaveGroup: 'Tidak dapat keluar dari grup. {{error}}',
  unableToRemoveGroup: 'Tidak dapat menghapus grup. {{error}}',
  unableToRemoveMember: 'Tidak dapat mengeluarkan anggota. {{error}}',
  unableToUnblockContact: 'Tidak dapat membuka blokir kontak. {{error}}',
  unableToUploadGroupAvatar: 'Tidak dapat mengunggah gambar grup sekarang. Silakan coba lagi nanti',
  unblockContact: 'Buka Blokir Kontak',
  unblockingContact: 'Membuka blokir {{name}} dan memulihkan alarm.',
  updatingGroupName: 'Memperbarui informasi grup.',
  viewingAlarmsInCommon: 'Alarm bersama dengan {{name}}',
  viewingGroupsInCommon: 'Kelompok bersama dengan {{contactName}}',
  viewMember: 'Lihat {{memberName}}',
  whyCreateNewGroup:
    'Grup adalah kumpulan kontak yang dapat ditambahkan sebagai peserta alarm Anda.\n\nAnda belum membuat grup.',
  youLeftGroup: 'Anda keluar dari grup {{groupName}}, yang mungkin berdampak pada beberapa alarm Anda.',
  youRemovedFromGroup: 'Anda dikeluarkan dari grup {{groupName}}, yang mungkin berdampak pada beberapa alarm Anda.',
  yourGroups: 'Grup Anda',
};
