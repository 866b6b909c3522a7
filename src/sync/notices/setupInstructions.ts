import { logEvent } from '../../cloud/FirebaseProxy';
import {
  ADDITIONAL_SETUP_INSTRUCTIONS_DONE_ENTRY_POINTS as EntryPoints,
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
} from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { isOpenAdvice } from '../../model/checks/setupInstructions';
import type { SetupActionButton, SetupInstructions } from '../../model/records/user';
import type { ValueOf } from '../../model/records/valueOf';
import { modules } from '../../platform/phone';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setAdditionalSetupInstructions } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import type { OverlayAlertButton } from '../../ui/dialogs/options';
import { pop, push, type NavigationHandle } from '../../ui/navigation/stack';
import { openAppSettings } from '../../ui/phone/settings';
import { readSetupInstructions } from './setupAdvice';

// Some makers stop apps in the background unless the user changes a setting. What helps on this phone is kept on it.

type EntryPoint = ValueOf<typeof EntryPoints>;
const IN_ALERT = EntryPoints.ADDITIONAL_SETUP_INSTRUCTIONS_ALERT;

function reportTap(buttonName: string, entryPoint: EntryPoint): void {
  void logEvent(UserAnalyticsEvents.TAP_ADDITIONAL_SETUP_INSTRUCTIONS_BUTTON, {
    [UserAnalyticsEventParameters.BUTTON_NAME]: buttonName,
    [UserAnalyticsEventParameters.ENTRY_POINT]: entryPoint,
  });
}

/** The user has followed the advice, or does not want to hear it again. */
export const markSetupAsDone =
  (instructions: SetupInstructions, entryPoint: EntryPoint): AsyncAction =>
  (dispatch) => {
    const done = { ...instructions, isAlreadyDone: true };
    StorageManager.storeData({ additionalSetupInstructions: JSON.stringify(done) }).catch((error: unknown) =>
      logError(error, 'Unable to keep that the phone is set up'),
    );
    dispatch(setAdditionalSetupInstructions(done));
    reportTap(I18n.t('alreadyDone'), entryPoint);
  };

async function canOpen(button: SetupActionButton): Promise<boolean> {
  const { componentName, fallbacks = [] } = button;
  if (!componentName) {
    return true;
  }
  const { packageName, className } = componentName;
  const isThere = await modules.DeviceState.isValidAction(packageName, className, fallbacks);
  if (!isThere) {
    logError(new Error('Invalid action button'), button.buttonName);
  }
  return isThere;
}

async function openSettings(button: SetupActionButton): Promise<void> {
  const { actionName, componentName, fallbacks = [] } = button;
  if (phone.os === 'ios') {
    await openAppSettings(); // all that an iPhone lets apps open
  } else if (actionName) {
    await modules.DeviceState.startIntentWithAction(actionName);
  } else if (componentName) {
    const { packageName, className } = componentName;
    await modules.DeviceState.startIntentWithComponent(packageName, className, fallbacks);
  }
}

/** Opens the setting that the advice is about. */
export function pressSetupButton(button: SetupActionButton, entryPoint: EntryPoint): void {
  reportTap(button.buttonName, entryPoint);
  openSettings(button).catch((error: unknown) => logError(error, 'Unable to open a setting of the phone'));
}

const createButton = (button: SetupActionButton): OverlayAlertButton => ({
  text: button.buttonName,
  onPress: () => pressSetupButton(button, IN_ALERT),
});

export async function showSetupInstructions(
  instructions: SetupInstructions,
  navigation: NavigationHandle,
): Promise<void> {
  const buttons = instructions.actions?.buttons ?? [];
  const areThere = await Promise.all(buttons.map(canOpen));
  push(navigation, 'AlertWithImageTextAndButtonsScreen', {
    title: instructions.title,
    message: instructions.instructions,
    buttons: [
      ...buttons.filter((_, index) => areThere[index]).map(createButton),
      {
        text: I18n.t('alreadyDone'),
        onPress(dispatch, overlay) {
          dispatch(markSetupAsDone(instructions, IN_ALERT));
          pop(overlay);
        },
      },
      {
        text: I18n.t('later'),
        onPress(_dispatch, overlay) {
          reportTap(I18n.t('later'), IN_ALERT);
          pop(overlay);
        },
      },
    ],
  });
  void logEvent(UserAnalyticsEvents.SHOW_ADDITIONAL_SETUP_INSTRUCTIONS);
}

/** Tells whether there was something to show. */
export async function showSetupInstructionsIfNeeded(navigation: NavigationHandle): Promise<boolean> {
  try {
    const instructions = await readSetupInstructions();
    if (!isOpenAdvice(instructions)) {
      return false;
    }
    await showSetupInstructions(instructions, navigation);
    return true;
  } catch (error) {
    logError(error, 'Unable to show how to set up the phone');
    return false;
  }
}
