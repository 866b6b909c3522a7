import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'OK',
  cancel: 'Cancelar',
  delete: 'Eliminar',
  select: 'Selecionar',
  name: 'Nome',
  save: 'Guardar',
  next: 'Seguinte',
  changesAreLost: 'Tem alterações por guardar.\n\nPretende guardá-las antes de sair?',
  edit: 'Editar',
  update: 'Atualizar',
  continue: 'Continuar',
  notNow: 'Agora não',
  goBack: 'Voltar',
  register: 'Registar-se',
  resend: 'Reenviar',
  invited: 'Convidado',
  warning: 'Atenção',
  alreadyDone: 'Feito',
  changeRefused: 'A sua alteração a "{{name}}" não foi aceite e os outros não a veem. Verifique-a e tente novamente.',

  // Times and durations
  chooseHours: 'Escolher horas',
  chooseMins: 'Escolher minutos',
  changeHours: 'Alterar horas',
  chooseSnoozeInterval: 'Lembrar-me novamente dentro de',
  chooseDifferentDuration: 'Escolher outra duração',

  noActionItems: 'Nada pendente.',
  entityAlarm: 'alarme',
  entityGroup: 'grupo',
  entityContact: 'contacto',

  // Permissions
  openSettings: 'Abrir definições',
  enableNotification: 'Ativar',
  quorelRequiresAccessToAudioFilesPermission:
    'Alguns alarmes utilizam música do telemóvel como toque. Permita o acesso aos ficheiros de áudio do dispositivo para que esses alarmes toquem com o toque escolhido.',
  quorelRequiresAccessToContactsPermission:
    'O Quorel pede permissão para aceder aos seus contactos. Esta informação é enviada para os respetivos servidores, para identificar os contactos que utilizam o Quorel. Estes utilizadores podem ser adicionados como participantes aos seus alarmes.',
  autoDetectVerificationCode:
    'Para simplificar o registo, o Quorel pode detetar automaticamente o código de verificação se permitir que veja as mensagens SMS.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    'Os participantes servem de apoio a este alarme. São lembrados se perder o alarme.\n\nPara utilizar esta e muitas outras funcionalidades da aplicação, registe-se com o seu número de telefone.',
  phoneNumberRequiredGroupAlarmHeaderText:
    'O alarme de grupo serve para definir um lembrete para um grupo de pessoas.\n\nPara utilizar esta e muitas outras funcionalidades da aplicação, registe-se com o seu número de telefone.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    'O Alarme Buddy serve para definir alarmes para amigos e familiares e lembrá-los do que têm de fazer.\n\nPara utilizar esta e muitas outras funcionalidades da aplicação, registe-se com o seu número de telefone.',
};
