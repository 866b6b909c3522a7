import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: 'Seus alarmes podem não tocar',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'As notificações dos alarmes desaparecem depois de alguns segundos. Para mantê-las na tela até você responder:\n\n - Toque em "Abrir configurações" abaixo e depois em "Notificações".\n - Toque em "Estilo de banner" e escolha "Persistente".\n\nPara saber mais, visite {{website}}/setup-ios-15',
  iosSetupInstructions:
    'As notificações dos alarmes desaparecem depois de alguns segundos. Para mantê-las na tela até você responder:\n\n - Toque em "Abrir configurações" abaixo e depois em "Notificações".\n - Toque em "Estilo de banner" e escolha "Persistente".\n\nPara saber mais, visite {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'Seu telefone impede que os aplicativos iniciem sozinhos e que os alarmes toquem. Para permitir que o Quorel inicie:\n\n - Toque em "Ativar início automático" abaixo.\n - Encontre o Quorel na lista e ative-o.\n\nPara saber mais, visite {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano e impede que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Toque em "Ativar início automático" abaixo e permita a "Inicialização automática".\n - Abra a lista de aplicativos recentes, arraste o Quorel para baixo e toque em "Bloquear".\n\nPara saber mais, visite {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano e impede que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Toque em "Ativar início automático" abaixo e permita a "Inicialização automática".\n - Abra a lista de aplicativos recentes, toque no menu do Quorel e escolha "Bloquear".\n\nPara saber mais, visite {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano e impede que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Toque em "Ativar início automático" abaixo e ative o Quorel.\n - Toque em "Uso da bateria" abaixo, depois em "Alto consumo de energia em segundo plano", e ative o Quorel.\n\nPara saber mais, visite {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano e impede que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Vá para Configurações > Aplicativos > Início automático e ative o Quorel.\n - Vá para Configurações > Bateria > Gerenciamento do consumo de energia em segundo plano, toque no Quorel e escolha "Não restringir o uso de energia em segundo plano".\n\nPara saber mais, visite {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'Seu telefone fecha aplicativos quando a tela está apagada e impede que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Toque em "Aplicativos protegidos" abaixo.\n - Encontre o Quorel na lista e ative-o.\n\nPara saber mais, visite {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'Seu telefone decide sozinho quais aplicativos podem funcionar e pode impedir que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Toque em "Gerenciar inicialização" abaixo.\n - Encontre o Quorel na lista e desative "Gerenciar automaticamente".\n - Ative "Início automático" e "Executar em segundo plano".\n\nPara saber mais, visite {{website}}/setup-huawei',
  meizuSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano. Para que o Quorel toque seus alarmes, siga os passos em {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano. Para que o Quorel toque seus alarmes, siga os passos em {{website}}/setup-tecno',
  infinixSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano. Para que o Quorel toque seus alarmes, siga os passos em {{website}}/setup-infinix',
  asusSetupInstructions:
    'Seu telefone impede que os aplicativos iniciem sozinhos e que os alarmes toquem. Para permitir que o Quorel inicie:\n\n - Toque em "Ativar início automático" abaixo.\n - Abra o "Gerenciador de início automático" e ative o Quorel.\n\nPara saber mais, visite {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano e impede que os alarmes toquem. Para permitir que o Quorel inicie sozinho:\n\n - Toque em "Ativar início automático" abaixo.\n - Adicione o Quorel aos aplicativos sem restrição.\n\nPara saber mais, visite {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'Seu telefone restringe aplicativos em segundo plano e pode impedir que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Toque em "Aplicativos restritos" abaixo.\n - Se o Quorel estiver na lista, remova-o.\n\nPara saber mais, visite {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'Seu telefone suspende os aplicativos que você não usa e impede que os alarmes toquem. Para manter o Quorel ativo:\n\n - Toque em "Aplicativos não monitorados" abaixo e depois em "Aplicativos não monitorados" no fim da tela.\n - Toque em "Adicionar aplicativos" e escolha o Quorel.\n\nPara saber mais, visite {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'Seu telefone mostra as notificações dos alarmes de forma resumida, sem os botões. Para vê-las por inteiro:\n\n - Vá para Configurações > Notificações > Estilo do pop-up de notificação.\n - Escolha "Detalhado".\n\nPara saber mais, visite {{website}}/setup-samsung',
  lenovoSetupInstructions:
    'Seu telefone fecha aplicativos em segundo plano e impede que os alarmes toquem. Para manter o Quorel funcionando:\n\n - Abra a lista de aplicativos recentes.\n - Toque no cadeado ao lado do Quorel.\n\nPara saber mais, visite {{website}}/setup-lenovo',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Ativar início automático',
  batteryUsage: 'Uso da bateria',
  enableProtected: 'Aplicativos protegidos',
  manageAppLaunch: 'Gerenciar inicialização',
  restrictedApps: 'Aplicativos restritos',
  unmonitoredApps: 'Aplicativos não monitorados',
};
