import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: 'Nueva alarma',
  editAlarm: 'Editar alarma',
  newPersonalAlarm: 'Nueva alarma personal',
  editPersonalAlarm: 'Editar alarma personal',
  newGroupAlarm: 'Nueva alarma de grupo',
  editGroupAlarm: 'Editar alarma de grupo',
  newRecipientAlarm: 'Nueva alarma para amigos',
  editRecipientAlarm: 'Editar alarma para amigos',

  // What can be done with an alarm from a list
  markAlarmDone: 'Marcar alarma como Hecho',
  skipAlarm: 'Saltar alarma',
  confirmGroupAlarm: 'Confirmar participación',
  declineGroupAlarm: 'Rechazar participación',
  snoozeAlarm: 'Posponer alarma',
  duplicateAlarm: 'Duplicar alarma',
  deleteAlarmQuickAction: 'Borrar alarma',
  addPreReminder: 'Añadir recordatorio previo',
  changeAlarmCategory: 'Cambiar categoría de alarma',
  shareAlarm: 'Compartir alarma',
  deleteAlarm: '¿Borrar alarma?',
  sharedAlarm: 'Editar alarma compartida',
  confirmRejectAlarm: '¿Rechazar alarma?',
  confirmDisableAlarm: '¿Desactivar alarma?',
  confirmDisableGroupAlarm:
    'Si desactivas la alarma de grupo, se desactivará también para los demás participantes. ¿Continuar?',

  // Too many alarms
  alarmLimitReached: 'Límite de alarmas alcanzado',
  deletePastAlarms: 'Borrar alarmas inactivas',
  deleteInactiveAlarms: 'Borrar alarmas inactivas',
  deletePastAlarmsTitle: 'Borrar alarmas inactivas con más de',
  aWeek: 'Una semana',
  aMonth: 'Un mes',
  allInactiveAlarms: 'Todas las alarmas inactivas',

  // The summary of the alarm list
  nextFiveAlarms: 'Próximas 5 alarmas',
  missed: 'Perdidas',
  categories: 'Categorías',
  newAlarmCategoryTitle: 'Nueva categoría',

  // Some of the alarms
  viewingAlarmsDueToday: 'Viendo las alarmas de hoy',
  noAlarmsDueToday: 'No hay alarmas para hoy',
  viewingAlarmsDueTomorrow: 'Viendo las alarmas de mañana',
  noAlarmsDueTomorrow: 'No hay alarmas para mañana',
  viewingAllAlarms: 'Viendo todas las alarmas',
  viewingExpiredAlarms: 'Viendo las alarmas vencidas',
  noExpiredAlarms: 'No hay alarmas vencidas',
  viewingAlertIncidents: 'Viendo los incidentes',
  noAlertIncidents: 'No hay incidentes',
  viewingRecentlyDeletedAlarms: 'Viendo las alarmas borradas recientemente',
  noRecentlyDeletedAlarms: 'No hay alarmas borradas recientemente',
  markAlarmsAsComplete: 'Marcar alarmas como completadas',
  markAlarmsAsCompleteExplanation:
    'Las alarmas de una sola vez se marcarán como completadas y aparecerán en la sección "Inactivas".\n\nLas alarmas que se repiten se marcarán como completadas y pasarán a la siguiente repetición.',
  markedAlarmsAsComplete: {
    one: '1 alarma marcada como completada.',
    other: '{{count}} alarmas marcadas como completadas.',
  },

  // What can be done with a category
  editAlarmCategory: 'Editar categoría',
  deleteAlarmCategory: 'Borrar categoría',
  editAlarmCategoryColor: 'Editar color',
  hideCategory: 'Ocultar categoría',
  unhideCategory: 'Mostrar categoría',
  enableAllAlarms: 'Activar todas las alarmas',
  disableAllAlarms: 'Desactivar todas las alarmas',
  deleteAllAlarms: 'Borrar todas las alarmas',
  deleteCategoryAlertTitle: '¿Borrar categoría?',
  hideCategoryAlertTitle: '¿Ocultar categoría?',
  enableAllAlarmsInCategory: '¿Activar todas las alarmas de esta categoría?',
  disableAllAlarmsInCategory: '¿Desactivar todas las alarmas de esta categoría?',

  // Durations
  enterDuration: 'Duración',
  chooseDuration: 'Pulsa una duración. Puedes pulsar varias veces.',
  resetDuration: 'Restablecer',
  preReminder: 'Recordatorio previo',
  helperTextForPreReminder: 'Pulsa el botón de restablecer de arriba para quitar el recordatorio previo.',
  specifySnoozeDuration: 'Indica cuánto tiempo posponer',
  specifySnoozeUnit: 'Indica la unidad de tiempo',
  snoozeUnit: 'Unidad',
  snoozeUnitMinutes: 'Minutos',
  snoozeUnitHours: 'Horas',
  snoozeUnitDays: 'Días',
  selectMinutes: 'Elige los minutos',
  selectHours: 'Elige las horas',
  selectDays: 'Elige los días',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Se ha añadido una alarma para {{alarmName}}: {{dateString}}',
  addedTimerFromVoiceCommand: 'Se ha añadido un temporizador de {{duration}}',
  ageOutInactiveAlarmsMessage:
    'Tienes {{count}} alarmas que llevan más de 60 días inactivas. Muchas alarmas inactivas pueden hacer más lenta la app.\n\n¿Quieres borrar estas alarmas?',
  alarmByCategories: 'Alarmas: {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 alarma pertenece a esta categoría. ¿Quieres borrarla?\n\nLas alarmas en las que solo participas no se borran.',
    other:
      '{{count}} alarmas pertenecen a esta categoría. ¿Quieres borrarlas?\n\nLas alarmas en las que solo participas no se borran.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} perdida',
    other: '{{alarmsSummary}}, {{count}} perdidas',
  },
  alarmCategoryWithSameNameExists: 'Ya existe una categoría con este nombre. Elige otro.',
  alarmCurrentlyDisabled: 'Esta alarma está desactivada',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'La fecha de fin debe ser posterior a la fecha de inicio de la alarma.',
  restoreDeletedAlarms: 'Restaurar alarmas borradas',
  deleteAlarmAlert:
    'Encontrarás las alarmas borradas en "Ver alarmas borradas recientemente", en el menú de la lista de alarmas. Se guardan durante 30 días.',
  adjustingAlarmsAfterTimezoneChange:
    'Hemos detectado que has cambiado de huso horario. Estamos ajustando tus alarmas.',
  alarmDoesntExist: 'La alarma no existe.',
  alarmDoesntHaveNextDate: 'La alarma no tiene una próxima fecha válida.',
  alarmDurationAndroid: 'La alarma llamará dentro de {{durationString}}.',
  alarmDurationIos: 'La alarma llamará dentro de {{durationString}}.',
  othersNotToldYet: 'Los demás no se enterarán hasta que vuelva a haber conexión.',
  alarmEndDateSetOnAlarm: 'La fecha de fin de la alarma es el {{endDateString}}.',
  alarmExistsWithDeepLinkMessage: 'Ya hay en tu teléfono una alarma creada con este enlace.',
  alarmExistsWithDeepLinkTitle: 'Alarma duplicada',
  alarmLinkRelativeToTimezone: 'Crear la alarma en el huso horario de quien la recibe',
  alarmNotFound: 'Alarma no encontrada',
  alarmNotFoundMessage:
    'Puede que esta alarma se haya borrado hace poco. Pulsa "Quitar" para no recibir más notificaciones de ella.',
  alarmOverAllowedLimit: {
    zero: '\nHas alcanzado tu límite de {{limit}} alarmas.\n\nBorra o reutiliza una de las que tienes.',
    one: 'Has alcanzado tu límite de {{limit}} alarmas.\n\nTienes 1 alarma inactiva que puedes borrar o reutilizar.',
    other:
      'Has alcanzado tu límite de {{limit}} alarmas.\n\nTienes {{count}} alarmas inactivas que puedes borrar o reutilizar.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Recordatorio de {{durationString}}',
  alarmSubscribers: 'Seguidores de la alarma',
  allAlarmsAlreadyDisabled: 'Todas las alarmas de esta categoría ya están desactivadas.',
  allAlarmsAlreadyEnabled: 'Todas las alarmas de esta categoría ya están activadas.',
  alreadySharedAlarmDescription: {
    zero: 'Nadie sigue esta alarma.\n\nPuedes seguir compartiéndola con más gente mediante un enlace. Quien pulse el enlace tendrá una copia de esta alarma en su teléfono.',
    one: '{{count}} persona sigue esta alarma.\n\nPuedes seguir compartiéndola con más gente mediante un enlace. Quien pulse el enlace tendrá una copia de esta alarma en su teléfono.',
    other:
      '{{count}} personas siguen esta alarma.\n\nPuedes seguir compartiéndola con más gente mediante un enlace. Quien pulse el enlace tendrá una copia de esta alarma en su teléfono.',
  },
  cannotDuplicateAlarm: 'No se puede duplicar la alarma',
  cannotMapRepeatTypeInTheDeviceCalendar:
    'No se puede "Exportar al calendario" porque el calendario no admite el ajuste "Repetir" de tu alarma.',
  cantDeletePastAlarmsInBulk: 'No se pueden borrar todas las alarmas inactivas a la vez',
  cantExportToCalendar: 'No se puede exportar al calendario',
  cantRestoreAlarm: 'No se puede restaurar la alarma',
  cantRestoreInstantAlarmMessage:
    'Las alarmas instantáneas no se pueden restaurar. Si lo necesitas, puedes ver el chat y el resto de la información de esta alarma. Se eliminará definitivamente 30 días después de haberse borrado.',
  cantSaveAlarm: 'No se puede guardar la alarma',
  checklistTasks: '{{name}}',
  confirmDeleteTask: '¿Borrar {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'Te recordaremos "{{alarmName}}" a las {{alarmTime}} el {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: '¡Todo listo!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Te recordaremos "{{alarmName}}". {{repetitionString}}',
    one: 'Te recordaremos "{{alarmName}}". {{repetitionString}} a las {{alarmTime}} desde el {{alarmDate}}',
  },
  creatingLink: 'Creando el enlace.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: 'No se ha creado la alarma. Puede que el enlace sea antiguo o no sea válido.',
  deepLinkNoLongerValidTitle: '¡Uy!',
  defaultInstantAlarmTitleForContact: 'Aviso de {{creatorName}}',
  defaultInstantAlarmTitleForGroup: '{{groupName}}: aviso de {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: '1 alarma pertenece a esta categoría. Si la borras, esa alarma se quedará sin categoría.',
    other: '{{count}} alarmas pertenecen a esta categoría. Si la borras, esas alarmas se quedarán sin categoría.',
  },
  deleteSubscribedAlarm: 'Sí, borrar',
  deletedOnDate: 'Borrada el {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 alarmas)',
    one: '{{option}} (1 alarma)',
    other: '{{option}} ({{count}} alarmas)',
  },
  disabledAlarm: 'Alarma {{name}} desactivada',
  disabledAlarmsCount: { one: '1 alarma desactivada.', other: '{{count}} alarmas desactivadas.' },
  editAlarmCategoryColorTitle: 'Editar color de {{name}}',
  editingPublishedAlarm: {
    one: 'Estás editando una alarma que compartiste con un enlace. {{count}} persona sigue esta alarma.\n\nSi cambias algo, recibirá un aviso.',
    other:
      'Estás editando una alarma que compartiste con un enlace. {{count}} personas siguen esta alarma.\n\nSi cambias algo, recibirán un aviso.',
  },
  editingSubscribedAlarm: 'Sigues esta alarma de {{creatorName}}. Si la editas, dejarás de recibir sus cambios.',
  enabledAlarmsCount: { one: '1 alarma activada.', other: '{{count}} alarmas activadas.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 alarma activada. Las que ya no van a llamar más siguen desactivadas.',
    other: '{{count}} alarmas activadas. Las que ya no van a llamar más siguen desactivadas.',
  },
  eventExportedFromQuorel: '"Exportado de Quorel el {{dateString}} a las {{timeString}}".',
  eventWillEndAt: 'Hora de fin del evento: {{timeString}}',
  groupAlarmDescription:
    'Usa una alarma de grupo para actividades en común, como excursiones, fiestas o cualquier otro evento. La alarma llama a la misma hora a todos los participantes, y cada uno puede confirmar su participación.',
  groupAlarmsFeatureDescription:
    'Usa una alarma de grupo para actividades en común, como excursiones, fiestas o cualquier otro evento. La alarma llama a la misma hora a todos los participantes, y cada uno puede confirmar su participación.',
  groupAlarmWillRingAtSameTime: 'A las {{timeString}} se avisará a todos los participantes.',
  hideCategoryAlertMessage: {
    zero: 'No podrás usar esta categoría en el futuro.',
    one: '1 alarma pertenece a esta categoría. Si la ocultas, esa alarma se quedará sin categoría.\n  \nNo podrás usar esta categoría en el futuro.',
    other:
      '{{count}} alarmas pertenecen a esta categoría. Si la ocultas, esas alarmas se quedarán sin categoría.\n  \nNo podrás usar esta categoría en el futuro.',
  },
  ignoreSubscribedAlarm: 'No, ignorar',
  joinedGroupAlarmFromDeepLinkMessage: 'Te recordaremos "{{alarmName}}" a las {{alarmTime}} el {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Te recordaremos "{{alarmName}}". {{repetitionString}}',
    one: 'Te recordaremos "{{alarmName}}". {{repetitionString}} a las {{alarmTime}} desde el {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Pulsa este enlace para unirte a este evento de grupo: {{dateString}}',
  nMorePastAlarms: { one: '1 alarma inactiva más', other: '{{count}} alarmas inactivas más' },
  noNotificationsScheduledAlarmInPast: 'La hora de la alarma ya ha pasado. No hay notificaciones programadas.',
  nParticipants: { one: '1 participante más', other: '{{count}} participantes más' },
  nPeopleFollowingAlarm: {
    zero: 'Nadie sigue esta alarma.',
    one: '{{count}} persona sigue esta alarma.',
    other: '{{count}} personas siguen esta alarma.',
  },
  numAlarms: { zero: 'Sin alarmas', one: '{{count}} alarma', other: '{{count}} alarmas' },
  numTasks: { zero: 'Sin tareas', one: '1 tarea', other: '{{count}} tareas' },
  numTasksWithCompleted: {
    one: '1 tarea, {{completed}} completada',
    other: '{{count}} tareas, {{completed}} completadas',
  },
  otherSubscribersCount: {
    one: '1 seguidor más que no está en tus contactos',
    other: '{{count}} seguidores más que no están en tus contactos',
  },
  personalAlarmDescription:
    'Use una alarma personal para despertarse, tomar la medicación o cualquier otra tarea propia. Si quieres, puedes añadir participantes: si se te pasa la alarma, reciben un aviso para que te lo recuerden. También se les notifica cuando marcas la alarma como Hecho.',
  personalAlarmsFeatureDescription:
    'Usa una alarma personal para despertarte, tomar la medicación o cualquier otra tarea tuya. Si quieres, puedes añadir participantes: si se te pasa la alarma, reciben un aviso para que te lo recuerden. También se les notifica cuando marcas la alarma como Hecho.',
  preReminderShortAlert: 'Recordatorio previo: {{duration}}',
  preReminderTitle: '{{alarmName}} a las {{date}}',
  preReminderWillRingAt: 'A las {{timeString}} llamará \nel recordatorio previo de esta alarma.',
  quickAlarmName: {
    zero: 'Recordatorio de {{minutes}} min',
    one: 'Recordatorio de {{hours}} h',
    other: 'Recordatorio de {{hours}} h {{minutes}} min',
  },
  quickAlarmWillRingAt: 'La alarma llamará a {{timeString}}.',
  recentlyDeletedAlarmFooterText: 'Esta alarma se borró el {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: '{{alarmCreatorName}} te ha añadido como destinatario a la alarma {{alarmName}}. Recibirás el aviso a las {{alarmTimeString}} {{alarmDateString}}',
    one: '{{alarmCreatorName}} te ha añadido como participante a la alarma {{alarmName}}. Recibirás el aviso a las {{alarmTimeString}} {{alarmDateString}}',
  },
  respondToRepeatingAlarm: {
    zero: '{{alarmCreatorName}} te ha añadido como destinatario a la alarma {{alarmName}}. Recibirás el aviso a las {{alarmTimeString}} {{alarmRepetitionString}} desde {{alarmDateString}}',
    one: '{{alarmCreatorName}} te ha añadido como participante a la alarma {{alarmName}}. Recibirás el aviso a las {{alarmTimeString}} {{alarmRepetitionString}} desde {{alarmDateString}}',
  },
  restoreAlarm: 'Restaurar alarma',
  restoreAlarmConfirmation: '¿Restaurar alarma?',
  selectCascadingInterval:
    'Si no marcas la alarma como Hecho, el primer participante recibirá un aviso {{firstParticipantDurationString}} después de la hora de la alarma; el segundo, {{secondParticipantDurationString}} después, y así sucesivamente.',
  selectRecipientAlarmInterval: {
    zero: 'Recibirás el aviso a la misma hora que el destinatario',
    one: 'Recibirás un aviso {{durationString}} después de la hora de la alarma si el destinatario no la marca como "Hecho"',
    other:
      'Recibirás un aviso {{durationString}} después de la hora de la alarma si el destinatario no la marca como "Hecho"',
  },
  shareAlarmDescription:
    'Puedes compartir esta alarma con otras personas mediante un enlace. Quien pulse el enlace tendrá una copia de esta alarma en su teléfono y empezará a seguirla.',
  shareLink: 'Compartir enlace',
  shareParentAlarmDescription:
    'Sigues esta alarma de {{creatorName}}.\n\nTú también puedes compartirla con otras personas mediante un enlace. Quien pulse el enlace tendrá una copia de esta alarma en su teléfono y también podrá seguirla.',
  sharePersonalAlarmDeepLinkDescription: 'Pulsa este enlace para crear una alarma para este evento: {{dateString}}',
  specifyTimeInFutureForAlarm: 'La hora de la alarma no puede estar en el pasado.',
  specifyTimeInFutureForPreReminder: 'La hora del recordatorio previo ya ha pasado.',
  subscribedAlarmDeleted: '{{alarmCreatorName}} ha borrado {{alarmName}}. ¿Quieres borrar tu alarma?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} ha borrado su alarma.\n¿Borrar la tuya?',
  subscribedAlarmEdited: '{{alarmCreatorName}} ha actualizado {{alarmName}}. ¿Quieres actualizar tu alarma?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} ha cambiado su alarma.\n¿Actualizar la tuya?',
  unableToCreateLink: 'No se puede crear el enlace. {{error}}',
  unableToDeleteAlarm: 'No se puede borrar la alarma en este momento. Inténtalo de nuevo en unos instantes.',
  unableToExportEventToCalendar:
    'No se puede exportar el evento al calendario. Comprueba que has dado permiso para acceder al calendario del dispositivo. Si el problema continúa, escríbenos desde "Ajustes > Comentarios".',
  unableToShowQuickActions:
    'No se pueden mostrar las acciones rápidas en este momento. Inténtalo de nuevo en unos instantes.',
  updateSubscribedAlarm: 'Sí, actualizar',
  viewAlarm: 'Ver alarma',
  youHaveSubscribedToThisAlarm: 'Sigues esta alarma de {{creatorName}}.',
};
