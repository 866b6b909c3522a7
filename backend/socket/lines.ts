/** All open lines to the database. */
import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import type { Database } from '../database/database.ts';
import { Line, type Gate } from './line.ts';

export class Lines {
  readonly #database: Database;
  readonly #open = new Map<string, Line>();

  constructor(database: Database) {
    this.#database = database;
  }

  /**
   * `previous`: the session that this client had before. What it left for its end is written now: a line that died
   * unnoticed would otherwise say "gone" of somebody who is back.
   */
  accept(socket: WebSocket, host: string, gate: Gate, previous: string | null): void {
    const session = randomUUID();
    const line = new Line(this.#database, socket, gate);
    socket.on('close', () => this.#open.delete(session));
    if (previous) this.#open.get(previous)?.end();
    this.#open.set(session, line);
    line.greet(session, host);
  }

  endSignIns(uid: string): void {
    for (const line of this.#open.values()) line.endSignIn(uid);
  }

  endAll(): void {
    for (const line of this.#open.values()) line.end();
    this.#open.clear();
  }
}
