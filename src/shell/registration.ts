import { hasForm, isText } from '../core/guards';
import { logError } from '../core/LogUtils';
import { StorageManager } from '../platform/StorageManager';

const isVerified = hasForm({ data: hasForm({ uid: isText }), stage: isText });

/** The user whose number is verified and who has not given a name yet, from what the phone remembers. */
export async function readVerifiedUser(progress: string | null): Promise<string | undefined> {
  if (!progress) {
    return undefined;
  }
  try {
    const record: unknown = JSON.parse(progress);
    return isVerified(record) && record.stage === 'userVerified' ? record.data.uid : undefined;
  } catch (error) {
    logError(error, 'Unable to start the app');
    await StorageManager.removeData(['userRegistrationProgress']); // nobody will ever be able to read it
    return undefined;
  }
}
