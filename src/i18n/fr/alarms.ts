import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: 'Nouvelle alarme',
  editAlarm: "Modifier l'alarme",
  newPersonalAlarm: 'Nouvelle alarme personnelle',
  editPersonalAlarm: "Modifier l'alarme personnelle",
  newGroupAlarm: 'Nouvelle alarme de groupe',
  editGroupAlarm: "Modifier l'alarme de groupe",
  newRecipientAlarm: 'Nouvelle alarme ami',
  editRecipientAlarm: "Modifier l'alarme ami",

  // What can be done with an alarm from a list
  markAlarmDone: "Marquer l'alarme Terminé",
  skipAlarm: "Passer l'alarme",
  confirmGroupAlarm: 'Confirmer la participation',
  declineGroupAlarm: 'Refuser la participation',
  snoozeAlarm: "Rétarder l'alarme",
  duplicateAlarm: "Dupliquer l'alarme",
  deleteAlarmQuickAction: "Supprimer l'alarme",
  addPreReminder: 'Ajouter un pré-rappel',
  changeAlarmCategory: "Changer la catégorie d'alarme",
  shareAlarm: "Partager l'alarme",
  deleteAlarm: "Supprimer l'alarme ?",
  sharedAlarm: "Modifier l'alarme partagée",
  confirmRejectAlarm: "Refuser l'alarme ?",
  confirmDisableAlarm: "Désactiver l'alarme ?",
  confirmDisableGroupAlarm:
    "Si vous désactivez l'alarme de groupe, elle sera aussi désactivée pour les autres participants. Poursuivre ?",

  // Too many alarms
  alarmLimitReached: "Limite d'alarmes atteinte",
  deletePastAlarms: 'Supprimer les alarmes inactives',
  deleteInactiveAlarms: 'Supprimer les alarmes inactives',
  deletePastAlarmsTitle: 'Supprimer les alarmes inactives depuis plus de',
  aWeek: 'Une semaine',
  aMonth: 'Un mois',
  allInactiveAlarms: 'Toutes les alarmes inactives',

  // The summary of the alarm list
  nextFiveAlarms: '5 prochaines alarmes',
  missed: 'Manquées',
  categories: 'Catégories',
  newAlarmCategoryTitle: 'Nouvelle catégorie',

  // Some of the alarms
  viewingAlarmsDueToday: "Alarmes prévues aujourd'hui",
  noAlarmsDueToday: "Aucune alarme prévue aujourd'hui",
  viewingAlarmsDueTomorrow: 'Alarmes prévues demain',
  noAlarmsDueTomorrow: 'Aucune alarme prévue demain',
  viewingAllAlarms: 'Voir toutes les alarmes',
  viewingExpiredAlarms: 'Voir les alarmes expirées',
  noExpiredAlarms: 'Aucune alarme expirée',
  viewingAlertIncidents: 'Voir les incidents',
  noAlertIncidents: 'Aucun incident',
  viewingRecentlyDeletedAlarms: 'Voir les alarmes récemment supprimées',
  noRecentlyDeletedAlarms: 'Aucune alarme récemment supprimée',
  markAlarmsAsComplete: 'Marquer les alarmes comme terminées',
  markAlarmsAsCompleteExplanation:
    'Les alarmes uniques seront marquées comme terminées et apparaîtront dans la section "Inactif" des alarmes.\n\nLes alarmes répétées seront marquées comme terminées et passeront à la prochaine occurrence.',
  markedAlarmsAsComplete: {
    one: '1 alarme marquée comme terminée.',
    other: '{{count}} alarmes marquées comme terminées.',
  },

  // What can be done with a category
  editAlarmCategory: 'Modifier la catégorie',
  deleteAlarmCategory: 'Supprimer la catégorie',
  editAlarmCategoryColor: 'Modifier la couleur',
  hideCategory: 'Masquer la catégorie',
  unhideCategory: 'Afficher la catégorie',
  enableAllAlarms: 'Activer toutes les alarmes',
  disableAllAlarms: 'Désactiver toutes les alarmes',
  deleteAllAlarms: 'Supprimer toutes les alarmes',
  deleteCategoryAlertTitle: 'Supprimer la catégorie ?',
  hideCategoryAlertTitle: 'Masquer la catégorie ?',
  enableAllAlarmsInCategory: 'Activer toutes les alarmes de cette catégorie ?',
  disableAllAlarmsInCategory: 'Désactiver toutes les alarmes de cette catégorie ?',

  // Durations
  enterDuration: 'Durée',
  chooseDuration: 'Appuyez sur une durée. Vous pouvez appuyer plusieurs fois.',
  resetDuration: 'Réinitialiser',
  preReminder: 'Prérappel',
  helperTextForPreReminder: 'Appuyez sur le bouton de réinitialisation en haut pour retirer le pré-rappel.',
  specifySnoozeDuration: 'Précisez de combien Rétarder',
  specifySnoozeUnit: "Précisez l'unité pour Rétarder",
  snoozeUnit: 'Unité',
  snoozeUnitMinutes: 'Min',
  snoozeUnitHours: 'Heures',
  snoozeUnitDays: 'Jours',
  selectMinutes: 'Sélectionner les minutes',
  selectHours: 'Sélectionner les heures',
  selectDays: 'Sélectionner les jours',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Alarme ajoutée pour {{alarmName}} le {{dateString}}',
  addedTimerFromVoiceCommand: 'Minuteur ajouté pour {{duration}}',
  ageOutInactiveAlarmsMessage:
    "Vous avez {{count}} alarmes inactives depuis plus de 60 jours. Un grand nombre d'alarmes inactives peut ralentir l'application.\n\nVoulez-vous supprimer ces alarmes ?",
  alarmByCategories: 'Alarmes {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 alarme appartient à cette catégorie. Voulez-vous la supprimer ?\n\nNotez que les alarmes des participants ne sont pas supprimées.',
    other:
      '{{count}} alarmes appartiennent à cette catégorie. Voulez-vous les supprimer ?\n\nNotez que les alarmes des participants ne sont pas supprimées.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} manquée',
    other: '{{alarmsSummary}}, {{count}} manquées',
  },
  alarmCategoryWithSameNameExists: 'Une catégorie de ce nom existe déjà. Veuillez indiquer un autre nom.',
  alarmCurrentlyDisabled: 'Cette alarme est actuellement désactivée',
  alarmDateShouldBeBiggerThanAlarmStartDate: "La date de fin de l'alarme doit être après sa date de début.",
  restoreDeletedAlarms: 'Restaurer les alarmes supprimées',
  deleteAlarmAlert:
    'Vous trouverez les alarmes supprimées sous "Voir les alarmes récemment supprimées" dans le menu de la liste des alarmes. Elles sont conservées pendant 30 jours.',
  adjustingAlarmsAfterTimezoneChange:
    'Nous avons détecté que vous avez changé de fuseau horaire. Nous adaptons vos alarmes.',
  alarmDoesntExist: "L'alarme n'existe pas.",
  alarmDoesntHaveNextDate: "L'alarme n'a pas de prochaine date valide.",
  alarmDurationAndroid: "L'alarme sonnera dans {{durationString}}.",
  alarmDurationIos: "L'alarme sonnera dans {{durationString}}.",
  othersNotToldYet: "Les autres ne le sauront qu'une fois la connexion rétablie.",
  alarmEndDateSetOnAlarm: "La date de fin de l'alarme est le {{endDateString}}.",
  alarmExistsWithDeepLinkMessage: 'Une alarme créée avec ce lien existe déjà sur votre téléphone.',
  alarmExistsWithDeepLinkTitle: "Dupliquer l'alarme",
  alarmLinkRelativeToTimezone: "Créer l'alarme dans le fuseau horaire du destinataire",
  alarmNotFound: 'Alarme introuvable',
  alarmNotFoundMessage:
    'Cette alarme a peut-être été supprimée récemment. Appuyez sur "Retirer" pour ne plus recevoir de notifications pour cette alarme.',
  alarmOverAllowedLimit: {
    zero: '\nVous avez atteint votre limite de {{limit}} alarmes.\n\nVeuillez supprimer ou réutiliser une alarme existante.',
    one: 'Vous avez atteint votre limite de {{limit}} alarmes.\n\nVous avez 1 alarme inactive que vous pouvez supprimer ou réutiliser.',
    other:
      'Vous avez atteint votre limite de {{limit}} alarmes.\n\nVous avez {{count}} alarmes inactives que vous pouvez supprimer ou réutiliser.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Rappel de {{durationString}}',
  alarmSubscribers: "Adeptes de l'alarme",
  allAlarmsAlreadyDisabled: 'Toutes les alarmes de cette catégorie sont déjà désactivées.',
  allAlarmsAlreadyEnabled: 'Toutes les alarmes de cette catégorie sont déjà activées.',
  alreadySharedAlarmDescription: {
    zero: "Vous n'avez pas d'adeptes pour cette alarme.\n\nVous pouvez continuer à partager cette alarme avec d'autres personnes à l'aide d'un lien. Quand elles touchent le lien, une copie de cette alarme est créée sur leur téléphone.",
    one: "{{count}} personne suit cette alarme.\n\nVous pouvez continuer à partager cette alarme avec d'autres personnes à l'aide d'un lien. Quand elles touchent le lien, une copie de cette alarme est créée sur leur téléphone.",
    other:
      "{{count}} personnes suivent cette alarme.\n\nVous pouvez continuer à partager cette alarme avec d'autres personnes à l'aide d'un lien. Quand elles touchent le lien, une copie de cette alarme est créée sur leur téléphone.",
  },
  cannotDuplicateAlarm: "Impossible de dupliquer l'alarme",
  cannotMapRepeatTypeInTheDeviceCalendar:
    'Impossible d\'"Exporter vers le calendrier" car le calendrier ne prend pas en charge le réglage "Répéter" de votre alarme.',
  cantDeletePastAlarmsInBulk: 'Impossible de supprimer les alarmes inactives en une fois',
  cantExportToCalendar: "Impossible d'exporter vers le calendrier",
  cantRestoreAlarm: "Impossible de restaurer l'alarme",
  cantRestoreInstantAlarmMessage:
    "Les alarmes instantanées ne peuvent pas être restaurées. Vous pouvez voir la discussion et d'autres informations de cette alarme si besoin. Elle sera définitivement retirée 30 jours après sa suppression.",
  cantSaveAlarm: "Impossible de sauvegarder l'alarme",
  checklistTasks: '{{name}}',
  confirmDeleteTask: 'Supprimer {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'Un rappel sonnera à {{alarmTime}} pour "{{alarmName}}" le {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: 'Tout est prêt !',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Un rappel sonnera pour "{{alarmName}}" : {{repetitionString}}',
    one: 'Un rappel sonnera pour "{{alarmName}}" : {{repetitionString}} à {{alarmTime}} à partir du {{alarmDate}}',
  },
  creatingLink: 'Création du lien.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: "L'alarme n'a pas été créée. Le lien est peut-être ancien ou n'est pas valide.",
  deepLinkNoLongerValidTitle: 'Oups !',
  defaultInstantAlarmTitleForContact: 'Alerte de {{creatorName}}',
  defaultInstantAlarmTitleForGroup: '{{groupName}} : alerte de {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: "1 alarme appartient à cette catégorie. Si vous supprimez la catégorie, cette alarme n'en aura plus.",
    other:
      "{{count}} alarmes appartiennent à cette catégorie. Si vous supprimez la catégorie, ces alarmes n'en auront plus.",
  },
  deleteSubscribedAlarm: 'Oui, supprimer',
  deletedOnDate: 'Supprimée le {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 alarmes)',
    one: '{{option}} (1 alarme)',
    other: '{{option}} ({{count}} alarmes)',
  },
  disabledAlarm: 'Alarme {{name}} désactivée',
  disabledAlarmsCount: { one: '1 alarme désactivée.', other: '{{count}} alarmes désactivées.' },
  editAlarmCategoryColorTitle: 'Modifier la couleur de {{name}}',
  editingPublishedAlarm: {
    one: "Vous modifiez une alarme que vous avez partagée à l'aide d'un lien. {{count}} personne suit actuellement cette alarme.\n\nQuand vous modifiez cette alarme, cette personne est informée des changements.",
    other:
      "Vous modifiez une alarme que vous avez partagée à l'aide d'un lien. {{count}} personnes suivent actuellement cette alarme.\n\nQuand vous modifiez cette alarme, ces personnes sont informées des changements.",
  },
  editingSubscribedAlarm:
    "Vous suivez cette alarme de {{creatorName}}. Vous ne recevrez plus ses mises à jour après l'avoir modifiée.",
  enabledAlarmsCount: { one: '1 alarme activée.', other: '{{count}} alarmes activées.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 alarme activée. Les alarmes sans occurrence future restent désactivées.',
    other: '{{count}} alarmes activées. Les alarmes sans occurrence future restent désactivées.',
  },
  eventExportedFromQuorel: '"Exporté de Quorel le {{dateString}} à {{timeString}}."',
  eventWillEndAt: "L'événement se terminera à {{timeString}}.",
  groupAlarmDescription:
    "Utilisez une alarme de groupe pour des activités communes telles que des sorties, des fêtes ou tout autre événement. L'alarme sonne en même temps pour tous les participants, et chacun peut confirmer sa participation.",
  groupAlarmsFeatureDescription:
    "Utilisez une alarme de groupe pour des activités communes telles que des sorties, des fêtes ou tout autre événement. L'alarme sonne en même temps pour tous les participants, et chacun peut confirmer sa participation.",
  groupAlarmWillRingAtSameTime: 'Tous les participants seront alertés à {{timeString}}.',
  hideCategoryAlertMessage: {
    zero: "Vous ne pourrez plus utiliser cette catégorie à l'avenir.",
    one: "1 alarme appartient à cette catégorie. Si vous masquez la catégorie, cette alarme n'en aura plus.\n  \nVous ne pourrez plus utiliser cette catégorie à l'avenir.",
    other:
      "{{count}} alarmes appartiennent à cette catégorie. Si vous masquez la catégorie, ces alarmes n'en auront plus.\n  \nVous ne pourrez plus utiliser cette catégorie à l'avenir.",
  },
  ignoreSubscribedAlarm: 'Non, ignorer',
  joinedGroupAlarmFromDeepLinkMessage: 'Un rappel sonnera à {{alarmTime}} pour "{{alarmName}}" le {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Un rappel sonnera pour "{{alarmName}}" : {{repetitionString}}',
    one: 'Un rappel sonnera pour "{{alarmName}}" : {{repetitionString}} à {{alarmTime}} à partir du {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Touchez ce lien pour participer à cet événement de groupe le {{dateString}}',
  nMorePastAlarms: { one: '1 autre alarme inactive', other: '{{count}} autres alarmes inactives' },
  noNotificationsScheduledAlarmInPast: "L'alarme est dans le passé. Aucune notification n'est prévue.",
  nParticipants: { one: '1 autre participant', other: '{{count}} autres participants' },
  nPeopleFollowingAlarm: {
    zero: "Vous n'avez pas d'adeptes pour cette alarme.",
    one: '{{count}} personne suit cette alarme.',
    other: '{{count}} personnes suivent cette alarme.',
  },
  numAlarms: { zero: "Pas d'alarme", one: '{{count}} alarme', other: '{{count}} alarmes' },
  numTasks: { zero: 'Pas de tâches', one: '1 tâche', other: '{{count}} tâches' },
  numTasksWithCompleted: {
    one: '1 tâche, {{completed}} terminée(s)',
    other: '{{count}} tâches, {{completed}} terminée(s)',
  },
  otherSubscribersCount: {
    one: '1 autre adepte hors de vos contacts',
    other: '{{count}} autres adeptes hors de vos contacts',
  },
  personalAlarmDescription:
    "Utilisez une alarme personnelle pour vous réveiller, prendre vos médicaments ou toute autre tâche. Vous pouvez y ajouter des participants, qui sont alertés si vous manquez l'alarme et peuvent ainsi vous la rappeler. Ils sont aussi informés quand vous marquez l'alarme Terminé.",
  personalAlarmsFeatureDescription:
    "Utilisez une alarme personnelle pour vous réveiller, prendre vos médicaments ou toute autre tâche. Vous pouvez y ajouter des participants, qui sont alertés si vous manquez l'alarme et peuvent ainsi vous la rappeler. Ils sont aussi informés quand vous marquez l'alarme Terminé.",
  preReminderShortAlert: 'Prérappel ({{duration}})',
  preReminderTitle: '{{alarmName}} à {{date}}',
  preReminderWillRingAt: 'Un pré-rappel pour cette alarme sonnera \nà {{timeString}}.',
  quickAlarmName: {
    zero: 'Rappel de {{minutes}} min',
    one: 'Rappel de {{hours}} h',
    other: 'Rappel de {{hours}} h {{minutes}} min',
  },
  quickAlarmWillRingAt: "L'alarme sonnera à {{timeString}}.",
  recentlyDeletedAlarmFooterText: 'Cette alarme a été supprimée le {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: "Vous avez été ajouté comme destinataire à l'alarme {{alarmName}} par {{alarmCreatorName}}. Vous serez alerté à {{alarmTimeString}} {{alarmDateString}}",
    one: "Vous avez été ajouté comme participant à l'alarme {{alarmName}} par {{alarmCreatorName}}. Vous serez alerté à {{alarmTimeString}} {{alarmDateString}}",
  },
  respondToRepeatingAlarm: {
    zero: "Vous avez été ajouté comme destinataire à l'alarme {{alarmName}} par {{alarmCreatorName}}. Vous serez alerté à {{alarmTimeString}} {{alarmRepetitionString}}, la première fois {{alarmDateString}}",
    one: "Vous avez été ajouté comme participant à l'alarme {{alarmName}} par {{alarmCreatorName}}. Vous serez alerté à {{alarmTimeString}} {{alarmRepetitionString}}, la première fois {{alarmDateString}}",
  },
  restoreAlarm: "Restaurer l'alarme",
  restoreAlarmConfirmation: "Restaurer l'alarme ?",
  selectCascadingInterval:
    "Si vous ne marquez pas l'alarme Terminé, le premier participant sera alerté {{firstParticipantDurationString}} après l'heure de l'alarme, le deuxième {{secondParticipantDurationString}} après l'heure de l'alarme, et ainsi de suite.",
  selectRecipientAlarmInterval: {
    zero: 'Vous serez alerté en même temps que le destinataire',
    one: 'Vous serez alerté {{durationString}} après l\'heure de l\'alarme si le destinataire ne la marque pas "Terminé"',
    other:
      'Vous serez alerté {{durationString}} après l\'heure de l\'alarme si le destinataire ne la marque pas "Terminé"',
  },
  shareAlarmDescription:
    "Vous pouvez partager cette alarme avec d'autres personnes à l'aide d'un lien. Quand elles touchent le lien, une copie de cette alarme est créée sur leur téléphone et elles commencent à la suivre.",
  shareLink: 'Partager le lien',
  shareParentAlarmDescription:
    "Vous suivez cette alarme de {{creatorName}}.\n\nVous pouvez aussi la partager avec d'autres personnes à l'aide d'un lien. Quand elles touchent le lien, une copie de cette alarme est créée sur leur téléphone et elles peuvent aussi commencer à la suivre.",
  sharePersonalAlarmDeepLinkDescription: 'Touchez ce lien pour créer une alarme pour cet événement le {{dateString}}.',
  specifyTimeInFutureForAlarm: "L'alarme ne peut pas être dans le passé.",
  specifyTimeInFutureForPreReminder: "Le pré-rappel de l'alarme est dans le passé.",
  subscribedAlarmDeleted: '{{alarmCreatorName}} a supprimé {{alarmName}}. Voulez-vous supprimer votre alarme ?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} a supprimé son alarme.\nSupprimer votre alarme ?',
  subscribedAlarmEdited: '{{alarmCreatorName}} a modifié {{alarmName}}. Voulez-vous mettre à jour votre alarme ?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} a modifié son alarme.\nMettre à jour votre alarme ?',
  unableToCreateLink: 'Impossible de créer le lien. {{error}}',
  unableToDeleteAlarm: "Impossible de supprimer l'alarme pour le moment. Veuillez réessayer dans quelques instants.",
  unableToExportEventToCalendar:
    "Impossible d'exporter l'événement vers le calendrier. Assurez-vous que vous avez autorisé l'accès au calendrier de l'appareil. Écrivez-nous avec \"Réglages > Retour d'information\" si le problème persiste.",
  unableToShowQuickActions:
    "Impossible d'afficher les actions rapides pour le moment. Veuillez réessayer dans quelques instants.",
  updateSubscribedAlarm: 'Oui, mettre à jour',
  viewAlarm: "Voir l'alarme",
  youHaveSubscribedToThisAlarm: 'Vous suivez cette alarme de {{creatorName}}.',
};
