import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'I tuoi allarmi potrebbero non suonare',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'Le notifiche degli allarmi scompaiono dopo pochi secondi. Per mantenerle sullo schermo fino alla tua risposta:\n\n - Toccare "Apri impostazioni" qui sotto, poi "Notifiche".\n - Toccare "Stile banner" e scegliere "Persistente".\n\nPer saperne di più, visitare {{website}}/setup-ios-15',
  iosSetupInstructions:
    'Le notifiche degli allarmi scompaiono dopo pochi secondi. Per mantenerle sullo schermo fino alla tua risposta:\n\n - Toccare "Apri impostazioni" qui sotto, poi "Notifiche".\n - Toccare "Stile banner" e scegliere "Persistente".\n\nPer saperne di più, visitare {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'Il telefono impedisce alle app di avviarsi da sole e agli allarmi di suonare. Per consentire a Quorel di avviarsi:\n\n - Toccare "Abilita avvio automatico" qui sotto.\n - Trovare Quorel nell\'elenco e attivarlo.\n\nPer saperne di più, visitare {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'Il telefono chiude le app in background e impedisce agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Toccare "Abilita avvio automatico" qui sotto e consentire "Avvio automatico".\n - Aprire l\'elenco delle app recenti, trascinare Quorel verso il basso e toccare "Blocca".\n\nPer saperne di più, visitare {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'Il telefono chiude le app in background e impedisce agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Toccare "Abilita avvio automatico" qui sotto e consentire "Avvio automatico".\n - Aprire l\'elenco delle app recenti, toccare il menu di Quorel e scegliere "Blocca".\n\nPer saperne di più, visitare {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'Il telefono chiude le app in background e impedisce agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Toccare "Abilita avvio automatico" qui sotto e attivare Quorel.\n - Toccare "Uso della batteria" qui sotto, poi "Consumo elevato in background", e attivare Quorel.\n\nPer saperne di più, visitare {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'Il telefono chiude le app in background e impedisce agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Andare in "Impostazioni > Applicazioni > Avvio automatico" e attivare Quorel.\n - Andare in "Impostazioni > Batteria > Gestione consumo in background", toccare Quorel e scegliere "Non limitare il consumo in background".\n\nPer saperne di più, visitare {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'Il telefono chiude le app quando lo schermo è spento e impedisce agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Toccare "App protette" qui sotto.\n - Trovare Quorel nell\'elenco e attivarlo.\n\nPer saperne di più, visitare {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'Il telefono decide da solo quali app possono restare attive e può impedire agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Toccare "Gestisci avvio app" qui sotto.\n - Trovare Quorel nell\'elenco e disattivare "Gestisci automaticamente".\n - Attivare "Avvio automatico" ed "Esegui in background".\n\nPer saperne di più, visitare {{website}}/setup-huawei',
  meizuSetupInstructions:
    'Il telefono chiude le app in background. Per permettere a Quorel di far suonare gli allarmi, seguire i passaggi su {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'Il telefono chiude le app in background. Per permettere a Quorel di far suonare gli allarmi, seguire i passaggi su {{website}}/setup-tecno',
  infinixSetupInstructions:
    'Il telefono chiude le app in background. Per permettere a Quorel di far suonare gli allarmi, seguire i passaggi su {{website}}/setup-infinix',
  asusSetupInstructions:
    'Il telefono impedisce alle app di avviarsi da sole e agli allarmi di suonare. Per consentire a Quorel di avviarsi:\n\n - Toccare "Abilita avvio automatico" qui sotto.\n - Aprire "Gestione avvio automatico" e attivare Quorel.\n\nPer saperne di più, visitare {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'Il telefono chiude le app in background e impedisce agli allarmi di suonare. Per consentire a Quorel di avviarsi da solo:\n\n - Toccare "Abilita avvio automatico" qui sotto.\n - Aggiungere Quorel alle app senza limitazioni.\n\nPer saperne di più, visitare {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'Il telefono limita le app in background e può impedire agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Toccare "App con limitazioni" qui sotto.\n - Se Quorel è nell\'elenco, rimuoverlo.\n\nPer saperne di più, visitare {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'Il telefono sospende le app che non usi e impedisce agli allarmi di suonare. Per tenere sveglio Quorel:\n\n - Toccare "App non monitorate" qui sotto, poi "App non monitorate" in fondo allo schermo.\n - Toccare "Aggiungi app" e scegliere Quorel.\n\nPer saperne di più, visitare {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'Il telefono mostra le notifiche degli allarmi in forma breve, senza i pulsanti. Per vederle per intero:\n\n - Andare in "Impostazioni > Notifiche > Stile popup notifiche".\n - Scegliere "Dettagliato".\n\nPer saperne di più, visitare {{website}}/setup-samsung',
  lenovoSetupInstructions:
    "Il telefono chiude le app in background e impedisce agli allarmi di suonare. Per lasciare attivo Quorel:\n\n - Aprire l'elenco delle app recenti.\n - Toccare il lucchetto accanto a Quorel.\n\nPer saperne di più, visitare {{website}}/setup-lenovo",

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Abilita avvio automatico',
  batteryUsage: 'Uso della batteria',
  enableProtected: 'App protette',
  manageAppLaunch: 'Gestisci avvio app',
  restrictedApps: 'App con limitazioni',
  unmonitoredApps: 'App non monitorate',
};
