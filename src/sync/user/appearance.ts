import type { ColorScheme } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setColorScheme } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import { changeSetting } from './settingChanges';

/** The phone's own colours, which the backend never learns of. */
export const updateColorScheme =
  (colorScheme: ColorScheme): AsyncAction =>
  (dispatch) => {
    StorageManager.storeData({ colorScheme }).catch((error: unknown) =>
      logError(error, 'Unable to keep the colour scheme on the phone'),
    );
    GlobalConfig.colorScheme = colorScheme;
    dispatch(setColorScheme(colorScheme));
    GlobalConfig.eventEmitter.emit('changeTheme', colorScheme);
  };

export const updateWebColorScheme = (webColorScheme: ColorScheme) => changeSetting('webColorScheme', webColorScheme);
