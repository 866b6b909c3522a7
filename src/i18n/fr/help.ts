import type { helpTexts as english } from '../en/help.ts';
import type { Translated } from '../TextTable.ts';

export const helpTexts: Translated<typeof english> = {
  iosFocusModePara1:
    "Les alarmes ne sonnent pas quand l'interrupteur Sonnerie de votre téléphone est désactivé ou que le volume de la sonnerie est à 0.\n\nPour garder votre téléphone silencieux tout en recevant les notifications de certaines apps, Apple recommande Concentration. Veuillez suivre ces étapes pour le configurer pour Quorel.",
  settingFocus: 'Configurer Concentration :',
  enablingFocus: 'Activer Concentration :',
  iosFocusModePara2: "Pour des instructions plus détaillées avec des captures d'écran, consultez {{website}}/ios-focus",
  settingFocusFootNotes:
    'Concentration nécessite iOS 15 ou une version ultérieure.\n\nSi vous avez des questions ou des remarques, veuillez nous écrire depuis "Réglages > Retour d\'information".',
  openAppSettings: "Ouvrir les réglages de l'app",
};
