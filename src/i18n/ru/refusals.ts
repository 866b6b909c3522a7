import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'Запрос недействителен или устарел.',
  unexpectedFailure: 'Сервер не смог это выполнить. Пожалуйста, повторите попытку позже.',
  unknownRelease: 'Сервер не знает эту версию приложения.',
  nobodySignedIn: 'Вход не выполнен.',
  otherUserSignedIn: 'Вход выполнен другим пользователем.',
  enoughForToday: 'На сегодня это всё. Пожалуйста, повторите попытку завтра.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'Этот номер телефона недействителен.',
  numberNotProven: 'Этот номер нужно подтвердить кодом.',
  numberTaken: 'У этого номера уже есть аккаунт.',
  numberIsOwn: 'Это ваш собственный номер телефона.',
  numberNotReached: 'По этому номеру нельзя связаться ни с одним телефоном.',
  accountHasNumber: 'Номер телефона можно добавить только к аккаунту, у которого его нет.',
  codeUnderway: 'Код на этот номер только что отправлен.',
  codeWrong: 'Неверный код.',
  codeGone: 'Этот код уже недействителен. Пожалуйста, запросите новый.',
  tooManyCodes: 'Код запрошен слишком много раз. Пожалуйста, повторите попытку завтра.',

  // People, groups and alarms
  notYourContact: 'Этого человека нет среди добавленных вами контактов.',
  noLongerUsesQuorel: '{{name}} больше не пользуется Quorel.',
  cannotJoinGroup: '{{name}}: добавить в эту группу нельзя.',
  notInGroup: 'Вы не состоите в этой группе.',
  groupIsFull: 'Наибольшее число участников группы: {{count}}.',
  onlyAdminsRemoveMembers: 'Удалять участников может только администратор.',
  notInAlarm: 'Вы не участвуете в этом сигнале.',

  mailNotSent: 'Не удалось отправить письмо.',
};
