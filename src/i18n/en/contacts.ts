/** The tab and the pages of contacts, and of those who are still to be invited. */
export const contactsTexts = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Contacts are people who can be added as participants to your alarms.\n\nPlease register using your phone number to see your contacts who are using Quorel.',
  quorelRequiresAccessToContacts:
    'Contacts are people who can be added as participants to your alarms.\n\nYou can import them from your phone book after allowing access to it, or add them by their name and phone number.',
  addContact: 'Add Contact',
  fetchingContacts: 'Checking which contacts are using Quorel',
  over100Contacts: 'Over 100 other contacts',
  dontSeeAllYourContacts: "Don't see all your contacts?",
  groupsMovedToContactsScreen:
    'Groups have been merged into this tab. You find them at the top under "Your Groups". To create a new group, tap the "+" button at the bottom right.',

  // One contact
  quorelContact: 'Added manually',
  phoneContact: 'Added from phone contacts',
  mobileNumber: 'Phone Number',
  groupsInCommon: 'Groups in Common',
  deleteContact: 'Remove Contact',
  confirmDeleteContact: "You won't be able to add them to your alarms.",
  confirmBlockContactTitle: 'Confirm Block Contact',
  confirmUnblockContactTitle: 'Confirm Unblock Contact',
  deletingContact: 'Removing contact',
  editingContact: 'Editing contact',

  // Invitations
  invite: 'Invite',
  inviteAgain: 'Invite Again',
} as const;
