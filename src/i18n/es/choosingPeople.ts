import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'Invitar desde la agenda',
  addManualContact: 'Invitar a mano',
  giveAccess: 'Permitir acceso',
  inviteFriendsToInstallQuorel:
    'Los contactos son las personas que puedes añadir como participantes a tus alarmas. Puedes invitarlas:\n\n1. Desde tu agenda\n\n2. Indicando a mano su nombre y su número.\n\nCuando se registren, pulsa Refrescar arriba a la izquierda para volver a cargar los contactos de Quorel.',
  noContactsWithAppInstalled: 'Ninguno de tus contactos usa Quorel.',
  noGroupsCreated: 'No has creado ningún grupo.',
  selectMembers: 'Elegir miembros',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm: 'Elige un grupo o a varias personas que te respalden en tu alarma personal.',
  selectParticipantsForGroupAlarm: 'Elige un grupo o a varias personas para tu actividad de grupo.',
  selectedGroupUnselected:
    'Como participantes puedes elegir un grupo o varios contactos, no ambas cosas. El grupo que habías elegido dejará de estar seleccionado. ¿Continuar?',
  selectedContactsUnselected:
    'Como participantes puedes elegir un grupo o varios contactos, no ambas cosas. Los contactos que habías elegido dejarán de estar seleccionados. ¿Continuar?',
  removeFromSelection: 'Quitar a {{name}}',
  noMembers: 'Sin miembros',

  // Their order
  reorderParticipantsScreenDescription: 'Se avisará a los participantes en el orden que se muestra.',
  changeGroupMemberConfigTextForCascadingAlarm: 'Se avisará a los participantes activos en el orden que se muestra.',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Solo se avisará a los participantes activos.',
  useAsDefaultGroupConfiguration: 'Aplicar a futuras alarmas',
  active: 'Activas',
  moveUp: 'Subir a {{name}}',
  moveDown: 'Bajar a {{name}}',

  // A new contact
  newContactInfo:
    'Indica el nombre y el número de teléfono del contacto.\n\nSolo se pueden añadir como contactos usuarios registrados en Quorel. A los demás se les invita con un mensaje de texto. También puedes invitar a gente compartiendo Quorel desde la pestaña Ajustes.',
  contactName: 'Nombre del contacto',
  enterNameForContact: 'Escribe el nombre del contacto',
  pickCountryForContact: 'País del contacto',
  contactMobileNumber: 'Teléfono del contacto',
  enterMobileNumberForContact: 'Escribe el número de teléfono del contacto',
  addingContact: 'Añadiendo contacto',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Escribe un nombre y, si quieres, sube una foto del grupo',
  enterNameForGroup: 'Escribe un nombre para el grupo',
  members: 'Miembros',
  addAtLeastOneMemberToGroup: 'Añade al menos un miembro al grupo',
  addingGroup: 'Añadiendo grupo.',
  noLongerYourContact: '{{name}} ya no está en tus contactos de Quorel.',
};
