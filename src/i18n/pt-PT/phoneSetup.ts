import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'Os seus alarmes podem não tocar',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'As notificações dos alarmes desaparecem após alguns segundos. Para as manter no ecrã até responder:\n\n - Toque em "Abrir definições" abaixo e depois em "Notificações".\n - Toque em "Estilo das faixas" e escolha "Persistente".\n\nPara saber mais, visite {{website}}/setup-ios-15',
  iosSetupInstructions:
    'As notificações dos alarmes desaparecem após alguns segundos. Para as manter no ecrã até responder:\n\n - Toque em "Abrir definições" abaixo e depois em "Notificações".\n - Toque em "Estilo das faixas" e escolha "Persistente".\n\nPara saber mais, visite {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'O seu telemóvel impede as aplicações de arrancar sozinhas e os alarmes de tocar. Para permitir que o Quorel arranque:\n\n - Toque em "Ativar arranque automático" abaixo.\n - Procure o Quorel na lista e ative-o.\n\nPara saber mais, visite {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano e impede os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Toque em "Ativar arranque automático" abaixo e permita o "Arranque automático".\n - Abra a lista de aplicações recentes, arraste o Quorel para baixo e toque em "Bloquear".\n\nPara saber mais, visite {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano e impede os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Toque em "Ativar arranque automático" abaixo e permita o "Arranque automático".\n - Abra a lista de aplicações recentes, toque no menu do Quorel e escolha "Bloquear".\n\nPara saber mais, visite {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano e impede os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Toque em "Ativar arranque automático" abaixo e ative o Quorel.\n - Toque em "Utilização da bateria" abaixo, depois em "Consumo elevado em segundo plano", e ative o Quorel.\n\nPara saber mais, visite {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano e impede os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Aceda a Definições > Aplicações > Arranque automático e ative o Quorel.\n - Aceda a Definições > Bateria > Gestão do consumo em segundo plano, toque no Quorel e escolha "Não restringir o consumo em segundo plano".\n\nPara saber mais, visite {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'O seu telemóvel fecha as aplicações quando o ecrã está desligado e impede os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Toque em "Aplicações protegidas" abaixo.\n - Procure o Quorel na lista e ative-o.\n\nPara saber mais, visite {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'O seu telemóvel decide sozinho que aplicações podem funcionar e pode impedir os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Toque em "Gerir arranque" abaixo.\n - Procure o Quorel na lista e desative "Gerir automaticamente".\n - Ative "Arranque automático" e "Executar em segundo plano".\n\nPara saber mais, visite {{website}}/setup-huawei',
  meizuSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano. Para que o Quorel toque os seus alarmes, siga os passos em {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano. Para que o Quorel toque os seus alarmes, siga os passos em {{website}}/setup-tecno',
  infinixSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano. Para que o Quorel toque os seus alarmes, siga os passos em {{website}}/setup-infinix',
  asusSetupInstructions:
    'O seu telemóvel impede as aplicações de arrancar sozinhas e os alarmes de tocar. Para permitir que o Quorel arranque:\n\n - Toque em "Ativar arranque automático" abaixo.\n - Abra o "Gestor de arranque automático" e ative o Quorel.\n\nPara saber mais, visite {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano e impede os alarmes de tocar. Para permitir que o Quorel arranque sozinho:\n\n - Toque em "Ativar arranque automático" abaixo.\n - Adicione o Quorel às aplicações sem restrições.\n\nPara saber mais, visite {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'O seu telemóvel restringe as aplicações em segundo plano e pode impedir os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Toque em "Aplicações restritas" abaixo.\n - Se o Quorel estiver na lista, remova-o.\n\nPara saber mais, visite {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'O seu telemóvel suspende as aplicações que não utiliza e impede os alarmes de tocar. Para manter o Quorel ativo:\n\n - Toque em "Aplicações não monitorizadas" abaixo e depois em "Aplicações não monitorizadas" ao fundo do ecrã.\n - Toque em "Adicionar aplicações" e escolha o Quorel.\n\nPara saber mais, visite {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'O seu telemóvel mostra as notificações dos alarmes de forma resumida, sem os botões. Para as ver por inteiro:\n\n - Aceda a Definições > Notificações > Estilo pop-up de notificação.\n - Escolha "Detalhado".\n\nPara saber mais, visite {{website}}/setup-samsung',
  lenovoSetupInstructions:
    'O seu telemóvel fecha as aplicações em segundo plano e impede os alarmes de tocar. Para manter o Quorel a funcionar:\n\n - Abra a lista de aplicações recentes.\n - Toque no cadeado ao lado do Quorel.\n\nPara saber mais, visite {{website}}/setup-lenovo',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Ativar arranque automático',
  batteryUsage: 'Utilização da bateria',
  enableProtected: 'Aplicações protegidas',
  manageAppLaunch: 'Gerir arranque',
  restrictedApps: 'Aplicações restritas',
  unmonitoredApps: 'Aplicações não monitorizadas',
};
