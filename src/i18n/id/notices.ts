import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: 'Anda tidak memiliki pemberitahuan baru.',

  // Messages of the app
  allowNotificationsToDisplayAlarms:
    'Quorel memerlukan izin Anda untuk menampilkan pemberitahuan saat alarm berdering.',
  criticalAlertsDisabled: 'Peringatan Kritis dinonaktifkan. Alarm tidak akan berdering saat ponsel Anda dibisukan.',
  disableBatteryOptimizationMessage: 'Quorel perlu berjalan di latar belakang agar alarm berdering dengan andal.',
  scheduleExactAlarmsMessage: 'Quorel memerlukan izin Anda untuk menjadwalkan alarm pada waktu yang tepat.',
  youHaveNotRegistered:
    'Alarm Anda belum dicadangkan.\n\nDaftar dengan nomor telepon Anda untuk mencadangkannya, dan memulihkannya di ponsel lain.',
  updatedAppAvailable: 'Versi baru aplikasi tersedia.',
  installPendingAppUpdate: 'Pembaruan aplikasi terbaru telah diunduh dan siap dipasang.',
  deletePastAlarmsNotificationMessage: 'Hapus alarm tidak aktif untuk menggunakannya kembali.',

  // Their buttons
  allow: 'Izinkan',
  enableCriticalAlerts: 'Aktifkan Peringatan Kritis',
  enableAlarmNotificationChannel: 'Aktifkan',
  enableBackgroundAppRefresh: 'Aktifkan',
  registerNow: 'Daftar Sekarang',
  install: 'Pasang',
  viewImpactedGroups: 'Grup',
  viewImpactedAlarms: 'Alarm',
  impactedGroups: 'Grup yang terdampak:',
  impactedAlarms: 'Alarm yang terdampak:',
};
