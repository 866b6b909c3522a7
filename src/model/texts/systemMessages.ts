import { I18n } from '../../core/I18n.ts';
import type { TextKey } from '../../i18n/en.ts';
import type { SystemAlert } from '../records/systemAlert.ts';
import type { SetupActionButton, SetupInstructions } from '../records/user.ts';

/** What the buttons of messages do, each with its text. */
const deedTexts = {
  putOff: 'later',
  remove: 'dismiss',
  finishSetup: 'alreadyDone',
  allowNotifications: 'enableNotification',
  allowCriticalAlerts: 'enableCriticalAlerts',
  allowBackground: 'allow',
  allowExactAlarms: 'allow',
  openAlarmChannel: 'enableAlarmNotificationChannel',
  register: 'registerNow',
  allowContacts: 'giveAccess',
  allowRefresh: 'enableBackgroundAppRefresh',
  openStore: 'update',
  installUpdate: 'install',
  deleteInactive: 'delete',
  viewAlarm: 'viewAlarm',
  updateCopy: 'yes',
  deleteCopy: 'yes',
  viewGroups: 'viewImpactedGroups',
  viewAlarms: 'viewImpactedAlarms',
} as const satisfies Record<string, TextKey>;

export type MessageDeed = keyof typeof deedTexts;

export type MessageButton = {
  name: string;
  /** Those of the phone's maker open a setting. */
  deed: MessageDeed | SetupActionButton;
};

/** What the notification centre says, with the ways to deal with it. */
export type SystemMessage = {
  id: string;
  text: string;
  buttons: MessageButton[];
  /** What it was made of, if others or the backend have left it. */
  alert?: SystemAlert;
};

/** There is room for no more. */
const MAX_BUTTONS = 3;

export const createMessageButtons = (deeds: readonly MessageButton['deed'][]): MessageButton[] =>
  deeds
    .slice(0, MAX_BUTTONS)
    .map((deed) => ({ name: typeof deed === 'string' ? I18n.t(deedTexts[deed]) : deed.buttonName, deed }));

export const createSetupMessage = ({ title, instructions, actions }: SetupInstructions): SystemMessage => ({
  id: 'additionalSetupInstructions',
  text: I18n.t('setupAdvice', { title, instructions }),
  buttons: createMessageButtons(actions ? ['finishSetup', ...actions.buttons] : ['remove']),
});

function getAlertDeeds({ type, impactedGroups = [], impactedAlarms = [] }: SystemAlert): MessageDeed[] {
  switch (type) {
    case 'subscribedAlarmEdited':
      return ['viewAlarm', 'remove', 'updateCopy'];
    case 'subscribedAlarmDeleted':
      return ['viewAlarm', 'remove', 'deleteCopy'];
    default: {
      const impacted = { viewGroups: impactedGroups, viewAlarms: impactedAlarms } as const;
      return ['remove', ...(['viewGroups', 'viewAlarms'] as const).filter((deed) => impacted[deed].length > 0)];
    }
  }
}

export const createAlertMessage = (alert: SystemAlert): SystemMessage => ({
  id: alert.id,
  text: alert.message,
  buttons: createMessageButtons(getAlertDeeds(alert)),
  alert,
});
