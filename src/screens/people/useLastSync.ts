import { useEffect, useEffectEvent, useState } from 'react';
import { limits } from '../../core/limits';
import { StorageManager } from '../../platform/StorageManager';

/** When the phone book was last sent as a whole. Told only where that no longer happens by itself. */
export function useLastSync() {
  const [lastSync, setLastSync] = useState<number>();
  const readAgain = async (): Promise<void> => {
    const keys = ['numberOfContacts', 'lastFullContactsSyncPerformedAt'] as const;
    const { numberOfContacts, lastFullContactsSyncPerformedAt } = await StorageManager.retrieveData(keys);
    const isTooLarge = Number(numberOfContacts) > limits.maxNumberOfContactsToAllowAutoSync;
    setLastSync(isTooLarge ? Number(lastFullContactsSyncPerformedAt) : undefined);
  };
  const readFirst = useEffectEvent(() => void readAgain());
  useEffect(() => readFirst(), []);
  return { lastSync, readAgain };
}
