/** Why the backend refuses something. Mostly the end of a longer message: "Unable to add group. You are not ..." */
export const refusalsTexts = {
  requestNotValid: 'The request is not valid, or no longer valid.',
  unexpectedFailure: 'The backend could not do this. Please try again later.',
  unknownRelease: 'The backend does not know this release of the app.',
  nobodySignedIn: 'Nobody is signed in.',
  otherUserSignedIn: 'Another user is signed in.',
  enoughForToday: 'That is all for today. Please try again tomorrow.',

  // Phone numbers and the codes that prove them
  numberNotValid: 'This phone number is not valid.',
  numberNotProven: 'This number has to be confirmed with a code.',
  numberTaken: 'This number has an account already.',
  numberIsOwn: 'This is your own phone number.',
  numberNotReached: 'No phone can be reached at this number.',
  accountHasNumber: 'Only an account without a phone number can be given one.',
  codeUnderway: 'A code was sent to this number a moment ago.',
  codeWrong: 'The code is not right.',
  codeGone: 'This code is no longer valid. Please ask for a new one.',
  tooManyCodes: 'Too many codes were asked for. Please try again tomorrow.',

  // People, groups and alarms
  notYourContact: 'This is none of the contacts that you have added.',
  noLongerUsesQuorel: '{{name}} no longer uses Quorel.',
  cannotJoinGroup: "{{name}} can't be added to this group.",
  notInGroup: 'You are not in this group.',
  groupIsFull: 'A group has {{count}} members at most.',
  onlyAdminsRemoveMembers: 'Only an admin removes members.',
  notInAlarm: 'You take no part in this alarm.',

  mailNotSent: 'The mail could not be sent.',
} as const;
