import type { AppWindow } from './appTime.ts';

/** Lets the app's question for a dark screen follow the phone and not the computer. The answer tells of changes. */
export function setAppearance(app: AppWindow, isDark: () => boolean): () => void {
  const realQuery = app.matchMedia.bind(app);
  const asked = new Set<EventTarget>();
  app.matchMedia = (media) => {
    const scheme = /prefers-color-scheme: *(dark|light)/.exec(media)?.[1];
    const query = realQuery(media);
    if (!scheme) return query;
    Object.defineProperty(query, 'matches', { get: () => isDark() === (scheme === 'dark') });
    asked.add(query);
    return query;
  };
  return () => {
    for (const query of asked) query.dispatchEvent(new app.Event('change'));
  };
}
