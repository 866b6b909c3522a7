/**
 * Where a real project sends its text messages and places its calls. There is no provider yet, so every verification
 * code is refused: put the requests to yours here.
 */
import type { Services } from './services.ts';

async function refuse(): Promise<boolean> {
  console.error('A verification code was not sent: backend/messageProvider.ts has no provider yet.');
  return false;
}

/** `number` in international form: "+12015550101". Each answers whether the provider has taken the message. */
export const messageProvider: Pick<Services, 'sms' | 'call'> = { sms: refuse, call: refuse };
