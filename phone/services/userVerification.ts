import type { UserVerificationModule } from '../../src/platform/modules.ts';
import { ask } from '../screens/dialogs.ts';

/** The phone's own number, and the messages with codes. */
export function makeUserVerification(number: string): UserVerificationModule & { isListening(): boolean } {
  let isListening = false;
  return {
    async requestPhoneNumbers() {
      const answer = await ask({ title: 'Continue with', buttons: ['None of the above', number] });
      if (answer !== number) throw new Error('No number was picked.');
      return number;
    },
    startListeningForOtp: () => void (isListening = true),
    stopListeningForOtp: () => void (isListening = false),
    isListening: () => isListening,
  };
}
