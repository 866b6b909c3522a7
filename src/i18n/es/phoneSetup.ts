import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'Puede que tus alarmas no suenen',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'Las notificaciones de las alarmas desaparecen a los pocos segundos. Para que sigan en la pantalla hasta que respondas:\n\n - Pulsa "Abrir ajustes" aquí abajo y luego "Notificaciones".\n - Pulsa "Estilo de las tiras" y elige "Persistente".\n\nMás información en {{website}}/setup-ios-15',
  iosSetupInstructions:
    'Las notificaciones de las alarmas desaparecen a los pocos segundos. Para que sigan en la pantalla hasta que respondas:\n\n - Pulsa "Abrir ajustes" aquí abajo y luego "Notificaciones".\n - Pulsa "Estilo de las tiras" y elige "Persistente".\n\nMás información en {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'Tu teléfono impide que las apps se inicien solas y que las alarmas suenen. Para permitir que Quorel se inicie:\n\n - Pulsa "Activar inicio automático" aquí abajo.\n - Busca Quorel en la lista y actívalo.\n\nMás información en {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano y las alarmas no suenan. Para que Quorel pueda funcionar:\n\n - Pulsa "Activar inicio automático" aquí abajo y permite "Inicio automático".\n - Abre la lista de apps recientes, arrastra Quorel hacia abajo y pulsa "Bloquear".\n\nMás información en {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano y las alarmas no suenan. Para que Quorel pueda funcionar:\n\n - Pulsa "Activar inicio automático" aquí abajo y permite "Inicio automático".\n - Abre la lista de apps recientes, pulsa el menú de Quorel y elige "Bloquear".\n\nMás información en {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano y las alarmas no suenan. Para que Quorel pueda funcionar:\n\n - Pulsa "Activar inicio automático" aquí abajo y activa Quorel.\n - Pulsa "Uso de batería" aquí abajo, luego "Alto consumo de energía en segundo plano", y activa Quorel.\n\nMás información en {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano y las alarmas no suenan. Para que Quorel pueda funcionar:\n\n - Ve a "Ajustes > Aplicaciones > Inicio automático" y activa Quorel.\n - Ve a "Ajustes > Batería > Gestión del consumo en segundo plano", pulsa Quorel y elige "No restringir el consumo en segundo plano".\n\nMás información en {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'Tu teléfono cierra las apps cuando se apaga la pantalla y las alarmas no suenan. Para que Quorel pueda funcionar:\n\n - Pulsa "Aplicaciones protegidas" aquí abajo.\n - Busca Quorel en la lista y actívalo.\n\nMás información en {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'Tu teléfono decide por su cuenta qué apps pueden funcionar y puede impedir que las alarmas suenen. Para que Quorel pueda funcionar:\n\n - Pulsa "Gestionar inicio de apps" aquí abajo.\n - Busca Quorel en la lista y desactiva "Gestionar automáticamente".\n - Activa "Inicio automático" y "Ejecutar en segundo plano".\n\nMás información en {{website}}/setup-huawei',
  meizuSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano. Para que Quorel pueda hacer sonar tus alarmas, sigue los pasos de {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano. Para que Quorel pueda hacer sonar tus alarmas, sigue los pasos de {{website}}/setup-tecno',
  infinixSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano. Para que Quorel pueda hacer sonar tus alarmas, sigue los pasos de {{website}}/setup-infinix',
  asusSetupInstructions:
    'Tu teléfono impide que las apps se inicien solas y que las alarmas suenen. Para permitir que Quorel se inicie:\n\n - Pulsa "Activar inicio automático" aquí abajo.\n - Abre "Administrador de inicio automático" y activa Quorel.\n\nMás información en {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano y las alarmas no suenan. Para permitir que Quorel se inicie solo:\n\n - Pulsa "Activar inicio automático" aquí abajo.\n - Añade Quorel a las apps sin restricciones.\n\nMás información en {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'Tu teléfono limita las apps en segundo plano y puede impedir que las alarmas suenen. Para que Quorel pueda funcionar:\n\n - Pulsa "Aplicaciones restringidas" aquí abajo.\n - Si Quorel está en la lista, quítalo.\n\nMás información en {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'Tu teléfono suspende las apps que no usas y las alarmas no suenan. Para que Quorel siga despierto:\n\n - Pulsa "Aplicaciones no supervisadas" aquí abajo y luego "Aplicaciones no supervisadas" al final de la pantalla.\n - Pulsa "Añadir aplicaciones" y elige Quorel.\n\nMás información en {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'Tu teléfono muestra las notificaciones de las alarmas abreviadas, sin sus botones. Para verlas enteras:\n\n - Ve a "Ajustes > Notificaciones > Estilo de notificación emergente".\n - Elige "Detallado".\n\nMás información en {{website}}/setup-samsung',
  lenovoSetupInstructions:
    'Tu teléfono cierra las apps en segundo plano y las alarmas no suenan. Para que Quorel pueda funcionar:\n\n - Abre la lista de apps recientes.\n - Pulsa el candado que hay junto a Quorel.\n\nMás información en {{website}}/setup-lenovo',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Activar inicio automático',
  batteryUsage: 'Uso de batería',
  enableProtected: 'Aplicaciones protegidas',
  manageAppLaunch: 'Gestionar inicio de apps',
  restrictedApps: 'Aplicaciones restringidas',
  unmonitoredApps: 'Aplicaciones no supervisadas',
};
