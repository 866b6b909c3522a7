import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: '요청이 올바르지 않거나 더 이상 유효하지 않습니다.',
  unexpectedFailure: '서버에서 처리하지 못했습니다. 나중에 다시 시도해 주세요.',
  unknownRelease: '서버에서 이 버전의 앱을 인식하지 못합니다.',
  nobodySignedIn: '로그인한 사용자가 없습니다.',
  otherUserSignedIn: '다른 사용자가 로그인했습니다.',
  enoughForToday: '오늘 한도에 도달했습니다. 내일 다시 시도해 주세요.',

  // Phone numbers and the codes that prove them
  numberNotValid: '이 전화번호는 올바르지 않습니다.',
  numberNotProven: '이 번호는 코드로 확인해야 합니다.',
  numberTaken: '이 번호에는 이미 계정이 있습니다.',
  numberIsOwn: '본인의 전화번호입니다.',
  numberNotReached: '이 번호로 연결할 수 없습니다.',
  accountHasNumber: '전화번호가 없는 계정에만 전화번호를 추가할 수 있습니다.',
  codeUnderway: '방금 이 번호로 코드를 보냈습니다.',
  codeWrong: '코드가 올바르지 않습니다.',
  codeGone: '이 코드는 더 이상 유효하지 않습니다. 새 코드를 요청해 주세요.',
  tooManyCodes: '코드를 너무 많이 요청했습니다. 내일 다시 시도해 주세요.',

  // People, groups and alarms
  notYourContact: '직접 추가한 연락처가 아닙니다.',
  noLongerUsesQuorel: '{{name}} 님은 더 이상 Quorel을 사용하지 않습니다.',
  cannotJoinGroup: '{{name}} 님을 이 그룹에 추가할 수 없습니다.',
  notInGroup: '이 그룹에 속해 있지 않습니다.',
  groupIsFull: '그룹 멤버는 최대 {{count}} 명입니다.',
  onlyAdminsRemoveMembers: '관리자만 멤버를 제거할 수 있습니다.',
  notInAlarm: '이 알람에 참가하고 있지 않습니다.',

  mailNotSent: '메일을 보낼 수 없습니다.',
};
