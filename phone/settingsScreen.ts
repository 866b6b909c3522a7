/** The phone's settings, as its owner sees them. */
import type { PermissionStatus } from '../src/platform/services.ts';
import { make } from './elements.ts';
import { askable, special } from './permissionNames.ts';
import { allTimezones, type Settings, type SettingsStore } from './settings.ts';

type Surroundings = {
  settings: SettingsStore;
  now(): number;
  turnTo(time: number): Promise<unknown>;
  /** When something is due next; endless if nothing is. */
  next(): number;
  redraw(): void;
};

const LANGUAGES = ['en', 'de', 'es', 'fr', 'hi', 'id', 'it', 'ja', 'ko', 'pt', 'ru'];
const MINUTE = 60_000;

type Choices = Record<string, string>;

const group = (title: string, ...rows: Node[]): HTMLElement => make('fieldset', {}, make('legend', {}, title), ...rows);
const row = (label: string, control: Node): HTMLElement => make('label.row', {}, label, control);

function choice(label: string, chosen: string, choices: Choices, choose: (value: string) => void): HTMLElement {
  const select = make('select', {}, ...Object.entries(choices).map(([value, text]) => make('option', { value }, text)));
  select.value = chosen;
  select.onchange = () => choose(select.value);
  return row(label, select);
}

function toggle(label: string, checked: boolean, set: (on: boolean) => void): HTMLElement {
  const box = make('input.switch', { type: 'checkbox', checked });
  box.onchange = () => set(box.checked);
  return row(label, box);
}

const capitalise = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
const same = (values: readonly string[]): Choices =>
  Object.fromEntries(values.map((value) => [value, value.replaceAll('_', ' ')]));

export function makeSettingsScreen({ settings, now, turnTo, next, redraw }: Surroundings): () => Node[] {
  const set = settings.set;

  const clock = (): HTMLElement => {
    const turn = (label: string, time: () => number): HTMLElement =>
      make('button', { type: 'button', onclick: () => void turnTo(time()).then(redraw) }, label);
    return make(
      'div.turn',
      {},
      turn('+ 1 min', () => now() + MINUTE),
      turn('+ 1 h', () => now() + 60 * MINUTE),
      turn('+ 1 day', () => now() + 24 * 60 * MINUTE),
      Number.isFinite(next()) && turn('Next alarm', next),
    );
  };

  const permissions = (): HTMLElement[] => {
    const states: Record<string, PermissionStatus> = settings.now.permissions;
    const labels = {
      ...special,
      ...Object.fromEntries(Object.entries(askable).map(([name, text]) => [name, capitalise(text)])),
    };
    const choices = { granted: 'Allowed', denied: 'Ask', blocked: 'Not allowed' };
    return Object.entries(labels).map(([name, label]) => {
      const change = (status: PermissionStatus): void => set({ permissions: { [name]: status } });
      if (name in special) return toggle(label, states[name] === 'granted', (on) => change(on ? 'granted' : 'denied'));
      return choice(label, states[name] ?? 'denied', choices, (status) => change(status as PermissionStatus));
    });
  };

  const computer = (): Node[] => {
    if (globalThis.Notification?.permission !== 'default') return [];
    const ask = (): void => void Notification.requestPermission().then(redraw);
    return [make('button.row', { type: 'button', onclick: ask }, 'Also notify on this computer')];
  };

  return () => {
    const { offline, timezone, hours24, dark, language, fontScale, ringerMode, volume, os } = settings.now;
    const slider = make('input', { type: 'range', min: '0', max: '1', step: '0.05', value: String(volume) });
    slider.onchange = () => set({ volume: Number(slider.value) });
    const languages = Object.fromEntries(
      [...new Set([language, ...LANGUAGES])].map((tag) => [
        tag,
        capitalise(new Intl.DisplayNames(tag, { type: 'language' }).of(tag) ?? tag),
      ]),
    );
    const sizes = { '0.85': 'Small', '1': 'Normal', '1.15': 'Large', '1.3': 'Larger', '2': 'Largest' };
    return [
      group(
        'Network',
        toggle('Offline', offline, (on) => set({ offline: on })),
      ),
      group(
        'Time of all phones',
        clock(),
        choice('Time zone', timezone, same([...new Set([timezone, ...allTimezones()])]), (zone) =>
          set({ timezone: zone }),
        ),
        toggle('24-hour clock', hours24, (on) => set({ hours24: on })),
      ),
      group(
        'Sound',
        choice('Ringer', ringerMode, { normal: 'Sound', vibrate: 'Vibrate', silent: 'Silent' }, (mode) =>
          set({ ringerMode: mode as Settings['ringerMode'] }),
        ),
        row('Volume', slider),
        ...computer(),
      ),
      group(
        'Display',
        toggle('Dark', dark, (on) => set({ dark: on })),
        choice('Language', language, languages, (tag) => set({ language: tag })),
        choice('Text size', String(fontScale), sizes, (size) => set({ fontScale: Number(size) })),
      ),
      group('What Quorel may do', ...permissions()),
      group(
        'System',
        choice('Kind of phone', os, { android: 'Android', ios: 'iOS' }, (kind) => set({ os: kind as Settings['os'] })),
      ),
    ];
  };
}
