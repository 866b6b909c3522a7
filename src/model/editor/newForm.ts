import {
  AlarmCreationModes,
  AlarmCreationSources,
  AlarmTypes,
  MSEC_IN_HOUR,
  TIMEZONE_SETTINGS,
  UNCATEGORIZED_ALARM_CATEGORY_ID,
} from '../../core/constants/alarm.ts';
import { getDefaultRingerSettings } from '../alarm/ringerSettings.ts';
import { createPushKey } from '../pushKey.ts';
import type { AlarmGroup, AlarmParticipant, AlarmType } from '../records/alarm.ts';
import { session } from '../session.ts';
import { getInstant, getWallTime } from '../time/zones.ts';
import type { AlarmForm } from './form.ts';

/** What the user chose on the way to the form. */
export type NewAlarmChoices = {
  /** Who takes part; of a buddy alarm the first is the buddy. */
  selectedContacts?: AlarmParticipant[] | undefined;
  selectedGroup?: AlarmGroup | null | undefined;
  selectedDate?: number | undefined;
  alarmCategoryId?: string | undefined;
};

/** The next full or half hour that is more than 30 minutes away. */
function getNextSlot(): number {
  const timezone = session.timezone();
  const half = MSEC_IN_HOUR / 2;
  const now = getWallTime(session.now(), timezone);
  return getInstant(Math.floor(now / half) * half + MSEC_IN_HOUR, timezone);
}

/** The form of a new alarm. */
export function createForm(type: AlarmType, choices: NewAlarmChoices = {}): AlarmForm {
  const { selectedContacts = [], selectedGroup, selectedDate, alarmCategoryId } = choices;
  const { defaultCascadingAlarmInterval, defaultRecipientAlarmInterval, ...defaults } = session.settings();
  const isForBuddy = type === AlarmTypes.RECIPIENT;
  return {
    id: createPushKey(),
    name: '',
    type,
    date: selectedDate || getNextSlot(),
    repeatType: '',
    repeat: '',
    endDate: defaults.defaultAlarmEndDate,
    creationMode: AlarmCreationModes.NORMAL_ALARM,
    source: AlarmCreationSources.CREATED_MANUALLY,
    backupContacts: isForBuddy ? [] : selectedContacts,
    backupGroup: (!isForBuddy && selectedGroup) || null,
    recipient: (isForBuddy && selectedContacts[0]) || null,
    cascadingAlarmInterval: type === AlarmTypes.CASCADING ? defaultCascadingAlarmInterval : null,
    recipientAlarmInterval: isForBuddy ? defaultRecipientAlarmInterval : null,
    preReminderDuration: defaults.defaultPreReminderDuration,
    ringerSettings: getDefaultRingerSettings(),
    creatorTimezone: session.timezone(),
    timezoneSetting: TIMEZONE_SETTINGS.DEVICE,
    notes: '',
    alarmPhotoUrl: '',
    alarmCategoryId: alarmCategoryId || UNCATEGORIZED_ALARM_CATEGORY_ID,
  };
}
