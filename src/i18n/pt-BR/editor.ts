import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Lembrete pessoal',
  defaultGroupAlarmName: 'Evento em grupo',
  defaultRecipientAlarmName: 'Alarme Buddy',

  // Choosing what kind of alarm to make
  myself: 'Mim',
  group: 'Grupo',
  someoneElse: 'Outra pessoa',
  whatsThis: 'O que é isto?',
  recipientAlarmDescription:
    'Use um Alarme Buddy para criar um alarme para outra pessoa, o seu "Buddy". Se ela perder o alarme, você é alertado para poder lembrá-la, e é avisado quando ela o marca como feito. O alarme é criado no seu fuso horário.',

  // Fields of the form
  timezone: 'Fuso horário',
  deviceTimezone: 'Fuso horário do dispositivo',
  alarmCategory: 'Categoria do alarme',
  backups: 'Apoio',
  remindMeAfter: 'Lembre-me',
  preReminderGroupHelperText:
    'Este pré-lembrete é só para você. Os outros participantes podem definir seus próprios pré-lembretes quando receberem o alarme.',
  speakAlarmTitle: 'Falar o título',
  initializingTts: 'Iniciando a conversão de texto em fala',
  specifyTimezoneForAlarmMessage:
    'Escolha um fuso horário se o alarme deve tocar sempre pelo relógio de um lugar, onde quer que você esteja. Caso contrário, ele toca pelo fuso horário do seu dispositivo.',
  noAlertRecipientIntervalDescription: 'Você não será alertado.',

  // Repetition
  moreOptions: 'Mais opções...',
  everySunday: 'Todos os domingos',
  everyMonday: 'Toda segunda-feira',
  everyTuesday: 'Toda terça-feira',
  everyWednesday: 'Toda quarta-feira',
  everyThursday: 'Toda quinta-feira',
  everyFriday: 'Toda sexta-feira',
  everySaturday: 'Todos os sábados',

  // End of a repetition
  chooseAlarmEndDate: 'Escolher data final do alarme',
  noEndDate: 'Sem data final',
  next7Days: '7 dias a partir de hoje',
  next30Days: '30 dias a partir de hoje',
  next12Months: '12 meses a partir de hoje',
  next10Years: '10 anos a partir de hoje',
  chooseDate: 'Escolher uma data...',

  alarmRepetitionAdjustedBasedOnNewDate: 'A repetição do alarme foi atualizada de acordo com a nova data.',
  alarmRingMessageForSpecificYear: 'Este alarme só tocará em anos bissextos. Deseja continuar?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: 'A data final não permite nenhuma ocorrência do alarme.',
  selectAtLeastOneParticipantForGroupAlarm: 'Adicione pelo menos um participante ao alarme',
  selectRecipientForRecipientAlarm: 'Selecione um beneficiário para o alarme',

  // Quick reminder
  remindMeIn: 'Lembre-me em',
  quickReminderTitle: 'Título (opcional)',

  // Instant alarm
  send: 'Enviar',
  activeParticipants: 'Participantes ativos',

  // Notes and photo
  editNotes: 'Editar notas',
  enterNotesForAlarm: 'Digite notas para o alarme',
  notesTooLong: 'Estas notas são longas demais para serem salvas. Encurte-as em cerca de {{percent}}%.',
  hideKeyboard: 'Mostrar ou ocultar o teclado',
  bold: 'Negrito',
  italic: 'Itálico',
  underline: 'Sublinhado',
  bulletList: 'Lista com marcadores',
  numberedList: 'Lista numerada',
  alarmPhotoFeatureTitle: 'Foto do alarme',
  alarmPhotoFeatureDescription:
    'Com este recurso, você pode adicionar uma foto a um alarme como lembrete visual: um remédio, as instruções de uma tarefa, um objeto etc. A foto aparece quando o alarme toca.',

  // After the save
  quorelUserTip: 'Você sabia?',
};
