import { logEvent } from '../../../cloud/FirebaseProxy';
import { AlarmCreationModes, UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../../core/constants/alarm';
import {
  ExistingUserRegistrationEntryPoints,
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
} from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import type { AlarmForm } from '../../../model/editor/form';
import type { AsyncAction } from '../../../state/store';
import { whenOnline } from '../../../sync/account/NetworkUtils';
import { findTipAfterSave, markTipAsShown, type UserTip } from '../../../sync/notices/userTips';
import type { OverlayAlertButton } from '../../../ui/dialogs/options';
import { showExistingUserRegistrationScreen } from '../../../ui/navigation/openers';
import { pop, push, type NavigationHandle, type OwnNavigation } from '../../../ui/navigation/stack';
import { beginWay } from '../../../ui/routes/ringRoute';

const openNewGroup =
  (navigation: NavigationHandle): AsyncAction =>
  (dispatch) =>
    void dispatch(whenOnline('cantAddNewGroup', () => push(navigation, 'NewGroupScreen')));

/** What the buttons of tips can do, by the key that the server names. */
const actions = new Map<string, (navigation: OwnNavigation) => AsyncAction>([
  [
    'register',
    (navigation) => () =>
      showExistingUserRegistrationScreen(
        navigation,
        ExistingUserRegistrationEntryPoints.SETTINGS_SCREEN,
        beginWay(navigation),
      ),
  ],
  [
    'createGroupAlarm',
    (navigation) => () =>
      push(navigation, 'SelectGroupAlarmParticipantsScreen', {
        alarmCategoryId: UNCATEGORIZED_ALARM_CATEGORY_ID,
        onClose: beginWay(navigation),
      }),
  ],
  ['createGroup', openNewGroup],
]);

function createButtons({ key, buttons }: UserTip): OverlayAlertButton[] {
  const close: OverlayAlertButton = {
    text: I18n.t('close'),
    onPress(_dispatch, overlay) {
      pop(overlay);
      void logEvent(UserAnalyticsEvents.USER_TIP_DISMISS_BUTTON_TAPPED, {
        [UserAnalyticsEventParameters.TIP_KEY]: key,
      });
    },
  };
  const own = buttons.map((button): OverlayAlertButton => ({
    text: button.label,
    onPress(dispatch, overlay) {
      void logEvent(UserAnalyticsEvents.USER_TIP_ACTION_BUTTON_TAPPED, {
        [UserAnalyticsEventParameters.ACTION_NAME]: button.key,
      });
      const act = actions.get(button.key);
      if (act) {
        pop(overlay);
        dispatch(act(overlay));
      } else {
        logError(new Error(`Unknown Quorel tip action key: ${button.key}`));
      }
    },
  }));
  return [close, ...own];
}

/** One tip at most after a save. Without a line there is none. */
export const showTipAfterSave =
  ({ creationMode }: Pick<AlarmForm, 'creationMode'>, navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    if (!getState().appState.authenticatedWithFirebase) {
      return;
    }
    const isQuick = creationMode === AlarmCreationModes.QUICK_ALARM;
    const tip = await findTipAfterSave((key) => !(isQuick && key === 'register')).catch(() => undefined);
    if (!tip) {
      return;
    }
    push(navigation, 'AlertWithImageTextAndButtonsScreen', {
      title: tip.title ?? I18n.t('quorelUserTip'),
      titleStyle: { textAlign: 'center' },
      message: tip.message,
      imageSource: tip.imageKey === 'newMilestone' ? 'confetti' : 'quorel-tip',
      buttons: createButtons(tip),
      alignButtonsHorizontally: true,
    });
    markTipAsShown(tip.key).catch((error: unknown) => logError(error, 'Unable to keep that a tip was shown'));
  };
