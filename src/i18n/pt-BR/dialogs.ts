import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'OK',
  cancel: 'Cancelar',
  delete: 'Excluir',
  select: 'Selecionar',
  name: 'Nome',
  save: 'Salvar',
  next: 'Avançar',
  changesAreLost: 'Você tem alterações não salvas.\n\nQuer salvá-las antes de sair?',
  edit: 'Editar',
  update: 'Atualizar',
  continue: 'Continuar',
  notNow: 'Agora não',
  goBack: 'Voltar',
  register: 'Registrar-se',
  resend: 'Reenviar',
  invited: 'Convidado',
  warning: 'Atenção',
  alreadyDone: 'Feito',
  changeRefused: 'Sua alteração em "{{name}}" não foi aceita, e os outros não a veem. Confira-a e tente novamente.',

  // Times and durations
  chooseHours: 'Escolher horas',
  chooseMins: 'Escolher minutos',
  changeHours: 'Alterar horas',
  chooseSnoozeInterval: 'Lembre-me novamente em',
  chooseDifferentDuration: 'Escolher outra duração',

  noActionItems: 'Nenhuma pendência.',
  entityAlarm: 'alarme',
  entityGroup: 'grupo',
  entityContact: 'contato',

  // Permissions
  openSettings: 'Abrir configurações',
  enableNotification: 'Ativar',
  quorelRequiresAccessToAudioFilesPermission:
    'Alguns alarmes usam músicas do telefone como toque. Permita o acesso aos arquivos de áudio do dispositivo para que esses alarmes toquem com o toque escolhido.',
  quorelRequiresAccessToContactsPermission:
    'O Quorel solicita permissão para acessar seus contatos. Essas informações são enviadas aos servidores dele para identificar quais dos seus contatos usam o Quorel. Esses usuários podem ser adicionados como participantes dos seus alarmes.',
  autoDetectVerificationCode:
    'Para simplificar o registro, o Quorel pode detectar o código de verificação automaticamente se você permitir que ele veja as mensagens SMS.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    'Os participantes servem de apoio a este alarme. Eles são lembrados se você perder o alarme.\n\nPara usar este e muitos outros recursos legais do aplicativo, registre-se com seu número de telefone.',
  phoneNumberRequiredGroupAlarmHeaderText:
    'O alarme de grupo serve para definir um lembrete para um grupo de pessoas.\n\nPara usar este e muitos outros recursos legais do aplicativo, registre-se com seu número de telefone.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    'O Alarme Buddy serve para criar alarmes para amigos e familiares e lembrá-los do que precisam fazer.\n\nPara usar este e muitos outros recursos legais do aplicativo, registre-se com seu número de telefone.',
};
