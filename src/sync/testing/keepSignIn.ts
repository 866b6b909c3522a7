import type { Persistence } from 'firebase/auth';

/** Under this name a phone finds its sign-in again in its next run, whatever the client calls the app of a test. */
const KEY = 'signIn';

/** Keeps the sign-in as phones and browsers do, among the other texts of a phone. */
export const keepSignIn = (texts: Record<string, string | undefined>): Persistence =>
  class {
    static type = 'LOCAL' as const;
    type = 'LOCAL' as const;
    _isAvailable = async () => true;
    _shouldAllowMigration = true;
    async _set(name: string, value: unknown): Promise<void> {
      if (name.includes('authUser')) texts[KEY] = JSON.stringify(value);
    }
    async _get(name: string): Promise<unknown> {
      return name.includes('authUser') ? JSON.parse(texts[KEY] ?? 'null') : null;
    }
    async _remove(name: string): Promise<void> {
      if (name.includes('authUser')) delete texts[KEY];
    }
    _addListener(): void {}
    _removeListener(): void {}
  };
