import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'Quorel no tiene permiso para acceder a los contactos de tu teléfono.\n\nSi permites el acceso, las personas de tu agenda que usan Quorel aparecerán como contactos de Quorel y podrás añadirlas como participantes a tus alarmas. Pulsa "Permitir acceso", elige "Permisos" y activa "Contactos".\n\nTambién puedes añadir contactos a Quorel a mano.',
  accessToContactsPermissionRequiredIos:
    'Quorel no tiene permiso para acceder a los contactos de tu teléfono.\n\nSi permites el acceso, las personas de tu agenda que usan Quorel aparecerán como contactos de Quorel y podrás añadirlas como participantes a tus alarmas. Pulsa "Permitir acceso" y activa "Contactos".\n\nTambién puedes añadir contactos a Quorel a mano.',
  addingMembers: 'Añadiendo miembros.',
  addNewMembersToExistingAlarms:
    'Tienes estas alarmas con este grupo:\n\n{{alarmNames}}\n    \n¿Quieres añadir a los nuevos miembros a estas alarmas?',
  admin: 'Admin',
  alarmsInCommon: 'Alarmas en común',
  alertContact: 'Avisar a {{name}}',
  alertGroup: 'Avisar a {{name}}',
  allowed: 'Con permiso',
  atleastOneMemberShouldBeActive: 'Al menos un participante tiene que estar activo.',
  blockContact: 'Bloquear contacto',
  blockingContact: 'Bloqueando a {{name}}.',
  cantAddContactToAlarmBecauseBlocked:
    'Has bloqueado a {{name}}. Desbloquea el contacto para añadirlo como participante de la alarma.',
  cantAddContactToGroupBecauseBlocked:
    'Has bloqueado a {{name}}. Desbloquea el contacto para añadirlo como miembro del grupo.',
  cantAddNewContact: 'No se puede añadir el contacto',
  cantAddNewGroup: 'No se puede añadir el grupo',
  cantAddPhoneContactPermissionDenied:
    'Quorel no tiene permiso para acceder a los contactos del teléfono. Permite el acceso a los contactos.',
  cantBlockContact: 'No se puede bloquear el contacto',
  cantDeleteContact: 'No se puede borrar el contacto',
  cantEditContact: 'No se puede editar el contacto',
  cantEditContactMobileNumber:
    'El número de teléfono no se puede editar. Si quieres cambiarlo, borra el contacto y vuelve a añadirlo.',
  cantEditGroup: 'No se puede editar el grupo',
  cantLoadEarlierMessages: 'No se pueden cargar los mensajes anteriores',
  cantMoveMemberDown: 'No se puede bajar a {{name}}',
  cantMoveMemberUp: 'No se puede subir a {{name}}',
  cantPostMessageToPastAlarm: 'No se puede escribir en una alarma inactiva',
  cantReloadContacts: 'No se pueden volver a cargar los contactos',
  cantSaveGroup: 'No se puede guardar el grupo',
  cantSelectContact: 'No se puede elegir el contacto',
  cantSendMessage: 'No se puede enviar el mensaje',
  cantUnblockContact: 'No se puede desbloquear el contacto',
  cantUpdateGroupDefaulConfigWhenOffline:
    'Los cambios en la configuración del grupo no se aplicarán a las futuras alarmas porque el dispositivo no tiene conexión.',
  changeGroupMemberStateText: {
    zero: 'Cambia qué miembros pueden avisarte cuando se crea una alarma para el grupo "{{groupName}}".\n\nSolo recibirás avisos de las alarmas que creen los miembros con permiso.',
    one: 'Cambia qué miembros pueden avisar a {{memberName}} cuando se crea una alarma para el grupo "{{groupName}}".\n\n{{memberName}} solo recibirá avisos de las alarmas que creen los miembros con permiso.',
  },
  changeMemberState: 'Cambiar quién puede avisar a {{memberName}}',
  changeYourGroupState: 'Cambia quién puede avisarte',
  checkInvalidCountryCode:
    'El prefijo de país {{countryCode}} no es válido. Si hay más de un prefijo, edita el campo y deja solo el que corresponda.',
  checkInvalidPhoneNumber: 'Parece que el número {{mobileNumber}} no es válido.',
  confirmBlockContact: 'Ya no recibirás alarmas de {{name}}. ¿Continuar?',
  confirmDeleteContactTitle: '¿Quitar a {{name}}?',
  confirmUnblockContact: 'Si desbloqueas a {{name}}, también se restaurarán sus alarmas bloqueadas. ¿Continuar?',
  contactAdded: '¡Genial! Ahora puedes añadir a {{name}} como participante a tus alarmas.',
  contactInvited: 'Se ha enviado un mensaje de texto a {{name}} con una invitación para usar Quorel.',
  contactNotRegistered:
    '{{contactName}} aún no ha instalado Quorel. Podrás añadir a esta persona a tus alarmas cuando instale la app y se registre con su número de teléfono.',
  contactsPendingInvitation: { one: '1 invitación pendiente', other: '{{count}} invitaciones pendientes' },
  createAlarmWithContact: 'Crear una alarma con {{name}}',
  createAlarmWithGroup: 'Crear una alarma con {{name}}',
  createGroup: 'Crear grupo',
  currentlyTypingUsers: {
    one: '{{currentlyTypingUsers}} está escribiendo...',
    other: '{{currentlyTypingUsers}} están escribiendo...',
  },
  groupLeft: 'Has salido del grupo {{groupName}}.',
  groupName: 'Grupo: {{name}}',
  instantAlarmMovedToFabNotice:
    'Para avisar a alguien al instante, pulsa el botón "+" de abajo a la derecha. El icono de arriba desaparecerá en una versión futura.',
  inviteContactMessage:
    'Hola, {{contactName}}: quiero incluirte en mis alarmas y recordatorios con Quorel. Descarga la app en {{downloadLink}}. Regístrate con este número y empecemos a compartir alarmas.',
  lastActive: 'Última actividad: {{timestamp}}',
  lastContactsSyncedAt: 'Última sincronización: {{dateString}}',
  invitedContactJoined: '{{name}} ahora usa Quorel.',
  leaveGroup: 'Salir del grupo',
  leaveGroupAlert:
    'Salir del grupo afectará a estas alarmas:\n\n{{alarmNames}}\n\n¿Quieres salir del grupo de todos modos?',
  leaveGroupConfirm: '¿Quieres salir de este grupo?',
  leavingGroup: 'Saliendo del grupo.',
  loadEarlierMessages: 'Cargar mensajes anteriores',
  memberChangedPhoneNumber:
    '{{memberName}} ha cambiado de número de teléfono. Actualiza tu agenda para poder seguir añadiendo a esta persona a tus alarmas.',
  memberDeletedAccount:
    '{{memberName}} ha borrado su cuenta, lo que puede haber afectado a algunas de tus alarmas y grupos.',
  memberDstChanged: {
    zero: 'Donde está {{memberName}} ha terminado el horario de verano. Las alarmas afectadas se han actualizado.',
    one: 'Donde está {{memberName}} ha empezado el horario de verano. Las alarmas afectadas se han actualizado.',
  },
  memberIsFirstParticpant: '{{name}} ya está en el primer puesto.',
  memberIsLastParticpant: '{{name}} ya está en el último puesto.',
  memberLeftGroup:
    '{{memberName}} ha salido del grupo {{groupName}}, lo que puede haber afectado a algunas de tus alarmas.',
  memberMovedToADifferentTimezone:
    '{{memberName}} ha cambiado de huso horario, lo que puede haber afectado a algunas de tus alarmas.',
  memberRemovedFromGroup:
    '{{memberName}} ya no está en el grupo {{groupName}}, lo que puede haber afectado a algunas de tus alarmas.',
  membersAddedToGroup: {
    one: '{{memberNames}} ahora está en el grupo {{groupName}}.',
    other: '{{memberNames}} ahora están en el grupo {{groupName}}.',
  },
  memberWithEmailAlreadyAdded: 'Ya se ha añadido un miembro con este correo.',
  memberWithPhoneNumberAlreadyAdded: 'Ya se ha añadido un miembro con este número de teléfono.',
  messagesForAlarm: 'Mensajes de {{name}}',
  newAlarmWith: 'Nueva alarma con {{name}}',
  newGroupWith: 'Nuevo grupo con {{name}}',
  noContactsWeb: {
    one: 'No hemos encontrado contactos que usen Quorel. Puede que no tengamos permiso para acceder a tus contactos o que ninguno use Quorel. Puedes sincronizar tus contactos desde la app del móvil.\n\nHay varias formas de añadir a tus alarmas contactos que usen Quorel y sacar partido de la app',
    other: 'Regístrate en la app del móvil para empezar a añadir contactos a tus alarmas.',
  },
  noGroupsWeb: {
    one: 'No has creado ningún grupo.',
    other: 'Regístrate en la app del móvil para empezar a crear grupos y añadirlos a las alarmas.',
  },
  notice: 'Aviso',
  numMembersInGroup: 'Miembros: {{count}}',
  noOtherContactsFound: 'Todos los contactos de tu agenda usan Quorel.',
  otherContacts: { one: '1 contacto más', other: '{{count}} contactos más' },
  participantMovedToPosition: '{{name}} ha pasado a la posición {{count}}.',
  phoneContactsNotSyncedPermissionDenied:
    'Quorel no tiene permiso para acceder a los contactos del teléfono. No se sincronizarán.',
  phoneNumberRequiredGroupListHeaderText:
    'Un grupo reúne contactos de Quorel para que puedas crear alarmas con ellos rápidamente.\n\nRegístrate con tu número de teléfono para encontrar a tus contactos que usan Quorel. Podrás añadirlos a grupos.',
  quorelContacts: { one: '1 contacto de Quorel', other: '{{count}} contactos de Quorel' },
  quorelRequiresAccessToContactsSelectScreen:
    'Quorel no tiene permiso para acceder a los contactos. Permite el acceso si quieres usar esta función.',
  removeGroup: 'Eliminar grupo',
  removeGroupMemberAlert:
    'Quitar a este miembro afectará a estas alarmas:\n\n{{alarmNames}}\n\n¿Quieres quitarlo de todos modos?',
  removeMember: 'Quitar a {{memberName}}',
  removeMemberFromGroup: '¿Quieres quitar a {{name}} de este grupo?',
  removingMember: 'Quitando al miembro.',
  selectedGroupDescription: {
    zero: 'Participantes: {{numActiveMembers}}',
    one: 'Participantes activos: {{numActiveMembers}}, inactivos: {{numInactiveMembers}}',
    other: 'Participantes activos: {{numActiveMembers}}, inactivos: {{numInactiveMembers}}',
  },
  sendMessageNotAllowedForPastAlarms: 'No se pueden enviar mensajes en alarmas inactivas.',
  specifyNameForContact: 'Falta el nombre del contacto',
  specifyNameForGroup: 'Falta el nombre del grupo.',
  specifyValidPhoneNumberForContact: 'Falta un número de teléfono válido',
  typeYourMessage: 'Escribe tu mensaje',
  unableToAddGroup: 'No se puede añadir el grupo. {{error}}',
  unableToAddMembers: 'No se pueden añadir los miembros. {{error}}',
  unableToBlockContact: 'No se puede bloquear el contacto. {{error}}',
  unableToEditGroup: 'No se puede editar el grupo. {{error}}',
  unableToEditGroupName: 'No se puede actualizar la información del grupo. Inténtalo de nuevo más tarde.',
  unableToLeaveGroup: 'No se puede salir del grupo. {{error}}',
  unableToRemoveGroup: 'No se puede eliminar el grupo. {{error}}',
  unableToRemoveMember: 'No se puede quitar al miembro. {{error}}',
  unableToUnblockContact: 'No se puede desbloquear el contacto. {{error}}',
  unableToUploadGroupAvatar: 'No se puede subir la imagen del grupo ahora. Inténtalo de nuevo más tarde',
  unblockContact: 'Desbloquear contacto',
  unblockingContact: 'Desbloqueando a {{name}} y restaurando las alarmas.',
  updatingGroupName: 'Actualizando la información del grupo.',
  viewingAlarmsInCommon: 'Alarmas en común con {{name}}',
  viewingGroupsInCommon: 'Grupos en común con {{contactName}}',
  viewMember: 'Ver a {{memberName}}',
  whyCreateNewGroup:
    'Los grupos reúnen contactos que puedes añadir como participantes a tus alarmas.\n\nNo has creado ningún grupo.',
  youLeftGroup: 'Has salido del grupo {{groupName}}, lo que puede haber afectado a algunas de tus alarmas.',
  youRemovedFromGroup: 'Te han quitado del grupo {{groupName}}, lo que puede haber afectado a algunas de tus alarmas.',
  yourGroups: 'Tus grupos',
};
