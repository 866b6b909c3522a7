import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'No hay próximas alarmas',
  showMore: 'Mostrar más',
  retrievingAlarmsFromServer: 'Recuperando las alarmas del servidor...',
  tapToGetStarted: 'Pulsa "+" para empezar.',
  quickAlarm: 'Recordatorio rápido',

  noParticipants: 'Sin participantes',
  noAlertForBuddyAlarm: 'Has elegido que esta alarma no te avise.',
  responsePending: '¿Su respuesta?',
  confirmAcceptAlarm: '¿Aceptar alarma?',
  noAlarmDateSetForAlarm: 'Esta alarma no tiene fecha de fin.',
  change: 'Cambiar',

  firstTimeManagementQuote: '"El tiempo perdido no se vuelve a encontrar nunca".',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Tú puedes retrasarte, pero el tiempo no lo hará".',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Mejor tres horas demasiado pronto que un minuto demasiado tarde".',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"No es que tengamos poco tiempo para vivir, sino que perdemos mucho".',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"El tiempo es lo más valioso que una persona puede gastar".',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"No actúes como si fueras a vivir diez mil años".',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Ocultar alarmas horarias',
  noAlarmsForThisDay: 'No hay alarmas para este día',
  selectADate: 'Por favor, elija una fecha para ver las alarmas',
};
