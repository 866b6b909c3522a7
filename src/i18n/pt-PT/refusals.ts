import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'O pedido não é válido ou já perdeu a validade.',
  unexpectedFailure: 'O servidor não conseguiu fazer isto. Tente novamente mais tarde.',
  unknownRelease: 'O servidor não conhece esta versão da aplicação.',
  nobodySignedIn: 'Ninguém tem sessão iniciada.',
  otherUserSignedIn: 'Outro utilizador tem sessão iniciada.',
  enoughForToday: 'Por hoje é tudo. Tente novamente amanhã.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'Este número de telefone não é válido.',
  numberNotProven: 'Este número tem de ser confirmado com um código.',
  numberTaken: 'Este número já tem uma conta.',
  numberIsOwn: 'Este é o seu próprio número de telefone.',
  numberNotReached: 'Não é possível contactar nenhum telefone neste número.',
  accountHasNumber: 'Só uma conta sem número de telefone pode receber um.',
  codeUnderway: 'Acabou de ser enviado um código para este número.',
  codeWrong: 'O código não está certo.',
  codeGone: 'Este código já não é válido. Peça um novo.',
  tooManyCodes: 'Foram pedidos demasiados códigos. Tente novamente amanhã.',

  // People, groups and alarms
  notYourContact: 'Não é um dos contactos que adicionou.',
  noLongerUsesQuorel: '{{name}} já não utiliza o Quorel.',
  cannotJoinGroup: 'Não é possível adicionar {{name}} a este grupo.',
  notInGroup: 'Não está neste grupo.',
  groupIsFull: 'Um grupo tem, no máximo, {{count}} membros.',
  onlyAdminsRemoveMembers: 'Só um administrador pode remover membros.',
  notInAlarm: 'Não participa neste alarme.',

  mailNotSent: 'Não foi possível enviar o e-mail.',
};
