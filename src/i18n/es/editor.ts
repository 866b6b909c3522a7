import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Recordatorio personal',
  defaultGroupAlarmName: 'Evento de grupo',
  defaultRecipientAlarmName: 'Alarma para amigos',

  // Choosing what kind of alarm to make
  myself: 'Para mí',
  group: 'Grupo',
  someoneElse: 'Otra persona',
  whatsThis: '¿Qué es esto?',
  recipientAlarmDescription:
    'Usa una alarma para amigos para poner una alarma a otra persona, tu "amigo". Si a tu amigo se le pasa, recibes un aviso para que se lo recuerdes, y también te notificamos cuando la marca como Hecho. La alarma se crea en tu huso horario.',

  // Fields of the form
  timezone: 'Huso horario',
  deviceTimezone: 'Huso horario del dispositivo',
  alarmCategory: 'Categoría de alarma',
  backups: 'Respaldo',
  remindMeAfter: 'Recordármelo',
  preReminderGroupHelperText:
    'Este recordatorio previo es solo para ti. Los demás participantes pueden poner el suyo cuando reciban la alarma.',
  speakAlarmTitle: 'Leer el título en voz alta',
  initializingTts: 'Preparando la lectura en voz alta',
  specifyTimezoneForAlarmMessage:
    'Elige un huso horario si la alarma debe llamar siempre según la hora de un lugar, estés donde estés. Si no, llama según el huso horario de tu dispositivo.',
  noAlertRecipientIntervalDescription: 'No recibirás ningún aviso.',

  // Repetition
  moreOptions: 'Más opciones...',
  everySunday: 'Todos los Domingos',
  everyMonday: 'Todos los Lunes',
  everyTuesday: 'Todos los Martes',
  everyWednesday: 'Todos los Miércoles',
  everyThursday: 'Todos los Jueves',
  everyFriday: 'Todos los Viernes',
  everySaturday: 'Todos los Sábados',

  // End of a repetition
  chooseAlarmEndDate: 'Elegir fecha de fin de alarma',
  noEndDate: 'Sin fecha de fin',
  next7Days: '7 días desde hoy',
  next30Days: '30 días desde hoy',
  next12Months: '12 meses desde hoy',
  next10Years: '10 años desde hoy',
  chooseDate: 'Elegir una fecha...',

  alarmRepetitionAdjustedBasedOnNewDate: 'La repetición de la alarma se ha ajustado a la nueva fecha.',
  alarmRingMessageForSpecificYear: 'Esta alarma solo llamará en años bisiestos. ¿Quieres continuar?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: 'Con esta fecha de fin, la alarma no llamaría nunca.',
  selectAtLeastOneParticipantForGroupAlarm: 'Añade al menos un participante a la alarma',
  selectRecipientForRecipientAlarm: 'Elige un destinatario para la alarma',

  // Quick reminder
  remindMeIn: 'Recordármelo en',
  quickReminderTitle: 'Título (opcional)',

  // Instant alarm
  send: 'Enviar',
  activeParticipants: 'Participantes activos',

  // Notes and photo
  editNotes: 'Editar notas',
  enterNotesForAlarm: 'Escribe notas para la alarma',
  notesTooLong: 'Estas notas son demasiado largas para guardarlas. Acórtalas aproximadamente un {{percent}}%.',
  hideKeyboard: 'Mostrar u ocultar el teclado',
  bold: 'Negrita',
  italic: 'Cursiva',
  underline: 'Subrayado',
  bulletList: 'Lista con viñetas',
  numberedList: 'Lista numerada',
  alarmPhotoFeatureTitle: 'Foto de la alarma',
  alarmPhotoFeatureDescription:
    'Con esta función puedes añadir una foto a la alarma para reconocer de un vistazo un medicamento, las instrucciones de una tarea, un objeto, etc. La foto se muestra cuando la alarma llama.',

  // After the save
  quorelUserTip: '¿Lo sabías?',
};
