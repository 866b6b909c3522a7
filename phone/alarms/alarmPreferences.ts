/** What the app's user set for all alarms. */
import type { RingRequest } from '../../src/platform/modules.ts';
import type { Memory } from '../memory.ts';

/** Fills what a ring request leaves open. */
type RingDefaults = Pick<
  RingRequest,
  | 'ringtonePath'
  | 'volume'
  | 'vibrate'
  | 'ringOnVibrate'
  | 'ringtoneDuration'
  | 'autoSnooze'
  | 'autoSnoozeDuration'
  | 'autoSnoozeCount'
  | 'announceAlarmName'
>;

export type AlarmPreferences = {
  ring: RingDefaults;
  /** As the phone has it unless the app says otherwise. */
  hours24?: boolean;
  gesture: 'tap' | 'slide';
  gradually: boolean;
};

export type PreferenceStore = {
  readonly now: AlarmPreferences;
  set(change: Partial<AlarmPreferences>): void;
  setRing(change: Partial<RingDefaults>): void;
};

export function openPreferences(memory: Memory): PreferenceStore {
  const fresh: AlarmPreferences = {
    ring: {
      ringtonePath: 'summer_soft',
      volume: 80,
      vibrate: 'true',
      ringOnVibrate: 'true',
      ringtoneDuration: 60_000,
      autoSnooze: 'false',
      autoSnoozeDuration: 600_000,
      autoSnoozeCount: 3,
      announceAlarmName: 'false',
    },
    gesture: 'tap',
    gradually: false,
  };
  let now: AlarmPreferences = { ...fresh, ...memory.read<Partial<AlarmPreferences>>('preferences', {}) };
  const set: PreferenceStore['set'] = (change) => {
    now = { ...now, ...change };
    memory.write('preferences', now);
  };
  return {
    get now() {
      return now;
    },
    set,
    setRing: (change) => set({ ring: { ...now.ring, ...change } }),
  };
}
