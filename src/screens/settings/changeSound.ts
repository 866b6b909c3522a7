import isEqual from 'react-fast-compare';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { pickChanges } from '../../model/records/compare';
import type { RingerSettings } from '../../model/records/ringer';
import { StorageManager } from '../../platform/storage/StorageManager';
import { ringerSettingsSelector } from '../../state/selectors/settings';
import type { AsyncAction } from '../../state/store';
import { updateGlobalAlarmRingerSettings } from '../../sync/user/ringerSettings';
import { showNews } from '../../ui/dialogs/alerts';
import { push, type NavigationHandle } from '../../ui/navigation/stack';
import { reportRingerSettings } from '../../widgets/alarmFields/reportRingerSettings';

const neverTellAgain = (): void => {
  StorageManager.storeData({ dontShowRingerSettingsAlert: 'true' }).catch((error: unknown) =>
    logError(error, 'Unable to keep that the notice on sounds was read'),
  );
};

/** The alarms that are there keep their own sound. */
async function tellWhatChanges(): Promise<void> {
  try {
    const { dontShowRingerSettingsAlert } = await StorageManager.retrieveData(['dontShowRingerSettingsAlert']);
    if (dontShowRingerSettingsAlert !== 'true') {
      const buttons = [{ text: I18n.t('dontShowAgain'), onPress: neverTellAgain }, { text: I18n.t('ok') }];
      showNews({ title: I18n.t('notice'), message: I18n.t('ringerSettingsWillApplyToNewAlarms'), buttons });
    }
  } catch (error) {
    logError(error, 'Unable to tell which alarms a new sound is for');
  }
}

const saveSound =
  (changes: Partial<RingerSettings>): AsyncAction =>
  (dispatch, getState) => {
    const before = ringerSettingsSelector(getState());
    const after = { ...before, ...changes };
    if (!isEqual(before, after)) {
      reportRingerSettings(before, after, true);
      dispatch(updateGlobalAlarmRingerSettings(after));
    }
  };

/** How alarms ring that have no settings of their own. Read at this moment: screens learn of changes a little later. */
export const changeSound =
  (navigation: NavigationHandle): AsyncAction =>
  (dispatch, getState) => {
    const ringerSettings = ringerSettingsSelector(getState());
    push(navigation, 'SelectRingerSettingsScreen', {
      ringerSettings,
      onSaveRingerSettings: (settings) => dispatch(saveSound(pickChanges(ringerSettings, settings))),
      isGlobal: true,
    });
    void tellWhatChanges();
  };
