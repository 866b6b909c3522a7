import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: "Retour d'information",
  enterFeedback: 'Comment pouvons-nous nous améliorer ?',
  describeProblem: 'Décrivez votre problème',
  emailId: 'Votre adresse e-mail',
  enterEmailIdForFeedback: 'Pour vous tenir au courant',
  submit: 'Soumettre',
  specifyValidEmailId: "L'adresse e-mail n'est pas valide.",
  thanksForFeedback: 'Merci de nous aider à nous améliorer.',
  updateAppAfterFeedback:
    "Nous avons remarqué que vous utilisez une ancienne version de l'application. Veuillez la mettre à jour pour une meilleure expérience.",

  // About and help
  version: 'Version',
  updateAvailable: 'Mise à jour disponible',
  alarmDidntRingHelp: "Au secours ! Mon alarme n'a pas sonné",
  resetAlarms: 'Actualiser les alarmes',
  resetAlarmsTooltipMessage:
    'Actualisez toutes les alarmes si elles ne se comportent pas comme prévu, par exemple si des alarmes supprimées sonnent encore. Si le problème persiste, veuillez nous en parler avec "Signaler un problème".',
  resetAlarmsAlert:
    'Toutes les alarmes ont été actualisées. Si vous rencontrez encore des problèmes, veuillez nous écrire avec "Signaler un problème".',
  usingIosFocus: 'Utiliser Concentration sur iOS',
  onboardingAlarms: 'Alarmes de bienvenue',
  faq: 'Questions fréquentes',
  howtoVideos: 'Vidéos explicatives',
  tervaniTrademark: 'Quorel est une marque de Tervani.',
  licensesHeader:
    'Quorel contient des logiciels sous licence de tiers. Les mentions et les licences se trouvent sur notre page des licences.',
  showLicenses: '> Licences tierces',
  privacyPolicyHeader:
    "Vos données vous appartiennent et nous ne les vendons jamais.\n\nVos alarmes sont vues par les personnes qui y participent et par celles à qui vous envoyez un lien.\n\nQuorel lit votre carnet d'adresses pour remplir l'onglet des contacts, afin que vous retrouviez les personnes que vous connaissez, et pour rien d'autre.\n\nL'appareil photo et les photos servent aux images que vous choisissez pour vous, vos groupes et vos alarmes, et à lire le code qui connecte un navigateur.\n\nChaque requête à nos serveurs contient l'adresse publique de votre téléphone et un identifiant unique. Nous ne les utilisons que pour détecter les abus.\n\nCeci est un résumé. Vous trouverez tout dans notre politique de confidentialité :",
  showPrivacyPolicy: '> Politique de confidentialité',
  termsOfServiceHeader:
    "En utilisant Quorel, vous acceptez ses conditions d'utilisation.\n\nQuorel sert aux alarmes personnelles et de groupe, pour que vous et vos proches ne manquiez aucun événement.\n\nVeuillez n'utiliser Quorel que si vous acceptez les conditions. Vous les trouverez ici :",
  showTermsOfService: "> Conditions d'utilisation",

  // Taking the alarms along
  getAccountData: "Exporter les données d'alarme",
  getAccountDataPrompt:
    'Indiquez une adresse e-mail à laquelle nous enverrons un fichier texte avec toutes vos alarmes.',
  sendingAccountData: "Exportation des données d'alarme...",
  accountDataMailSubject: 'Vos alarmes',
  accountDataMailText: 'Le fichier contient toutes vos alarmes.',

  // When alarms do not ring
  troubleshootingHelperText:
    'Les réglages suivants empêchent peut-être les alarmes de sonner comme prévu. Veuillez les vérifier.',
  autoStartSetting: 'Démarrage automatique',
  autoStartSettingHelperText:
    "Si votre téléphone a un réglage de démarrage automatique, assurez-vous qu'il est activé pour Quorel.",
  drawOverOtherApps: 'Superposer aux autres applications',
  drawOverOtherAppsHelperText: 'Autorisez Quorel à afficher les alarmes au premier plan',
  batteryOptimization: 'Optimisation de la batterie',
  batteryOptimizationHelperText: "Désactivez l'optimisation de la batterie pour Quorel",
  dndAccess: 'Accès à Ne pas déranger',
  dndHelperText: 'Autorisez Quorel à faire sonner les alarmes quand votre téléphone est en mode Ne pas déranger.',
  getMoreHelpText: 'Toujours des problèmes ?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    "Découvrez les nouvelles des mises à jour, l'utilisation des fonctions, les fonctions à venir et les principaux avis sur l'application. Vous pouvez aussi y échanger avec l'équipe de Quorel.",
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'Chargement des notes de version. Assurez-vous que vous êtes connecté à Internet.',
  currentRelease: '(actuellement installée)',
};
