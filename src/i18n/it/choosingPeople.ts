import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'Invita dalla rubrica',
  addManualContact: 'Invita manualmente',
  giveAccess: 'Consenti accesso',
  inviteFriendsToInstallQuorel:
    'I contatti sono le persone che puoi aggiungere come partecipanti ai tuoi allarmi. Puoi invitare contatti:\n\n1. Dalla tua rubrica\n\n2. Inserendo manualmente nome e numero.\n\nToccare Aggiorna in alto a sinistra per ricaricare i contatti Quorel dopo la loro registrazione.',
  noContactsWithAppInstalled: 'Nessuno dei tuoi contatti usa Quorel.',
  noGroupsCreated: 'Non hai creato nessun gruppo.',
  selectMembers: 'Scegli membri',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm:
    'Selezionare un gruppo o alcune persone che facciano da riserva per il tuo allarme personale.',
  selectParticipantsForGroupAlarm: "Selezionare un gruppo o alcune persone per l'attività di gruppo.",
  selectedGroupUnselected:
    'Come partecipanti si può selezionare un gruppo oppure alcuni contatti. Il gruppo selezionato in precedenza verrà deselezionato. Procedere?',
  selectedContactsUnselected:
    'Come partecipanti si può selezionare un gruppo oppure alcuni contatti. I contatti selezionati in precedenza verranno deselezionati. Procedere?',
  removeFromSelection: 'Rimuovi {{name}}',
  noMembers: 'Nessun membro',

  // Their order
  reorderParticipantsScreenDescription: "I partecipanti saranno avvisati nell'ordine mostrato.",
  changeGroupMemberConfigTextForCascadingAlarm: "I partecipanti attivi saranno avvisati nell'ordine mostrato.",
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Saranno avvisati solo i partecipanti attivi.',
  useAsDefaultGroupConfiguration: 'Applica agli allarmi futuri',
  active: 'Attivi',
  moveUp: 'Sposta {{name}} in su',
  moveDown: 'Sposta {{name}} in giù',

  // A new contact
  newContactInfo:
    'Inserire nome e numero di telefono del contatto.\n\nSolo gli utenti registrati di Quorel si possono aggiungere come contatti. Gli altri vengono invitati con un SMS. Puoi anche invitare altre persone dalla scheda Impostazioni, condividendo Quorel.',
  contactName: 'Nome del contatto',
  enterNameForContact: 'Inserire il nome del contatto',
  pickCountryForContact: 'Paese del contatto',
  contactMobileNumber: 'Telefono del contatto',
  enterMobileNumberForContact: 'Inserire il numero di telefono del contatto',
  addingContact: 'Aggiunta del contatto',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Inserire qui sotto un nome e, se si vuole, una foto del gruppo',
  enterNameForGroup: 'Inserire un nome per il gruppo',
  members: 'Membri',
  addAtLeastOneMemberToGroup: 'Aggiungere almeno un membro al gruppo',
  addingGroup: 'Aggiunta del gruppo.',
  noLongerYourContact: '{{name}} non è più nei tuoi contatti Quorel.',
};
