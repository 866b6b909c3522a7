/** What one port serves beside the backend's own routes: the phone, and the app from its build or its bundler. */
import * as fs from 'node:fs';
import * as http from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { stripTypeScriptTypes } from 'node:module';
import * as net from 'node:net';
import * as path from 'node:path';
import type { Duplex } from 'node:stream';
import { clock } from '../clock.ts';
import { sendJson } from '../http.ts';
import type { Phones } from './phones.ts';
import { isThisComputer } from './whereabouts.ts';

type FrontOptions = {
  /** Port of the app's bundler, in development. */
  metro?: number;
  /** Folder of the built app, otherwise. */
  build?: string;
  /** A port for each phone, for browsers that do not find names such as anna.quorel.localhost. */
  ports?: Record<string, number>;
  phones: Phones;
  /** What the app's build settings are on this backend, its secrets included. Only the phone's page gets them. */
  settings(port: number | undefined): Record<string, unknown>;
};

export type Front = {
  /** Answers every request that is not for the backend. Hand requests over before anything has read their body. */
  request(request: IncomingMessage, response: ServerResponse): void;
  /** Passes the bundler's sockets on. Check Host and Origin before. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
};

const root = path.join(import.meta.dirname, '../..');

const NOT_KEPT = { 'cache-control': 'no-store' };

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.ts': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Folders that a phone's page may load: addresses on the left, folders of the repository on the right. */
const SOURCES: [RegExp, string][] = [
  [/^\/(?=(phone|src\/(i18n|core|model|platform))\/)/, root],
  [/^\/lib\/(?=temporal-(polyfill|utils)\/)/, path.join(root, 'node_modules')],
];

function fileInside(folder: string, name: string): string | undefined {
  const file = path.join(folder, name);
  const isInside = file.startsWith(folder + path.sep) && !name.split('/').includes('..');
  return isInside && fs.statSync(file, { throwIfNoEntry: false })?.isFile() ? file : undefined;
}

function sourceFile(pathname: string): string | undefined {
  const source = SOURCES.find(([address]) => address.test(pathname));
  return source && fileInside(source[1], pathname.replace(source[0], ''));
}

const headersOf = (ending: string): Record<string, string> => ({
  'content-type': TYPES[ending] ?? 'application/octet-stream',
  'cache-control': 'no-cache',
  'x-content-type-options': 'nosniff',
});

function sendSource(response: ServerResponse, file: string): void {
  const ending = path.extname(file);
  response.writeHead(200, headersOf(ending));
  response.end(ending === '.ts' ? stripTypeScriptTypes(fs.readFileSync(file, 'utf8')) : fs.readFileSync(file));
}

/** A file of the built app. `isNamedByContent`: another content comes under another name. */
function sendBuilt(request: IncomingMessage, response: ServerResponse, file: string, isNamedByContent: boolean): void {
  const packed = `${file}.gz`;
  const isPacked = isNamedByContent && takesGzip(request) && fs.existsSync(packed);
  response.writeHead(200, {
    ...headersOf(path.extname(file)),
    vary: 'accept-encoding',
    ...(isNamedByContent && { 'cache-control': 'max-age=31536000, immutable' }),
    ...(isPacked && { 'content-encoding': 'gzip' }),
  });
  response.end(fs.readFileSync(isPacked ? packed : file));
}

/** "gzip;q=0" means that it is not wanted. */
const takesGzip = ({ headers }: IncomingMessage): boolean =>
  /\bgzip\b(?!\s*;\s*q=0(\.0*)?\s*(,|$))/.test(String(headers['accept-encoding'] ?? ''));

function refuse(response: ServerResponse, status: number, why: string): void {
  response.writeHead(status, { 'content-type': 'text/plain; charset=utf-8' });
  response.end(why);
}

export function front(options: FrontOptions): Front {
  const { metro, build, phones, settings, ports = {} } = options;

  /** The phone that a page belongs to: by its host name, or by its port where names are not found. */
  const phoneOf = (request: IncomingMessage): string | undefined => {
    const host = request.headers.host ?? '';
    const byPort = Object.entries(ports).find(([, port]) => port === request.socket.localPort)?.[0];
    return (
      /^([a-z0-9-]+)\.quorel\.localhost(:\d+)?$/.exec(host)?.[1] ??
      (/^(localhost|127\.0\.0\.1):/.test(host) ? byPort : undefined)
    );
  };

  const sendPage = (request: IncomingMessage, response: ServerResponse): void => {
    const name = phoneOf(request);
    const page = fs.readFileSync(path.join(root, 'phone', name ? 'phone.html' : 'both.html'), 'utf8');
    response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-cache' });
    response.end(page.replace('NAME', name ?? ''));
  };

  const sendSettings = (request: IncomingMessage, response: ServerResponse): void => {
    const name = phoneOf(request);
    const site = request.headers['sec-fetch-site'] ?? 'same-origin';
    // Device id and storage sign a person in, so they do not leave this computer.
    if (!name || !isThisComputer(request) || site !== 'same-origin')
      return refuse(response, 403, 'Only a phone gets its own settings.');
    const build = settings(request.socket.localPort);
    const facts = { build, turned: clock.turned, phone: phones.get(name), others: phones.others(name) };
    sendJson(response, 200, facts, NOT_KEPT);
  };

  const askBundler = (request: IncomingMessage, response: ServerResponse, address: string): void => {
    const asked = http.request(
      { port: metro, host: 'localhost', method: request.method, path: address, headers: request.headers },
      (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(response);
      },
    );
    asked.on('error', () =>
      response.headersSent ? response.destroy() : refuse(response, 502, 'The bundler is not up yet.'),
    );
    request.pipe(asked);
  };

  const answer = (request: IncomingMessage, response: ServerResponse): void => {
    const url = request.url ?? '/';
    const [pathname = '/'] = url.split('?', 1);
    if (pathname === '/') return sendPage(request, response);
    if (pathname === '/phone/ports') return sendJson(response, 200, ports, NOT_KEPT);
    if (pathname === '/phone/settings') return sendSettings(request, response);
    const source = sourceFile(pathname);
    if (source) return sendSource(response, source);

    // The app's page names its files from the root, built or not: what is nobody else's is the app's.
    const isPage = pathname === '/app/';
    if (metro) return askBundler(request, response, isPage ? url.replace('/app/', '/') : url);
    const file = build && fileInside(path.resolve(build), isPage ? 'index.html' : decodeURIComponent(pathname));
    if (file) return sendBuilt(request, response, file, /^\/(_expo|assets)\//.test(pathname));
    refuse(response, 404, 'There is nothing here.');
  };

  return {
    request(request, response) {
      try {
        answer(request, response);
      } catch {
        refuse(response, 400, 'This address cannot be read.');
      }
    },

    upgrade(request, socket, head) {
      if (!metro) {
        socket.destroy();
        return;
      }
      const bundler = net.connect(metro, 'localhost', () => {
        const names = request.rawHeaders.filter((_, index) => index % 2 === 0);
        const headers = names.map((name, index) => `${name}: ${request.rawHeaders[index * 2 + 1]}`);
        bundler.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
        bundler.write(head);
        bundler.pipe(socket).pipe(bundler);
      });
      bundler.on('error', () => socket.destroy());
      socket.on('error', () => bundler.destroy());
    },
  };
}
