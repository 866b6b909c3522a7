import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Erledigt',
  Skip: 'Überspringen',
  Confirm: 'Bestätigen',
  Decline: 'Ablehnen',
  Accept: 'Akzeptieren',
  done: 'Erledigt',
  skipped: 'Übersprungen',
  confirmed: 'bestätigt',
  declined: 'abgelehnt',
  takesPart: 'nimmt teil',

  // How far an alarm has come to somebody
  sent: 'gesendet',
  delivered: 'zugestellt',
  seen: 'gesehen',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} - Es ist Zeit.',
  MyAlarmNotificationShort: 'Es ist Zeit.',
  ParticipantCascadingAlarmNotification: '{{alarmName}} - Es ist Zeit, {{alarmCreatorName}} zu erinnern.',
  ParticipantCascadingAlarmNotificationShort: 'Es ist Zeit, {{alarmCreatorName}} zu erinnern.',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. Es ist Zeit, Ihre Teilnahme zu bestätigen.',
  ParticipantSimultaneousAlarmNotificationShort: 'Es ist Zeit, Ihre Teilnahme zu bestätigen.',
  InstantAlarmNotification: '{{alarmName}}. Ihre sofortige Aufmerksamkeit wird erbeten.',
  InstantAlarmNotificationShort: 'Ihre sofortige Aufmerksamkeit wird erbeten.',
  MyRecipientAlarmNotification: '{{alarmName}} - Es ist Zeit, {{alarmRecipientName}} zu erinnern.',
  MyRecipientAlarmNotificationShort: 'Es ist Zeit, {{alarmRecipientName}} zu erinnern.',
  RecipientAlarmNotification: '{{alarmName}} (von {{alarmCreatorName}}) - Es ist Zeit.',
  RecipientAlarmNotificationShort: 'Es ist Zeit - von {{alarmCreatorName}}.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'Dies ist die letzte Benachrichtigung für diesen Alarm. Halten Sie sie gedrückt und wählen Sie eine Aktion, um den nächsten Termin dieses Alarms zu planen.',
  lastNotificationForOneTimeAlarm: 'Dies ist die letzte Benachrichtigung für diesen Alarm.',
  missedAt: 'Um {{timeString}} verpasst',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Nicht beantwortet',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} hat nicht geantwortet',
  alarmOccurrenceDisabled: 'Für diesen Termin deaktiviert',
  noActionAvailableForAlarmOccurrence: 'Für diesen Termin sind keine Aktionen verfügbar.',
  computingAlarmHistory: 'Übersicht des Alarmverlaufs wird berechnet ...',
  loadMoreHistory: 'Mehr anzeigen',
  dontSeeCompleteHistory: 'Ist der Verlauf nicht vollständig?',
  dontSeeCompleteHistoryExplanation:
    'Der Verlauf eines Alarms beginnt, wenn der Alarm erstellt wird. Wie viel davon auf einmal gezeigt wird, hängt von der Wiederholung ab: 30 Tage bei einem täglichen Alarm.\n\nWenn Sie die Uhrzeit oder die Wiederholung eines Alarms ändern, beginnt sein Verlauf von vorn.',
  deleteAllAlarmHistoryAlertTitle: 'Alarmverlauf löschen',
  deleteAllAlarmHistoryAlertMessage:
    'Tippen Sie auf "Weiter", um den Verlauf dieses Alarms zu löschen. Das kann nicht rückgängig gemacht werden.',

  // Answers of a group
  nConfirmed: '{{count}} bestätigt',
  nDeclined: '{{count}} abgelehnt',
  nPending: '{{count}} ausstehend',
  everyoneConfirmed: 'Alle haben bestätigt',
  everyoneDeclined: 'Alle haben abgelehnt',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Seit diesem Alarm vergangen: {{durationString}}. Er ist als erledigt markiert.',
  skippedPersonalAlarmForCreator: 'Seit diesem Alarm vergangen: {{durationString}}. Sie haben ihn übersprungen.',
  acknowledgedPersonalAlarm: 'Sie haben den Alarm als "Erledigt" markiert. Seitdem vergangen: {{durationString}}.',
  skippedPersonalAlarm: 'Sie haben den Alarm übersprungen. Seitdem vergangen: {{durationString}}.',
  expiredPersonalAlarmForParticipant:
    'Seit diesem Alarm vergangen: {{durationString}}. Bitte erinnern Sie {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant:
    '{{creatorName}} hat den Alarm als "Erledigt" markiert. Seitdem vergangen: {{durationString}}.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Seit diesem Alarm vergangen: {{durationString}}. {{creatorName}} hat ihn als "Erledigt" markiert.',
  expiredGroupAlarm: 'Seit diesem Alarm vergangen: {{durationString}}. Bitte bestätigen Sie Ihre Teilnahme.',
  acknowledgedGroupAlarm: 'Sie haben diesen Alarm {{acknowledgedAsString}}. Seitdem vergangen: {{durationString}}.',
  acknowledgedExpiredGroupAlarm:
    'Seit diesem Alarm vergangen: {{durationString}}. Sie haben ihn {{acknowledgedAsString}}.',
  expiredRecipientAlarm:
    'Seit diesem Alarm vergangen: {{durationString}}. Tippen Sie auf "Erledigt", um ihn abzuschließen und {{creatorName}} zu benachrichtigen.',
  acknowledgedRecipientAlarm: 'Sie haben diesen Alarm als "Erledigt" markiert. Seitdem vergangen: {{durationString}}.',
  skippedRecipientAlarm: 'Sie haben diesen Alarm übersprungen. Seitdem vergangen: {{durationString}}.',
  acknowledgedExpiredRecipientAlarm:
    'Seit diesem Alarm vergangen: {{durationString}}. Sie haben ihn als "Erledigt" markiert.',
  skippedExpiredRecipientAlarm: 'Seit diesem Alarm vergangen: {{durationString}}. Sie haben ihn übersprungen.',
  expiredRecipientAlarmForCreator:
    'Seit diesem Alarm vergangen: {{durationString}}. Bitte erinnern Sie {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator:
    '{{recipientName}} hat den Alarm als "Erledigt" markiert. Seitdem vergangen: {{durationString}}.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Seit diesem Alarm vergangen: {{durationString}}. {{recipientName}} hat ihn als "Erledigt" markiert.',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Sie haben bereits bestätigt.',
  alarmAlreadyDeclined: 'Sie haben bereits abgelehnt.',
  alarmAlreadyInSnooze: 'Zeit bis zur nächsten Erinnerung: {{durationString}}.',
  alarmIsAccepted: '{{alarmName}} ist akzeptiert.',
  alarmIsConfirmed: '{{alarmName}} ist bestätigt.',
  alarmIsDeclined: '{{alarmName}} ist abgelehnt.',
  alarmIsMarkedDone: '{{alarmName}} ist als erledigt markiert.',
  alarmIsRejected: '{{alarmName}} ist abgelehnt.',
  alarmRejectedByOneAnswer: '{{alarmName}} klingelt ab jetzt nicht mehr.',
  alarmIsSkipped: '{{alarmName}} ist übersprungen.',
  alarmIsSnoozed: '{{alarmName}} schlummert.',
  alarmMarkedDone: '{{name}} hat den Alarm als "Erledigt" markiert.',
  alarmMarkedSkipped: '{{name}} hat den Alarm übersprungen.',
  alarmSummaryForHistory:
    'Bisherige Antworten für {{alarmName}}.\nWiederholung: {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Wiederholung: {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Bisherige Antworten für {{alarmName}}',
  alreadySnoozing: 'Schlummert bereits',
  cantDeleteAlarmHistory: 'Alarmverlauf kann nicht gelöscht werden',
  creatorIsNotified: '{{creatorName}} wird benachrichtigt.',
  expiredPersonalAlarmForCreator: {
    zero: 'Seit diesem Alarm vergangen: {{durationString}}. Tippen Sie auf "Erledigt", um ihn abzuschließen.',
    one: 'Seit diesem Alarm vergangen: {{durationString}}. Tippen Sie auf "Erledigt", um ihn abzuschließen und die Teilnehmer zu benachrichtigen.',
    other:
      'Seit diesem Alarm vergangen: {{durationString}}. Tippen Sie auf "Erledigt", um ihn abzuschließen und die Teilnehmer zu benachrichtigen.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Um {{timeString}} bestätigt',
    one: 'Um {{timeString}} am {{dateString}} bestätigt',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Um {{timeString}} abgelehnt',
    one: 'Um {{timeString}} am {{dateString}} abgelehnt',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'Wenn Sie den Alarm jetzt als "Erledigt" markieren, klingelt er nicht zu dieser Zeit: {{dateTimeString}}.',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'Wenn Sie den Alarm jetzt als "Erledigt" markieren, klingelt er nicht zu dieser Zeit: {{dateTimeString}}.',
  markAlarmUndone:
    'Sie haben diesen Alarm als "Erledigt" markiert. Seitdem vergangen: {{durationString}}. Rückgängig machen?',
  markAlarmUnskipped: 'Sie haben diesen Alarm übersprungen. Seitdem vergangen: {{durationString}}. Rückgängig machen?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'Noch kein Alarmverlauf',
    one: '{{missedAlarmOccurrences}} von {{count}} verpasst',
    other: '{{missedAlarmOccurrences}} von den letzten {{count}} verpasst',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Um {{timeString}} als erledigt markiert',
    one: 'Um {{timeString}} am {{dateString}} als erledigt markiert',
  },
  ownAlarmOccurrenceSkipped: {
    zero: 'Um {{timeString}} übersprungen',
    one: 'Um {{timeString}} am {{dateString}} übersprungen',
  },
  participantAlarmOccurrenceDone: {
    zero: 'Von {{participantName}} um {{timeString}} als erledigt markiert',
    one: 'Von {{participantName}} um {{timeString}} am {{dateString}} als erledigt markiert',
  },
  participantAlarmOccurrenceSkipped: {
    zero: 'Von {{participantName}} um {{timeString}} übersprungen',
    one: 'Von {{participantName}} um {{timeString}} am {{dateString}} übersprungen',
  },
  participantsAreNotified: 'Die Teilnehmer werden benachrichtigt.',
  skipAlarmInAdvanceMessageOneTimeAlarm:
    'Wenn Sie den Alarm jetzt überspringen, klingelt er nicht zu dieser Zeit: {{dateTimeString}}.',
  skipAlarmInAdvanceMessageRepeatingAlarm:
    'Wenn Sie den Alarm jetzt überspringen, klingelt er nicht zu dieser Zeit: {{dateTimeString}}.',
  skippedExpiredRecipientAlarmForCreator:
    'Seit diesem Alarm vergangen: {{durationString}}. {{recipientName}} hat ihn übersprungen.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone:
    'Der Alarm kann derzeit nicht als erledigt markiert werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToMarkAlarmUndone:
    'Der Alarm kann derzeit nicht als unerledigt markiert werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToMarkAlarmUnskipped:
    'Das Überspringen des Alarms kann derzeit nicht rückgängig gemacht werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToSetAlarmResponse:
    'Ihre Antwort kann derzeit nicht gespeichert werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToSetGroupAlarmResponse:
    'Sie können den Gruppenalarm derzeit nicht {{response}}. Bitte versuchen Sie es gleich noch einmal.',
  unableToSkipAlarm: 'Der Alarm kann derzeit nicht übersprungen werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToSnoozeAlarm: 'Der Alarm kann nicht schlummern.',
  unableToStopSnoozeForAlarm: 'Das Schlummern des Alarms kann nicht gestoppt werden.',
};
