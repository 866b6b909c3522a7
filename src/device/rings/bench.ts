import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { GlobalConfig } from '../../core/GlobalConfig.ts';
import type { HeldRing } from '../../model/rings/plannedNotification.ts';
import { planNotifications } from '../../model/rings/notificationPlan.ts';
import { softUpdateLocalAlarm } from '../../state/actions/alarms.ts';
import { createAlarm, fill, report } from '../../state/bench.ts';
import { configureStore } from '../../state/store.ts';
import { createMemoryStorage } from '../../state/testing/memoryStorage.ts';
import { createRingStep, type AlarmClock } from './ringStep.ts';

const ROUNDS = 200;

export async function bench(): Promise<void> {
  GlobalConfig.uid = 'anna';
  const { store, persistor } = configureStore({ storage: createMemoryStorage() });
  await persistor.restored;
  fill(store);

  const rings: HeldRing[] = [];
  const alarmClock: AlarmClock = {
    scheduleNotification(fireDate = 0, { repeatType, repeat, creatorTimezone = '' }, info) {
      rings.push({ fireDate, repeatType, repeat, creatorTimezone, isForSnooze: false, info });
    },
    scheduleSnoozeNotification() {},
    cancelSnoozeNotification() {},
    cancelNotifications() {},
  };
  const step = createRingStep({ alarmClock, ringsUnderWay: {}, keepRingsUnderWay() {} }, store.getState());
  const start = performance.now();
  step.updateAll(store.getState());
  report(`the rings of ${rings.length} alarms when the app opens`, performance.now() - start, 'ms');

  for (const [what, now] of [
    ['', Date.now()],
    [', all of which have rung', Date.now() + 2 * MSEC_IN_DAY],
  ] as const) {
    const beforePlan = performance.now();
    planNotifications(rings, [], now);
    report(`the notifications of an iPhone for them${what}`, performance.now() - beforePlan, 'ms');
  }

  let time = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    store.dispatch(softUpdateLocalAlarm(createAlarm(`own-${round}`, { name: `Renamed ${round}` })));
    const beforeStep = performance.now();
    step.update(store.getState());
    time += performance.now() - beforeStep;
  }
  report('the rings of 1,000 alarms when one has changed', time / ROUNDS, 'ms');
}
