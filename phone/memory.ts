/** What the phone itself remembers over reloads. */
export type Memory = {
  read<Value>(name: string, absent: Value): Value;
  /** What was written must not be changed any more. `undefined` forgets it. */
  write(name: string, value: unknown): void;
};

const PREFIX = 'phone:';

/** Room that the phone keeps for itself: an app that fills the storage must not cost anybody an alarm. */
const RESERVE = 'phone-reserve';
const RESERVED = 100_000;

/** The app has the same storage, and may clear it: the phone then writes its own entries back. */
export function openMemory(storage: Storage): Memory & { release(): void } {
  const texts = new Map<string, string>();

  const fits = (name: string, text: string): boolean => {
    try {
      storage.setItem(name, text);
      return true;
    } catch {
      return false;
    }
  };
  const save = (name: string, text: string): void => {
    if (fits(name, text)) return;
    storage.removeItem(RESERVE);
    // Whoever writes goes on in any case: what is not kept can still ring until the page is closed.
    if (!fits(name, text)) console.error(`This browser has no room left for ${name}.`);
  };
  const reserve = (): void => {
    if (storage.getItem(RESERVE) === null) fits(RESERVE, ' '.repeat(RESERVED));
  };
  const restore = ({ key, newValue }: StorageEvent): void => {
    if (newValue !== null) return;
    for (const [name, text] of texts) {
      if (key === null || key === name) save(name, text);
    }
    reserve();
  };

  /** A burst of changes, such as a thousand rings, is written once, and before the page can be left. */
  const unwritten = new Map<string, unknown>();
  const settle = (name: string): void => {
    if (!unwritten.has(name)) return;
    const value = unwritten.get(name);
    unwritten.delete(name);
    if (value === undefined) {
      texts.delete(name);
      storage.removeItem(name);
      return;
    }
    const text = JSON.stringify(value);
    texts.set(name, text);
    save(name, text);
  };

  addEventListener('storage', restore);
  reserve();
  return {
    read(name, absent) {
      settle(PREFIX + name);
      const text = storage.getItem(PREFIX + name);
      if (text === null) return absent;
      texts.set(PREFIX + name, text);
      return JSON.parse(text);
    },
    write(name, value) {
      if (!unwritten.has(PREFIX + name)) queueMicrotask(() => settle(PREFIX + name));
      unwritten.set(PREFIX + name, value);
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
