import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    'Os alarmes não tocam enquanto o telefone está no modo silencioso ou o volume do toque está em 0.\n\nPara manter o telefone em silêncio e ainda receber notificações de alguns aplicativos, a Apple recomenda o Foco. Siga estes passos para configurá-lo para o Quorel.',
  settingFocus: 'Configurar o Foco:',
  enablingFocus: 'Ativar o Foco:',
  iosFocusModePara2: 'Para instruções mais detalhadas com capturas de tela, visite {{website}}/ios-focus',
  settingFocusFootNotes:
    'O Foco requer o iOS 15 ou posterior.\n\nSe você tiver perguntas ou sugestões, escreva para nós em "Configurações > Feedback".',
  openAppSettings: 'Abrir configurações do aplicativo',
};
