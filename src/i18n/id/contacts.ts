import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Kontak adalah orang yang dapat ditambahkan sebagai peserta alarm Anda.\n\nSilakan daftar dengan nomor telepon Anda untuk melihat kontak yang menggunakan Quorel.',
  quorelRequiresAccessToContacts:
    'Kontak adalah orang yang dapat ditambahkan sebagai peserta alarm Anda.\n\nAnda dapat mengimpornya dari buku telepon setelah mengizinkan akses, atau menambahkannya dengan nama dan nomor telepon.',
  addContact: 'Tambahkan Kontak',
  fetchingContacts: 'Memeriksa kontak yang menggunakan Quorel',
  over100Contacts: 'Lebih dari 100 kontak lain',
  dontSeeAllYourContacts: 'Tidak melihat semua kontak Anda?',
  groupsMovedToContactsScreen:
    'Grup telah digabungkan ke tab ini. Anda menemukannya di atas di bawah "Grup Anda". Untuk membuat grup baru, ketuk tombol "+" di kanan bawah.',

  // One contact
  quorelContact: 'Ditambahkan secara manual',
  phoneContact: 'Ditambahkan dari kontak ponsel',
  mobileNumber: 'Nomor Telepon',
  groupsInCommon: 'Kelompok Bersama',
  deleteContact: 'Hapus Kontak',
  confirmDeleteContact: 'Anda tidak akan dapat menambahkannya ke alarm Anda.',
  confirmBlockContactTitle: 'Konfirmasi Blokir Kontak',
  confirmUnblockContactTitle: 'Konfirmasi Buka Blokir Kontak',
  deletingContact: 'Menghapus kontak',
  editingContact: 'Mengubah kontak',

  // Invitations
  invite: 'Undang',
  inviteAgain: 'Undang Lagi',
};
