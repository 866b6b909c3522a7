import type { Persistence } from 'firebase/auth';

/** Keeps the sign-in for a phone's next run, among its other texts. The client's own keys name the app, which tests call anew. */
export const keepSignIn = (texts: Record<string, string | undefined>): Persistence =>
  class {
    static type = 'LOCAL' as const;
    type = 'LOCAL' as const;
    _isAvailable = async () => true;
    async _set(key: string, value: unknown): Promise<void> {
      if (key.includes('authUser')) {
        texts.signIn = JSON.stringify(value);
      }
    }
    async _get(key: string): Promise<unknown> {
      return key.includes('authUser') ? JSON.parse(texts.signIn ?? 'null') : null;
    }
    async _remove(key: string): Promise<void> {
      if (key.includes('authUser')) {
        delete texts.signIn;
      }
    }
    _addListener(): void {}
    _removeListener(): void {}
  };
