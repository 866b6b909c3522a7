/** What the app may do on this phone. */
import type { PermissionService, PermissionStatus } from '../../src/platform/services.ts';
import type { App } from '../app/app.ts';
import { ask } from '../screens/dialogs.ts';
import { askable, askableName, special, type PermissionName } from './permissionNames.ts';
import type { SettingsStore } from '../settings.ts';

const ALLOW = 'Allow';
const REFUSE = "Don't allow";

/** Null when the question was put aside. */
export async function askToAllow(app: Pick<App, 'leaveFor'>, name: PermissionName): Promise<boolean | null> {
  const title = `Allow Quorel to ${{ ...special, ...askable }[name]}?`;
  const answer = await app.leaveFor(ask({ title, buttons: [REFUSE, ALLOW] }));
  return answer === null ? null : answer === ALLOW;
}

export function makePermissions(settings: SettingsStore, app: Pick<App, 'leaveFor'>, isAppOpen: () => boolean) {
  const refused = new Set<string>();
  const check = (permission: string): PermissionStatus => {
    const name = askableName(permission);
    return name ? settings.now.permissions[name] : 'unavailable';
  };
  return {
    check: async (permission: string) => check(permission),
    async request(permission: string): Promise<PermissionStatus> {
      const name = askableName(permission);
      if (!name || check(permission) !== 'denied' || !isAppOpen()) return check(permission);
      const isAllowed = await askToAllow(app, name);
      if (isAllowed === null) return 'denied';
      // The system takes a second no, on iOS the first, as meant for good.
      const isFinal = refused.has(name) || settings.now.os === 'ios';
      refused.add(name);
      const status = isAllowed ? 'granted' : isFinal ? 'blocked' : 'denied';
      settings.set({ permissions: { [name]: status } });
      return status;
    },
  } satisfies PermissionService;
}
