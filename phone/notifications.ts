/** How a notification is heard, and what a tap on it does. */
import type { App } from './app.ts';
import type { Memory } from './memory.ts';
import type { SettingsStore } from './settings.ts';
import { openShade, type Notice } from './shade.ts';
import { beep } from './sound.ts';

type Ways = {
  app: Pick<App, 'state' | 'emit'>;
  openApp(): void;
  openMessages(number: string): void;
};

type Surroundings = Ways & {
  memory: Memory;
  now(): number;
  settings: SettingsStore;
  app: App;
};

/** The app hears of a tap that opened it in another way than of one while it was running. */
export function followTap({ target }: Pick<Notice, 'target'>, { app, openApp, openMessages }: Ways): void {
  if (target.to === 'messages') return openMessages(target.number);
  const isRunning = app.state() !== 'closed';
  openApp();
  if (target.to === 'alarm') app.emit(target.event, target.payload);
  else if (isRunning) app.emit('notificationTapped', target.data);
  else app.emit('initialNotification', JSON.stringify(target.data));
}

export function makeNotifications({ memory, now, settings, ...ways }: Surroundings) {
  const { app } = ways;
  const shade = openShade({
    memory,
    now,
    settings,
    open: (notice) => followTap(notice, ways),
    act({ target }, action) {
      if (target.to !== 'push') return;
      const { alarmType, alarmId } = target.data;
      void app.task('NotificationActionHandler', { notification: { action, alarmType, alarmId } }).catch(console.warn);
    },
  });
  return {
    shade,
    notify(notice: Omit<Notice, 'at'>): void {
      const isShown = shade.add(notice);
      if (isShown && settings.now.ringerMode === 'normal') beep(settings.now.volume);
    },
  };
}
