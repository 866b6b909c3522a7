/** What an iPhone offers on its notifications. */
import { IOS_NOTIFICATION_ACTIONS_IDENTIFIERS } from '../../core/constants/notification';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import type { TextKey } from '../../i18n/en';
import { plannedNotifications } from '../../platform/notifications/plannedNotifications';

const { DONE, SKIP, SNOOZE, PPA_SKIP, RA_DONE, RA_SKIP, RCA_SKIP, CONFIRM, DECLINE, ACCEPT, REJECT } =
  IOS_NOTIFICATION_ACTIONS_IDENTIFIERS;

/** Identifier and label of each button, by the category that a planned notification or a push names. */
const categories: Readonly<Record<string, Readonly<Record<string, TextKey>>>> = {
  i_am_up: { [DONE]: 'Done', [SKIP]: 'Skip', [SNOOZE]: 'snooze' },
  recipient_creator_alarm_skip: { [RCA_SKIP]: 'Skip', [SNOOZE]: 'snooze' },
  personal_participant_alarm_skip: { [PPA_SKIP]: 'Skip', [SNOOZE]: 'snooze' },
  recipient_alarm_done: { [RA_DONE]: 'Done', [RA_SKIP]: 'Skip', [SNOOZE]: 'snooze' },
  yes_no: { [CONFIRM]: 'Confirm', [DECLINE]: 'Decline', [SNOOZE]: 'snooze' },
  accept_reject: { [ACCEPT]: 'Accept', [REJECT]: 'Decline' },
};

/** The phone keeps the labels. One that changes its language starts the app anew, which gives it the new ones. */
export function setNotificationButtons(): void {
  if (phone.os !== 'ios') {
    return;
  }
  const labelled = Object.entries(categories).map(([category, buttons]) => [
    category,
    Object.entries(buttons).map(([identifier, label]) => ({ identifier, title: I18n.t(label) })),
  ]);
  plannedNotifications
    .setCategories(Object.fromEntries(labelled))
    .catch((error: unknown) => logError(error, 'Unable to set the buttons of notifications'));
}
