import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'A solicitação não é válida ou já perdeu a validade.',
  unexpectedFailure: 'O servidor não conseguiu fazer isto. Tente novamente mais tarde.',
  unknownRelease: 'O servidor não conhece esta versão do aplicativo.',
  nobodySignedIn: 'Ninguém está conectado.',
  otherUserSignedIn: 'Outro usuário está conectado.',
  enoughForToday: 'Por hoje é só. Tente novamente amanhã.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'Este número de telefone não é válido.',
  numberNotProven: 'Este número precisa ser confirmado com um código.',
  numberTaken: 'Este número já tem uma conta.',
  numberIsOwn: 'Este é o seu próprio número de telefone.',
  numberNotReached: 'Nenhum telefone pode ser alcançado neste número.',
  accountHasNumber: 'Só uma conta sem número de telefone pode receber um.',
  codeUnderway: 'Um código acabou de ser enviado para este número.',
  codeWrong: 'O código não está certo.',
  codeGone: 'Este código não é mais válido. Solicite um novo.',
  tooManyCodes: 'Foram solicitados códigos demais. Tente novamente amanhã.',

  // People, groups and alarms
  notYourContact: 'Este não é um dos contatos que você adicionou.',
  noLongerUsesQuorel: '{{name}} não usa mais o Quorel.',
  cannotJoinGroup: 'Não é possível adicionar {{name}} a este grupo.',
  notInGroup: 'Você não está neste grupo.',
  groupIsFull: 'Um grupo tem no máximo {{count}} membros.',
  onlyAdminsRemoveMembers: 'Somente um administrador pode remover membros.',
  notInAlarm: 'Você não participa deste alarme.',

  mailNotSent: 'Não foi possível enviar o e-mail.',
};
