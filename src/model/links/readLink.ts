import { AlarmCreationSources, AlarmTypes } from '../../core/constants/alarm.ts';
import { DEEP_LINK_COMMANDS } from '../../core/constants/links.ts';
import {
  APP_WEBSITE_LINK,
  AutoSnoozeCounts,
  AutoSnoozeDurations,
  RingtoneDurations,
} from '../../core/constants/options.ts';
import { getDefaultRingerSettings } from '../alarm/ringerSettings.ts';
import { isStoredRepeatType } from '../checks/alarm.ts';
import { isTime } from '../checks/times.ts';
import type { AlarmForm } from '../editor/form.ts';
import { createForm } from '../editor/newForm.ts';
import { readTime } from '../editor/readTime.ts';
import { isKey } from '../paths.ts';
import type { RingerSettings } from '../records/ringer.ts';
import { willRing } from '../rings/willRing.ts';
import { session } from '../session.ts';
import { shaveSecondsFromDate } from '../time/days.ts';

/** What whoever opens a link gets. */
export type LinkRequest =
  | { command: typeof DEEP_LINK_COMMANDS.NEW_ALARM; form: AlarmForm }
  | {
      command: typeof DEEP_LINK_COMMANDS.SUBSCRIBE_TO_ALARM | typeof DEEP_LINK_COMMANDS.JOIN_ALARM;
      alarmId: string;
    };

type Values = ReadonlyMap<string, string>;

// The `URL` of phones takes "https://elsewhere/?@host" for an address on that host.
const ADDRESS = /^https?:\/\/([^/?#]*)[^?#]*(?:\?([^#]*))?/i;

const getHost = (address: string): string | undefined => ADDRESS.exec(address)?.[1]?.toLowerCase();

function decode(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}

/** What is given without a value counts as not given. */
function readValues(address: string): Values {
  const parts = (ADDRESS.exec(address)?.[2] ?? '').split('&').map((part) => part.split('='));
  return new Map(
    parts.map(([name = '', ...value]) => [decode(name), decode(value.join('='))] as const).filter(([, value]) => value),
  );
}

const readInteger = (text = ''): number => Number.parseInt(text, 10);

function readRingerSettings(values: Values): RingerSettings {
  const defaults = session.settings();
  const chosen = getDefaultRingerSettings();
  const readYesNo = (name: string, substitute: boolean): boolean =>
    values.has(name) ? values.get(name)?.toLowerCase() === 'true' : substitute;
  const readWithin = (name: string, choices: readonly number[], substitute: number): number => {
    const number = readInteger(values.get(name));
    return number >= Math.min(...choices) && number <= Math.max(...choices) ? number : substitute;
  };
  const valuesOf = (choices: readonly { value: number }[]) => choices.map(({ value }) => value);
  const sound = values.get('ringtoneName');
  return {
    ...chosen,
    alarmRingtone: sound
      ? (defaults.ringtones.find(({ value }) => value === sound) ?? chosen.alarmRingtone)
      : defaults.defaultAlarmRingtone,
    vibrate: readYesNo('vibrate', defaults.defaultVibrate),
    volume: readWithin('volume', [0, 100], defaults.defaultVolume),
    ringtoneDuration: readWithin('ringtoneDuration', valuesOf(RingtoneDurations), defaults.defaultRingtoneDuration),
    autoSnooze: readYesNo('autoSnooze', defaults.defaultAutoSnooze),
    autoSnoozeDuration: readWithin(
      'autoSnoozeDuration',
      valuesOf(AutoSnoozeDurations),
      defaults.defaultAutoSnoozeDuration,
    ),
    autoSnoozeCount: readWithin('autoSnoozeCount', valuesOf(AutoSnoozeCounts), defaults.defaultAutoSnoozeCount),
    criticalAlerts: readYesNo('criticalAlerts', defaults.defaultCriticalAlerts),
    criticalAlertsVolume: readWithin('criticalAlertsVolume', [0, 100], defaults.defaultCriticalAlertsVolume),
  };
}

/** The new alarm as if somebody had typed it in. Nothing if it would never ring. */
function readForm(values: Values): AlarmForm | undefined {
  const time = readInteger(values.get('timestamp'));
  const repeatType = values.get('repeatType') ?? '';
  if (!time || !isTime(time) || !isStoredRepeatType(repeatType)) {
    return undefined;
  }
  const endDate = readInteger(values.get('endDate'));
  const form: AlarmForm = {
    ...createForm(AlarmTypes.CASCADING),
    name: values.get('name') ?? '',
    notes: values.get('notes') ?? '',
    alarmPhotoUrl: values.get('alarmPhotoUrl') ?? '',
    date: shaveSecondsFromDate(time),
    repeatType,
    repeat: values.get('repeat') ?? '',
    endDate: isTime(endDate) ? endDate : session.settings().defaultAlarmEndDate,
    source: AlarmCreationSources.CREATED_BY_DEEP_LINK,
    ringerSettings: readRingerSettings(values),
  };
  return willRing(readTime(form)) ? form : undefined;
}

/** Judges a link, which may come from anybody. Nothing if it leads elsewhere, or to nothing that makes sense. */
export function readLink(address: string): LinkRequest | undefined {
  if (getHost(address) !== getHost(APP_WEBSITE_LINK)) {
    return undefined;
  }
  const values = readValues(address);
  const command = values.get('command');
  const alarmId = values.get('alarmId');
  switch (command) {
    case DEEP_LINK_COMMANDS.NEW_ALARM: {
      const form = readForm(values);
      return form && { command, form };
    }
    case DEEP_LINK_COMMANDS.SUBSCRIBE_TO_ALARM:
    case DEEP_LINK_COMMANDS.JOIN_ALARM:
      return isKey(alarmId) ? { command, alarmId } : undefined;
    default:
      return undefined;
  }
}
