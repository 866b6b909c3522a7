import * as net from 'node:net';

/** A line to the backend on which all takes `delay` ms each way, and that can go dead at what is said on it. */
export async function openSlowLine(backendPort: number, delay: number) {
  const sockets = new Set<net.Socket>();
  let isDead = false;
  let notice = (_text: string): void => {};

  const pass = (from: net.Socket, to: net.Socket, isAnswer: boolean): void => {
    from.on('data', (bytes) => {
      notice(bytes.toString('latin1'));
      if (!(isDead && isAnswer)) {
        setTimeout(() => to.writable && to.write(bytes), delay);
      }
    });
    from.on('close', () => setTimeout(() => to.destroy(), delay));
    from.on('error', () => {});
    sockets.add(from);
  };
  const server = net.createServer((phone) => {
    const backend = net.connect(backendPort, 'localhost');
    pass(phone, backend, false);
    pass(backend, phone, true);
  });
  await new Promise<void>((done) => server.listen(0, 'localhost', done));
  const address = server.address();

  return {
    port: typeof address === 'object' && address ? address.port : 0,
    /** Settles when these words have come along for the n-th time. The backend hears what it is told, nobody its answer. */
    dieAt: (words: string, times = 1): Promise<void> =>
      new Promise((resolve) => {
        let left = times;
        notice = (text) => {
          left -= text.split(words).length - 1;
          if (left <= 0 && !isDead) {
            isDead = true;
            resolve();
          }
        };
      }),
    /** As after a walk out of the cellar: what was open is gone. */
    heal(): void {
      notice = () => {};
      isDead = false;
      sockets.forEach((socket) => socket.destroy());
      sockets.clear();
    },
    close(): void {
      sockets.forEach((socket) => socket.destroy());
      server.close();
    },
  };
}
