import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'OK',
  cancel: 'Annullamento',
  delete: 'Elimina',
  select: 'Seleziona',
  name: 'Nome',
  save: 'Salva',
  next: 'Avanti',
  changesAreLost: 'Ci sono modifiche non salvate.\n\nVuoi salvarle prima di uscire?',
  edit: 'Modifica',
  update: 'Aggiorna',
  continue: 'Continua',
  notNow: 'Non ora',
  goBack: 'Torna indietro',
  register: 'Registrati',
  resend: 'Invia di nuovo',
  invited: 'Invito inviato',
  warning: 'Attenzione',
  alreadyDone: 'Fatto',
  changeRefused: 'La modifica a "{{name}}" non è stata accettata e gli altri non la vedono. Controllarla e riprovare.',

  // Times and durations
  chooseHours: 'Scegliere le ore',
  chooseMins: 'Scegliere i minuti',
  changeHours: 'Cambia le ore',
  chooseSnoozeInterval: 'Ricordamelo di nuovo tra',
  chooseDifferentDuration: "Scegli un'altra durata",

  noActionItems: 'Niente da fare.',
  entityAlarm: "l'allarme",
  entityGroup: 'il gruppo',
  entityContact: 'il contatto',

  // Permissions
  openSettings: 'Apri impostazioni',
  enableNotification: 'Abilitazione',
  quorelRequiresAccessToAudioFilesPermission:
    'Alcuni allarmi usano come suoneria la musica del telefono. Dare il permesso di accedere ai file audio del dispositivo per far suonare quegli allarmi con la suoneria scelta.',
  quorelRequiresAccessToContactsPermission:
    'Quorel chiede il permesso di accedere ai tuoi contatti. Queste informazioni vengono inviate ai suoi server per trovare i tuoi contatti che usano Quorel. Potrai aggiungerli come partecipanti ai tuoi allarmi.',
  autoDetectVerificationCode:
    'Per semplificare la registrazione, Quorel può rilevare automaticamente il codice di verifica se gli si consente di vedere gli SMS.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    "I partecipanti fanno da riserva per questo allarme. Ricevono un promemoria se non rispondi.\n\nPer usare questa e molte altre funzioni dell'app, registrarsi con il numero di telefono.",
  phoneNumberRequiredGroupAlarmHeaderText:
    "Con un allarme di gruppo si può impostare un promemoria per più persone.\n\nPer usare questa e molte altre funzioni dell'app, registrarsi con il numero di telefono.",
  phoneNumberRequiredBuddyAlarmHeaderText:
    "Con un allarme compagno si possono impostare allarmi per amici e familiari, per ricordare loro le cose da fare.\n\nPer usare questa e molte altre funzioni dell'app, registrarsi con il numero di telefono.",
};
