import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    'Alarm tidak berdering saat sakelar dering ponsel Anda mati, atau volume dering 0.\n\nAgar ponsel tetap senyap namun Anda tetap diberi tahu oleh beberapa aplikasi, Apple menyarankan Fokus. Silakan ikuti langkah berikut untuk mengaturnya bagi Quorel.',
  settingFocus: 'Mengatur Fokus:',
  enablingFocus: 'Mengaktifkan Fokus:',
  iosFocusModePara2: 'Untuk petunjuk lebih rinci dengan tangkapan layar, kunjungi {{website}}/ios-focus',
  settingFocusFootNotes:
    'Fokus memerlukan iOS 15 atau yang lebih baru.\n\nJika Anda memiliki pertanyaan atau masukan, silakan tulis kepada kami melalui "Pengaturan > Masukan".',
  openAppSettings: 'Buka Pengaturan Aplikasi',
};
