import { AndroidRingerModes, RANDOM_RINGTONE_VALUE, VibrationPatterns } from '../../core/constants/ringing';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { getRandomRingtone } from '../../model/alarm/ringerSettings';
import type { AlarmRingtone } from '../../model/records/ringer';
import type { RingRequest } from '../../platform/modules';
import { modules, now, on } from '../../platform/phone';
import type { SoundSource, Stop } from '../../platform/services';
import { sound } from '../../platform/media/sound';
import * as AlarmManager from './AlarmManager';
import { playSound } from '../SoundManager';

/** How an alarm sounds and moves the phone. */
export type RingSound = Pick<
  RingRequest,
  | 'alarmId'
  | 'alarmName'
  | 'ringtonePath'
  | 'ringtoneDuration'
  | 'volume'
  | 'vibrate'
  | 'ringOnVibrate'
  | 'announceAlarmName'
>;

/** So often it vibrates anew and says the alarm's name. */
const REPETITION = 4000;
const [wait, vibration, pause] = VibrationPatterns.ALARM_ANDROID;

/** The payload names built-in sounds by their address in the phone's package. */
async function findRingtone(path: string): Promise<SoundSource> {
  const name = path.startsWith('android.resource:') ? path.slice(path.lastIndexOf('/') + 1) : undefined;
  if (path === RANDOM_RINGTONE_VALUE || name === RANDOM_RINGTONE_VALUE) {
    return getRandomRingtone();
  }
  if (name !== undefined) {
    return { type: 'inbuilt', value: name };
  }
  const isThere = await modules.AudioManager.checkIfFileExists(path).catch(() => false);
  return isThere ? { type: 'music', value: path } : GlobalConfig.defaultAlarmRingtone;
}

async function isPhoneLoud(): Promise<boolean> {
  const { RINGER_MODE_NORMAL } = AndroidRingerModes;
  return (await modules.DeviceState.getRingerMode().catch(() => RINGER_MODE_NORMAL)) === RINGER_MODE_NORMAL;
}

/** What sounds at present, for an alarm or before it. */
let sounding: { alarmId: string; stop: Stop } | undefined;

/**
 * Sounds and vibrates as long as the alarm is to ring, in place of what sounded before. Once the app is not in front the
 * phone goes on by itself. Gives what ends it, and nothing else.
 */
export function startRingSound(ring: RingSound): Stop {
  sounding?.stop();
  const end = now() + ring.ringtoneDuration;
  let isSpeaking = false;
  let isLoud = false;
  let stopTune: Stop = () => {};

  const announce = async () => {
    isSpeaking = true;
    await modules.AudioManager.speak(ring.alarmName).catch(() => {}); // the tune plays in any case
    isSpeaking = false;
  };
  const repeat = () => {
    if (now() >= end) {
      stop();
      return;
    }
    if (ring.vibrate === 'true') {
      sound.vibrate([wait, vibration, pause, vibration]);
    }
    if (isLoud && !isSpeaking && ring.announceAlarmName === 'true') {
      void announce();
    }
  };
  const play = async () => {
    const ringtone = await findRingtone(ring.ringtonePath);
    isLoud = ring.ringOnVibrate === 'true' || (await isPhoneLoud());
    if (isLoud && sounding === own) {
      stopTune = playSound(ringtone, { volume: ring.volume / 100, loop: true });
    }
  };

  const repeating = setInterval(repeat, REPETITION);
  const stopListening = on('appState', (state) => state === 'background' && stop());
  const stop = () => {
    if (sounding !== own) {
      return;
    }
    sounding = undefined;
    clearInterval(repeating);
    stopListening();
    stopTune();
    sound.stopVibration();
  };
  const own = { alarmId: ring.alarmId, stop };
  sounding = own;
  void play()
    .catch((error: unknown) => logError(error, 'Unable to sound an alarm'))
    .then(() => sounding === own && repeat());
  return stop;
}

const REMINDER_DURATION = 16_000;

/** For a notice that an alarm will ring soon. An alarm that rings already sounds on. */
export function soundBeforeRing(ring: RingSound): Stop | undefined {
  return sounding ? undefined : startRingSound({ ...ring, ringtoneDuration: REMINDER_DURATION });
}

/** Another alarm sounds on. */
export function stopRingSound(alarmId: string): void {
  if (sounding?.alarmId === alarmId) {
    sounding.stop();
  }
}

// Whatever silences the phone silences the app, too.
AlarmManager.whenCancelled(stopRingSound);

/** The user has done with the ring that the app shows. */
export function endRing(alarmId: string): void {
  stopRingSound(alarmId);
  AlarmManager.endRing(alarmId);
}

/** Lets the user hear a ringtone before it is chosen. A ringing alarm is not disturbed: then there is nothing to stop. */
export function playPreview(ringtone: AlarmRingtone, options: { loop: boolean; onEnd: () => void }): Stop | undefined {
  if (sounding) {
    return undefined;
  }
  return playSound(ringtone.value === RANDOM_RINGTONE_VALUE ? getRandomRingtone() : ringtone, options);
}

/** For news that arrive while the app is in front. A ringing alarm is not disturbed. */
export async function playNotificationSound(): Promise<void> {
  if (sounding) {
    return;
  }
  sound.vibrate([0, 400]);
  if ((await isPhoneLoud()) && !sounding) {
    playSound(GlobalConfig.defaultNotificationSound);
  }
}
