import { set } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import type { ColorScheme } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { userSettingPath } from '../../model/paths';
import { StorageManager } from '../../platform/StorageManager';
import { setColorScheme, setWebColorScheme } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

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

export const updateWebColorScheme =
  (webColorScheme: ColorScheme): AsyncAction =>
  (dispatch) => {
    GlobalConfig.webColorScheme = webColorScheme;
    dispatch(setWebColorScheme(webColorScheme));
    set(databaseRef(userSettingPath(getUserId(), 'webColorScheme')), webColorScheme).catch(() => {});
  };
