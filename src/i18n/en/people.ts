/** Contacts, groups, members and their messages. */
export const peopleTexts = {
  accessToContactsPermissionRequiredAndroid:
    'Quorel doesn\'t have permission to access your phone contacts.\n\nWhen you allow access, people in your phone contacts who are using Quorel will appear as Quorel contacts. Those people can be added as alarm participants. Tap "Allow Access", select "Permission" and enable "Contacts".\n\nYou may still manually add contacts to Quorel.',
  accessToContactsPermissionRequiredIos:
    'Quorel doesn\'t have permission to access your phone contacts.\n\nWhen you allow access, people in your phone contacts who are using Quorel will appear as Quorel contacts. Those people can be added as alarm participants. Tap "Allow Access" and enable "Contacts".\n\nYou may still manually add contacts to Quorel.',
  addNewMembersToExistingAlarms:
    'You have the following alarms with this group:\n\n{{alarmNames}}\n    \nDo you want to add the new members to these alarms?',
  alertContact: 'Alert {{name}}',
  alertGroup: 'Alert {{name}}',
  atleastOneMemberShouldBeActive: 'At least one participant should be active.',
  blockContact: 'Block Contact',
  blockingContact: 'Blocking {{name}}.',
  cantAddContactToAlarmBecauseBlocked: 'You blocked {{name}}. Unblock them to add as a participant of the alarm.',
  cantAddContactToGroupBecauseBlocked: 'You blocked {{name}}. Unblock them to add as a member of the group.',
  cantAddNewContact: "Can't Add New Contact",
  cantAddNewGroup: "Can't Add New Group",
  cantAddPhoneContactPermissionDenied:
    "Quorel doesn't have permission to access phone contacts. Allow permision to access contacts.",
  cantBlockContact: "Can't Block Contact",
  cantDeleteContact: "Can't Delete Contact",
  cantEditContact: "Can't Edit Contact",
  cantEditContactMobileNumber:
    'You can’t edit the phone number. Delete the contact and add again if you want to change the number.',
  cantEditGroup: "Can't Edit Group",
  cantLoadEarlierMessages: "Can't Load Earlier Messages",
  cantMoveMemberDown: "Can't Move {{name}} Down",
  cantMoveMemberUp: "Can't Move {{name}} Up",
  cantPostMessageToPastAlarm: "Can't post message to an inactive alarm",
  cantReloadContacts: "Can't Reload Contacts",
  cantSaveGroup: "Can't Save Group",
  cantSelectContact: "Can't Select Contact",
  cantSendMessage: "Can't Send Message",
  cantUnblockContact: "Can't Unblock Contact",
  cantUpdateGroupDefaulConfigWhenOffline:
    'The modified group configuration will not be applied to future alarms because the device is offline.',
  changeGroupMemberStateText: {
    zero: 'Change members who can alert you when an alarm is created for the "{{groupName}}" group.\n\nYou will be alerted only if the alarm is created by allowed members.',
    one: 'Change members who can alert {{memberName}} when an alarm is created for the "{{groupName}}" group.\n\n{{memberName}} will be alerted only if the alarm is created by allowed members.',
  },
  changeMemberState: 'Change who can alert {{memberName}}',
  checkInvalidCountryCode:
    'Invalid country code specified as {{countryCode}}. If more than one country code is present, edit the field to keep the applicable country code.',
  checkInvalidPhoneNumber: 'We think you have entered an invalid number as {{mobileNumber}}.',
  confirmBlockContact: 'You will no longer receive any alarms from {{name}}. Proceed?',
  confirmDeleteContactTitle: 'Remove {{name}}?',
  confirmUnblockContact: 'Unblocking {{name}} will also restore blocked alarms from them. Proceed?',
  contactAdded: 'Great! Now you can add {{name}} as a participant to your alarms.',
  contactInvited: 'A text message has been sent to {{name}} inviting them to use Quorel.',
  contactNotRegistered:
    "{{contactName}} hasn't yet installed Quorel. You will be able to add them to alarms once they install and register using their phone number.",
  contactsPendingInvitation: { one: '1 pending invitation', other: '{{count}} pending invitations' },
  createAlarmWithContact: 'Create an alarm with {{name}}',
  createAlarmWithGroup: 'Create an alarm with {{name}}',
  currentlyTypingUsers: {
    one: '{{currentlyTypingUsers}} is typing...',
    other: '{{currentlyTypingUsers}} are typing...',
  },
  groupLeft: 'You have left group {{groupName}}.',
  groupName: 'Group: {{name}}',
  inviteContactMessage:
    'Hello {{contactName}}, I want to include you in my alarms and reminders using Quorel. Download the app from {{downloadLink}}. Please register using this number and start sharing alarms.',
  lastActive: 'Last active: {{timestamp}}',
  lastContactsSyncedAt: 'Last synced at {{dateString}}',
  leaveGroupAlert:
    'Leaving the group will impact the following alarms:\n\n{{alarmNames}}\n\nDo you still want to leave the group?',
  memberChangedPhoneNumber:
    '{{memberName}} has changed their phone number. Please update your address book to continue adding them to your alarms.',
  memberDeletedAccount:
    '{{memberName}} has deleted their account which may have impacted some of your alarms and groups.',
  memberDstChanged: {
    zero: '{{memberName}} stopped observing daylight savings time. Relevant alarms have been updated.',
    one: '{{memberName}} started observing daylight savings time. Relevant alarms have been updated.',
  },
  memberIsFirstParticpant: '{{name}} is the first participant.',
  memberIsLastParticpant: '{{name}} is the last participant.',
  memberLeftGroup: '{{memberName}} left group {{groupName}} which may have impacted some of your alarms.',
  memberMovedToADifferentTimezone:
    '{{memberName}} moved to a different time zone which may have impacted some of your alarms.',
  memberRemovedFromGroup:
    '{{memberName}} is removed from group {{groupName}} which may have impacted some of your alarms.',
  membersAddedToGroup: {
    one: '{{memberNames}} is added to group {{groupName}}.',
    other: '{{memberNames}} are added to group {{groupName}}.',
  },
  memberWithEmailAlreadyAdded: 'Member with this email has already been added.',
  memberWithPhoneNumberAlreadyAdded: 'Member with this phone number has already been added.',
  messagesForAlarm: 'Messages for {{name}}',
  newAlarmWith: 'New Alarm with {{name}}',
  newGroupWith: 'New Group with {{name}}',
  noContactsWeb: {
    one: "We didn't find any contacts using Quorel. Either we don't have permission to access your contacts or no one in your contacts is using Quorel. You can sync your contacts from the mobile app.\n\nYou can add contacts using Quorel to your alarms in different ways to benefit from the app",
    other: 'Please register on the mobile app to start adding contacts to your alarms.',
  },
  noGroupsWeb: {
    one: "You haven't created any groups.",
    other: 'Please register on the mobile app to start creating groups and adding them to alarms.',
  },
  numMembersInGroup: 'Members: {{count}}',
  otherContacts: { one: '1 other contact', other: '{{count}} other contacts' },
  participantMovedToPosition: '{{name}} moved to position {{count}}.',
  phoneContactsNotSyncedPermissionDenied:
    "Quorel doesn't have permission to access phone contacts. Phone contacts will not be synced.",
  quorelContacts: { one: '1 Quorel contact', other: '{{count}} Quorel contacts' },
  quorelRequiresAccessToContactsSelectScreen:
    "Quorel doesn't have permission to access contacts. Please allow access to contacts if you want to use this feature.",
  removeGroupMemberAlert:
    'Removing the member will impact the following alarms:\n\n{{alarmNames}}\n\nDo you still want to remove the member?',
  removeMember: 'Remove {{memberName}}',
  removeMemberFromGroup: 'Do you want to remove {{name}} from this group?',
  selectedGroupDescription: {
    zero: '{{numActiveMembers}} participants',
    one: '{{numActiveMembers}} active and {{numInactiveMembers}} inactive participant',
    other: '{{numActiveMembers}} active and {{numInactiveMembers}} inactive participants',
  },
  sendMessageNotAllowedForPastAlarms: "Messages can't be sent for inactive alarms.",
  specifyNameForContact: 'Contact name is required',
  specifyNameForGroup: 'Group name is required.',
  specifyValidPhoneNumberForContact: 'Valid phone number is required',
  unableToAddGroup: 'Unable to add group. {{error}}',
  unableToAddMembers: 'Unable to add members. {{error}}',
  unableToBlockContact: 'Unable to block contact. {{error}}',
  unableToEditGroup: 'Unable to edit group. {{error}}',
  unableToEditGroupName: 'Unable to update group information. Please try again after some time.',
  unableToLeaveGroup: 'Unable to leave group. {{error}}',
  unableToRemoveGroup: 'Unable to remove group. {{error}}',
  unableToRemoveMember: 'Unable to remove member. {{error}}',
  unableToUnblockContact: 'Unable to unblock the contact. {{error}}',
  unableToUploadGroupAvatar: "Can't upload group image now. Please try again later",
  unblockContact: 'Unblock Contact',
  unblockingContact: 'Unblocking {{name}} and restoring alarms.',
  viewingAlarmsInCommon: 'Alarms in common with {{name}}',
  viewingGroupsInCommon: 'Groups in common with {{contactName}}',
  viewMember: 'View {{memberName}}',
  youLeftGroup: 'You left group {{groupName}} which may have impacted some of your alarms.',
  youRemovedFromGroup: 'You are removed from group {{groupName}} which may have impacted some of your alarms.',
} as const;
