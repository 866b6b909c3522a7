import type { StoreStorage } from '../storedCopy.ts';

type Texts = { [key: string]: string | undefined };

/** Storage of a phone that holds these texts. `writes` lists each batch written to it. */
export function createMemoryStorage(texts: Texts = { reducerVersion: '4.0' }) {
  const writes: Texts[] = [];
  const storage: StoreStorage = {
    async storeData(changes) {
      writes.push(changes);
      Object.assign(texts, changes);
    },
    async retrieveData<Key extends string>(keys: readonly Key[]) {
      const found: { [key in Key]?: string | null } = {};
      for (const key of keys) {
        found[key] = texts[key] ?? null;
      }
      return found;
    },
    async removeData(keys) {
      keys.forEach((key) => delete texts[key]);
    },
    async getAllDataKeys() {
      return Object.keys(texts);
    },
  };
  return { ...storage, texts, writes };
}
