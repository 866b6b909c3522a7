import { GlobalConfig } from '../../core/GlobalConfig';

/** Whose data the operations of this folder read and write. */
export function getUserId(): string {
  if (!GlobalConfig.uid) {
    throw new Error('This phone has no user');
  }
  return GlobalConfig.uid;
}
