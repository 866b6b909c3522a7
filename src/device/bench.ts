import { GlobalConfig } from '../core/GlobalConfig.ts';
import { softUpdateLocalAlarm } from '../state/actions/alarms.ts';
import { createAlarm, fill, report } from '../state/bench.ts';
import { configureStore } from '../state/store.ts';
import { createMemoryStorage } from '../state/testing/memoryStorage.ts';
import { createRingStep } from './ringStep.ts';

const ROUNDS = 200;

export async function bench(): Promise<void> {
  GlobalConfig.uid = 'anna';
  const { store, persistor } = configureStore({ storage: createMemoryStorage() });
  await persistor.restored;
  fill(store);

  let set = 0;
  const alarmClock = {
    scheduleNotification: () => (set += 1),
    scheduleSnoozeNotification() {},
    cancelSnoozeNotification() {},
    cancelNotifications() {},
  };
  const step = createRingStep({ alarmClock, ringsUnderWay: {}, keepRingsUnderWay() {} }, store.getState());
  const start = performance.now();
  step.updateAll(store.getState());
  report(`the rings of ${set} alarms when the app opens`, performance.now() - start, 'ms');

  let time = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    store.dispatch(softUpdateLocalAlarm(createAlarm(`own-${round}`, { name: `Renamed ${round}` })));
    const beforeStep = performance.now();
    step.update(store.getState());
    time += performance.now() - beforeStep;
  }
  report('the rings of 1,000 alarms when one has changed', time / ROUNDS, 'ms');
}
