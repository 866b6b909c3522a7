import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    "Gli allarmi non suonano se l'interruttore della suoneria del telefono è disattivato o se il volume della suoneria è 0.\n\nPer tenere il telefono in silenzioso e ricevere comunque le notifiche di alcune app, Apple consiglia Full immersion. Seguire questi passaggi per impostarla per Quorel.",
  settingFocus: 'Impostare Full immersion:',
  enablingFocus: 'Attivare Full immersion:',
  iosFocusModePara2: 'Per istruzioni più dettagliate con immagini, visitare {{website}}/ios-focus',
  settingFocusFootNotes:
    'Full immersion richiede iOS 15 o successivo.\n\nPer domande o feedback, scriverci da "Impostazioni > Feedback".',
  openAppSettings: 'Apri impostazioni app',
};
