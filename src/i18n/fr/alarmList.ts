import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'Aucune alarme à venir',
  showMore: 'Afficher plus',
  retrievingAlarmsFromServer: 'Récupération des alarmes sur le serveur...',
  tapToGetStarted: 'Appuyez sur "+" pour commencer.',
  quickAlarm: 'Petit rappel',

  noParticipants: 'Aucun participant',
  noAlertForBuddyAlarm: 'Vous avez choisi de ne pas être alerté pour cette alarme.',
  responsePending: 'Votre réponse ?',
  confirmAcceptAlarm: "Accepter l'alarme ?",
  noAlarmDateSetForAlarm: "Aucune date de fin n'est définie pour cette alarme.",
  change: 'Modifier',

  firstTimeManagementQuote: '"Le temps perdu ne se retrouve jamais."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Vous pouvez tarder, mais le temps ne tardera pas."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Mieux vaut trois heures trop tôt qu\'une minute trop tard."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"Nous n\'avons pas trop peu de temps, mais nous en perdons beaucoup."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"Le temps est la chose la plus précieuse que l\'on puisse dépenser."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"N\'agissez pas comme si vous deviez vivre dix mille ans."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Masquer les alarmes horaires',
  noAlarmsForThisDay: 'Aucune alarme pour ce jour',
  selectADate: 'Veuillez choisir une date pour voir les alarmes',
};
