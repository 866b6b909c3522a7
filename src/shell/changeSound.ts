import { ringerSettingsSelector } from '../state/selectors/settings';
import type { AsyncAction } from '../state/store';
import { updateGlobalAlarmRingerSettings } from '../sync/user/ringerSettings';
import { push, type NavigationHandle } from '../ui/navigation/stack';

/** How alarms ring that have no settings of their own. Read at this moment: screens learn of changes a little later. */
export const changeSound =
  (navigation: NavigationHandle): AsyncAction =>
  (dispatch, getState) =>
    push(navigation, 'SelectRingerSettingsScreen', {
      ringerSettings: ringerSettingsSelector(getState()),
      onSaveRingerSettings: (settings) => dispatch(updateGlobalAlarmRingerSettings(settings)),
      isGlobal: true,
    });
