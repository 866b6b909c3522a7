import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'Quorel non ha il permesso di accedere ai contatti del telefono.\n\nConsentendo l\'accesso, le persone della rubrica che usano Quorel appariranno come contatti Quorel e si potranno aggiungere come partecipanti agli allarmi. Toccare "Consenti accesso", selezionare "Autorizzazioni" e abilitare "Contatti".\n\nI contatti si possono anche aggiungere manualmente a Quorel.',
  accessToContactsPermissionRequiredIos:
    'Quorel non ha il permesso di accedere ai contatti del telefono.\n\nConsentendo l\'accesso, le persone della rubrica che usano Quorel appariranno come contatti Quorel e si potranno aggiungere come partecipanti agli allarmi. Toccare "Consenti accesso" e abilitare "Contatti".\n\nI contatti si possono anche aggiungere manualmente a Quorel.',
  addingMembers: 'Aggiunta dei membri.',
  addNewMembersToExistingAlarms:
    'Hai questi allarmi con questo gruppo:\n\n{{alarmNames}}\n    \nVuoi aggiungere i nuovi membri a questi allarmi?',
  admin: 'Amministratore',
  alarmsInCommon: 'Allarmi in comune',
  alertContact: 'Avvisa {{name}}',
  alertGroup: 'Avvisa {{name}}',
  allowed: 'Consentiti',
  atleastOneMemberShouldBeActive: 'Almeno un partecipante deve essere attivo.',
  blockContact: 'Blocca contatto',
  blockingContact: 'Blocco di {{name}}.',
  cantAddContactToAlarmBecauseBlocked:
    "Avete bloccato {{name}}. Sbloccare il contatto per aggiungerlo come partecipante all'allarme.",
  cantAddContactToGroupBecauseBlocked: 'Hai bloccato {{name}}. Sbloccateli per aggiungerli come membri del gruppo.',
  cantAddNewContact: 'Impossibile aggiungere il nuovo contatto',
  cantAddNewGroup: 'Impossibile aggiungere il nuovo gruppo',
  cantAddPhoneContactPermissionDenied:
    "Quorel non ha il permesso di accedere ai contatti del telefono. Consentire l'accesso ai contatti.",
  cantBlockContact: 'Impossibile bloccare il contatto',
  cantDeleteContact: 'Impossibile eliminare il contatto',
  cantEditContact: 'Impossibile modificare il contatto',
  cantEditContactMobileNumber:
    'Il numero di telefono non si può modificare. Per cambiarlo, eliminare il contatto e aggiungerlo di nuovo.',
  cantEditGroup: 'Impossibile modificare il gruppo',
  cantLoadEarlierMessages: 'Impossibile caricare i messaggi precedenti',
  cantMoveMemberDown: 'Impossibile spostare {{name}} in giù',
  cantMoveMemberUp: 'Impossibile spostare {{name}} in su',
  cantPostMessageToPastAlarm: 'Impossibile scrivere in un allarme inattivo',
  cantReloadContacts: 'Impossibile ricaricare i contatti',
  cantSaveGroup: 'Impossibile salvare il gruppo',
  cantSelectContact: 'Impossibile selezionare il contatto',
  cantSendMessage: 'Impossibile inviare il messaggio',
  cantUnblockContact: 'Impossibile sbloccare il contatto',
  cantUpdateGroupDefaulConfigWhenOffline:
    'La configurazione modificata del gruppo non verrà applicata agli allarmi futuri perché il dispositivo è offline.',
  changeGroupMemberStateText: {
    zero: 'Cambiare i membri che possono avvisarti quando viene creato un allarme per il gruppo "{{groupName}}".\n\nRiceverai un avviso solo se l\'allarme è creato da membri consentiti.',
    one: 'Cambiare i membri che possono avvisare {{memberName}} quando viene creato un allarme per il gruppo "{{groupName}}".\n\n{{memberName}} riceverà un avviso solo se l\'allarme è creato da membri consentiti.',
  },
  changeMemberState: 'Cambia chi può avvisare {{memberName}}',
  changeYourGroupState: 'Cambia chi può avvisarti',
  checkInvalidCountryCode:
    'Il prefisso del paese {{countryCode}} non è valido. Se sono presenti più prefissi, modificare il campo e lasciare solo quello giusto.',
  checkInvalidPhoneNumber: 'Il numero {{mobileNumber}} non sembra valido.',
  confirmBlockContact: 'Non riceverai più allarmi da {{name}}. Procedere?',
  confirmDeleteContactTitle: 'Rimuovere {{name}}?',
  confirmUnblockContact: 'Sbloccando {{name}} verranno ripristinati anche i suoi allarmi bloccati. Procedere?',
  contactAdded: 'Ottimo! Ora puoi aggiungere {{name}} come partecipante ai tuoi allarmi.',
  contactInvited: "È stato inviato un SMS a {{name}} con l'invito a usare Quorel.",
  contactNotRegistered:
    "{{contactName}} non ha ancora installato Quorel. Potrai aggiungere questa persona agli allarmi quando avrà installato l'app e si sarà registrata con il suo numero di telefono.",
  contactsPendingInvitation: { one: '1 invito in sospeso', other: '{{count}} inviti in sospeso' },
  createAlarmWithContact: 'Crea un allarme con {{name}}',
  createAlarmWithGroup: 'Crea un allarme con {{name}}',
  createGroup: 'Crea gruppo',
  currentlyTypingUsers: {
    one: '{{currentlyTypingUsers}} sta scrivendo...',
    other: '{{currentlyTypingUsers}} stanno scrivendo...',
  },
  groupLeft: 'Hai lasciato il gruppo {{groupName}}.',
  groupName: 'Gruppo: {{name}}',
  instantAlarmMovedToFabNotice:
    'Per avvisare qualcuno all\'istante, toccare il pulsante "+" in basso a destra. L\'icona in alto scomparirà in una versione futura.',
  inviteContactMessage:
    "Ciao {{contactName}}, voglio aggiungerti ai miei allarmi e promemoria con Quorel. Scarica l'app da {{downloadLink}}. Registrati con questo numero e cominciamo a condividere gli allarmi.",
  lastActive: 'Ultima attività: {{timestamp}}',
  lastContactsSyncedAt: 'Ultima sincronizzazione: {{dateString}}',
  invitedContactJoined: '{{name}} ora usa Quorel.',
  leaveGroup: 'Lascia gruppo',
  leaveGroupAlert:
    'Lasciare il gruppo avrà effetto su questi allarmi:\n\n{{alarmNames}}\n\nVuoi comunque lasciare il gruppo?',
  leaveGroupConfirm: 'Vuoi lasciare questo gruppo?',
  leavingGroup: 'Uscita dal gruppo.',
  loadEarlierMessages: 'Carica messaggi precedenti',
  memberChangedPhoneNumber:
    '{{memberName}} ha cambiato numero di telefono. Aggiornare la rubrica per continuare ad aggiungere questa persona agli allarmi.',
  memberDeletedAccount:
    '{{memberName}} ha cancellato il proprio account. Alcuni dei tuoi allarmi e gruppi potrebbero essere cambiati.',
  memberDstChanged: {
    zero: "Per {{memberName}} è finita l'ora legale. Gli allarmi interessati sono stati aggiornati.",
    one: "Per {{memberName}} è iniziata l'ora legale. Gli allarmi interessati sono stati aggiornati.",
  },
  memberIsFirstParticpant: '{{name}} è già al primo posto.',
  memberIsLastParticpant: "{{name}} è già all'ultimo posto.",
  memberLeftGroup:
    '{{memberName}} ha lasciato il gruppo {{groupName}}. Alcuni dei tuoi allarmi potrebbero essere cambiati.',
  memberMovedToADifferentTimezone:
    '{{memberName}} si trova in un altro fuso orario. Alcuni dei tuoi allarmi potrebbero essere cambiati.',
  memberRemovedFromGroup:
    '{{memberName}} non fa più parte del gruppo {{groupName}}. Alcuni dei tuoi allarmi potrebbero essere cambiati.',
  membersAddedToGroup: {
    one: '{{memberNames}} ora fa parte del gruppo {{groupName}}.',
    other: '{{memberNames}} ora fanno parte del gruppo {{groupName}}.',
  },
  memberWithEmailAlreadyAdded: 'Un membro con questa e-mail è già stato aggiunto.',
  memberWithPhoneNumberAlreadyAdded: 'Un membro con questo numero di telefono è già stato aggiunto.',
  messagesForAlarm: 'Messaggi per {{name}}',
  newAlarmWith: 'Nuovo allarme con {{name}}',
  newGroupWith: 'Nuovo gruppo con {{name}}',
  noContactsWeb: {
    one: "Non abbiamo trovato contatti che usano Quorel. O non abbiamo il permesso di accedere ai tuoi contatti, o nessuno di loro usa Quorel. Puoi sincronizzare i contatti dall'app sul telefono.\n\nPuoi aggiungere ai tuoi allarmi i contatti che usano Quorel in vari modi, per sfruttare al meglio l'app",
    other: "Registrarsi nell'app sul telefono per iniziare ad aggiungere contatti agli allarmi.",
  },
  noGroupsWeb: {
    one: 'Non hai creato nessun gruppo.',
    other: "Registrarsi nell'app sul telefono per iniziare a creare gruppi e aggiungerli agli allarmi.",
  },
  notice: 'Avviso',
  numMembersInGroup: 'Membri: {{count}}',
  noOtherContactsFound: 'Tutti i contatti della tua rubrica usano Quorel.',
  otherContacts: { one: '1 altro contatto', other: '{{count}} altri contatti' },
  participantMovedToPosition: '{{name}}: nuova posizione {{count}}.',
  phoneContactsNotSyncedPermissionDenied:
    'Quorel non ha il permesso di accedere ai contatti del telefono. I contatti del telefono non verranno sincronizzati.',
  phoneNumberRequiredGroupListHeaderText:
    'Un gruppo è una raccolta di contatti Quorel con cui creare allarmi velocemente.\n\nRegistrarsi con il numero di telefono per trovare i contatti che usano Quorel. Si possono poi aggiungere ai gruppi.',
  quorelContacts: { one: '1 contatto Quorel', other: '{{count}} contatti Quorel' },
  quorelRequiresAccessToContactsSelectScreen:
    "Quorel non ha il permesso di accedere ai contatti. Consentire l'accesso ai contatti per usare questa funzione.",
  removeGroup: 'Rimuovi gruppo',
  removeGroupMemberAlert:
    'Rimuovere il membro avrà effetto su questi allarmi:\n\n{{alarmNames}}\n\nVuoi comunque rimuovere il membro?',
  removeMember: 'Rimuovi {{memberName}}',
  removeMemberFromGroup: 'Vuoi rimuovere {{name}} da questo gruppo?',
  removingMember: 'Rimozione del membro.',
  selectedGroupDescription: {
    zero: 'Partecipanti: {{numActiveMembers}}',
    one: 'Partecipanti attivi: {{numActiveMembers}}, inattivi: {{numInactiveMembers}}',
    other: 'Partecipanti attivi: {{numActiveMembers}}, inattivi: {{numInactiveMembers}}',
  },
  sendMessageNotAllowedForPastAlarms: 'Non si possono inviare messaggi per gli allarmi inattivi.',
  specifyNameForContact: 'Il nome del contatto è necessario',
  specifyNameForGroup: 'Il nome del gruppo è necessario.',
  specifyValidPhoneNumberForContact: 'È necessario un numero di telefono valido',
  typeYourMessage: 'Scrivi un messaggio',
  unableToAddGroup: 'Impossibile aggiungere il gruppo. {{error}}',
  unableToAddMembers: 'Impossibile aggiungere i membri. {{error}}',
  unableToBlockContact: 'Impossibile bloccare il contatto. {{error}}',
  unableToEditGroup: 'Impossibile modificare il gruppo. {{error}}',
  unableToEditGroupName: 'Impossibile aggiornare le informazioni del gruppo. Riprovare più tardi.',
  unableToLeaveGroup: 'Impossibile lasciare il gruppo. {{error}}',
  unableToRemoveGroup: 'Impossibile rimuovere il gruppo. {{error}}',
  unableToRemoveMember: 'Impossibile rimuovere il membro. {{error}}',
  unableToUnblockContact: 'Impossibile sbloccare il contatto. {{error}}',
  unableToUploadGroupAvatar: "Impossibile caricare ora l'immagine del gruppo. Riprovare più tardi",
  unblockContact: 'Sblocca contatto',
  unblockingContact: 'Sblocco di {{name}} e ripristino degli allarmi.',
  updatingGroupName: 'Aggiornamento delle informazioni del gruppo.',
  viewingAlarmsInCommon: 'Allarmi in comune con {{name}}',
  viewingGroupsInCommon: 'Gruppi in comune con {{contactName}}',
  viewMember: 'Visualizza {{memberName}}',
  whyCreateNewGroup:
    'I gruppi sono raccolte di contatti che si possono aggiungere come partecipanti agli allarmi.\n\nNon hai creato nessun gruppo.',
  youLeftGroup: 'Hai lasciato il gruppo {{groupName}}. Alcuni dei tuoi allarmi potrebbero essere cambiati.',
  youRemovedFromGroup:
    'Non fai più parte del gruppo {{groupName}}. Alcuni dei tuoi allarmi potrebbero essere cambiati.',
  yourGroups: 'I tuoi gruppi',
};
