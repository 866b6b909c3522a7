import { GlobalConfig } from '../core/GlobalConfig.ts';
import { userSettings } from '../core/userSettings.ts';
import { ringerSettingsForm } from '../model/checks/ringer.ts';
import type { UserSettings } from '../model/records/user.ts';

/** Rings and texts go by them, also where there is no store. */
const MIRRORED = new Set(Object.keys({ ...ringerSettingsForm, ...userSettings }));

/** Brings the user's choices into the configuration. */
export function mirrorSettings(settings: Partial<UserSettings>): void {
  const known = Object.entries(settings).filter(([name, value]) => MIRRORED.has(name) && value !== undefined);
  Object.assign(GlobalConfig, Object.fromEntries(known));
}
