/** Choosing people for alarms and groups, and adding who is missing. */
export const choosingPeopleTexts = {
  // Who can be chosen
  addFromPhoneBook: 'Invite From Address Book',
  addManualContact: 'Invite Manually',
  giveAccess: 'Allow Access',
  inviteFriendsToInstallQuorel:
    'Contacts are people who can be added as participants to your alarms. You can invite contacts:\n\n1. From your address book\n\n2. By manually providing their name and number.\n\nTap Refresh on the top left to reload Quorel contacts after they register.',
  noContactsWithAppInstalled: 'No one in your contacts is using Quorel.',
  noGroupsCreated: "You haven't created any groups.",
  selectMembers: 'Select Members',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm: 'Select a group or a set of people who act as backups for your personal alarm.',
  selectParticipantsForGroupAlarm: 'Select a group or a set of people for your group activity.',
  selectedGroupUnselected:
    'You can either select a group or a set of contacts as participants. Your previously selected group will be unselected. Proceed?',
  selectedContactsUnselected:
    'You can either select a group or a set of contacts as participants. Your previously selected contacts will be unselected. Proceed?',
  removeFromSelection: 'Remove {{name}}',
  noMembers: 'No members',

  // Their order
  reorderParticipantsScreenDescription: 'Participants will be alerted in the displayed order.',
  changeGroupMemberConfigTextForCascadingAlarm: 'Active participants will be alerted in the displayed order.',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Only active participants will be alerted.',
  useAsDefaultGroupConfiguration: 'Apply to Future Alarms',
  active: 'Active',
  moveUp: 'Move {{name}} up',
  moveDown: 'Move {{name}} down',

  // A new contact
  newContactInfo:
    'Please provide name and phone number of the contact.\n\nOnly registered Quorel users can be added as contacts. Others are invited by a text message. You can also invite people from the Settings tab, where you share Quorel.',
  contactName: 'Contact Name',
  enterNameForContact: 'Enter name of the contact',
  pickCountryForContact: 'Country of the Contact',
  contactMobileNumber: 'Contact Phone Number',
  enterMobileNumberForContact: 'Enter phone number of the contact',
  addingContact: 'Adding contact',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Enter a name below and optionally upload a group photo',
  enterNameForGroup: 'Enter a name for the group',
  members: 'Members',
  addAtLeastOneMemberToGroup: 'Add at least one member to the group',
  addingGroup: 'Adding group.',
  noLongerYourContact: '{{name}} is no longer in your Quorel contacts.',
} as const;
