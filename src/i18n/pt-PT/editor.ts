import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Lembrete pessoal',
  defaultGroupAlarmName: 'Evento de grupo',
  defaultRecipientAlarmName: 'Alarme Buddy',

  // Choosing what kind of alarm to make
  myself: 'Mim',
  group: 'Grupo',
  someoneElse: 'Outra pessoa',
  whatsThis: 'O que é isto?',
  recipientAlarmDescription:
    'Utilize um Alarme Buddy para definir um alarme para outra pessoa, o seu "Buddy". Se essa pessoa perder o alarme, recebe um alerta para a poder lembrar, e é avisado quando ela o marca como feito. O alarme é criado no seu fuso horário.',

  // Fields of the form
  timezone: 'Fuso horário',
  deviceTimezone: 'Fuso horário do dispositivo',
  alarmCategory: 'Categoria do alarme',
  backups: 'Apoio',
  remindMeAfter: 'Lembrar-me',
  preReminderGroupHelperText:
    'Este pré-aviso é só para si. Os outros participantes podem definir os seus próprios pré-avisos quando receberem o alarme.',
  speakAlarmTitle: 'Dizer o título',
  initializingTts: 'A iniciar a conversão de texto em voz',
  specifyTimezoneForAlarmMessage:
    'Escolha um fuso horário se o alarme deve tocar sempre pela hora de um lugar, onde quer que esteja. Caso contrário, toca pelo fuso horário do seu dispositivo.',
  noAlertRecipientIntervalDescription: 'Não será alertado.',

  // Repetition
  moreOptions: 'Mais opções...',
  everySunday: 'Todos os domingos',
  everyMonday: 'Todas as segundas-feiras',
  everyTuesday: 'Todas as terças-feiras',
  everyWednesday: 'Todas as quartas-feiras',
  everyThursday: 'Todas as quintas-feiras',
  everyFriday: 'Todas as sextas-feiras',
  everySaturday: 'Todos os sábados',

  // End of a repetition
  chooseAlarmEndDate: 'Escolher data de fim do alarme',
  noEndDate: 'Sem data de fim',
  next7Days: '7 dias a partir de hoje',
  next30Days: '30 dias a partir de hoje',
  next12Months: '12 meses a partir de hoje',
  next10Years: '10 anos a partir de hoje',
  chooseDate: 'Escolher uma data...',

  alarmRepetitionAdjustedBasedOnNewDate: 'A repetição do alarme foi atualizada com base na nova data.',
  alarmRingMessageForSpecificYear: 'Este alarme só toca em anos bissextos. Pretende continuar?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: 'A data de fim não permite nenhuma ocorrência do alarme.',
  selectAtLeastOneParticipantForGroupAlarm: 'Adicione pelo menos um participante ao alarme',
  selectRecipientForRecipientAlarm: 'Selecione um destinatário para o alarme',

  // Quick reminder
  remindMeIn: 'Lembrar-me dentro de',
  quickReminderTitle: 'Título (opcional)',

  // Instant alarm
  send: 'Enviar',
  activeParticipants: 'Participantes ativos',

  // Notes and photo
  editNotes: 'Editar notas',
  enterNotesForAlarm: 'Introduza notas para o alarme',
  notesTooLong: 'Estas notas são demasiado longas para serem guardadas. Encurte-as em cerca de {{percent}}%.',
  hideKeyboard: 'Mostrar ou ocultar o teclado',
  bold: 'Negrito',
  italic: 'Itálico',
  underline: 'Sublinhado',
  bulletList: 'Lista com marcas',
  numberedList: 'Lista numerada',
  alarmPhotoFeatureTitle: 'Foto do alarme',
  alarmPhotoFeatureDescription:
    'Com esta funcionalidade, pode adicionar uma fotografia a um alarme como pista visual rápida: um medicamento, as instruções de uma tarefa, um objeto, etc. A fotografia é mostrada quando o alarme toca.',

  // After the save
  quorelUserTip: 'Sabia que...?',
};
