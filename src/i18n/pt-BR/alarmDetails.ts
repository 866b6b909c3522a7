import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Data',
  time: 'Hora',
  timeForBuddy: 'Tempo para o Buddy',
  timeForYou: 'Lembre-me em',
  title: 'Título',
  endDate: 'Data final do alarme',
  cascadingAlarmInterval: 'Tempo entre alertas de participantes',
  changeParanthesis: '(alterar)',

  participants: 'Participantes',
  creator: 'Criador',
  recipient: 'Beneficiário',
  notAlerted: '(excluído)',
  personNotInContacts: 'Esta pessoa não está nos seus contatos do Quorel.',
  chat: 'Bate-papo',

  alarmDone: 'Alarme marcado como concluído',
  alarmSkipped: 'Alarme ignorado',
  markAlarmDoneInAdvance: 'Marcar o alarme como "Feito" antes da hora?',
  skipAlarmInAdvance: '"Pular" o alarme antes da hora?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'Você está confirmando o alarme de grupo com antecedência. Ainda quer o lembrete na hora do alarme?',
  undo: 'Desfazer',
  dismiss: 'Dispensar',
  remove: 'Remover',
  changeSnoozeDuration: 'Alterar duração',
  stopSnooze: 'Parar a soneca',
  enableAlarm: 'Ativar alarme',
  disableAlarm: 'Desativar alarme',
  acceptAlarm: 'Aceitar alarme',
  rejectAlarm: 'Recusar alarme',
  alarmCurrentlyRejected: 'Este alarme está recusado no momento',

  viewAlarmHistory: 'Ver histórico do alarme',
  alarmFeedbackHeader:
    'Você enviará parte das informações deste alarme para a análise do problema. Dados pessoais, como nome do alarme, notas ou participantes, não serão compartilhados.',

  calendar: 'Calendário',
  durationOfEvent: 'Duração do evento',
  noCalendarsFound: 'Nenhum calendário encontrado no dispositivo.',
  alarmSavedToCalendar: 'O alarme foi salvo no calendário.',
};
