/** Cuts the app off from the network, as a phone without reception does. */
import type { AppWindow } from './appTime.ts';

/** A port that browsers refuse at once. */
const NOWHERE = '//localhost:1/';

/** What a real phone holds itself: the app's own files, and in development the line to its bundler. */
const OWN_FILES = /^\/(_expo|assets|hot|message|symbolicate|logs|inspector)\b|\.(bundle|map)$/;

export type AppNetwork = {
  /** Ends what is under way, and tells the app. */
  cut(): void;
  restore(): void;
};

export function setNetwork(app: AppWindow, isOffline: () => boolean): AppNetwork {
  const open = new Set<{ end(): void }>();
  const isOwn = (address: string | URL): boolean => OWN_FILES.test(new URL(address, app.location.href).pathname);

  const RealSocket = app.WebSocket;
  app.WebSocket = new Proxy(RealSocket, {
    construct(real, [address, protocols]: [string | URL, string[]?], as) {
      const isCut = isOffline() && !isOwn(address);
      const socket: WebSocket = Reflect.construct(real, [isCut ? `ws:${NOWHERE}` : address, protocols ?? []], as);
      if (!isOwn(address)) {
        const line = { end: () => socket.close() };
        open.add(line);
        socket.addEventListener('close', () => open.delete(line));
      }
      return socket;
    },
  });

  const realFetch = app.fetch.bind(app);
  const failed = (): Error => new app.TypeError('Failed to fetch');
  app.fetch = async (input, options) => {
    const request = new app.Request(input, options);
    if (isOwn(request.url)) return realFetch(request);
    if (isOffline()) throw failed();
    const cutter = new app.AbortController();
    const line = { end: () => cutter.abort() };
    open.add(line);
    try {
      return await realFetch(request, { signal: app.AbortSignal.any([request.signal, cutter.signal]) });
    } catch (error) {
      throw cutter.signal.aborted ? failed() : error;
    } finally {
      open.delete(line);
    }
  };

  const { prototype } = app.XMLHttpRequest;
  const realOpen = prototype.open;
  prototype.open = function (
    this: XMLHttpRequest,
    method: string,
    address: string | URL,
    async: boolean = true,
    user?: string | null,
    password?: string | null,
  ) {
    const line = { end: () => this.abort() };
    if (!isOwn(address)) open.add(line);
    this.addEventListener('loadend', () => open.delete(line));
    realOpen.call(this, method, isOffline() && !isOwn(address) ? `http:${NOWHERE}` : address, async, user, password);
  };

  Object.defineProperty(app.navigator, 'onLine', { configurable: true, get: () => !isOffline() });
  return {
    cut() {
      for (const line of [...open]) line.end();
      app.dispatchEvent(new app.Event('offline'));
    },
    restore: () => void app.dispatchEvent(new app.Event('online')),
  };
}
