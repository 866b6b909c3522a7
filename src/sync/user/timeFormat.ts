import { TimeFormats } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { modules } from '../../platform/phone';
import type { AsyncAction } from '../../state/store';
import { updateTimeFormatUserSetting } from './userSettings';

/** The app shows times as the phone does. */
export const followTimeFormat = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const is24Hour = await modules.DeviceState.is24HourFormat();
  if (!GlobalConfig.uid) {
    return; // the last user has just gone, and the home screen still stands
  }
  const format = is24Hour ? TimeFormats.TWENTY_FOUR_HOUR_FORMAT : TimeFormats.TWELVE_HOUR_FORMAT;
  if (getState().userSettings.timeFormat !== format || GlobalConfig.timeFormat !== format) {
    dispatch(updateTimeFormatUserSetting(format));
  }
};
