/** How a notification is heard, and what a tap on it does. */
import { I18n } from '../../src/core/I18n.ts';
import type { App } from '../app/app.ts';
import type { Memory } from '../memory.ts';
import type { SettingsStore } from '../settings.ts';
import { openShade, type Notice } from '../screens/shade.ts';
import { beep, play } from './sound.ts';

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

/** No phone plays the sound of a notification for longer. */
const LONGEST_SOUND = 30_000;

/** The app hears of a tap that opened it in another way than of one while it was running. */
export function followTap({ target }: Pick<Notice, 'target'>, { app, openApp, openMessages }: Ways): void {
  if (target.to === 'messages') return openMessages(target.number);
  const isRunning = app.state() !== 'closed';
  openApp();
  if (target.to === 'alarm') app.emit(target.event, target.payload);
  else if (isRunning) app.emit('notificationTapped', target.data);
  else app.emit('initialNotification', JSON.stringify(target.data));
}

export type Notifications = ReturnType<typeof makeNotifications>;

export function makeNotifications({ memory, now, settings, ...ways }: Surroundings) {
  const { app } = ways;
  let sounding: { id: string; stop(): void } | undefined;
  const silence = (): void => {
    sounding?.stop();
    sounding = undefined;
  };

  const pressButton = ({ target }: Notice, action: string): Promise<unknown> | undefined => {
    if (target.to === 'messages') return;
    const data = target.to === 'push' ? target.data : target.payload;
    if (settings.now.os === 'ios') return app.task('IphoneButtonHandler', { action, data });
    const { alarmType, alarmId } = data;
    const label = I18n.lookUp(action); // by which Android knows a button
    return app.task('NotificationActionHandler', { notification: { action: label, alarmType, alarmId } });
  };

  const shade = openShade({
    memory,
    now,
    settings,
    open: (notice) => followTap(notice, ways),
    act: (notice, action) => void pressButton(notice, action)?.catch(console.warn),
    changed(notices) {
      if (!notices.some(({ id }) => id === sounding?.id)) silence();
    },
  });
  return {
    shade,
    notify(notice: Omit<Notice, 'at'>): void {
      const isShown = shade.add(notice);
      if (isShown && settings.now.ringerMode === 'normal') beep(settings.now.volume);
    },
    /** Sounds until somebody deals with it. False when the app may not show any. */
    ring(notice: Omit<Notice, 'at'>, { name, volume }: { name: string; volume: number }): boolean {
      const isShown = shade.add(notice);
      if (!isShown || volume === 0) return isShown;
      silence();
      const tune = play(name, { volume, loop: true });
      const limit = setTimeout(silence, LONGEST_SOUND);
      sounding = {
        id: notice.id,
        stop() {
          clearTimeout(limit);
          tune.stop();
        },
      };
      return true;
    },
    silence,
  };
}
