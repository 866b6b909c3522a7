import { connect, createServer, type AddressInfo, type Socket } from 'node:net';
import { waitForTime } from '../../core/Utils';
import type { TestBackend } from './phone';

/** Until a new line carries anything, its two ends have greeted each other and agreed on keys. */
const GREETINGS = 4;

/**
 * Another way to the same backend, on which everything takes `delay` milliseconds, each way. `rate`: so many bytes pass in a
 * second.
 */
export async function openBadLine(backend: TestBackend, delay = 0, rate = Infinity) {
  let whole = Promise.resolve();
  let isGone = false;
  let forgotten = 0;
  let areAnswersLost = false;
  let overhear = (_said: string): void => {};
  const lines = new Set<Socket>();
  const end = (): void => {
    lines.forEach((line) => line.destroy());
    lines.clear();
  };
  const carry = (from: Socket, to: Socket, isAnswer: boolean): void => {
    let before = waitForTime(GREETINGS * delay).then(() => whole);
    const begun = forgotten;
    let sent = 0;
    const isForgotten = () => begun < forgotten;
    from.on('data', (data) => {
      overhear(data.toString('latin1'));
      if (isForgotten() || (areAnswersLost && isAnswer)) {
        return;
      }
      sent = Math.max(sent, Date.now()) + (data.length / rate) * 1000;
      const arrival = waitForTime(sent - Date.now() + delay);
      before = before.then(() => arrival.then(() => whole)).then(() => void to.write(data));
    });
    from.on('error', () => {}).on('close', () => void before.then(() => isForgotten() || to.destroy()));
  };
  const server = createServer({ noDelay: true }, (phone) => {
    if (isGone) {
      phone.destroy();
      return;
    }
    lines.add(phone);
    const line = connect({ port: backend.port, noDelay: true });
    carry(phone, line, false);
    carry(line, phone, true);
  }).unref();
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return {
    backend: { ...backend, port: (server.address() as AddressInfo).port },
    /** For so long, from now on, nothing arrives. What was sent meanwhile comes late, as on any real line. */
    cut(time: number): void {
      whole = waitForTime(time);
    },
    /** Nothing ever arrives again on the lines that are open, not even their end, and nobody notices. New ones work. */
    forgetLines(): void {
      forgotten += 1;
    },
    /** For so long the phone has no network, and notices: all lines end, and no new one begins. */
    async lose(time: number): Promise<void> {
      isGone = true;
      end();
      await waitForTime(time);
      isGone = false;
    },
    /**
     * Once these words have come along for the n-th time, the backend still hears what it is told, but nobody its answers.
     * Settles then.
     */
    dieAt: (words: string, times = 1): Promise<void> =>
      new Promise((resolve) => {
        let left = times;
        overhear = (said) => {
          left -= said.split(words).length - 1;
          if (left <= 0) {
            areAnswersLost = true;
            resolve();
          }
        };
      }),
    /** As after a walk out of the cellar: what was open is gone, and new lines work. */
    heal(): void {
      overhear = () => {};
      areAnswersLost = false;
      end();
    },
  };
}
