/** Links that are tapped anywhere on the phone: the app gets those of its own domain, the browser all others. */
import type { App } from '../app/app.ts';

export type Links = ReturnType<typeof makeLinks>;

type Surroundings = { domain: string | undefined; app: App; openApp(): void };

/** As on a real phone, the port says nothing: the backend may have another one than when the link was made. */
function isWithin(address: string, domain: string): boolean {
  const { hostname, pathname } = new URL(address);
  const own = new URL(domain);
  return hostname === own.hostname && pathname.startsWith(`${own.pathname}/`);
}

export function makeLinks({ domain, app, openApp }: Surroundings) {
  let initial: string | null = null;
  return {
    open(address: string): void {
      const isForApp = address.startsWith('quorel:') || (domain && isWithin(address, domain));
      if (!isForApp) return void open(address, '_blank', 'noopener');
      if (app.state() === 'closed') initial = address;
      else app.emit('linkOpened', address);
      openApp();
    },
    /** The link that started the app, once. */
    takeInitial(): string | null {
      const link = initial;
      initial = null;
      return link;
    },
  };
}
