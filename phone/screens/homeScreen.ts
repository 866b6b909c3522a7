/** Status bar, home screen and quick settings. */
import type { RingRequest } from '../../src/platform/modules.ts';
import { find, isShown, make, sign } from './elements.ts';
import type { Rings } from '../alarms/rings.ts';
import { timeOf, type RingerMode, type SettingsStore } from '../settings.ts';
import { isAllowed } from '../services/sound.ts';

type Surroundings = {
  owner: string;
  number: string;
  now(): number;
  settings: SettingsStore;
  rings: Rings;
  /** The number on the app's icon. */
  badge(): number;
  /** What the icons open, by their labels. */
  apps: Record<string, { icon: string; open(): void; more?(): void }>;
  openSettings(): void;
  /** What the widget leads to. */
  openAlarm(ring: RingRequest): void;
  addAlarm(): void;
};

const NEXT_MODE: Record<RingerMode, RingerMode> = { normal: 'vibrate', vibrate: 'silent', silent: 'normal' };
const MODE_ICONS: Record<RingerMode, string> = { normal: 'ic_notification', vibrate: 'vibrate', silent: 'silent' };
const SHOWN_ALARMS = 3;

export function makeHomeScreen({
  owner,
  number,
  now,
  settings,
  rings,
  badge,
  apps,
  openSettings,
  openAlarm,
  addAlarm,
}: Surroundings) {
  const format = (time: number, options: Intl.DateTimeFormatOptions): string => {
    const { language, timezone } = settings.now;
    return new Intl.DateTimeFormat(language, { timeZone: timezone, ...options }).format(time);
  };
  const drawQuick = (): void => {
    const { offline, dark, ringerMode } = settings.now;
    const toggle = (icon: string, label: string, isOn: boolean, onclick: () => void): HTMLElement => {
      const button = make('button', { type: 'button', onclick }, sign(icon), label);
      button.setAttribute('aria-pressed', String(isOn));
      return button;
    };
    find('#quick').replaceChildren(
      toggle(offline ? 'offline' : 'wifi', offline ? 'Offline' : 'Online', !offline, () =>
        settings.set({ offline: !offline }),
      ),
      toggle(
        MODE_ICONS[ringerMode],
        ringerMode === 'normal' ? 'Sound' : ringerMode === 'vibrate' ? 'Vibrate' : 'Silent',
        ringerMode === 'normal',
        () => settings.set({ ringerMode: NEXT_MODE[ringerMode] }),
      ),
      toggle('moon', 'Dark', dark, () => settings.set({ dark: !dark })),
      toggle('ic_settings', 'Settings', false, openSettings),
    );
  };

  const drawSigns = (): void => {
    const { offline, ringerMode } = settings.now;
    find('#signs').replaceChildren(
      ...[
        Number.isFinite(rings.next()) && sign('ic_alarm', 'An alarm is set'),
        ringerMode !== 'normal' && sign(MODE_ICONS[ringerMode], ringerMode),
        !isAllowed() && make('b.muted', {}, sign('speaker_off'), 'Tap for sound'), // a browser's rule for new pages
        sign(offline ? 'offline' : 'wifi', offline ? 'Offline' : 'Online'),
        sign('battery'),
      ].filter(isShown),
    );
  };

  /** The app's list of alarms on the home screen. */
  const drawWidget = (): void => {
    const rows = rings
      .all()
      .slice(0, SHOWN_ALARMS)
      .map(({ ring, slot }) => {
        const isToday = format(ring.fireDate, { dateStyle: 'short' }) === format(now(), { dateStyle: 'short' });
        const day = isToday ? '' : `${format(ring.fireDate, { weekday: 'short' })} `;
        const time = make('b', {}, day + timeOf(ring.fireDate, settings.now));
        const icon = sign(slot === 'snooze' ? 'ic_snooze' : 'ic_alarm');
        return make(
          'button',
          { type: 'button', onclick: () => openAlarm(ring) },
          icon,
          time,
          make('span', {}, ring.alarmName),
        );
      });
    const add = make(
      'button.add',
      { type: 'button', onclick: addAlarm },
      sign('ic_add'),
      rows.length === 0 && 'New alarm',
    );
    add.ariaLabel = 'New alarm';
    find('#widget').replaceChildren(...rows, add);
  };

  find('#owner').textContent = `${owner} · ${number}`;
  find('#apps').replaceChildren(
    ...Object.entries(apps).map(([label, { icon, open, more }]) => {
      const button = make(
        'button',
        { type: 'button', onclick: open },
        make('i', {}, icon === 'quorel_logo' ? make('img', { src: `/phone/icons/${icon}.svg`, alt: '' }) : sign(icon)),
        label,
      );
      button.dataset.app = label;
      // A long press, or the other button of a mouse.
      button.oncontextmenu = (event) => {
        event.preventDefault();
        more?.();
      };
      return button;
    }),
  );

  let drawn = '';
  return {
    /** Called with every beat: draws anew only what has changed. */
    draw(): void {
      const state = JSON.stringify([
        timeOf(now(), settings.now),
        settings.now,
        isAllowed(),
        rings.all().map(({ ring, slot }) => [ring.alarmId, ring.fireDate, slot]),
        badge(),
      ]);
      if (state === drawn) return;
      drawn = state;
      find('#status time').textContent = find('#home h1').textContent = timeOf(now(), settings.now);
      find('#date').textContent = format(now(), { weekday: 'long', day: 'numeric', month: 'long' });
      drawSigns();
      drawQuick();
      drawWidget();
      const icon = find('#apps [data-app=Quorel]');
      if (badge()) icon.dataset.badge = String(badge());
      else delete icon.dataset.badge;
    },
  };
}
