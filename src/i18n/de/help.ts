import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    'Alarme klingeln nicht, solange Ihr Telefon stumm geschaltet oder die Klingeltonlautstärke 0 ist.\n\nDamit Ihr Telefon still bleibt und einige Apps Sie trotzdem benachrichtigen, empfiehlt Apple den Fokus. So richten Sie ihn für Quorel ein.',
  settingFocus: 'Fokus einrichten:',
  enablingFocus: 'Fokus aktivieren:',
  iosFocusModePara2: 'Eine ausführliche Anleitung mit Bildern finden Sie unter {{website}}/ios-focus',
  settingFocusFootNotes:
    'Fokus benötigt iOS 15 oder neuer.\n\nWenn Sie Fragen oder Anregungen haben, schreiben Sie uns bitte über "Einstellungen > Rückmeldung".',
  openAppSettings: 'App-Einstellungen öffnen',
};
