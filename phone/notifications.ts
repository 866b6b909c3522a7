/** How a notification is heard, and what a tap on it does. */
import type { App } from './app.ts';
import type { Memory } from './memory.ts';
import type { SettingsStore } from './settings.ts';
import { openShade, type Notice } from './shade.ts';
import { beep } from './sound.ts';

type Surroundings = {
  memory: Memory;
  now(): number;
  settings: SettingsStore;
  app: App;
  openApp(): void;
  openMessages(number: string): void;
};

export function makeNotifications({ memory, now, settings, app, openApp, openMessages }: Surroundings) {
  const shade = openShade({
    memory,
    now,
    settings,
    open({ target }) {
      if (target.to === 'messages') return openMessages(target.number);
      const isRunning = app.state() !== 'closed';
      openApp();
      if (target.to === 'alarm') app.emit(target.event, target.payload);
      else if (isRunning) app.emit('notificationTapped', target.data);
      else app.emit('initialNotification', JSON.stringify(target.data));
    },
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
