import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: '{{dateString}} 에 {{memberName}} 님이 확인함',
  alertIncidentRecovered: '{{dateString}} 에 복구됨',
  assigneeWillBeAlertedAfterDelay: '담당자에게 {{durationString}} 후에 알립니다.',
  cantDeleteRotationAssignedToAlerts:
    '로테이션이 리스너에 포함되어 있습니다. 삭제하기 전에 리스너에서 팀을 제거해 주세요.\n리스너: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    '팀이 리스너에 포함되어 있습니다. 삭제하기 전에 리스너에서 팀을 제거해 주세요.\n리스너: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    '멤버가 팀에 속해 있거나 리스너에 지정되어 있습니다. 삭제하기 전에 해당 팀이나 리스너에서 멤버를 제거해 주세요.\n팀: {{teams}}\n리스너: {{alerts}}',
  escalationForIncidentsForAlert: '리스너 {{alertName}} 의 {{incidentDate}} 인시던트 에스컬레이션',
  incidentsForAlert: '리스너 {{alertName}} 의 인시던트',
  integrateTheAlertInstruction: '리스너를 여러 모니터링 도구와 연동하는 방법은 {{link}} 에서 확인하세요.',
  loggedIntoOrganizationAccount: '(조직: {{organizationName}}, 역할: {{role}})',
  newIncidentForAlert: '리스너 {{alertName}} 의 새 인시던트',
  numIncidents: { zero: '인시던트 없음', one: '인시던트 {{count}} 건', other: '인시던트 {{count}} 건' },
  problemWithCreatingApiKey: 'API 키를 만드는 중 문제가 발생했습니다. 기술 지원팀에 문의해 주세요.',
  problemWithCreatingAuthToken: '인증 토큰을 만드는 중 문제가 발생했습니다. 기술 지원팀에 문의해 주세요.',
  shiftName: '교대 {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Slack 인증 코드는 {{verificationCode}} 입니다.',
  testTheAlertInstruction: '방금 만든 리스너를 테스트하는 방법은 {{link}} 에서 확인하세요.',
  triggerName: '트리거 {{index}}',
  unableToRefreshEnterpriseAccount: '계정을 새로 고칠 수 없습니다.',
  urlNotFound: 'URL이 지원되는 경로와 일치하지 않습니다.',
};
