import { createServer, request } from 'node:http';
import { expect, test } from 'vitest';
import { isOwnPage } from './origin.ts';

test('tells own pages from others', async () => {
  const server = createServer((req, res) => void res.end(String(isOwnPage(req, ['desk.home']))));
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const address = server.address();
  const port = typeof address === 'object' ? address?.port : 0;
  const ask = (headers: Record<string, string>): Promise<string> =>
    new Promise((resolve) => {
      request({ port, host: '127.0.0.1', headers }, (res) => res.on('data', (data) => resolve(String(data)))).end();
    });
  const cases: [Record<string, string>, boolean][] = [
    [{ host: 'localhost:9100' }, true],
    [{ host: 'anna.quorel.localhost:9100', origin: 'http://anna.quorel.localhost:9100' }, true],
    [{ host: '192.168.1.5:9100', origin: 'http://192.168.1.5:9100' }, true],
    [{ host: '[::1]:9100' }, true],
    [{ host: 'desk.home:9100' }, true],
    [{ host: 'localhost:9100', origin: 'http://localhost:3000' }, false],
    [{ host: 'localhost:9100', origin: 'null' }, false],
    [{ host: 'elsewhere.com:9100', origin: 'http://elsewhere.com:9100' }, false], // a name made to lead here
    [{ host: 'localhost.elsewhere.com' }, false],
  ];
  const answers = await Promise.all(cases.map(([headers]) => ask(headers)));
  expect(answers).toEqual(cases.map(([, own]) => String(own)));
  server.close();
});
