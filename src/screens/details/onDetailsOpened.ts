import { AlarmCreationModes } from '../../core/constants/alarm';
import { phone } from '../../core/phone';
import type { AsyncAction } from '../../state/store';
import { markBackupAlarmIdAsSeen } from '../../sync/answers/participation';
import { replaceMissingMusicOfAlarm } from '../../sync/notices/missingMusic';
import { reachBackend } from '../../sync/account/reach';
import { getRingerSettings } from './cards/fields';
import type { ShownAlarm } from './useShownAlarm';

/** The creator sees who has looked at the alarm. That is worth no place in the queue. */
const markAsSeen =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    if (await dispatch(reachBackend())) {
      await dispatch(markBackupAlarmIdAsSeen(alarmId));
    }
  };

export const onDetailsOpened =
  ({ alarm, isOwn }: Pick<ShownAlarm, 'alarm' | 'isOwn'>): AsyncAction =>
  (dispatch) => {
    if (alarm.creationMode === AlarmCreationModes.INSTANT_ALARM) {
      return;
    }
    if (!isOwn) {
      void dispatch(markAsSeen(alarm.id));
    }
    if (phone.os === 'android') {
      void dispatch(replaceMissingMusicOfAlarm(alarm.id, getRingerSettings(alarm, isOwn)));
    }
  };
