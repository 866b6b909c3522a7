import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: "La demande n'est pas valide, ou ne l'est plus.",
  unexpectedFailure: "Le serveur n'a pas pu faire cela. Veuillez réessayer plus tard.",
  unknownRelease: "Le serveur ne connaît pas cette version de l'application.",
  nobodySignedIn: "Personne n'est connecté.",
  otherUserSignedIn: 'Un autre utilisateur est connecté.',
  enoughForToday: "C'est tout pour aujourd'hui. Veuillez réessayer demain.",

  // Phone numbers and the codes that prove them
  numberNotValid: "Ce numéro de téléphone n'est pas valide.",
  numberNotProven: 'Ce numéro doit être confirmé avec un code.',
  numberTaken: 'Ce numéro a déjà un compte.',
  numberIsOwn: "C'est votre propre numéro de téléphone.",
  numberNotReached: "Aucun téléphone n'est joignable à ce numéro.",
  accountHasNumber: 'Seul un compte sans numéro de téléphone peut en recevoir un.',
  codeUnderway: "Un code vient d'être envoyé à ce numéro.",
  codeWrong: "Le code n'est pas correct.",
  codeGone: "Ce code n'est plus valide. Veuillez en demander un nouveau.",
  tooManyCodes: 'Trop de codes ont été demandés. Veuillez réessayer demain.',

  // People, groups and alarms
  notYourContact: 'Cette personne ne fait pas partie des contacts que vous avez ajoutés.',
  noLongerUsesQuorel: "{{name}} n'utilise plus Quorel.",
  cannotJoinGroup: "Impossible d'ajouter {{name}} à ce groupe.",
  notInGroup: "Vous n'êtes pas dans ce groupe.",
  groupIsFull: 'Un groupe a {{count}} membres au maximum.',
  onlyAdminsRemoveMembers: 'Seul un administrateur peut retirer des membres.',
  notInAlarm: 'Vous ne participez pas à cette alarme.',

  mailNotSent: "L'e-mail n'a pas pu être envoyé.",
};
