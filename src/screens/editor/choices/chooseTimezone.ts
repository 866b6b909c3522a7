import { TIMEZONE_SETTINGS } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import { changeTimezone } from '../../../model/editor/clockTime';
import type { AlarmForm } from '../../../model/editor/form';
import { StorageManager } from '../../../platform/storage/StorageManager';
import { setSeenSpecifyTimezoneAlert } from '../../../state/actions/appState';
import type { AsyncAction } from '../../../state/store';
import { pop, push, type NavigationHandle } from '../../../ui/navigation/stack';
import type { ChangeForm } from '../useAlarmForm';

/** Explains once what a zone does to an alarm, then offers all zones. */
export const chooseTimezone =
  (form: AlarmForm, change: ChangeForm, navigation: NavigationHandle): AsyncAction =>
  (_dispatch, getState) => {
    const isPinned = form.timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT;
    const offerAll = () =>
      push(navigation, 'SelectTimezoneScreen', {
        selectedTimezone: isPinned ? form.creatorTimezone : null,
        onSaveTimezone: (timezone) => change((latest) => changeTimezone(latest, timezone ?? undefined)),
      });
    if (getState().appState.seenSpecifyTimezoneAlert) {
      offerAll();
      return;
    }
    push(navigation, 'AlertWithImageTextAndButtonsScreen', {
      title: I18n.t('selectTimezone'),
      titleStyle: { textAlign: 'center' },
      message: I18n.t('specifyTimezoneForAlarmMessage'),
      imageSource: 'time-zone',
      buttons: {
        text: I18n.t('ok'),
        onPress(dispatch, overlay) {
          StorageManager.storeData({ seenSpecifyTimezoneAlert: 'true' }).catch((error: unknown) =>
            logError(error, 'Unable to keep that time zones were explained'),
          );
          dispatch(setSeenSpecifyTimezoneAlert());
          pop(overlay);
          offerAll();
        },
      },
    });
  };
