import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: 'Ditanggapi oleh {{memberName}} pada {{dateString}}',
  alertIncidentRecovered: 'Pulih pada {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'Penanggung jawab akan diperingatkan setelah {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'Rotasi adalah bagian dari pemantau. Silakan hapus tim dari pemantau sebelum menghapus rotasi.\nPemantau: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'Tim adalah bagian dari pemantau. Silakan hapus tim dari pemantau sebelum menghapusnya.\nPemantau: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'Anggota adalah bagian dari tim atau ditugaskan ke pemantau. Silakan keluarkan anggota dari tim/pemantau itu sebelum menghapusnya.\nTim: {{teams}}\nPemantau: {{alerts}}',
  escalationForIncidentsForAlert: 'Eskalasi insiden pada {{incidentDate}} untuk pemantau {{alertName}}',
  incidentsForAlert: 'Insiden untuk pemantau {{alertName}}',
  integrateTheAlertInstruction:
    'Lihat petunjuk di {{link}} untuk menghubungkan pemantau dengan berbagai alat pemantauan.',
  loggedIntoOrganizationAccount: '(organisasi: {{organizationName}}, peran: {{role}})',
  newIncidentForAlert: 'Insiden baru untuk pemantau {{alertName}}',
  numIncidents: { zero: 'Tidak ada insiden', one: '{{count}} insiden', other: '{{count}} insiden' },
  problemWithCreatingApiKey: 'Terjadi masalah saat membuat kunci API. Silakan hubungi dukungan teknis.',
  problemWithCreatingAuthToken: 'Terjadi masalah saat membuat token autentikasi. Silakan hubungi dukungan teknis.',
  shiftName: 'Giliran {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Kode Verifikasi Slack Anda adalah {{verificationCode}}.',
  testTheAlertInstruction: 'Lihat petunjuk di {{link}} untuk mengetahui cara menguji pemantau yang baru Anda buat.',
  triggerName: 'Pemicu {{index}}',
  unableToRefreshEnterpriseAccount: 'Tidak dapat menyegarkan akun Anda.',
  urlNotFound: 'URL tidak cocok dengan rute yang didukung.',
};
