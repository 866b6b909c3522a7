import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'OK',
  cancel: 'Abbrechen',
  delete: 'Löschen',
  select: 'Auswählen',
  name: 'Name',
  save: 'Speichern',
  next: 'Weiter',
  changesAreLost: 'Sie haben ungespeicherte Änderungen.\n\nMöchten Sie sie speichern, bevor Sie die Seite verlassen?',
  edit: 'Bearbeiten',
  update: 'Update',
  continue: 'Weiter',
  notNow: 'Nicht jetzt',
  goBack: 'Zurück',
  register: 'Registrieren',
  resend: 'Erneut senden',
  invited: 'Eingeladen',
  warning: 'Warnung',
  alreadyDone: 'Erledigt',
  changeRefused:
    'Ihre Änderung an "{{name}}" wurde nicht angenommen, und andere sehen sie nicht. Bitte prüfen Sie sie und versuchen Sie es erneut.',

  // Times and durations
  chooseHours: 'Stunden wählen',
  chooseMins: 'Minuten wählen',
  changeHours: 'Stunden ändern',
  chooseSnoozeInterval: 'Erinnern Sie mich wieder in',
  chooseDifferentDuration: 'Andere Dauer wählen',

  noActionItems: 'Nichts zu erledigen.',
  entityAlarm: 'Alarm',
  entityGroup: 'Gruppe',
  entityContact: 'Kontakt',

  // Permissions
  openSettings: 'Einstellungen öffnen',
  enableNotification: 'Aktivieren',
  quorelRequiresAccessToAudioFilesPermission:
    'Einige Alarme verwenden Musik von Ihrem Telefon als Klingelton. Bitte erlauben Sie den Zugriff auf die Audiodateien Ihres Geräts, damit diese Alarme mit dem gewählten Klingelton klingeln.',
  quorelRequiresAccessToContactsPermission:
    'Quorel bittet um Zugriff auf Ihre Kontakte. Diese Informationen werden an die Server gesendet, um zu erkennen, welche Ihrer Kontakte Quorel verwenden. Diese Personen können Sie als Teilnehmer zu Ihren Alarmen hinzufügen.',
  autoDetectVerificationCode:
    'Um die Registrierung zu vereinfachen, kann Quorel den Bestätigungscode automatisch erkennen, wenn Sie erlauben, dass Quorel SMS-Nachrichten liest.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    'Teilnehmer springen bei diesem Alarm ein. Sie werden erinnert, wenn Sie den Alarm verpassen.\n\nUm diese und viele andere praktische Funktionen zu nutzen, registrieren Sie sich bitte mit Ihrer Telefonnummer.',
  phoneNumberRequiredGroupAlarmHeaderText:
    'Mit einem Gruppenalarm setzen Sie eine Erinnerung für mehrere Personen.\n\nUm diese und viele andere praktische Funktionen zu nutzen, registrieren Sie sich bitte mit Ihrer Telefonnummer.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    'Mit einem Alarm für Freunde erinnern Sie Freunde und Familie an Dinge, die sie tun müssen.\n\nUm diese und viele andere praktische Funktionen zu nutzen, registrieren Sie sich bitte mit Ihrer Telefonnummer.',
};
