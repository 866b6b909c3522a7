/** Starts the closed app of an Android phone for work that it has left over. */
import type { BackgroundRunService } from '../../src/platform/services.ts';
import type { App } from './app.ts';
import type { Memory } from '../memory.ts';
import type { SettingsStore } from '../settings.ts';

type Surroundings = {
  memory: Memory;
  now(): number;
  settings: Pick<SettingsStore, 'now'>;
  app: Pick<App, 'state' | 'task'>;
};

export type BackgroundRuns = ReturnType<typeof makeBackgroundRuns>;

const INTERVAL = 5 * 60_000;

export function makeBackgroundRuns({ memory, now, settings, app }: Surroundings) {
  let dueAt = memory.read<number | null>('runDueAt', null);
  const setDue = (time: number | null): void => {
    dueAt = time;
    memory.write('runDueAt', time);
  };
  const service: BackgroundRunService = {
    want: async (isWanted) => setDue(isWanted ? (dueAt ?? now() + INTERVAL) : null),
  };
  const next = (): number => (settings.now.offline || app.state() === 'open' ? Infinity : (dueAt ?? Infinity));

  return {
    service,
    next,
    beat(): void {
      if (next() > now()) return;
      setDue(now() + INTERVAL); // again and again, until the app has nothing left to do
      app.task('BackgroundFetchHandler', {}).catch(console.warn);
    },
    /** It has become another phone. */
    forget: (): void => setDue(null),
  };
}
