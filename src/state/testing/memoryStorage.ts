import { createPlayedStorage } from '../../platform/storage/playedStorage.ts';
import { createTextStorage } from '../../platform/storage/textStorage.ts';

type Texts = { [key: string]: string | undefined };

/** Storage of a phone that holds these texts. `writes` lists each batch written to it. */
export function createMemoryStorage(texts: Texts = { reducerVersion: '4.0' }) {
  const writes: Texts[] = [];
  const { storeData, ...others } = createTextStorage(createPlayedStorage(texts));
  return {
    ...others,
    async storeData(changes: Texts): Promise<void> {
      writes.push(changes);
      await storeData(changes);
    },
    texts,
    writes,
  };
}
