import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'Memuat tugas...',
  tasksIntroTitle: 'Tugas dan Daftar Tugas',
  tasksIntroDescription:
    'Simpan hal yang harus dilakukan di samping alarm Anda.\n\nHalaman ini memiliki satu daftar untuk semuanya. Ketuk "+" untuk daftar lain, misalnya untuk belanja atau perjalanan.',

  defaultChecklistName: 'tanpa judul',
  otherChecklists: 'Daftar Tugas Lain',
  addTasksToChecklist: 'Tambahkan tugas dengan kotak isian di bawah',
  addTasksToDefaultChecklist:
    'Tambahkan tugas dengan kotak isian di bawah... atau mulai daftar tugas baru dengan tombol + di kanan atas',
  typeToAddTask: 'Ketik untuk menambah tugas',
  addTask: 'Tambahkan tugas',
  editTask: 'Ubah tugas',

  showCompletedTasks: 'Tampilkan Tugas Selesai',
  hideCompletedTasks: 'Sembunyikan Tugas Selesai',
  deleteCompletedTasks: 'Hapus Tugas Selesai',
  confirmDeleteCompletedTasks: 'Hapus Tugas Selesai?',
  resetCompletedTasks: 'Atur Ulang Tugas Selesai',
  confirmResetCompletedTasks: 'Atur Ulang Tugas Selesai?',
  deleteChecklist: 'Hapus Daftar Tugas',
  confirmDeleteChecklist: 'Hapus Daftar Tugas?',
};
