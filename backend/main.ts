/**
 * Starts the backend with the settings of the environment:
 * QUOREL_DATA (folder), QUOREL_SCENARIO, QUOREL_HOST (127.0.0.1 unless other devices may come), QUOREL_NAMES (of this
 * computer, "a,b"), PORT, PHONE_PORTS ("anna:9101,ben:9102"), METRO (port of the app's bundler) or BUILD (folder of the
 * built app).
 * QUOREL_CIPHER_KEY and QUOREL_APP_SECRET replace the secrets that the first start makes.
 */
import { Advice } from './advice.ts';
import { startHouse } from './start.ts';

const { env } = process;

const phonePorts = Object.fromEntries(
  (env.PHONE_PORTS ?? '').split(',').flatMap((entry) => {
    const [name, port] = entry.split(':');
    return name && port ? [[name, Number(port)]] : [];
  }),
);

const house = await startHouse({
  folder: env.QUOREL_DATA ?? '.data',
  port: Number(env.PORT ?? 9100),
  host: env.QUOREL_HOST,
  names: env.QUOREL_NAMES?.split(','),
  metro: env.METRO ? Number(env.METRO) : undefined,
  build: env.BUILD,
  phonePorts,
  scenario: env.QUOREL_SCENARIO,
  secrets: {
    ...(env.QUOREL_CIPHER_KEY && { cipherKey: env.QUOREL_CIPHER_KEY }),
    ...(env.QUOREL_APP_SECRET && { appSecret: env.QUOREL_APP_SECRET }),
  },
}).catch((error: unknown) => {
  if (!(error instanceof Advice)) throw error;
  console.error(error.message);
  process.exit(1);
});
console.log(`Ready on http://quorel.localhost:${house.port}`);

let closing: Promise<void> | undefined; // whoever ends a group of processes may say it twice
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.on(signal, () => void (closing ??= house.close().then(() => process.exit(0))));
}
