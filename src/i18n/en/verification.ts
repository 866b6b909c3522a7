/**
 * What the backend writes and says to phone numbers, mostly to prove them. The app finds the code in a message that names Quorel, as
 * its first four digits in a row.
 */
export const verificationTexts = {
  verificationTextMessage: 'Your Quorel code is {{code}}. Do not share it with anybody.',
  verificationCall: 'Hello, this is Quorel. Your code is {{spokenCode}}. Once more: {{spokenCode}}.',
  invitationTextMessage:
    '{{senderName}} invites you to share alarms and reminders in Quorel. Install it and sign up with this number: {{downloadLink}}',
} as const;
