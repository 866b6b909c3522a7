import type { DevicePermission } from '../../core/constants/options';
import { permissions } from '../../platform/permissions';
import type { PermissionStatus } from '../../platform/services';

/** Questions that the user has not answered yet. A new dialog waits for them, so that only one shows at a time. */
const pending = new Set<Promise<unknown>>();

/** Keeps later dialogs waiting until `answered` settles. */
export function addPermissionRequest(answered: Promise<unknown>): void {
  pending.add(answered);
  const remove = () => pending.delete(answered);
  answered.then(remove, remove);
}

/** Waits for the questions that are open now, not for those that come meanwhile. */
export async function finishRequestingPermissions(): Promise<void> {
  await Promise.allSettled(pending);
}

/** Asks the system at once. */
export function requestPermission(permission: DevicePermission): Promise<PermissionStatus> {
  const answer = permissions.request(permission);
  addPermissionRequest(answer);
  return answer;
}

/** Waits for its turn; the caller then shows a dialog of its own and calls the result when that is over. */
export async function finishRequestingPermissionsAndAddTask(): Promise<() => void> {
  const earlier = finishRequestingPermissions();
  let done = () => {};
  addPermissionRequest(
    new Promise<void>((resolve) => {
      done = resolve;
    }),
  );
  await earlier;
  return done;
}
