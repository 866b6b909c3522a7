/** The native alarm module, as the app calls it. */
import type { AlarmManagerModule, RingRequest } from '../../src/platform/modules.ts';
import type { PreferenceStore } from './alarmPreferences.ts';
import type { Ringing } from './ringing.ts';
import type { Rings } from './rings.ts';

type Parts = {
  rings: Rings;
  ringing: Ringing;
  preferences: PreferenceStore;
  ring(ring: RingRequest): void;
  /** The home screen shows what rings next. */
  drawWidget(): void;
};

const text = (yes: boolean) => (yes ? 'true' : 'false');

export function makeAlarmManager({ rings, ringing, preferences, ring, drawWidget }: Parts): AlarmManagerModule {
  const { set, setRing } = preferences;
  return {
    scheduleAlarm: (request) => rings.put(request, 'main'),
    scheduleSnoozeAlarm: (request) => rings.put(request, 'snooze'),
    ringInstantAlarm(request) {
      if (!rings.isMuted()) ring(request);
    },
    endRing: (alarmId) => ringing.stop(alarmId),
    cancelAlarm(alarmId) {
      rings.drop(alarmId, 'main', 'snooze');
      ringing.stop(alarmId);
    },
    cancelOnlyAlarm: (alarmId) => rings.drop(alarmId, 'main'),
    cancelSnoozeAlarm: (alarmId) => rings.drop(alarmId, 'snooze'),
    cancelAllAlarms: () => rings.dropAll(),
    removeAlarmSnoozeCounts() {
      // Nothing to do: on this phone the count goes with the snooze.
    },
    getScheduledAlarmIds: async () => [...new Set(rings.all().map((held) => held.ring.alarmId))],
    areExistingAlarmsScheduled: async () => rings.all().length > 0,
    scheduleExistingAlarms() {
      // Nothing to do: this phone keeps its rings over every restart.
    },
    updateAlarmListWidget: drawWidget,
    muteAlarms: () => rings.mute(true),
    unmuteAlarms: () => rings.mute(false),

    updateRingtonePreferences: (ringtonePath) => setRing({ ringtonePath }),
    updateVolumePreferences: (volume) => setRing({ volume }),
    updateVibratePreferences: (vibrate) => setRing({ vibrate: text(vibrate) }),
    updateRingOnVibratePreferences: (ringOnVibrate) => setRing({ ringOnVibrate: text(ringOnVibrate) }),
    updateRingtoneDurationPreferences: (ringtoneDuration) => setRing({ ringtoneDuration }),
    updateAutoSnoozePreferences: (on, autoSnoozeDuration, autoSnoozeCount) =>
      setRing({ autoSnooze: text(on), autoSnoozeDuration, autoSnoozeCount }),
    updateAnnounceAlarmNamePreferences: (announce) => setRing({ announceAlarmName: text(announce) }),
    updateRingOnEarphoneOnlyPreferences() {
      // A browser does not know of earphones: better aloud than not heard.
    },
    updateTimeFormatPreferences: (format) => set({ hours24: format === '24Hour' }),
    updateGestureToDismissAnAlarmPreferences: (gesture) => set({ gesture }),
    updateGraduallyIncreaseVolumePreferences: (gradually) => set({ gradually }),
  };
}
