import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'OK',
  cancel: 'Cancelar',
  delete: 'Borrar',
  select: 'Elegir',
  name: 'Nombre',
  save: 'Guardar',
  next: 'Siguiente',
  changesAreLost: 'Tienes cambios sin guardar.\n\n¿Quieres guardarlos antes de salir?',
  edit: 'Editar',
  update: 'Actualizar',
  continue: 'Continuar',
  notNow: 'Ahora no',
  goBack: 'Volver',
  register: 'Registrarse',
  resend: 'Reenviar',
  invited: 'Con invitación',
  warning: 'Atención',
  alreadyDone: 'Hecho',
  changeRefused: 'Tu cambio en "{{name}}" no se ha aceptado y los demás no lo ven. Revísalo e inténtalo de nuevo.',

  // Times and durations
  chooseHours: 'Elige las horas',
  chooseMins: 'Elige los minutos',
  changeHours: 'Cambiar las horas',
  chooseSnoozeInterval: 'Volver a recordármelo en',
  chooseDifferentDuration: 'Elegir otra duración',

  noActionItems: 'No hay nada pendiente.',
  entityAlarm: 'la alarma',
  entityGroup: 'el grupo',
  entityContact: 'el contacto',

  // Permissions
  openSettings: 'Abrir ajustes',
  enableNotification: 'Activar',
  quorelRequiresAccessToAudioFilesPermission:
    'Algunas alarmas usan música del teléfono como tono de llamada. Da permiso para acceder a los archivos de audio del dispositivo y así las alarmas llamarán con el tono elegido.',
  quorelRequiresAccessToContactsPermission:
    'Quorel pide permiso para acceder a tus contactos. Esta información se envía a sus servidores para saber qué contactos tuyos usan Quorel. Podrás añadirlos como participantes a tus alarmas.',
  autoDetectVerificationCode:
    'Para facilitar el registro, Quorel puede detectar el código de verificación automáticamente si le permites ver los SMS.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    'Los participantes te respaldan en esta alarma. Reciben un aviso si a ti se te pasa.\n\nPara usar esta y muchas otras funciones de la app, regístrate con tu número de teléfono.',
  phoneNumberRequiredGroupAlarmHeaderText:
    'Con una alarma de grupo puedes poner un recordatorio a varias personas.\n\nPara usar esta y muchas otras funciones de la app, regístrate con tu número de teléfono.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    'Con una alarma para amigos puedes recordar a tus amigos y a tu familia lo que tienen que hacer.\n\nPara usar esta y muchas otras funciones de la app, regístrate con tu número de teléfono.',
};
