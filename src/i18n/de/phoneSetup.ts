import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'Ihre Alarme klingeln möglicherweise nicht',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'Benachrichtigungen über Alarme verschwinden nach wenigen Sekunden. Damit sie auf dem Bildschirm bleiben, bis Sie antworten:\n\n - Tippen Sie unten auf "Einstellungen öffnen" und dann auf "Mitteilungen".\n - Tippen Sie auf "Bannerstil" und wählen Sie "Dauerhaft".\n\nMehr dazu unter {{website}}/setup-ios-15',
  iosSetupInstructions:
    'Benachrichtigungen über Alarme verschwinden nach wenigen Sekunden. Damit sie auf dem Bildschirm bleiben, bis Sie antworten:\n\n - Tippen Sie unten auf "Einstellungen öffnen" und dann auf "Mitteilungen".\n - Tippen Sie auf "Bannerstil" und wählen Sie "Dauerhaft".\n\nMehr dazu unter {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'Ihr Telefon hindert Apps daran, automatisch zu starten, und Alarme daran, zu klingeln. Damit Quorel starten kann:\n\n - Tippen Sie unten auf "Autostart aktivieren".\n - Suchen Sie Quorel in der Liste und schalten Sie es ein.\n\nMehr dazu unter {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund, sodass Alarme nicht klingeln. Damit Quorel laufen kann:\n\n - Tippen Sie unten auf "Autostart aktivieren" und erlauben Sie den automatischen Start.\n - Öffnen Sie die Liste der zuletzt verwendeten Apps, ziehen Sie Quorel nach unten und tippen Sie auf "Sperren".\n\nMehr dazu unter {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund, sodass Alarme nicht klingeln. Damit Quorel laufen kann:\n\n - Tippen Sie unten auf "Autostart aktivieren" und erlauben Sie den automatischen Start.\n - Öffnen Sie die Liste der zuletzt verwendeten Apps, tippen Sie auf das Menü von Quorel und wählen Sie "Sperren".\n\nMehr dazu unter {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund, sodass Alarme nicht klingeln. Damit Quorel laufen kann:\n\n - Tippen Sie unten auf "Autostart aktivieren" und schalten Sie Quorel ein.\n - Tippen Sie unten auf "Akkuverbrauch", dann auf "Hoher Stromverbrauch im Hintergrund", und schalten Sie Quorel ein.\n\nMehr dazu unter {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund, sodass Alarme nicht klingeln. Damit Quorel laufen kann:\n\n - Gehen Sie zu "Einstellungen > Apps > Autostart" und schalten Sie Quorel ein.\n - Gehen Sie zu "Einstellungen > Akku > Verwaltung des Stromverbrauchs im Hintergrund", tippen Sie auf Quorel und wählen Sie "Stromverbrauch im Hintergrund nicht einschränken".\n\nMehr dazu unter {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'Ihr Telefon schließt Apps, wenn der Bildschirm aus ist, sodass Alarme nicht klingeln. Damit Quorel laufen kann:\n\n - Tippen Sie unten auf "Geschützte Apps".\n - Suchen Sie Quorel in der Liste und schalten Sie es ein.\n\nMehr dazu unter {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'Ihr Telefon entscheidet selbst, welche Apps laufen dürfen, und kann Alarme am Klingeln hindern. Damit Quorel laufen kann:\n\n - Tippen Sie unten auf "App-Start verwalten".\n - Suchen Sie Quorel in der Liste und schalten Sie "Automatisch verwalten" aus.\n - Schalten Sie "Autostart" und "Im Hintergrund ausführen" ein.\n\nMehr dazu unter {{website}}/setup-huawei',
  meizuSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund. Damit Quorel Ihre Alarme klingeln lassen kann, folgen Sie bitte den Schritten unter {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund. Damit Quorel Ihre Alarme klingeln lassen kann, folgen Sie bitte den Schritten unter {{website}}/setup-tecno',
  infinixSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund. Damit Quorel Ihre Alarme klingeln lassen kann, folgen Sie bitte den Schritten unter {{website}}/setup-infinix',
  asusSetupInstructions:
    'Ihr Telefon hindert Apps daran, automatisch zu starten, und Alarme daran, zu klingeln. Damit Quorel starten kann:\n\n - Tippen Sie unten auf "Autostart aktivieren".\n - Öffnen Sie den "Autostart-Manager" und schalten Sie Quorel ein.\n\nMehr dazu unter {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund, sodass Alarme nicht klingeln. Damit Quorel automatisch starten kann:\n\n - Tippen Sie unten auf "Autostart aktivieren".\n - Fügen Sie Quorel zu den Apps hinzu, die nicht eingeschränkt sind.\n\nMehr dazu unter {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'Ihr Telefon schränkt Apps im Hintergrund ein und kann Alarme am Klingeln hindern. Damit Quorel laufen kann:\n\n - Tippen Sie unten auf "Eingeschränkte Apps".\n - Wenn Quorel in der Liste steht, entfernen Sie es.\n\nMehr dazu unter {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'Ihr Telefon versetzt Apps in den Ruhezustand, wenn Sie sie nicht verwenden, sodass Alarme nicht klingeln. Damit Quorel wach bleibt:\n\n - Tippen Sie unten auf "Nicht überwachte Apps" und dann ganz unten auf "Nicht überwachte Apps".\n - Tippen Sie auf "Apps hinzufügen" und wählen Sie Quorel.\n\nMehr dazu unter {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'Ihr Telefon zeigt Benachrichtigungen über Alarme nur kurz und ohne ihre Schaltflächen. Damit Sie sie ganz sehen:\n\n - Gehen Sie zu "Einstellungen > Benachrichtigungen > Pop-up-Stil für Benachrichtigungen".\n - Wählen Sie "Detailliert".\n\nMehr dazu unter {{website}}/setup-samsung',
  lenovoSetupInstructions:
    'Ihr Telefon schließt Apps im Hintergrund, sodass Alarme nicht klingeln. Damit Quorel laufen kann:\n\n - Öffnen Sie die Liste der zuletzt verwendeten Apps.\n - Tippen Sie auf das Schloss neben Quorel.\n\nMehr dazu unter {{website}}/setup-lenovo',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Autostart aktivieren',
  batteryUsage: 'Akkuverbrauch',
  enableProtected: 'Geschützte Apps',
  manageAppLaunch: 'App-Start verwalten',
  restrictedApps: 'Eingeschränkte Apps',
  unmonitoredApps: 'Nicht überwachte Apps',
};
