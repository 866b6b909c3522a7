import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'La petición no es válida o ha dejado de serlo.',
  unexpectedFailure: 'El servidor no ha podido hacerlo. Inténtalo de nuevo más tarde.',
  unknownRelease: 'El servidor no conoce esta versión de la app.',
  nobodySignedIn: 'Nadie ha iniciado sesión.',
  otherUserSignedIn: 'Otro usuario ha iniciado sesión.',
  enoughForToday: 'Es todo por hoy. Inténtalo de nuevo mañana.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'Este número de teléfono no es válido.',
  numberNotProven: 'Hay que confirmar este número con un código.',
  numberTaken: 'Este número ya tiene una cuenta.',
  numberIsOwn: 'Este es tu propio número de teléfono.',
  numberNotReached: 'No se puede contactar con ningún teléfono en este número.',
  accountHasNumber: 'Solo se puede dar un número a una cuenta que no lo tenga.',
  codeUnderway: 'Acabamos de enviar un código a este número.',
  codeWrong: 'El código no es correcto.',
  codeGone: 'Este código ya no es válido. Pide uno nuevo.',
  tooManyCodes: 'Se han pedido demasiados códigos. Inténtalo de nuevo mañana.',

  // People, groups and alarms
  notYourContact: 'No es uno de los contactos que has añadido.',
  noLongerUsesQuorel: '{{name}} ya no usa Quorel.',
  cannotJoinGroup: 'No se puede añadir a {{name}} a este grupo.',
  notInGroup: 'No estás en este grupo.',
  groupIsFull: 'Un grupo puede tener {{count}} miembros como máximo.',
  onlyAdminsRemoveMembers: 'Solo un administrador puede quitar miembros.',
  notInAlarm: 'No participas en esta alarma.',

  mailNotSent: 'No se ha podido enviar el correo.',
};
