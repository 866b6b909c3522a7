/** The whole of one computer's Quorel: backend, phones and app on one port. */
import { clock } from './clock.ts';
import { front } from './played/front.ts';
import { openPhones } from './played/phones.ts';
import { SHORT_LINKS } from './routes.ts';
import { databaseOf, phonesOf, readScenario } from './played/scenario.ts';
import { startServer, type BackendServer, type ServerOptions } from './server.ts';
import { wire, type Wire } from './played/wire.ts';

interface HouseOptions extends Omit<ServerOptions, 'firstData' | 'morePorts'> {
  /** Port of the app's bundler, in development. */
  metro?: number;
  /** Folder of the built app, otherwise. */
  build?: string;
  /** A port for each phone, for browsers that do not find names such as anna.quorel.localhost. */
  phonePorts?: Record<string, number>;
  /** Who is there when everything is still empty. */
  scenario?: string;
}

export async function startHouse(options: HouseOptions): Promise<BackendServer & { wire: Wire }> {
  const { folder, metro, build, phonePorts = {} } = options;
  const scenario = options.scenario === undefined ? undefined : readScenario(options.scenario);
  let air: Wire | undefined;

  const server = await startServer(
    { ...options, morePorts: Object.values(phonePorts), firstData: scenario && databaseOf(scenario, clock.now()) },
    ({ appSecret, cipherKey }) => {
      const phones = openPhones(folder, scenario && phonesOf(scenario));
      const settings = (port: number | undefined) => ({
        ...{ publicAddressUrl: '/ip', addressCountryUrl: '/country', appSecret, cipherKey },
        dynamicLinkDomain: `http://localhost:${port}${SHORT_LINKS}`,
      });
      air = wire({ folder, phones });
      const { push, sms, call } = air;
      const hasNumber = (number: string): boolean => phones.byNumber(number) !== undefined;
      return {
        front: front({ metro, build, ports: phonePorts, phones, settings }),
        wire: air,
        phones: { push, sms, call, hasNumber, numberOf: phones.numberOf },
      };
    },
  );
  if (!air) throw new Error('The phones were not opened.');
  return { ...server, wire: air };
}
