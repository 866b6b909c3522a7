import { useEffect, useState } from 'react';
import { limits } from '../../core/limits';
import { StorageManager } from '../../platform/storage/StorageManager';

/** When the phone book was last sent as a whole. Told only where that no longer happens by itself. */
async function readLastSync(): Promise<number | undefined> {
  const keys = ['numberOfContacts', 'lastFullContactsSyncPerformedAt'] as const;
  const { numberOfContacts, lastFullContactsSyncPerformedAt } = await StorageManager.retrieveData(keys);
  const isTooLarge = Number(numberOfContacts) > limits.maxNumberOfContactsToAllowAutoSync;
  return isTooLarge ? Number(lastFullContactsSyncPerformedAt) : undefined;
}

export function useLastSync() {
  const [lastSync, setLastSync] = useState<number>();
  const readAgain = () => readLastSync().then(setLastSync);
  useEffect(() => void readLastSync().then(setLastSync), []);
  return { lastSync, readAgain };
}
