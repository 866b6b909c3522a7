/** Notifications: at the top of the screen when they come, then in the shade. */
import { I18n } from '../../src/core/I18n.ts';
import type { PushData, TappedAlarm } from '../../src/platform/events.ts';
import type { NotificationButton } from '../../src/platform/services.ts';
import { tellComputer } from './computer.ts';
import { find, make } from './elements.ts';
import type { Memory } from '../memory.ts';
import { timeOf, type SettingsStore } from '../settings.ts';

/** What a tap leads to, as plain data, so that it outlives a reload. */
type Target =
  | { to: 'push'; data: PushData }
  | { to: 'alarm'; event: 'viewAlarmEvent' | 'preReminderNotificationTapped'; payload: TappedAlarm }
  | { to: 'messages'; number: string };

export type Notice = {
  id: string;
  at: number;
  title: string;
  subtitle?: string;
  text: string;
  target: Target;
  /** A title may be the key of a text, so that it follows the phone's language. */
  buttons?: NotificationButton[];
};

type Surroundings = {
  memory: Memory;
  now(): number;
  settings: SettingsStore;
  open(notice: Notice): void;
  act(notice: Notice, button: string): void;
  /** Some notices may have gone. */
  changed(notices: readonly Notice[]): void;
};

export type Shade = ReturnType<typeof openShade>;

const SHOWN_FOR = 7000;

/** What has just come and was seen elsewhere no longer lies over the app. */
export function putAsideFresh(): void {
  for (const notice of document.querySelectorAll('.fresh')) notice.classList.remove('fresh');
}

/** Of two quick clicks the second finds the next notice where the first has taken one away. */
const ofFirstClick =
  (act: () => void) =>
  ({ detail }: MouseEvent): void => {
    if (detail < 2) act();
  };

export function openShade({ memory, now, settings, open, act, changed }: Surroundings) {
  const list = find('#notices');
  let notices = memory.read<Notice[]>('notices', []);

  const keep = (kept: Notice[]): void => {
    notices = kept;
    memory.write('notices', notices);
    draw();
    changed(notices);
  };
  const remove = (id: string): void => keep(notices.filter((notice) => notice.id !== id));
  const choose = (notice: Notice): void => {
    remove(notice.id);
    document.body.classList.remove('shade-open');
    open(notice);
  };

  const card = (notice: Notice): HTMLElement => {
    const buttons = (notice.buttons ?? []).map(({ identifier, title }) => {
      const onclick = ofFirstClick(() => {
        remove(notice.id);
        act(notice, identifier);
      });
      return make('button', { type: 'button', onclick }, I18n.lookUp(title));
    });
    const dismiss = make(
      'button.dismiss',
      { type: 'button', ariaLabel: 'Dismiss', onclick: () => remove(notice.id) },
      '×',
    );
    const body = make(
      'button.body',
      { type: 'button', onclick: ofFirstClick(() => choose(notice)) },
      make(
        'small',
        {},
        `${notice.target.to === 'messages' ? 'Messages' : 'Quorel'} · ${timeOf(notice.at, settings.now)}`,
      ),
      make('b', {}, notice.title),
      notice.subtitle && make('span', {}, notice.subtitle),
      make('span', {}, notice.text),
    );
    const element = make('li', {}, body, dismiss, buttons.length > 0 && make('nav', {}, ...buttons));
    element.dataset.notice = notice.id;
    return element;
  };
  const draw = (): void => {
    const fresh = new Set([...list.querySelectorAll<HTMLElement>('.fresh')].map((element) => element.dataset.notice));
    list.replaceChildren(...notices.map(card));
    for (const element of list.querySelectorAll<HTMLElement>('li')) {
      element.classList.toggle('fresh', fresh.has(element.dataset.notice));
    }
    document.body.classList.toggle('has-notices', notices.length > 0);
  };

  draw();
  settings.onChange(draw); // the times
  return {
    draw,
    /** One with the same id is replaced. False when the app may not show any. A late one only joins the others. */
    add(notice: Omit<Notice, 'at'>, isLate = false): boolean {
      const isAllowed = settings.now.permissions.POST_NOTIFICATIONS === 'granted';
      if (notice.target.to !== 'messages' && !isAllowed) return false;
      const added = { ...notice, at: now() };
      keep([added, ...notices.filter(({ id }) => id !== notice.id)]);
      if (isLate) return true;
      const element = list.firstElementChild;
      element?.classList.add('fresh');
      setTimeout(
        () => list.querySelector(`[data-notice="${CSS.escape(notice.id)}"]`)?.classList.remove('fresh'),
        SHOWN_FOR,
      );
      tellComputer(added.title, [added.subtitle, added.text].filter(Boolean).join('\n'), () => choose(added));
      return true;
    },
    remove,
    /** Those of the app; text messages stay. */
    clear: (): void => keep(notices.filter(({ target }) => target.to === 'messages')),
    all: (): readonly Notice[] => notices,
  };
}
