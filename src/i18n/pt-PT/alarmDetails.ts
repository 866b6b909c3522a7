import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Data',
  time: 'Hora',
  timeForBuddy: 'Hora para o Buddy',
  timeForYou: 'Lembrar-me às',
  title: 'Título',
  endDate: 'Data de fim do alarme',
  cascadingAlarmInterval: 'Tempo entre alertas aos participantes',
  changeParanthesis: '(alterar)',

  participants: 'Participantes',
  creator: 'Criador',
  recipient: 'Destinatário',
  notAlerted: '(excluído)',
  personNotInContacts: 'Esta pessoa não está nos seus contactos Quorel.',
  chat: 'Conversa',

  alarmDone: 'Alarme marcado como concluído',
  alarmSkipped: 'Alarme ignorado',
  markAlarmDoneInAdvance: 'Marcar o alarme como "Feito" antes da hora?',
  skipAlarmInAdvance: '"Saltar" o alarme antes da hora?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'Está a confirmar o alarme de grupo antecipadamente. Ainda quer o lembrete à hora do alarme?',
  undo: 'Anular',
  dismiss: 'Rejeitar',
  remove: 'Remover',
  changeSnoozeDuration: 'Alterar duração',
  stopSnooze: 'Parar snooze',
  enableAlarm: 'Ativar alarme',
  disableAlarm: 'Desativar alarme',
  acceptAlarm: 'Aceitar alarme',
  rejectAlarm: 'Recusar alarme',
  alarmCurrentlyRejected: 'Este alarme está atualmente recusado',

  viewAlarmHistory: 'Ver histórico do alarme',
  alarmFeedbackHeader:
    'Vai enviar parte das informações deste alarme para análise do problema. Os dados pessoais, como o nome do alarme, as notas ou os participantes, não são partilhados.',

  calendar: 'Calendário',
  durationOfEvent: 'Duração do evento',
  noCalendarsFound: 'Nenhum calendário encontrado no dispositivo.',
  alarmSavedToCalendar: 'O alarme foi guardado no calendário.',
};
