/** Everything about alarms on this phone: what it holds, how it rings, and who hears of it. */
import { EventSources } from '../../src/core/constants/analytics.ts';
import { I18n } from '../../src/core/I18n.ts';
import type { RingRequest } from '../../src/platform/modules.ts';
import { makeAlarmManager } from './alarmManager.ts';
import { openPreferences } from './alarmPreferences.ts';
import { makeAlarmScreen } from './alarmScreen.ts';
import type { App } from '../app/app.ts';
import type { Memory } from '../memory.ts';
import { openRinging } from './ringing.ts';
import { openRings } from './rings.ts';
import { timeOf, type SettingsStore } from '../settings.ts';
import type { Notice } from '../screens/shade.ts';

type Surroundings = {
  memory: Memory;
  now(): number;
  settings: SettingsStore;
  app: App;
  /** The user sees the app. */
  isInFront(): boolean;
  openApp(): void;
  notify(notice: Omit<Notice, 'at'>): void;
  drawWidget(): void;
};

export type AlarmClock = ReturnType<typeof makeAlarmClock>;

export function makeAlarmClock({ memory, now, settings, app, isInFront, openApp, notify, drawWidget }: Surroundings) {
  const preferences = openPreferences(memory);
  const rung: { alarmId: string; at: number }[] = [];

  const miss = (ring: RingRequest): void =>
    notify({
      id: `missed ${ring.alarmId}`,
      title: ring.alarmName,
      text: I18n.t('missedAt', { timeString: timeOf(ring.alarmDate, settings.now) }),
      target: { to: 'alarm', event: 'viewAlarmEvent', payload: ring },
    });

  const preRemind = (request: RingRequest): void => {
    const { alarmId, alarmName, type, fireDate, preReminderDuration } = request;
    const unit = new Intl.NumberFormat(settings.now.language, { style: 'unit', unit: 'minute', unitDisplay: 'long' });
    const title = I18n.t('preReminderTitle', { alarmName, date: timeOf(fireDate, settings.now) });
    const text = I18n.t('preReminderShortAlert', { duration: unit.format(Math.round(preReminderDuration / 60_000)) });
    if (isInFront() && app.emit('preReminderNotificationReceived', { ...request, title, alertBody: text }, false))
      return;
    const payload = { alarmId, type, eventSource: EventSources.PRE_REMINDER };
    notify({
      id: `before ${alarmId}`,
      title,
      text,
      target: { to: 'alarm', event: 'preReminderNotificationTapped', payload },
    });
  };

  const rings = openRings({ memory, now, miss, preRemind, ring: (request, snoozes) => ring(request, snoozes) });

  /** The app shows and sounds the first of the ringing alarms. The phone still keeps it, for the app may go. */
  let isWithApp = false;
  const show: typeof alarmScreen.show = (alarm, snoozes) => {
    // Who is in another window does not see the app. An open alarm screen shows the next alarm, too.
    const isAppSeen = isInFront() && !document.hidden && !alarmScreen.isOpen();
    isWithApp = alarm !== undefined && isAppSeen && app.emit('alarmNotificationReceived', alarm.ring, false);
    if (alarm && !isWithApp) app.emit('alarmScreenShown', { alarmId: alarm.ring.alarmId }, false);
    alarmScreen.show(isWithApp ? undefined : alarm, snoozes);
  };

  const alarmScreen = makeAlarmScreen({
    settings: () => settings.now,
    preferences: () => preferences.now,
    answer: (answer) => void ringing.answer(answer).catch((error: unknown) => console.warn(error)),
    view(ring) {
      openApp();
      isWithApp = true;
      alarmScreen.show(undefined, 0);
      app.emit('viewAlarmEvent', ring);
    },
  });
  const ringing = openRinging({
    memory,
    now,
    rings,
    miss,
    complete: (ring) => ({ ...preferences.now.ring, ...ring }),
    show,
    tellApp: (alarm) => app.task('AlarmActionHandler', { alarm }),
  });

  const ring = (request: RingRequest, snoozes?: number): void => {
    rung.push({ alarmId: request.alarmId, at: now() });
    ringing.start(request, snoozes);
  };

  return {
    rings,
    ringing,
    /** What has rung since the page was loaded. */
    rung,
    module: makeAlarmManager({ rings, ringing, preferences, ring, drawWidget }),
    beat(): void {
      rings.ringDue();
      ringing.endOverdue();
    },
    /** The app is not there any more, or not in front: what it showed rings on. */
    takeBack(): void {
      if (isWithApp) ringing.showFirst();
    },
    /** The phone speaks another language. */
    redraw(): void {
      if (alarmScreen.isOpen()) ringing.showFirst();
    },
    /** It has become another phone. */
    forget(): void {
      rings.dropAll();
      for (const { ring } of ringing.all()) ringing.stop(ring.alarmId);
    },
    /** What rings goes on ringing in another window. */
    silence: alarmScreen.silence,
    next: (): number => Math.min(rings.next(), ringing.next()),
  };
}
