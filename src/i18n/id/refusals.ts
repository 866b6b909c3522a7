import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'Permintaan tidak valid, atau tidak berlaku lagi.',
  unexpectedFailure: 'Server tidak dapat melakukan ini. Silakan coba lagi nanti.',
  unknownRelease: 'Server tidak mengenal rilis aplikasi ini.',
  nobodySignedIn: 'Tidak ada yang masuk.',
  otherUserSignedIn: 'Pengguna lain sedang masuk.',
  enoughForToday: 'Cukup untuk hari ini. Silakan coba lagi besok.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'Nomor telepon ini tidak valid.',
  numberNotProven: 'Nomor ini harus dikonfirmasi dengan kode.',
  numberTaken: 'Nomor ini sudah memiliki akun.',
  numberIsOwn: 'Ini nomor telepon Anda sendiri.',
  numberNotReached: 'Tidak ada ponsel yang dapat dihubungi di nomor ini.',
  accountHasNumber: 'Hanya akun tanpa nomor telepon yang dapat diberi nomor.',
  codeUnderway: 'Kode baru saja dikirim ke nomor ini.',
  codeWrong: 'Kodenya salah.',
  codeGone: 'Kode ini tidak berlaku lagi. Silakan minta kode baru.',
  tooManyCodes: 'Terlalu banyak kode yang diminta. Silakan coba lagi besok.',

  // People, groups and alarms
  notYourContact: 'Orang ini bukan kontak yang Anda tambahkan.',
  noLongerUsesQuorel: '{{name}} tidak lagi menggunakan Quorel.',
  cannotJoinGroup: '{{name}} tidak dapat ditambahkan ke grup ini.',
  notInGroup: 'Anda tidak ada dalam grup ini.',
  groupIsFull: 'Grup paling banyak memiliki {{count}} anggota.',
  onlyAdminsRemoveMembers: 'Hanya pengelola yang dapat mengeluarkan anggota.',
  notInAlarm: 'Anda tidak ikut serta dalam alarm ini.',

  mailNotSent: 'Email tidak dapat dikirim.',
};
