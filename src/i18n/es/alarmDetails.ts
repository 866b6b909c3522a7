import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Fecha',
  time: 'Hora',
  timeForBuddy: 'Hora para el amigo',
  timeForYou: 'Recordármelo a las',
  title: 'Título',
  endDate: 'Fecha de fin de alarma',
  cascadingAlarmInterval: 'Tiempo entre avisos a participantes',
  changeParanthesis: '(cambiar)',

  participants: 'Participantes',
  creator: 'Creador',
  recipient: 'Destinatario',
  notAlerted: '(sin aviso)',
  personNotInContacts: 'Esta persona no está en tus contactos de Quorel.',
  chat: 'Chat',

  alarmDone: 'Alarma marcada como Hecho',
  alarmSkipped: 'Alarma saltada',
  markAlarmDoneInAdvance: '¿Marcar la alarma como "Hecho" antes de tiempo?',
  skipAlarmInAdvance: '¿"Saltar" la alarma antes de tiempo?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'Vas a confirmar la alarma de grupo por adelantado. ¿Quieres que te avise igualmente a la hora de la alarma?',
  undo: 'Deshacer',
  dismiss: 'Descartar',
  remove: 'Quitar',
  changeSnoozeDuration: 'Cambiar duración',
  stopSnooze: 'Dejar de posponer',
  enableAlarm: 'Activar alarma',
  disableAlarm: 'Desactivar alarma',
  acceptAlarm: 'Aceptar alarma',
  rejectAlarm: 'Rechazar alarma',
  alarmCurrentlyRejected: 'Has rechazado esta alarma',

  viewAlarmHistory: 'Ver historial de alarmas',
  alarmFeedbackHeader:
    'Vas a enviar parte de la información de esta alarma para investigar el problema. No se compartirán datos personales como el nombre de la alarma, las notas o los participantes.',

  calendar: 'Calendario',
  durationOfEvent: 'Duración del evento',
  noCalendarsFound: 'No se ha encontrado ningún calendario en el dispositivo.',
  alarmSavedToCalendar: 'La alarma se ha guardado en el calendario.',
};
