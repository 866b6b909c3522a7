/** What rings an iPhone, which has no alarm clock for apps, and what starts its closed app. */
import type { PlannedNotification } from '../../src/platform/services.ts';
import type { App } from '../app/app.ts';
import { ask } from '../screens/dialogs.ts';
import type { Memory } from '../memory.ts';
import type { Notifications } from '../services/notifications.ts';
import { openPlannedNotifications } from './plannedNotifications.ts';
import type { Settings, SettingsStore } from '../settings.ts';

type Surroundings = {
  memory: Memory;
  now(): number;
  settings: SettingsStore;
  app: Pick<App, 'state' | 'close' | 'task'>;
  notifications: Pick<Notifications, 'shade' | 'ring'>;
  /** Takes what its owner could hear. */
  rung: { alarmId: string; at: number }[];
  /** The number on the app's icon has changed. */
  drawBadge(): void;
};

export type Iphone = ReturnType<typeof makeIphone>;

/** How often the system lets an app look for news that is not in front. */
const FETCH_INTERVAL = 30 * 60_000;

/** 0 for what a muted phone does not play. */
export function volumeOf({ criticalVolume }: PlannedNotification, settings: Settings): number {
  const { ringerMode, volume, permissions } = settings;
  if (criticalVolume !== undefined && permissions.CRITICAL_ALERTS === 'granted') return criticalVolume;
  return ringerMode === 'normal' ? volume : 0;
}

export function makeIphone({ memory, now, settings, app, notifications, rung, drawBadge }: Surroundings) {
  /** Its user has closed it by hand: until they open it, the system starts it for nothing but a button. */
  let isSwipedAway = memory.read('swipedAway', false);
  /** When the app was last seen to run. Before its first use the system does not start it. */
  let ranAt = memory.read<number | null>('ranAt', null);

  const show = (notification: PlannedNotification, isLate: boolean): void => {
    const { id, title, subtitle, body, sound, category, data } = notification;
    const event = data.isForPreReminder ? 'preReminderNotificationTapped' : 'viewAlarmEvent';
    const buttons = planned.buttonsOf(category);
    const notice = { id, title, subtitle, text: body, buttons, target: { to: 'alarm', event, payload: data } } as const;
    if (isLate) return void notifications.shade.add(notice, true);
    const isShown = notifications.ring(notice, { name: sound, volume: volumeOf(notification, settings.now) });
    if (isShown) rung.push({ alarmId: data.alarmId, at: now() });
  };
  const planned = openPlannedNotifications({ memory, now, timezone: () => settings.now.timezone, show });

  const setSwipedAway = (isAway: boolean): void => {
    isSwipedAway = isAway;
    memory.write('swipedAway', isAway);
  };
  const noteRun = (): void => {
    ranAt = now();
    memory.write('ranAt', ranAt);
  };
  const badge = {
    get: (): number => memory.read('badge', 0),
    set(count: number): void {
      memory.write('badge', count);
      drawBadge();
    },
  };
  const swipeAway = (): void => {
    app.close();
    setSwipedAway(settings.now.os === 'ios');
  };
  const mayStart = (): boolean => app.state() !== 'closed' || !isSwipedAway;

  return {
    planned,
    badge,
    beat(): void {
      planned.showDue();
      const { os, permissions } = settings.now;
      const isDue = ranAt !== null && now() - ranAt >= FETCH_INTERVAL;
      const mayFetch = os === 'ios' && permissions.BACKGROUND_REFRESH === 'granted' && mayStart();
      if (!isDue || !mayFetch || app.state() === 'open') return;
      noteRun();
      app.task('BackgroundFetchHandler', {}).catch(console.warn);
    },
    /** The phone's clock was turned back. */
    fetchSoon(): void {
      if (ranAt !== null) ranAt = 0;
    },
    /** Whether a push may start the app. */
    mayStart,
    swipeAway,
    /** The key that closes the app. It may end in two ways, and what starts it then differs. */
    async close(): Promise<void> {
      const text = 'Once swiped away, only its user and the buttons of its notifications start it again.';
      const way = await ask({ title: 'Close Quorel', text, buttons: ['As the system does', 'Swipe away'] });
      if (way === 'Swipe away') swipeAway();
      else if (way) app.close();
    },
    /** The app was opened, left or ended. */
    appChanged(): void {
      if (app.state() === 'open' && isSwipedAway) setSwipedAway(false);
      noteRun();
    },
    /** It has become another phone. */
    forget(): void {
      planned.remove(planned.all().map(({ id }) => id));
      setSwipedAway(false);
      badge.set(0);
    },
  };
}
