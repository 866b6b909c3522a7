/** The browser's phone as the app in its frame sees it. Only browser files import this. */
import type { BuildSettings } from '../core/phone';
import type { Insets } from './events';

/** Known before the app's first screen or label. */
export type LinkFacts = {
  os: 'android' | 'ios';
  locales: string[];
  fontScale: number;
  dark: boolean;
  insets: Insets;
  device: { id: string; pushToken: string; maker: string; model: string; systemVersion: number };
  /** What the backend that served this page says about the build, its secrets included. */
  build: Partial<BuildSettings>;
};

export type PhoneLink = {
  facts: LinkFacts;
  now(): number;
  isConnected(): boolean;
  /** The user sees the app. */
  isInFront(): boolean;
  call(module: string, name: string, args: unknown[]): Promise<unknown>;
  /** The listener gets what was held for it first. A true answer means "dealt with". */
  listen(event: string, listener: (payload: unknown) => unknown): () => void;
  /** Runs background tasks; the phone ends the app once they have settled and nobody has opened it. */
  task(name: string, run: (data: unknown) => Promise<unknown>): void;
  /** Resolves when the user opens the app, which a background task may have started long before. */
  shown(): Promise<void>;
};

type PhonePage = Window & { phone?: { connect(app: Window & typeof globalThis): PhoneLink } };

function connect(): PhoneLink {
  const page: PhonePage = window.parent;
  if (page !== window && page.phone) return page.phone.connect(window);
  window.location.replace('/'); // opened by itself: go to the phone, which opens the app
  throw new Error('The app runs inside a phone.');
}

export const link: PhoneLink = connect();

/**
 * The functions of one module or service of the phone. Arguments and results are copied, so that the two sides share
 * no objects; promises and errors are made anew, because those of another frame are not this frame's `Error`.
 */
export function remote<Service>(name: string): Service {
  const call =
    (operation: string) =>
    (...args: unknown[]) =>
      new Promise((resolve, reject) => {
        link.call(name, operation, structuredClone(args)).then(
          (result) => resolve(structuredClone(result)),
          (error: Error) => reject(new Error(error.message)),
        );
      });
  // Without "then": a promise that resolves with a service must not take the service for another promise.
  return new Proxy(
    {},
    { get: (_, operation) => (operation === 'then' ? undefined : call(String(operation))) },
  ) as Service;
}
