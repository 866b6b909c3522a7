import { EventSources } from '../core/constants/analytics';
import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isText } from '../core/guards';
import { logError } from '../core/LogUtils';
import { modules } from '../platform/phone';
import type { AsyncAction } from '../state/store';
import { canCreateNewAlarm } from '../sync/alarms/limit';
import { lookUpSetupAdvice } from '../sync/notices/setupAdvice';
import type { OwnNavigation } from '../ui/navigation/stack';
import { openNewPersonalAlarm, openQuickReminder } from './openFromOutside';

const NEW_PERSONAL_ALARM = 'newPersonalAlarm';
const NEW_QUICK_REMINDER = 'newQuickReminder';

const isShortcut = hasForm({ type: isText });

/** The user has chosen an entry of the menu that the app's icon offers. */
export const openShortcut =
  (item: unknown, stack: OwnNavigation): AsyncAction =>
  (dispatch) => {
    if (!isShortcut(item) || !dispatch(canCreateNewAlarm(stack))) {
      return;
    }
    void dispatch(lookUpSetupAdvice());
    if (item.type === NEW_PERSONAL_ALARM) {
      openNewPersonalAlarm(stack, EventSources.APP_ICON_QUICK_ACTION);
    } else if (item.type === NEW_QUICK_REMINDER) {
      openQuickReminder(stack);
    } else {
      logError(new Error(`Unsupported quick action ${item.type}`));
    }
  };

/** Puts the entries there, and opens the one that started the app. */
export const startShortcuts =
  (stack: OwnNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const { ShortcutModule } = modules;
    ShortcutModule.setShortcutItems([
      {
        type: NEW_PERSONAL_ALARM,
        title: 'Personal Alarm',
        icon: 'alarm_quick_action',
        userInfo: { url: 'app://newPersonalAlarm' },
      },
      {
        type: NEW_QUICK_REMINDER,
        title: 'Quick Reminder',
        icon: 'quick_reminder_quick_action',
        userInfo: { url: 'app://newQuickReminder' },
      },
    ]);
    const item = await ShortcutModule.popInitialAction();
    if (!GlobalConfig.initialQuickActionHandled) {
      GlobalConfig.initialQuickActionHandled = true;
      dispatch(openShortcut(item, stack));
    }
  };
