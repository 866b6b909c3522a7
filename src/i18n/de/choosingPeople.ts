import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'Aus dem Adressbuch einladen',
  addManualContact: 'Manuell einladen',
  giveAccess: 'Zugriff zulassen',
  inviteFriendsToInstallQuorel:
    'Kontakte sind Personen, die Sie als Teilnehmer zu Ihren Alarmen hinzufügen können. Sie können Kontakte einladen:\n\n1. aus Ihrem Adressbuch\n\n2. indem Sie Name und Nummer selbst eingeben.\n\nTippen Sie oben links auf "Aktualisieren", um die Quorel-Kontakte neu zu laden, nachdem sie sich registriert haben.',
  noContactsWithAppInstalled: 'Keiner Ihrer Kontakte verwendet Quorel.',
  noGroupsCreated: 'Sie haben noch keine Gruppen erstellt.',
  selectMembers: 'Mitglieder wählen',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm:
    'Wählen Sie eine Gruppe oder mehrere Personen, die einspringen, wenn Sie Ihren persönlichen Alarm verpassen.',
  selectParticipantsForGroupAlarm: 'Wählen Sie eine Gruppe oder mehrere Personen für Ihre gemeinsame Unternehmung.',
  selectedGroupUnselected:
    'Sie können entweder eine Gruppe oder einzelne Kontakte als Teilnehmer wählen. Die bisher gewählte Gruppe wird abgewählt. Fortfahren?',
  selectedContactsUnselected:
    'Sie können entweder eine Gruppe oder einzelne Kontakte als Teilnehmer wählen. Die bisher gewählten Kontakte werden abgewählt. Fortfahren?',
  removeFromSelection: '{{name}} entfernen',
  noMembers: 'Keine Mitglieder',

  // Their order
  reorderParticipantsScreenDescription: 'Die Teilnehmer werden in der angezeigten Reihenfolge alarmiert.',
  changeGroupMemberConfigTextForCascadingAlarm: 'Aktive Teilnehmer werden in der angezeigten Reihenfolge alarmiert.',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Nur aktive Teilnehmer werden alarmiert.',
  useAsDefaultGroupConfiguration: 'Für künftige Alarme übernehmen',
  active: 'Aktiv',
  moveUp: '{{name}} nach oben',
  moveDown: '{{name}} nach unten',

  // A new contact
  newContactInfo:
    'Bitte geben Sie Name und Telefonnummer des Kontakts an.\n\nNur registrierte Quorel-Benutzer können als Kontakte hinzugefügt werden. Andere werden per SMS eingeladen. Sie können auch im Tab "Einstellungen" jemanden einladen, indem Sie Quorel teilen.',
  contactName: 'Name des Kontakts',
  enterNameForContact: 'Namen des Kontakts eingeben',
  pickCountryForContact: 'Land des Kontakts',
  contactMobileNumber: 'Telefonnummer des Kontakts',
  enterMobileNumberForContact: 'Telefonnummer des Kontakts eingeben',
  addingContact: 'Kontakt wird hinzugefügt',

  // A new group
  enterNameAndUploadPhotoForGroup:
    'Geben Sie unten einen Namen ein und laden Sie, wenn Sie möchten, ein Gruppenfoto hoch',
  enterNameForGroup: 'Namen für die Gruppe eingeben',
  members: 'Mitglieder',
  addAtLeastOneMemberToGroup: 'Fügen Sie der Gruppe mindestens ein Mitglied hinzu',
  addingGroup: 'Gruppe wird hinzugefügt.',
  noLongerYourContact: '{{name}} ist nicht mehr unter Ihren Quorel-Kontakten.',
};
