/**
 * What the backend writes and says to prove a phone number. The app finds the code in a message that names Quorel, as
 * its first four digits in a row.
 */
export const verificationTexts = {
  verificationTextMessage: 'Your Quorel code is {{code}}. Do not share it with anybody.',
  verificationCall: 'Hello, this is Quorel. Your code is {{spokenCode}}. Once more: {{spokenCode}}.',
} as const;
