/** What the phone itself remembers over reloads. */
export type Memory = {
  read<Value>(name: string, absent: Value): Value;
  write(name: string, value: unknown): void;
};

const PREFIX = 'phone:';

/** The app has the same storage, and may clear it: the phone then writes its own entries back. */
export function openMemory(storage: Storage): Memory & { release(): void } {
  const texts = new Map<string, string>();
  const restore = ({ key, newValue }: StorageEvent): void => {
    if (newValue !== null) return;
    for (const [name, text] of texts) {
      if (key === null || key === name) storage.setItem(name, text);
    }
  };
  addEventListener('storage', restore);
  return {
    read(name, absent) {
      const text = storage.getItem(PREFIX + name);
      if (text === null) return absent;
      texts.set(PREFIX + name, text);
      return JSON.parse(text);
    },
    write(name, value) {
      const text = JSON.stringify(value);
      texts.set(PREFIX + name, text);
      storage.setItem(PREFIX + name, text);
    },
    release: () => removeEventListener('storage', restore),
  };
}

/** At the phone's first opening the app finds what the phone's description says. */
export async function prepareStorage(
  memory: Memory,
  phone: { pushToken: string; storage: Record<string, string> },
): Promise<void> {
  if (memory.read('pushToken', '') === phone.pushToken) return;
  // Another backend may have had another phone of this name: nothing of it may remain.
  localStorage.clear();
  sessionStorage.clear();
  for (const { name } of await indexedDB.databases()) if (name) indexedDB.deleteDatabase(name);
  for (const [key, text] of Object.entries(phone.storage)) localStorage.setItem(key, text);
  memory.write('pushToken', phone.pushToken);
}
