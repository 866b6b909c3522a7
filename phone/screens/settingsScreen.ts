/** The phone's settings, as its owner sees them. */
import type { SettingsComponent } from '../../src/platform/modules.ts';
import type { PermissionStatus } from '../../src/platform/services.ts';
import { ask } from './dialogs.ts';
import { make } from './elements.ts';
import { makers } from '../services/makers.ts';
import { askable, isKnownTo, permissionNames, special, type PermissionName } from '../services/permissionNames.ts';
import { allTimezones, type Settings, type SettingsStore } from '../settings.ts';

type Surroundings = {
  settings: SettingsStore;
  now(): number;
  turnTo(time: number): Promise<unknown>;
  /** When something is due next; endless if nothing is. */
  next(): number;
  openPanel(title: string, content: () => Node[]): void;
  redraw(): void;
};

const LANGUAGES = ['en', 'de', 'es', 'fr', 'hi', 'id', 'it', 'ja', 'ko', 'pt-BR', 'pt-PT', 'ru'];
const MINUTE = 60_000;
const VERSIONS = { android: [23, 36], ios: [12, 26] } as const;

type Choices = Record<string, string>;

const group = (title: string, ...rows: (Node | false)[]): HTMLElement =>
  make('fieldset', { lang: 'en' }, make('legend', {}, title), ...rows);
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

export function makeSettingsScreen({ settings, now, turnTo, next, openPanel, redraw }: Surroundings) {
  const set = settings.set;

  const tellFailure = ({ message }: Error): void =>
    void ask({ title: 'The time stays as it is', text: message, buttons: ['OK'] });

  const clock = (): HTMLElement => {
    const turn = (label: string, time: () => number): HTMLElement =>
      make('button', { type: 'button', onclick: () => void turnTo(time()).then(redraw, tellFailure) }, label);
    return make(
      'div.turn',
      {},
      turn('+ 1 min', () => now() + MINUTE),
      turn('+ 1 h', () => now() + 60 * MINUTE),
      turn('+ 1 day', () => now() + 24 * 60 * MINUTE),
      Number.isFinite(next()) && turn('Next alarm', next),
    );
  };

  const permissions = (names: PermissionName[]): HTMLElement => {
    const choices = { granted: 'Allowed', denied: 'Ask', blocked: 'Not allowed' };
    const known = names.filter((name) => isKnownTo(settings.now.os, name));
    const rows = known.map((name) => {
      const label = capitalise({ ...special, ...askable }[name]);
      const status = settings.now.permissions[name];
      const change = (chosen: PermissionStatus): void => set({ permissions: { [name]: chosen } });
      if (name in special) return toggle(label, status === 'granted', (on) => change(on ? 'granted' : 'denied'));
      return choice(label, status, choices, (chosen) => change(chosen as PermissionStatus));
    });
    return group('What Quorel may do', ...rows);
  };

  const computer = (): Node[] => {
    if (globalThis.Notification?.permission !== 'default') return [];
    const onclick = (): void => void Notification.requestPermission().then(redraw);
    return [make('button.row', { type: 'button', onclick }, 'Also notify on this computer')];
  };

  const languageRow = (): HTMLElement => {
    const { language } = settings.now;
    const names = [...new Set([language, ...LANGUAGES])].map((tag) => [
      tag,
      capitalise(new Intl.DisplayNames(tag, { type: 'language' }).of(tag) ?? tag),
    ]);
    return choice('Language', language, Object.fromEntries(names), (tag) => set({ language: tag }));
  };

  const system = (): HTMLElement => {
    const { os, maker, model, systemVersion } = settings.now;
    const [oldest, newest] = VERSIONS[os];
    const versions = Array.from({ length: newest - oldest + 1 }, (_, index) => String(newest - index));
    const field = make('input', { value: model });
    field.onchange = () => set({ model: field.value });
    return group(
      'System',
      choice('Kind of phone', os, { android: 'Android', ios: 'iOS' }, (kind) => set({ os: kind as Settings['os'] })),
      os === 'android' &&
        choice('Maker', maker, same([...new Set([maker, ...Object.keys(makers)])]), (name) => set({ maker: name })),
      row('Model', field),
      choice(
        os === 'android' ? 'API level' : 'Version',
        String(systemVersion),
        same([...new Set([String(systemVersion), ...versions])]),
        (version) => set({ systemVersion: Number(version) }),
      ),
    );
  };

  const all = (): Node[] => {
    const { offline, timezone, hours24, dark, fontScale, ringerMode, volume } = settings.now;
    const slider = make('input', { type: 'range', min: '0', max: '1', step: '0.05', value: String(volume) });
    slider.onchange = () => set({ volume: Number(slider.value) });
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
        languageRow(),
        choice('Text size', String(fontScale), sizes, (size) => set({ fontScale: Number(size) })),
      ),
      permissions(permissionNames),
      system(),
    ];
  };
  return {
    openSettings: (): void => openPanel('Settings', all),
    /** The app's own page where none is named. */
    openPermissions: (...names: PermissionName[]): void =>
      openPanel('Quorel', () =>
        names.length ? [permissions(names)] : [permissions(permissionNames), group('Of all apps', languageRow())],
      ),
    openMakerSettings({ className }: SettingsComponent): void {
      const { maker } = settings.now;
      const name = className.replace(/.*\.|Activity$/g, '').replaceAll(/(?<=[a-z])(?=[A-Z])/g, ' ');
      const text = `Here phones by ${maker} let their owner allow what apps do in the background. This one forbids nothing.`;
      openPanel(maker, () => [group(name, make('p', {}, text))]);
    },
  };
}
