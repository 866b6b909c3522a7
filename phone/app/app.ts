/** The one app on this phone: at most one frame, shown or hidden, so that no two copies write the same storage. */
import type { Events } from '../../src/platform/events.ts';
import type { LinkFacts, PhoneLink } from '../../src/platform/link.ts';
import { TEXT_FIELDS } from '../../src/platform/window/textFields.ts';
import { setAppearance } from './appAppearance.ts';
import { setFocus } from './appFocus.ts';
import { setNetwork, type AppNetwork } from './appNetwork.ts';
import { setTime, type AppWindow, type PhoneTime } from './appTime.ts';
import { make } from '../screens/elements.ts';
import type { Memory } from '../memory.ts';
import { makeTask, type Task } from './tasks.ts';

type Listener = (payload: unknown) => unknown;

export type AppState = 'closed' | 'background' | 'open';

type Surroundings = {
  memory: Memory;
  place: HTMLElement;
  time: PhoneTime;
  facts(): LinkFacts;
  isOffline(): boolean;
  isDark(): boolean;
  /** One of the phone's own screens lies over it. */
  isCovered(): boolean;
  call: PhoneLink['call'];
  changed(): void;
  /** The app is gone, or starts anew: nothing that it began goes on. */
  ended(): void;
  /** Text field that has the focus in the app, or none. */
  focused(field: HTMLElement | null): void;
};

export type App = ReturnType<typeof makeApp>;

/** An event that nobody wants for so long is no news any more. */
const HELD_FOR = 3600_000;
/** How long the app may take to start, and then to register its background tasks. */
const START_LIMIT = 30_000;
const REGISTER_LIMIT = 2000;

