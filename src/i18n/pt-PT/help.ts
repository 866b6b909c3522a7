import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    'Os alarmes não tocam enquanto o interruptor de silêncio do telemóvel estiver ativado ou o volume do toque for 0.\n\nPara manter o telemóvel em silêncio e continuar a receber notificações de algumas aplicações, a Apple recomenda a Concentração. Siga estes passos para a configurar para o Quorel.',
  settingFocus: 'Configurar a Concentração:',
  enablingFocus: 'Ativar a Concentração:',
  iosFocusModePara2: 'Para instruções mais detalhadas com capturas de ecrã, visite {{website}}/ios-focus',
  settingFocusFootNotes:
    'A Concentração requer o iOS 15 ou posterior.\n\nSe tiver perguntas ou sugestões, escreva-nos em "Definições > Feedback".',
  openAppSettings: 'Abrir definições da aplicação',
};
