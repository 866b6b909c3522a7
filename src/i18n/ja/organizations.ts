import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: '{{dateString}} に{{memberName}} が確認',
  alertIncidentRecovered: '{{dateString}} に復旧',
  assigneeWillBeAlertedAfterDelay: '担当者には{{durationString}} 後に通知されます。',
  cantDeleteRotationAssignedToAlerts:
    'ローテーションはリスナーで使用されています。削除する前に、リスナーからチームを削除してください。\nリスナー：{{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'チームはリスナーで使用されています。削除する前に、リスナーからチームを削除してください。\nリスナー：{{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'メンバーはチームに所属しているか、リスナーに割り当てられています。削除する前に、それらのチームまたはリスナーからメンバーを削除してください。\nチーム：{{teams}}\nリスナー：{{alerts}}',
  escalationForIncidentsForAlert: 'リスナー{{alertName}} の{{incidentDate}} のインシデントのエスカレーション',
  incidentsForAlert: 'リスナー{{alertName}} のインシデント',
  integrateTheAlertInstruction: 'リスナーをさまざまな監視ツールと連携する手順については、{{link}} をご確認ください。',
  loggedIntoOrganizationAccount: '(組織：{{organizationName}} 、役割：{{role}})',
  newIncidentForAlert: 'リスナー{{alertName}} の新しいインシデント',
  numIncidents: { zero: 'インシデントなし', one: '{{count}} インシデント', other: '{{count}} インシデント' },
  problemWithCreatingApiKey: 'APIキーの作成中に問題が発生しました。テクニカルサポートにお問い合わせください。',
  problemWithCreatingAuthToken: '認証トークンの作成中に問題が発生しました。テクニカルサポートにお問い合わせください。',
  shiftName: 'シフト{{index}}',
  shiftStartEndTime: '{{startTime}} ～{{endTime}}',
  slackVerificationCode: 'Slackの確認コードは{{verificationCode}} です。',
  testTheAlertInstruction: '作成したリスナーをテストする方法については、{{link}} の手順をご確認ください。',
  triggerName: 'トリガー{{index}}',
  unableToRefreshEnterpriseAccount: 'アカウントを更新できません。',
  urlNotFound: 'URLが、対応しているルートのいずれにも一致しません。',
};
