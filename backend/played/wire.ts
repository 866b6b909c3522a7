/** The air between the phones: pushes, text messages and calls, and the one clock. */
import * as path from 'node:path';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type WebSocket } from 'ws';
import { clock } from '../clock.ts';
import { openMailbox, type Mail } from './mailbox.ts';
import type { Phones } from './phones.ts';
import { isBranch } from '../database/tree.ts';
import { isThisComputer } from './whereabouts.ts';

export type Wire = {
  /** Takes a socket for "/wire" from this computer. Check Host and Origin before. */
  (request: IncomingMessage, socket: Duplex, head: Buffer): void;
  /** False when no phone has that token. Kept until the phone has dealt with it. `data.message` is the visible text. */
  push(pushToken: string, data: Record<string, string>): boolean;
  /** False when no phone has that number. */
  sms(number: string, text: string, from?: string): boolean;
  /** Rings the phone and speaks once it is answered. False when the phone is not there to ring. */
  call(number: string, spokenText: string): boolean;
  /** Turns the clock of backend and phones forward, from ring to ring. */
  turnTo(time: number): Promise<void>;
  close(): void;
};

type Line = {
  name: string;
  socket: WebSocket;
  nextRing: number;
  /** Which telling of the time the phone answers last. */
  round: number;
  heard: () => void;
};

/** A phone whose tab is frozen must not stop the clock for all others. */
const LONGEST_WAIT = 40_000;
/** The clock stays where it is when told to go further: it cannot be turned back, and some dates cannot be written. */
const LAST_TIME = Date.UTC(2100, 0);

export function wire(options: { folder: string; phones: Phones }): Wire {
  const { folder, phones } = options;
  const mailbox = openMailbox(path.join(folder, 'mail.json'));
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 1 << 20 });
  const lines = new Set<Line>();
  const linesOf = (name: string): Line[] => [...lines].filter((line) => line.name === name);

  const tell = (line: Line, message: object): void => line.socket.send(JSON.stringify(message));
  const tellTime = (line: Line): void => {
    line.round += 1;
    tell(line, { turned: clock.turned, round: line.round });
  };
  const deliver = (name: string, mail: Mail): void => {
    for (const line of linesOf(name)) tell(line, { mail });
  };

  const sendWaiting = (line: Line): void => {
    for (const mail of mailbox.of(line.name)) tell(line, { mail });
  };

  /** Resolves when every phone has the time, has dealt with what was due and has said when it rings next. */
  const agree = (): Promise<unknown> =>
    Promise.all(
      [...lines].map(
        (line) =>
          new Promise<void>((done) => {
            const limit = setTimeout(done, LONGEST_WAIT);
            line.heard = () => {
              clearTimeout(limit);
              done();
            };
            tellTime(line);
          }),
      ),
    );

  /** To a ring of some phones, which know a later one afterwards. */
  const turnToNext = async (next: number): Promise<void> => {
    clock.turned = Math.max(clock.turned, next - Date.now());
    await agree();
    if ([...lines].some(({ nextRing }) => nextRing === next)) {
      // It has not rung: this computer's own clock was put back a little meanwhile.
      clock.turned = Math.max(clock.turned, next - Date.now());
      await agree();
    }
  };

  /** Goes from ring to ring, so that each comes at its own minute and what follows from it happens in between. */
  const turn = async (time: number): Promise<void> => {
    let told = clock.now();
    // Not the time it is by now: while a busy phone answered, another one's next ring may have come, which hides its others.
    const reached = (): number => Math.min(told, clock.now());
    await agree();
    while (reached() < time) {
      const rings = [...lines].map((line) => line.nextRing).filter((ring) => ring > reached());
      told = Math.min(time, ...rings);
      await turnToNext(told);
    }
  };
  let turning = Promise.resolve();
  const turnTo = (time: number): Promise<void> => (turning = turning.then(() => turn(time)));

  const sms: Wire['sms'] = (number, text, from = 'Quorel') => {
    const phone = phones.byNumber(number);
    if (phone) deliver(phone.name, mailbox.add(phone.name, { kind: 'sms', from, text }));
    return phone !== undefined;
  };

  const receive = (line: Line, message: Record<string, unknown>): void => {
    // An answer to an earlier time says nothing about this one.
    if ('nextRing' in message && message.round === line.round) {
      line.nextRing = typeof message.nextRing === 'number' ? message.nextRing : Infinity;
      line.heard();
    }
    if (typeof message.turnTo === 'number') {
      const time = message.turnTo <= LAST_TIME ? message.turnTo : clock.now();
      void turnTo(time).then(() => tell(line, { turnedTo: time }));
    }
    if (typeof message.received === 'string') mailbox.remove(line.name, message.received);
    if (message.collect === true) sendWaiting(line);
    if (typeof message.smsTo === 'string' && typeof message.text === 'string') {
      const sent = sms(message.smsTo, message.text, phones.get(line.name).number);
      if (!sent) tell(line, { undelivered: message.smsTo });
    }
  };

  sockets.on('connection', (socket: WebSocket, request: IncomingMessage) => {
    const name = new URL(request.url ?? '/', 'http://phone').searchParams.get('name') ?? '';
    const line: Line = { name, socket, nextRing: Infinity, round: 0, heard() {} };
    lines.add(line);
    tell(line, { pushToken: phones.get(name).pushToken });
    tellTime(line);
    sendWaiting(line);
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      lines.delete(line);
      line.heard();
    });
    socket.on('message', (text) => {
      const message = readMessage(String(text));
      if (message) receive(line, message);
    });
  });

  const upgrade = (request: IncomingMessage, socket: Duplex, head: Buffer): void => {
    // A phone's text messages hold the codes that sign its owner in, so they do not leave this computer.
    if (!isThisComputer(request)) socket.destroy();
    else sockets.handleUpgrade(request, socket, head, (opened) => sockets.emit('connection', opened, request));
  };

  return Object.assign(upgrade, {
    push(pushToken: string, data: Record<string, string>) {
      const phone = phones.byPushToken(pushToken);
      if (phone) deliver(phone.name, mailbox.add(phone.name, { kind: 'push', data }));
      return phone !== undefined;
    },
    sms,
    call(number: string, spokenText: string) {
      const there = linesOf(phones.byNumber(number)?.name ?? '');
      for (const line of there) tell(line, { call: { from: 'Quorel', text: spokenText } });
      return there.length > 0;
    },
    turnTo,
    close() {
      for (const line of lines) line.socket.terminate();
      sockets.close();
    },
  });
}

function readMessage(text: string): Record<string, unknown> | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return isBranch(message) ? message : undefined;
  } catch {
    return undefined;
  }
}
