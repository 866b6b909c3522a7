import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'Feedback',
  enterFeedback: 'Come possiamo migliorare?',
  describeProblem: 'Descrivere il problema',
  emailId: 'Il tuo indirizzo e-mail',
  enterEmailIdForFeedback: 'Per risponderti e aggiornarti',
  submit: 'Invia',
  specifyValidEmailId: "L'indirizzo e-mail non è valido.",
  thanksForFeedback: 'Grazie per averci aiutato a migliorare.',
  updateAppAfterFeedback: "Stai usando una versione precedente dell'app. Aggiornarla per un'esperienza migliore.",

  // About and help
  version: 'Versione',
  updateAvailable: 'Aggiornamento disponibile',
  alarmDidntRingHelp: 'Aiuto! Il mio allarme non ha suonato',
  resetAlarms: 'Aggiorna allarmi',
  resetAlarmsTooltipMessage:
    'Aggiornare tutti gli allarmi se non si comportano come previsto, ad esempio se suonano ancora allarmi eliminati. Se il problema continua, scriverci con "Segnala un problema".',
  resetAlarmsAlert:
    'Tutti gli allarmi sono stati aggiornati. Se i problemi continuano, scriverci con "Segnala un problema".',
  usingIosFocus: 'Usare Full immersion di iOS',
  onboardingAlarms: 'Allarmi per iniziare',
  faq: 'Domande frequenti',
  howtoVideos: 'Video dimostrativi',
  tervaniTrademark: 'Quorel è un marchio di Tervani.',
  licensesHeader:
    'Quorel include software concesso in licenza da terzi. Attribuzioni e licenze si trovano nella nostra pagina delle licenze.',
  showLicenses: '> Licenze di terzi',
  privacyPolicyHeader:
    "I tuoi dati sono tuoi e non li vendiamo mai.\n\nI tuoi allarmi sono visibili a chi vi partecipa e a chi riceve un link da te.\n\nQuorel legge la tua rubrica per riempire la scheda dei contatti, così trovi le persone che conosci, e per nient'altro.\n\nFotocamera e foto servono per le immagini che scegli per te, per i tuoi gruppi e per i tuoi allarmi, e per leggere il codice di accesso da un browser.\n\nOgni richiesta ai nostri server contiene l'indirizzo pubblico del tuo telefono e un ID univoco. Li usiamo solo per individuare gli abusi.\n\nQuesto è un riassunto. Tutti i dettagli sono nella nostra informativa sulla privacy:",
  showPrivacyPolicy: '> Informativa sulla privacy',
  termsOfServiceHeader:
    'Usando Quorel, accetti i suoi termini di servizio.\n\nQuorel serve per allarmi personali e di gruppo, così tu e chi ti sta vicino non vi perdete mai un evento.\n\nUsare Quorel solo se si accettano i termini. Si trovano qui:',
  showTermsOfService: '> Termini di servizio',

  // Taking the alarms along
  getAccountData: 'Esporta dati degli allarmi',
  getAccountDataPrompt: 'Indicare un indirizzo e-mail a cui inviare un file di testo con tutti i tuoi allarmi.',
  sendingAccountData: 'Esportazione dei dati degli allarmi...',
  accountDataMailSubject: 'I tuoi allarmi',
  accountDataMailText: 'Il file contiene tutti i tuoi allarmi.',

  // When alarms do not ring
  troubleshootingHelperText:
    'Queste impostazioni potrebbero impedire agli allarmi di suonare come previsto. Controllarle.',
  autoStartSetting: 'Avvio automatico',
  autoStartSettingHelperText:
    "Se il telefono ha un'impostazione di avvio automatico, assicurarsi che sia abilitata per Quorel.",
  drawOverOtherApps: 'Mostra sopra altre app',
  drawOverOtherAppsHelperText: 'Consentire a Quorel di mostrare gli allarmi in primo piano',
  batteryOptimization: 'Ottimizzazione della batteria',
  batteryOptimizationHelperText: "Disabilitare l'ottimizzazione della batteria per Quorel",
  dndAccess: 'Accesso a Non disturbare',
  dndHelperText: 'Consentire a Quorel di far suonare gli allarmi quando il telefono è in Non disturbare.',
  getMoreHelpText: 'Ci sono ancora problemi?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    "Novità dell'app, consigli sulle funzioni, anticipazioni e le recensioni più interessanti. Lì si può anche parlare con il team di Quorel.",
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'Caricamento delle note di versione. Assicurarsi di essere connessi a Internet.',
  currentRelease: '(installata)',
};
