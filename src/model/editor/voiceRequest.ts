import {
  AlarmCreationSources,
  AlarmTypes,
  MSEC_IN_DAY,
  MSEC_IN_HOUR,
  MSEC_IN_MINUTE,
} from '../../core/constants/alarm.ts';
import { isNumber, isRecord, isText } from '../../core/guards.ts';
import { I18n } from '../../core/I18n.ts';
import { getDefaultRingerSettings } from '../alarm/ringerSettings.ts';
import { isStoredRepeatType } from '../checks/alarm.ts';
import { isTime } from '../checks/times.ts';
import type { AlarmRepetition } from '../records/alarm.ts';
import type { RingerSettings } from '../records/ringer.ts';
import { willRing } from '../rings/willRing.ts';
import { session } from '../session.ts';
import { getPhoneDay, roundUpToNextMin } from '../time/days.ts';
import { getDurationAsString } from '../time/durations.ts';
import { getInstant } from '../time/zones.ts';
import type { AlarmForm } from './form.ts';
import { createForm } from './newForm.ts';
import { readTime } from './readTime.ts';

/* What somebody asks of the phone's voice assistant. It may have misheard. */

/** `length` in seconds, as it was asked for. */
export type VoiceRequest =
  | { kind: 'timer'; form: AlarmForm; title: string; length: number; duration: string }
  | { kind: 'alarm'; form: AlarmForm; title: string; hour: number; minute: number };

/** Whoever asks for an alarm in passing does not mean the sound chosen for all others. */
function getBuiltInSound(): RingerSettings {
  const defaults = session.settings();
  return {
    ...getDefaultRingerSettings(),
    alarmRingtone: defaults.defaultAlarmRingtone,
    vibrate: defaults.defaultVibrate,
    volume: defaults.defaultVolume,
    ringtoneDuration: defaults.defaultRingtoneDuration,
    autoSnooze: defaults.defaultAutoSnooze,
    autoSnoozeDuration: defaults.defaultAutoSnoozeDuration,
    autoSnoozeCount: defaults.defaultAutoSnoozeCount,
  };
}

const createVoiceForm = (name: string, date: number): AlarmForm => ({
  ...createForm(AlarmTypes.CASCADING, { selectedDate: date }),
  name,
  source: AlarmCreationSources.CREATED_BY_GOOGLE_ASSISTANT,
  ringerSettings: getBuiltInSound(),
});

const capitalise = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

function readTimer({ length }: Record<string, unknown>, given: string): VoiceRequest | undefined {
  const end = isNumber(length) && length > 0 ? roundUpToNextMin(session.now() + length * 1000) : undefined;
  if (!isNumber(length) || !isTime(end)) {
    return undefined;
  }
  const duration = getDurationAsString(length * 1000, capitalise(I18n.t('fewSeconds')));
  const title = given || I18n.t('alarmTitleForGoogleVoiceTimerCommand', { durationString: duration });
  return { kind: 'timer', form: createVoiceForm(title, end), title, length, duration };
}

const isWithin = (value: unknown, end: number): value is number =>
  isNumber(value) && Number.isInteger(value) && value >= 0 && value < end;

/** An alarm whose rule makes no sense rings once. */
function readRule(form: AlarmForm, asked: Record<string, unknown>): AlarmRepetition {
  const { repeatType, repeat = '' } = asked; // "monthly" says it all
  const rule = isStoredRepeatType(repeatType) && isText(repeat) ? { repeatType, repeat } : undefined;
  return rule && willRing(readTime({ ...form, ...rule })) ? rule : { repeatType: '', repeat: '' };
}

function readAlarm(request: Record<string, unknown>, title: string): VoiceRequest | undefined {
  const { hour, minute } = request;
  if (!isWithin(hour, 24) || !isWithin(minute, 60)) {
    return undefined;
  }
  const today = getPhoneDay(session.now());
  const at = (day: number) =>
    getInstant(day * MSEC_IN_DAY + hour * MSEC_IN_HOUR + minute * MSEC_IN_MINUTE, session.timezone());
  const form = createVoiceForm(title, at(today) > session.now() ? at(today) : at(today + 1));
  return { kind: 'alarm', form: { ...form, ...readRule(form, request) }, title, hour, minute };
}

/** Nothing if it asks for no time that there is. */
export function readVoiceRequest(request: unknown): VoiceRequest | undefined {
  if (!isRecord(request)) {
    return undefined;
  }
  const title = isText(request.title) ? request.title.trim() : '';
  return request.type === 'timer' ? readTimer(request, title) : readAlarm(request, title);
}
