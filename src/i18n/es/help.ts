import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    'Las alarmas no llaman si el teléfono está en silencio con el interruptor lateral o si el volumen del timbre es 0.\n\nPara tener el teléfono en silencio y seguir recibiendo los avisos de algunas apps, Apple recomienda los modos de concentración. Sigue estos pasos para configurarlos con Quorel.',
  settingFocus: 'Configurar un modo de concentración:',
  enablingFocus: 'Activar un modo de concentración:',
  iosFocusModePara2: 'Encontrarás instrucciones más detalladas con imágenes en {{website}}/ios-focus',
  settingFocusFootNotes:
    'Los modos de concentración requieren iOS 15 o posterior.\n\nSi tienes preguntas o comentarios, escríbenos desde "Ajustes > Comentarios".',
  openAppSettings: 'Abrir ajustes de la app',
};
