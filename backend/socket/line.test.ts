import { createServer } from 'node:http';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { deleteApp, initializeApp } from 'firebase/app';
import * as D from 'firebase/database';
import { expect, test, vi } from 'vitest';
import { WebSocketServer } from 'ws';
import { Database } from '../database/database.ts';
import { Rules } from '../rules/rules.ts';
import { Lines } from './lines.ts';

test('a sign-in that runs out costs no listener, and one that is ended leaves nothing for later', async () => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-line-'));
  const database = new Database(folder, new Rules('{"rules": {".read": "auth != null", ".write": "auth != null"}}'));
  const lines = new Lines(database);
  let signIns = 0;
  const user = () => ({ uid: 'anna', token: {}, expires: Date.now() / 1000 + (++signIns === 1 ? 0.3 : 60) });
  const server = createServer();
  new WebSocketServer({ server }).on('connection', (socket, request) =>
    lines.accept(socket, request.headers.host ?? '', { user, isBackend: () => false }, null),
  );
  await new Promise<void>((done) => server.listen(0, done));
  const address = server.address();
  const port = typeof address === 'object' ? (address?.port ?? 0) : 0;

  const app = initializeApp({ projectId: 'x', databaseURL: `http://localhost:${port}?ns=x` }, 'expiry');
  const client = D.getDatabase(app);
  D.connectDatabaseEmulator(client, 'localhost', port, { mockUserToken: { sub: 'anna' } });
  const seen: unknown[] = [];
  const refused = vi.fn();
  D.onValue(D.ref(client, 'a'), (snapshot) => void seen.push(snapshot.val()), refused);
  await vi.waitUntil(() => signIns === 2);
  await D.set(D.ref(client, 'a'), 1);
  database.write(['a'], { '': 2 }, 'backend');
  await vi.waitUntil(() => seen.at(-1) === 2);
  expect(refused).not.toHaveBeenCalled();

  await D.onDisconnect(D.ref(client, 'b')).set('gone');
  lines.endSignIns('anna');
  expect(database.root).toEqual({ a: 2, b: 'gone' });

  await deleteApp(app);
  lines.endAll();
  server.close();
  await database.close();
  fs.rmSync(folder, { recursive: true });
});
