import { AlarmCreationModes } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import type { Alarm } from '../records/alarm.ts';

// What a ringing alarm says: in full, and below its name. One of a type that this release does not know says nothing.

const ownKeys = {
  Personal: 'MyAlarmNotification',
  Group: 'ParticipantSimultaneousAlarmNotification',
  Recipient: 'MyRecipientAlarmNotification',
} as const;

const participantKeys = {
  Personal: 'ParticipantCascadingAlarmNotification',
  Group: 'ParticipantSimultaneousAlarmNotification',
  Recipient: 'RecipientAlarmNotification',
} as const;

type RingTexts = { alarmAlert?: string; shortAlarmAlert?: string };

export function getMyRingTexts({ type, name: alarmName, recipient }: Alarm): RingTexts {
  if (!Object.hasOwn(ownKeys, type)) {
    return {};
  }
  const key = ownKeys[type];
  const values = { alarmName, alarmRecipientName: recipient?.name ?? '' };
  return { alarmAlert: I18n.t(key, values), shortAlarmAlert: I18n.t(`${key}Short`, values) };
}

export function getParticipantRingTexts(alarm: Alarm, alarmCreatorName: string): RingTexts {
  const { type, name: alarmName, creationMode } = alarm;
  const isInstant = creationMode === AlarmCreationModes.INSTANT_ALARM;
  if (!isInstant && !Object.hasOwn(participantKeys, type)) {
    return {};
  }
  const key = isInstant ? 'InstantAlarmNotification' : participantKeys[type];
  const values = { alarmName, alarmCreatorName };
  return { alarmAlert: I18n.t(key, values), shortAlarmAlert: I18n.t(`${key}Short`, values) };
}
