import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'Rückmeldung',
  enterFeedback: 'Was können wir besser machen?',
  describeProblem: 'Beschreiben Sie Ihr Problem',
  emailId: 'Ihre E-Mail-Adresse',
  enterEmailIdForFeedback: 'Für Antworten und Neuigkeiten',
  submit: 'Senden',
  specifyValidEmailId: 'Die E-Mail-Adresse ist ungültig.',
  thanksForFeedback: 'Danke, dass Sie uns helfen, besser zu werden.',
  updateAppAfterFeedback:
    'Uns ist aufgefallen, dass Sie eine ältere Version der App verwenden. Bitte aktualisieren Sie sie, damit alles so gut wie möglich läuft.',

  // About and help
  version: 'Version',
  updateAvailable: 'Aktualisierung verfügbar',
  alarmDidntRingHelp: 'Hilfe! Mein Alarm hat nicht geklingelt',
  resetAlarms: 'Alarme auffrischen',
  resetAlarmsTooltipMessage:
    'Frischen Sie alle Alarme auf, wenn sie sich nicht wie erwartet verhalten, zum Beispiel wenn gelöschte Alarme noch klingeln. Besteht das Problem weiter, schreiben Sie uns bitte über "Problem melden".',
  resetAlarmsAlert:
    'Alle Alarme wurden aufgefrischt. Wenn Sie weiterhin Probleme haben, schreiben Sie uns bitte über "Problem melden".',
  usingIosFocus: 'iOS-Fokus verwenden',
  onboardingAlarms: 'Alarme für den Einstieg',
  faq: 'Häufig gestellte Fragen',
  howtoVideos: 'Anleitungsvideos',
  tervaniTrademark: 'Quorel ist eine Marke von Tervani.',
  licensesHeader:
    'Quorel enthält Software, die von anderen lizenziert wurde. Namensnennungen und Lizenzen finden Sie auf unserer Lizenzseite.',
  showLicenses: '> Lizenzen von Drittanbietern',
  privacyPolicyHeader:
    'Ihre Daten gehören Ihnen, und wir verkaufen sie nie.\n\nIhre Alarme sehen die Personen, die daran teilnehmen, und diejenigen, denen Sie einen Link senden.\n\nQuorel liest Ihr Telefonbuch, um den Tab "Kontakte" zu füllen, damit Sie die Menschen finden, die Sie kennen, und zu keinem anderen Zweck.\n\nKamera und Fotos werden für die Bilder verwendet, die Sie für sich selbst, Ihre Gruppen und Ihre Alarme auswählen, und um den Code zu lesen, der einen Browser anmeldet.\n\nJede Anfrage an unsere Server enthält die öffentliche Adresse Ihres Telefons und eine eindeutige Kennung. Wir verwenden sie nur, um Missbrauch zu erkennen.\n\nDies ist eine Zusammenfassung. Alles Weitere finden Sie in unserer Datenschutzerklärung:',
  showPrivacyPolicy: '> Datenschutzerklärung',
  termsOfServiceHeader:
    'Wenn Sie Quorel verwenden, stimmen Sie den Nutzungsbedingungen zu.\n\nQuorel ist für persönliche Alarme und Gruppenalarme da, damit Sie und die Menschen um Sie herum nie ein Ereignis verpassen.\n\nBitte verwenden Sie Quorel nur, wenn Sie den Bedingungen zustimmen. Sie finden sie hier:',
  showTermsOfService: '> Nutzungsbedingungen',

  // Taking the alarms along
  getAccountData: 'Alarmdaten exportieren',
  getAccountDataPrompt: 'Geben Sie eine E-Mail-Adresse an, an die wir eine Textdatei mit allen Ihren Alarmen senden.',
  sendingAccountData: 'Alarmdaten werden exportiert ...',
  accountDataMailSubject: 'Ihre Alarme',
  accountDataMailText: 'Die Datei enthält alle Ihre Alarme.',

  // When alarms do not ring
  troubleshootingHelperText:
    'Die folgenden Einstellungen verhindern möglicherweise, dass Alarme wie erwartet klingeln. Bitte überprüfen Sie sie.',
  autoStartSetting: 'Autostart',
  autoStartSettingHelperText:
    'Wenn Ihr Telefon eine Autostart-Einstellung hat, stellen Sie bitte sicher, dass Autostart für Quorel aktiviert ist.',
  drawOverOtherApps: 'Über anderen Apps einblenden',
  drawOverOtherAppsHelperText: 'Erlauben Sie Quorel, Alarme über anderen Apps anzuzeigen',
  batteryOptimization: 'Akku-Optimierung',
  batteryOptimizationHelperText: 'Deaktivieren Sie die Akku-Optimierung für Quorel',
  dndAccess: 'Zugriff auf "Bitte nicht stören"',
  dndHelperText:
    'Erlauben Sie Quorel, Alarme klingeln zu lassen, auch wenn Ihr Telefon auf "Bitte nicht stören" steht.',
  getMoreHelpText: 'Noch immer Probleme?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'Lesen Sie Neuigkeiten über Aktualisierungen, den Umgang mit der App und kommende Funktionen sowie ausgewählte Bewertungen. Dort können Sie sich auch mit dem Quorel-Team austauschen.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes:
    'Versionshinweise werden geladen. Bitte stellen Sie sicher, dass Sie mit dem Internet verbunden sind.',
  currentRelease: '(derzeit installiert)',
};
