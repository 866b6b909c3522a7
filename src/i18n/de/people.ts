import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'Quorel hat keine Berechtigung, auf Ihre Telefonkontakte zuzugreifen.\n\nWenn Sie den Zugriff zulassen, erscheinen Personen aus Ihren Telefonkontakten, die Quorel verwenden, als Quorel-Kontakte. Sie können sie als Teilnehmer zu Alarmen hinzufügen. Tippen Sie auf "Zugriff zulassen", wählen Sie "Berechtigungen" und aktivieren Sie "Kontakte".\n\nSie können Kontakte auch manuell zu Quorel hinzufügen.',
  accessToContactsPermissionRequiredIos:
    'Quorel hat keine Berechtigung, auf Ihre Telefonkontakte zuzugreifen.\n\nWenn Sie den Zugriff zulassen, erscheinen Personen aus Ihren Telefonkontakten, die Quorel verwenden, als Quorel-Kontakte. Sie können sie als Teilnehmer zu Alarmen hinzufügen. Tippen Sie auf "Zugriff zulassen" und aktivieren Sie "Kontakte".\n\nSie können Kontakte auch manuell zu Quorel hinzufügen.',
  addingMembers: 'Mitglieder werden hinzugefügt.',
  addNewMembersToExistingAlarms:
    'Sie haben folgende Alarme mit dieser Gruppe:\n\n{{alarmNames}}\n\nMöchten Sie die neuen Mitglieder zu diesen Alarmen hinzufügen?',
  admin: 'Administrator',
  alarmsInCommon: 'Gemeinsame Alarme',
  alertContact: '{{name}} alarmieren',
  alertGroup: '{{name}} alarmieren',
  allowed: 'Zugelassen',
  atleastOneMemberShouldBeActive: 'Mindestens ein Teilnehmer muss aktiv sein.',
  blockContact: 'Kontakt blockieren',
  blockingContact: '{{name}} wird blockiert.',
  cantAddContactToAlarmBecauseBlocked:
    'Sie haben {{name}} blockiert. Heben Sie die Blockierung auf, um die Person als Teilnehmer zum Alarm hinzuzufügen.',
  cantAddContactToGroupBecauseBlocked:
    'Sie haben {{name}} blockiert. Heben Sie die Blockierung auf, um die Person als Mitglied zur Gruppe hinzuzufügen.',
  cantAddNewContact: 'Neuer Kontakt kann nicht hinzugefügt werden',
  cantAddNewGroup: 'Neue Gruppe kann nicht hinzugefügt werden',
  cantAddPhoneContactPermissionDenied:
    'Quorel hat keine Berechtigung, auf die Telefonkontakte zuzugreifen. Erlauben Sie den Zugriff auf die Kontakte.',
  cantBlockContact: 'Kontakt kann nicht blockiert werden',
  cantDeleteContact: 'Kontakt kann nicht gelöscht werden',
  cantEditContact: 'Kontakt kann nicht bearbeitet werden',
  cantEditContactMobileNumber:
    'Die Telefonnummer kann nicht bearbeitet werden. Löschen Sie den Kontakt und fügen Sie ihn erneut hinzu, wenn Sie die Nummer ändern möchten.',
  cantEditGroup: 'Gruppe kann nicht bearbeitet werden',
  cantLoadEarlierMessages: 'Frühere Nachrichten können nicht geladen werden',
  cantMoveMemberDown: '{{name}} kann nicht nach unten verschoben werden',
  cantMoveMemberUp: '{{name}} kann nicht nach oben verschoben werden',
  cantPostMessageToPastAlarm: 'Nachrichten an einen inaktiven Alarm sind nicht möglich',
  cantReloadContacts: 'Kontakte können nicht neu geladen werden',
  cantSaveGroup: 'Gruppe kann nicht gespeichert werden',
  cantSelectContact: 'Kontakt kann nicht ausgewählt werden',
  cantSendMessage: 'Nachricht kann nicht gesendet werden',
  cantUnblockContact: 'Blockierung kann nicht aufgehoben werden',
  cantUpdateGroupDefaulConfigWhenOffline:
    'Die geänderte Gruppeneinstellung wird nicht für künftige Alarme übernommen, weil das Gerät offline ist.',
  changeGroupMemberStateText: {
    zero: 'Ändern Sie, welche Mitglieder Sie alarmieren dürfen, wenn ein Alarm für die Gruppe "{{groupName}}" erstellt wird.\n\nSie werden nur alarmiert, wenn zugelassene Mitglieder den Alarm erstellen.',
    one: 'Ändern Sie, welche Mitglieder {{memberName}} alarmieren dürfen, wenn ein Alarm für die Gruppe "{{groupName}}" erstellt wird.\n\n{{memberName}} wird nur alarmiert, wenn zugelassene Mitglieder den Alarm erstellen.',
  },
  changeMemberState: 'Ändern, wer {{memberName}} alarmieren darf',
  changeYourGroupState: 'Ändern, wer Sie alarmieren darf',
  checkInvalidCountryCode:
    'Die angegebene Landesvorwahl {{countryCode}} ist ungültig. Wenn mehrere Vorwahlen angegeben sind, lassen Sie nur die richtige stehen.',
  checkInvalidPhoneNumber: '{{mobileNumber}} scheint keine gültige Nummer zu sein.',
  confirmBlockContact: 'Sie erhalten keine Alarme mehr von {{name}}. Fortfahren?',
  confirmDeleteContactTitle: '{{name}} entfernen?',
  confirmUnblockContact:
    'Wenn Sie die Blockierung von {{name}} aufheben, werden auch die blockierten Alarme wiederhergestellt. Fortfahren?',
  contactAdded: 'Prima! Jetzt können Sie {{name}} als Teilnehmer zu Ihren Alarmen hinzufügen.',
  contactInvited: '{{name}} wurde per SMS eingeladen, Quorel zu verwenden.',
  contactNotRegistered:
    '{{contactName}} hat Quorel noch nicht installiert. Sie können die Person zu Alarmen hinzufügen, sobald sie die App installiert und sich mit ihrer Telefonnummer registriert hat.',
  contactsPendingInvitation: { one: '1 ausstehende Einladung', other: '{{count}} ausstehende Einladungen' },
  createAlarmWithContact: 'Alarm mit {{name}} erstellen',
  createAlarmWithGroup: 'Alarm mit {{name}} erstellen',
  createGroup: 'Gruppe erstellen',
  currentlyTypingUsers: {
    one: '{{currentlyTypingUsers}} schreibt ...',
    other: '{{currentlyTypingUsers}} schreiben ...',
  },
  groupLeft: 'Sie haben die Gruppe {{groupName}} verlassen.',
  groupName: 'Gruppe: {{name}}',
  instantAlarmMovedToFabNotice:
    'Um jemanden sofort zu alarmieren, tippen Sie unten rechts auf "+". Das Symbol oben verschwindet in einer späteren Version.',
  inviteContactMessage:
    'Hallo {{contactName}}, ich möchte dich in meine Alarme und Erinnerungen mit Quorel einbeziehen. Lade die App hier herunter: {{downloadLink}}. Registriere dich bitte mit dieser Nummer, und schon können wir Alarme teilen.',
  lastActive: 'Zuletzt aktiv: {{timestamp}}',
  lastContactsSyncedAt: 'Zuletzt abgeglichen am {{dateString}}',
  invitedContactJoined: '{{name}} verwendet jetzt Quorel.',
  leaveGroup: 'Gruppe verlassen',
  leaveGroupAlert:
    'Wenn Sie die Gruppe verlassen, sind diese Alarme betroffen:\n\n{{alarmNames}}\n\nMöchten Sie die Gruppe trotzdem verlassen?',
  leaveGroupConfirm: 'Willst du diese Gruppe verlassen?',
  leavingGroup: 'Gruppe wird verlassen.',
  loadEarlierMessages: 'Frühere Nachrichten laden',
  memberChangedPhoneNumber:
    '{{memberName}} hat eine neue Telefonnummer. Bitte ändern Sie Ihr Adressbuch, um die Person weiterhin zu Ihren Alarmen hinzufügen zu können.',
  memberDeletedAccount:
    '{{memberName}} hat das eigene Konto gelöscht. Einige Ihrer Alarme und Gruppen können davon betroffen sein.',
  memberDstChanged: {
    zero: 'Bei {{memberName}} gilt keine Sommerzeit mehr. Betroffene Alarme wurden angepasst.',
    one: 'Bei {{memberName}} gilt jetzt Sommerzeit. Betroffene Alarme wurden angepasst.',
  },
  memberIsFirstParticpant: '{{name}} steht schon an erster Stelle.',
  memberIsLastParticpant: '{{name}} steht schon an letzter Stelle.',
  memberLeftGroup:
    '{{memberName}} hat die Gruppe {{groupName}} verlassen. Einige Ihrer Alarme können davon betroffen sein.',
  memberMovedToADifferentTimezone:
    '{{memberName}} ist in einer anderen Zeitzone. Einige Ihrer Alarme können davon betroffen sein.',
  memberRemovedFromGroup:
    '{{memberName}} wurde aus der Gruppe {{groupName}} entfernt. Einige Ihrer Alarme können davon betroffen sein.',
  membersAddedToGroup: {
    one: '{{memberNames}} wurde zur Gruppe {{groupName}} hinzugefügt.',
    other: '{{memberNames}} wurden zur Gruppe {{groupName}} hinzugefügt.',
  },
  memberWithEmailAlreadyAdded: 'Ein Mitglied mit dieser E-Mail-Adresse wurde bereits hinzugefügt.',
  memberWithPhoneNumberAlreadyAdded: 'Ein Mitglied mit dieser Telefonnummer wurde bereits hinzugefügt.',
  messagesForAlarm: 'Nachrichten zu {{name}}',
  newAlarmWith: 'Neuer Alarm mit {{name}}',
  newGroupWith: 'Neue Gruppe mit {{name}}',
  noContactsWeb: {
    one: 'Wir haben keine Kontakte gefunden, die Quorel verwenden. Entweder fehlt die Berechtigung, auf Ihre Kontakte zuzugreifen, oder keiner Ihrer Kontakte verwendet Quorel. Sie können Ihre Kontakte in der App auf dem Telefon abgleichen.\n\nKontakte, die Quorel verwenden, können Sie auf verschiedene Weise zu Ihren Alarmen hinzufügen',
    other: 'Bitte registrieren Sie sich in der App auf dem Telefon, um Kontakte zu Ihren Alarmen hinzuzufügen.',
  },
  noGroupsWeb: {
    one: 'Sie haben noch keine Gruppen erstellt.',
    other:
      'Bitte registrieren Sie sich in der App auf dem Telefon, um Gruppen zu erstellen und zu Alarmen hinzuzufügen.',
  },
  notice: 'Hinweis',
  numMembersInGroup: 'Mitglieder: {{count}}',
  noOtherContactsFound: 'Alle Kontakte aus Ihrem Adressbuch verwenden Quorel.',
  otherContacts: { one: '1 anderer Kontakt', other: '{{count}} andere Kontakte' },
  participantMovedToPosition: '{{name}} auf Position {{count}} verschoben.',
  phoneContactsNotSyncedPermissionDenied:
    'Quorel hat keine Berechtigung, auf die Telefonkontakte zuzugreifen. Die Telefonkontakte werden nicht abgeglichen.',
  phoneNumberRequiredGroupListHeaderText:
    'Eine Gruppe ist eine Sammlung von Quorel-Kontakten, mit denen Sie schnell Alarme erstellen können.\n\nBitte registrieren Sie sich mit Ihrer Telefonnummer, um Ihre Kontakte zu finden, die Quorel verwenden. Sie können sie zu Gruppen hinzufügen.',
  quorelContacts: { one: '1 Quorel-Kontakt', other: '{{count}} Quorel-Kontakte' },
  quorelRequiresAccessToContactsSelectScreen:
    'Quorel hat keine Berechtigung, auf die Kontakte zuzugreifen. Bitte erlauben Sie den Zugriff, wenn Sie diese Funktion verwenden möchten.',
  removeGroup: 'Gruppe entfernen',
  removeGroupMemberAlert:
    'Wenn Sie das Mitglied entfernen, sind diese Alarme betroffen:\n\n{{alarmNames}}\n\nMöchten Sie das Mitglied trotzdem entfernen?',
  removeMember: '{{memberName}} entfernen',
  removeMemberFromGroup: 'Möchten Sie {{name}} aus dieser Gruppe entfernen?',
  removingMember: 'Mitglied wird entfernt.',
  selectedGroupDescription: {
    zero: '{{numActiveMembers}} Teilnehmer',
    one: '{{numActiveMembers}} aktive und {{numInactiveMembers}} inaktiver Teilnehmer',
    other: '{{numActiveMembers}} aktive und {{numInactiveMembers}} inaktive Teilnehmer',
  },
  sendMessageNotAllowedForPastAlarms: 'Für inaktive Alarme können keine Nachrichten gesendet werden.',
  specifyNameForContact: 'Der Name des Kontakts fehlt',
  specifyNameForGroup: 'Der Name der Gruppe fehlt.',
  specifyValidPhoneNumberForContact: 'Eine gültige Telefonnummer fehlt',
  typeYourMessage: 'Nachricht schreiben',
  unableToAddGroup: 'Die Gruppe kann nicht hinzugefügt werden. {{error}}',
  unableToAddMembers: 'Die Mitglieder können nicht hinzugefügt werden. {{error}}',
  unableToBlockContact: 'Der Kontakt kann nicht blockiert werden. {{error}}',
  unableToEditGroup: 'Die Gruppe kann nicht bearbeitet werden. {{error}}',
  unableToEditGroupName: 'Die Angaben zur Gruppe können nicht geändert werden. Bitte versuchen Sie es später erneut.',
  unableToLeaveGroup: 'Die Gruppe kann nicht verlassen werden. {{error}}',
  unableToRemoveGroup: 'Die Gruppe kann nicht entfernt werden. {{error}}',
  unableToRemoveMember: 'Das Mitglied kann nicht entfernt werden. {{error}}',
  unableToUnblockContact: 'Die Blockierung kann nicht aufgehoben werden. {{error}}',
  unableToUploadGroupAvatar:
    'Das Gruppenbild kann derzeit nicht hochgeladen werden. Bitte versuchen Sie es später erneut',
  unblockContact: 'Blockierung aufheben',
  unblockingContact: 'Die Blockierung von {{name}} wird aufgehoben, die Alarme werden wiederhergestellt.',
  updatingGroupName: 'Die Angaben zur Gruppe werden geändert.',
  viewingAlarmsInCommon: 'Gemeinsame Alarme mit {{name}}',
  viewingGroupsInCommon: 'Gemeinsame Gruppen mit {{contactName}}',
  viewMember: '{{memberName}} anzeigen',
  whyCreateNewGroup:
    'Gruppen sind Sammlungen von Kontakten, die Sie als Teilnehmer zu Ihren Alarmen hinzufügen können.\n\nSie haben noch keine Gruppen erstellt.',
  youLeftGroup: 'Sie haben die Gruppe {{groupName}} verlassen. Einige Ihrer Alarme können davon betroffen sein.',
  youRemovedFromGroup:
    'Sie wurden aus der Gruppe {{groupName}} entfernt. Einige Ihrer Alarme können davon betroffen sein.',
  yourGroups: 'Ihre Gruppen',
};
