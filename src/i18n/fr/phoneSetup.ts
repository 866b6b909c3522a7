import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'Vos alarmes pourraient ne pas sonner',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'Les notifications des alarmes disparaissent après quelques secondes. Pour les garder à l\'écran jusqu\'à votre réponse :\n\n - Appuyez sur "Ouvrir les réglages" ci-dessous, puis sur "Notifications".\n - Appuyez sur "Style de bannière" et choisissez "Persistant".\n\nPour en savoir plus, consultez {{website}}/setup-ios-15',
  iosSetupInstructions:
    'Les notifications des alarmes disparaissent après quelques secondes. Pour les garder à l\'écran jusqu\'à votre réponse :\n\n - Appuyez sur "Ouvrir les réglages" ci-dessous, puis sur "Notifications".\n - Appuyez sur "Style de bannière" et choisissez "Persistant".\n\nPour en savoir plus, consultez {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'Votre téléphone empêche les applications de démarrer automatiquement et les alarmes de sonner. Pour autoriser Quorel à démarrer :\n\n - Appuyez sur "Activer le démarrage auto" ci-dessous.\n - Recherchez "Quorel" dans la liste et activez-le.\n\nPour en savoir plus, consultez {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan et empêche les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Appuyez sur "Activer le démarrage auto" ci-dessous et autorisez "Démarrage automatique".\n - Ouvrez la liste des applications récentes, faites glisser "Quorel" vers le bas et appuyez sur "Verrouiller".\n\nPour en savoir plus, consultez {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan et empêche les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Appuyez sur "Activer le démarrage auto" ci-dessous et autorisez "Démarrage automatique".\n - Ouvrez la liste des applications récentes, appuyez sur le menu de "Quorel" et choisissez "Verrouiller".\n\nPour en savoir plus, consultez {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan et empêche les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Appuyez sur "Activer le démarrage auto" ci-dessous et activez "Quorel".\n - Appuyez sur "Utilisation de la batterie" ci-dessous, puis sur "Consommation élevée en arrière-plan", et activez "Quorel".\n\nPour en savoir plus, consultez {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan et empêche les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Allez dans "Réglages > Apps > Démarrage automatique" et activez "Quorel".\n - Allez dans "Réglages > Batterie > Gestion de la consommation en arrière-plan", appuyez sur "Quorel" et choisissez "Ne pas limiter la consommation en arrière-plan".\n\nPour en savoir plus, consultez {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'Votre téléphone ferme les applications quand son écran est éteint et empêche les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Appuyez sur "Applications protégées" ci-dessous.\n - Recherchez "Quorel" dans la liste et activez-le.\n\nPour en savoir plus, consultez {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'Votre téléphone décide lui-même quelles applications peuvent fonctionner et peut empêcher les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Appuyez sur "Gérer le lancement" ci-dessous.\n - Recherchez "Quorel" dans la liste et désactivez "Gérer automatiquement".\n - Activez "Lancement automatique" et "Exécuter en arrière-plan".\n\nPour en savoir plus, consultez {{website}}/setup-huawei',
  meizuSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan. Pour que Quorel puisse faire sonner vos alarmes, veuillez suivre les étapes sur {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan. Pour que Quorel puisse faire sonner vos alarmes, veuillez suivre les étapes sur {{website}}/setup-tecno',
  infinixSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan. Pour que Quorel puisse faire sonner vos alarmes, veuillez suivre les étapes sur {{website}}/setup-infinix',
  asusSetupInstructions:
    'Votre téléphone empêche les applications de démarrer automatiquement et les alarmes de sonner. Pour autoriser Quorel à démarrer :\n\n - Appuyez sur "Activer le démarrage auto" ci-dessous.\n - Ouvrez "Gestionnaire de démarrage automatique" et activez "Quorel".\n\nPour en savoir plus, consultez {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan et empêche les alarmes de sonner. Pour autoriser Quorel à démarrer automatiquement :\n\n - Appuyez sur "Activer le démarrage auto" ci-dessous.\n - Ajoutez "Quorel" aux applications sans restriction.\n\nPour en savoir plus, consultez {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'Votre téléphone limite les applications en arrière-plan et peut empêcher les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Appuyez sur "Applications limitées" ci-dessous.\n - Si "Quorel" est dans la liste, retirez-le.\n\nPour en savoir plus, consultez {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'Votre téléphone met en veille les applications que vous n\'utilisez pas et empêche les alarmes de sonner. Pour garder Quorel actif :\n\n - Appuyez sur "Applis non surveillées" ci-dessous, puis sur "Applications non surveillées" en bas de l\'écran.\n - Appuyez sur "Ajouter des applications" et choisissez "Quorel".\n\nPour en savoir plus, consultez {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'Votre téléphone affiche les notifications des alarmes en bref, sans leurs boutons. Pour les voir en entier :\n\n - Allez dans "Réglages > Notifications > Style de pop-up des notifications".\n - Choisissez "Détaillé".\n\nPour en savoir plus, consultez {{website}}/setup-samsung',
  lenovoSetupInstructions:
    'Votre téléphone ferme les applications en arrière-plan et empêche les alarmes de sonner. Pour laisser Quorel fonctionner :\n\n - Ouvrez la liste des applications récentes.\n - Appuyez sur le cadenas à côté de "Quorel".\n\nPour en savoir plus, consultez {{website}}/setup-lenovo',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Activer le démarrage auto',
  batteryUsage: 'Utilisation de la batterie',
  enableProtected: 'Applications protégées',
  manageAppLaunch: 'Gérer le lancement',
  restrictedApps: 'Applications limitées',
  unmonitoredApps: 'Applis non surveillées',
};
