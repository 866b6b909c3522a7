import { hasForm, isNumber, isOptional, isRecord, isText } from '../../core/guards';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import type { RingUnderWay } from '../../model/rings/underWay';
import { session } from '../../model/session';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setIosNumNotificationsScheduled } from '../../state/actions/appState';
import type { Persistor, Store } from '../../state/store';
import * as AlarmManager from './AlarmManager';
import { afterEachPlan } from './notificationClock';
import { createRingStep, type RingsUnderWay } from './ringStep';
import { tidyShownNotifications } from '../shownNotifications';

const isRing = hasForm<RingUnderWay>({ date: isNumber, occurrence: isNumber, timezone: isOptional(isText) });

async function readRingsUnderWay(): Promise<RingsUnderWay> {
  try {
    const { ringsUnderWay } = await StorageManager.retrieveData(['ringsUnderWay']);
    const rings: unknown = JSON.parse(ringsUnderWay ?? '{}');
    const entries = Object.entries(isRecord(rings) ? rings : {});
    return Object.fromEntries(entries.filter((entry): entry is [string, RingUnderWay] => isRing(entry[1])));
  } catch (error) {
    logError(error, 'Unable to read the rings under way');
    return {};
  }
}

/** What the user reads of these rings follows from them, too. */
const showRingsUnderWay = (rings: RingsUnderWay): void => {
  session.ringUnderWay = (alarmId) => rings[alarmId];
};

function keepRingsUnderWay(rings: RingsUnderWay): void {
  showRingsUnderWay(rings);
  StorageManager.storeData({ ringsUnderWay: JSON.stringify(rings) }).catch((error: unknown) =>
    logError(error, 'Unable to keep the rings under way'),
  );
}

type App = { store: Store; persistor: Persistor };

type UpdateAll = (withSnoozes: boolean) => void;

async function start({ store, persistor }: App): Promise<UpdateAll> {
  await persistor.restored;
  const state = store.getState();
  const ringsUnderWay = await readRingsUnderWay();
  showRingsUnderWay(ringsUnderWay);
  // The phone remembers it by itself. Without this an emptied store would leave it silent, and nobody could tell why.
  if (state.userSettings.muteAlarms) {
    AlarmManager.muteAlarms();
  } else {
    AlarmManager.unmuteAlarms();
  }
  const step = createRingStep({ alarmClock: AlarmManager, ringsUnderWay, keepRingsUnderWay }, state);
  if (phone.os === 'ios') {
    step.updateAll(state, true); // its plan weighs all alarms against each other, and begins with none
    afterEachPlan(async (count) => {
      store.dispatch(setIosNumNotificationsScheduled(count));
      await store.dispatch(tidyShownNotifications()); // one that sounds at this moment may have been answered
    });
  }
  const update = () => step.update(store.getState());
  store.subscribeToEach(update);
  AlarmManager.whenAllAreCancelled(() => step.updateAll(store.getState(), true));
  update(); // what has changed meanwhile
  return (withSnoozes) => step.updateAll(store.getState(), withSnoozes);
}

let started: { store: Store; updateAll: Promise<UpdateAll> } | undefined;

function startOnce(app: App): Promise<UpdateAll> {
  if (started?.store !== app.store) {
    started = { store: app.store, updateAll: start(app) };
    started.updateAll.catch(() => (started = undefined)); // the stored state could not be read yet
  }
  return started.updateAll;
}

// The rings of this phone follow from the store: whoever changes it has nothing left to set or to cancel. Both wait for
// the stored state, want to know the user before, and may be called as often as one likes.

/** For a background task, before it changes anything: from now on each change reaches the phone's alarm clock at once. */
export async function followRings(app: App): Promise<void> {
  await startOnce(app);
}

/**
 * For the app when it opens: the same, after the phone has been told of every alarm. `withSnoozes`: also of the snoozes
 * that it should hold already.
 */
export async function setAllRings(app: App, withSnoozes = false): Promise<void> {
  const updateAll = await startOnce(app);
  updateAll(withSnoozes);
}
