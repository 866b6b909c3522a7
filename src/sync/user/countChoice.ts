import { logEvent } from '../../cloud/FirebaseProxy';
import { userSettings, type Setting, type UserSettingValues } from '../../core/userSettings';

const settings: { [Name in keyof UserSettingValues]: Setting<UserSettingValues[Name]> } = userSettings;

export function countChoice<Name extends keyof UserSettingValues>(name: Name, value: UserSettingValues[Name]): void {
  const [event, parameters] = settings[name].count(value);
  if (event) {
    void logEvent(event, parameters);
  }
}
