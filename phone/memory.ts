/** What the phone itself remembers over reloads. */
export type Memory = {
  read<Value>(name: string, absent: Value): Value;
  write(name: string, value: unknown): void;
};

const PREFIX = 'phone:';

/** Empties what phone and app have stored in this browser. */
export async function clearStorage(): Promise<void> {
  localStorage.clear();
  sessionStorage.clear();
  for (const { name } of await indexedDB.databases()) if (name) indexedDB.deleteDatabase(name);
}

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