export function makeApp({
  memory,
  place,
  time,
  facts,
  isOffline,
  isDark,
  isCovered,
  call,
  changed,
  ended,
  focused,
}: Surroundings) {
  let frame: HTMLIFrameElement | undefined;
  let network: AppNetwork | undefined;
  let tellDark = (): void => {};
  let state: AppState = 'closed';
  /** The user has been in it: it stays when its background tasks are done. */
  let isUsed = false;
  let shown = Promise.withResolvers<void>();
  let wasInFront = false;
  /** What the system asks over it. */
  let questions = 0;
  let listeners = new Map<string, Listener[]>();
  let runners = new Map<string, (data: unknown) => Promise<unknown>>();
  /** Events that nobody has listened to yet. */
  let held = memory.read<{ event: string; payload: unknown; at: number }[]>('held', []);
  const tasks = new Map<Task, Promise<unknown>>();

  const hold = (events: typeof held): void => {
    held = events.filter(({ at }) => time.now() - at < HELD_FOR);
    memory.write('held', held);
  };

  const start = (): HTMLIFrameElement => {
    if (frame) return frame;
    state = 'background';
    const allow = 'autoplay; camera; microphone; clipboard-write';
    frame = make('iframe.app', { src: '/app/', title: 'Quorel', allow });
    place.append(frame);
    return frame;
  };

  const forget = (): void => {
    listeners = new Map();
    runners = new Map();
    ended();
  };

  const close = (): void => {
    if (!frame) return;
    frame.remove(); // its timers and promises die with it, unsettled
    frame = network = undefined;
    state = 'closed';
    isUsed = wasInFront = false;
    shown = Promise.withResolvers();
    forget();
    for (const task of tasks.keys()) task.fail('The app was closed.');
    focused(null);
    changed();
  };

  /**
   * Answers whether anybody dealt with it. Held until somebody listens, unless it only matters now. A listener that
   * fails or answers false has not dealt with it: then an alarm, say, is still for the phone to ring.
   */
  const emit = <Event extends keyof Events>(event: Event, payload: Events[Event], isKept = true): boolean => {
    const tell = (listener: Listener): boolean => {
      try {
        const answer = listener(payload);
        return event === 'hardwareBackPress' ? answer === true : answer !== false;
      } catch (error) {
        console.error(`The app failed at ${event}.`, error);
        return false;
      }
    };
    const all = (listeners.get(event) ?? []).toReversed();
    if (event === 'hardwareBackPress') return all.some(tell);
    if (all.length === 0 && isKept) hold([...held, { event, payload, at: time.now() }]);
    return all.map(tell).includes(true);
  };

  const isInFront = (): boolean => state === 'open' && !isCovered() && questions === 0;
  const tellState = (): void => {
    if (isInFront() === wasInFront) return;
    wasInFront = !wasInFront;
    if (!wasInFront && questions === 0) frame?.blur(); // or keys still reach what nobody sees
    emit('appState', wasInFront ? 'active' : 'background', false);
  };

  const run = (task: Task): void => {
    const runner = runners.get(task.name);
    if (runner) task.begin(runner);
  };

  /** A task that the app does not know must not keep everybody waiting. `started`: an app that has ended says nothing. */
  const failUnknown = (started: AppNetwork | undefined): void => {
    if (started !== network) return;
    for (const task of tasks.keys()) {
      if (runners.has(task.name)) continue;
      task.fail(`The app has no background task ${task.name}. It has: ${[...runners.keys()].join(', ') || 'none'}.`);
    }
  };

  const connect = (app: AppWindow): PhoneLink => {
    if (app !== frame?.contentWindow) throw new Error('Only the app in this phone may connect.');
    if (network) forget(); // the frame was loaded anew
    setTime(app, time);
    setFocus(app);
    network = setNetwork(app, isOffline);
    tellDark = setAppearance(app, isDark);
    setTimeout(failUnknown, REGISTER_LIMIT, network);
    // Without the keyboard the app is taller, and what lies under the finger moves: it stays until the tap is over.
    let isPressed = false;
    const follow = (target: unknown): void => {
      const field = target instanceof app.HTMLElement && target.matches(TEXT_FIELDS) ? target : null;
      if (field || !isPressed) focused(field);
    };
    const release = (): void => {
      isPressed = false;
      setTimeout(() => follow(app.document.activeElement)); // after the click
    };
    app.document.addEventListener('pointerdown', () => (isPressed = true), true);
    app.document.addEventListener('pointerup', release, true);
    app.document.addEventListener('pointercancel', release, true);
    app.document.addEventListener('focusin', ({ target }) => follow(target));
    app.document.addEventListener('focusout', () => follow(null));
    return {
      facts: facts(),
      now: time.now,
      isConnected: () => !isOffline(),
      isInFront,
      call,
      listen(event, listener) {
        listeners.set(event, [...(listeners.get(event) ?? []), listener]);
        const waiting = held.filter((entry) => entry.event === event);
        if (waiting.length) hold(held.filter((entry) => entry.event !== event));
        for (const { payload } of waiting) queueMicrotask(() => listener(payload));
        return () => {
          listeners.set(
            event,
            (listeners.get(event) ?? []).filter((other) => other !== listener),
          );
        };
      },
      task(name, runner) {
        runners.set(name, runner);
        for (const task of tasks.keys()) run(task);
      },
      shown: () => shown.promise,
    };
  };

  return {
    state: (): AppState => state,
    window: (): AppWindow | null => (frame?.contentWindow as AppWindow | null | undefined) ?? null,
    connect,
    emit,
    close,
    /** False also while the system asks something over it: then the phone rings by itself. */
    isInFront,
    /** After something has covered or uncovered it. */
    tellState,
    /** As on a real phone the app hears that it is not in front meanwhile, and that it is again once the answer counts. */
    async leaveFor<Answer>(question: Promise<Answer>): Promise<Answer> {
      const count = (change: number): void => {
        questions += change;
        tellState();
        changed();
      };
      count(1);
      const answer = await question;
      setTimeout(count, 0, -1);
      return answer;
    },

    open(): void {
      if (state === 'open') return;
      start().classList.add('shown');
      state = 'open';
      isUsed = true;
      shown.resolve();
      tellState();
      changed();
    },
    home(): void {
      if (state !== 'open') return;
      frame?.classList.remove('shown');
      state = 'background';
      focused(null);
      tellState();
      changed();
    },
    /** Some settings only reach an app that starts anew. */
    restart(): void {
      const wasOpen = state === 'open';
      close();
      if (wasOpen) this.open();
    },

    /** Runs in the app if it is there; else starts it without screens and ends it with its last task. */
    task(name: string, data: unknown): Promise<unknown> {
      const { task, result } = makeTask(name, data);
      const limit = setTimeout(failUnknown, network ? REGISTER_LIMIT : START_LIMIT, network);
      const settled = result
        .catch(() => {})
        .then(() => {
          clearTimeout(limit);
          tasks.delete(task);
          if (tasks.size === 0 && !isUsed) close();
        });
      tasks.set(task, settled);
      start();
      run(task);
      return result;
    },
    /** Resolves when no background task runs. */
    async idle(): Promise<void> {
      while (tasks.size) await Promise.all(tasks.values());
    },

    setDark(dark: boolean): void {
      tellDark();
      emit('darkChanged', dark, false);
    },
    setOffline(offline: boolean): void {
      if (offline) network?.cut();
      else network?.restore();
      emit('networkChanged', !offline, false);
    },
  };
}
