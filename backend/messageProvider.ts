/**
 * Where a real project sends its text messages and mails, and places its calls. There is no provider yet, so every
 * verification code and every export is refused, and tickets wait in the database: put the requests to yours here.
 */
import type { Services } from './services.ts';

const refuse = (what: string) => async (): Promise<boolean> => {
  console.error(`${what} was not sent: backend/messageProvider.ts has no provider yet.`);
  return false;
};

/**
 * `number` in international form: "+12015550101". The app tells people that mails come from the address in
 * `EXPO_PUBLIC_MAIL_SERVICE_EMAIL`. Each answers whether the provider has taken the message.
 */
export const messageProvider: Pick<Services, 'sms' | 'call' | 'mail'> = {
  sms: refuse('A text message'),
  call: refuse('A spoken code'),
  mail: refuse('A mail'),
};
