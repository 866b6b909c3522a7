/** The backend's own routes over HTTP. */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { clock } from './clock.ts';
import type { Database } from './database/database.ts';
import { asksForDocuments, readDocuments } from './database/documents.ts';
import { FewAtOnce } from './fewAtOnce.ts';
import { answerCall } from './handlers/answerCall.ts';
import { makeLinkPage } from './handlers/alarms/shortLinks.ts';
import { malformed, notFound, notSignedIn, parseJson, readBytes, sendJson } from './http.ts';
import { Pictures } from './pictures/routes.ts';
import type { Services } from './services.ts';
import { answerSignIn } from './signIn/signIn.ts';
import type { SignedIn, Tokens } from './signIn/tokens.ts';
import { isBranch } from './database/tree.ts';
import { addressOf, countryOf, isThisComputer } from './played/whereabouts.ts';

const LARGEST_REQUEST = 4 * 1024 * 1024;
const LARGEST_OF_STRANGERS = 64 * 1024;
const calls = new FewAtOnce();
/** Where this backend's short links are. */
export const SHORT_LINKS = '/link';

export interface Backend {
  database: Database;
  tokens: Tokens;
  pictures: Pictures;
  services: Services;
}

/** False when the request is for somebody else: then nothing of its body has been read. */
export async function answerRequest(backend: Backend, req: IncomingMessage, res: ServerResponse): Promise<boolean> {
  const url = URL.parse(req.url ?? '', 'http://backend');
  if (!url) throw malformed('Malformed address');
  const { pathname } = url;
  const called = /^\/[^/]+\/[^/]+\/(\w+)Https$/.exec(pathname)?.[1];

  if (Pictures.owns(url)) await backend.pictures.answer(req, res, url, userOf(backend, req)?.uid ?? null);
  else if (pathname === '/ip') sendJson(res, 200, { ip: addressOf(req) });
  else if (/^\/country(\/check)?$/.test(pathname))
    sendJson(res, 200, { ip: addressOf(req), country_code: countryOf(req) });
  else if (pathname.startsWith(`${SHORT_LINKS}/`)) await showLink(backend, pathname, req, res);
  else if (req.method !== 'POST') return false;
  else if (called) await answerFunction(backend, called, req, res);
  else if (asksForDocuments(pathname)) await answerDocuments(backend, req, res);
  else if (/^\/(identitytoolkit|securetoken)\./.test(pathname)) await answerAuthentication(backend, pathname, req, res);
  else return false;
  return true;
}

/** Nobody when no token came. A token that is no longer valid is refused. */
function userOf({ tokens }: Backend, { headers }: IncomingMessage): SignedIn | null {
  const token = /^(?:Bearer|Firebase) (.+)$/.exec(headers.authorization ?? '')?.[1];
  if (!token) return null;
  const user = tokens.user(token);
  if (!user) throw notSignedIn();
  return user;
}

const hasType = ({ headers }: IncomingMessage, type: string): boolean =>
  headers['content-type']?.split(';', 1)[0]?.trim().toLowerCase() === type;

const readText = async (req: IncomingMessage, uid: string | null): Promise<string> =>
  String(await readBytes(req, uid === null ? LARGEST_OF_STRANGERS : LARGEST_REQUEST));

async function answerFunction(
  backend: Backend,
  name: string,
  req: IncomingMessage,
  res: ServerResponse,
): Promise<void> {
  // A browser asks before it sends this type for another page, so no page can call unasked.
  if (!hasType(req, 'application/json')) throw malformed('A call must be application/json');
  const user = userOf(backend, req);
  const uid = user?.uid ?? null;
  const body = parseJson(await readText(req, uid));
  const caller = { uid, phoneSince: user?.token.phoneSince, address: isThisComputer(req) ? null : addressOf(req) };
  const data = isBranch(body) ? body.data : null;
  const reply = await calls.run(uid ?? addressOf(req), () => answerCall(name, data, caller, backend.services));
  sendJson(res, 200, { result: reply });
}

async function showLink(
  { services }: Backend,
  path: string,
  { headers }: IncomingMessage,
  res: ServerResponse,
): Promise<void> {
  const page = await makeLinkPage(path, headers['user-agent'], services);
  if (page === undefined) throw notFound('There is no such link.');
  res.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(page);
}

async function answerDocuments(backend: Backend, req: IncomingMessage, res: ServerResponse): Promise<void> {
  const user = userOf(backend, req);
  if (!user) throw notSignedIn();
  const asked = parseJson(await readText(req, user.uid));
  sendJson(res, 200, readDocuments(backend.database.root, asked, new Date(clock.now()).toISOString()));
}

async function answerAuthentication(
  { tokens }: Backend,
  path: string,
  req: IncomingMessage,
  res: ServerResponse,
): Promise<void> {
  const text = await readText(req, null);
  const isForm = hasType(req, 'application/x-www-form-urlencoded');
  const body = isForm ? Object.fromEntries(new URLSearchParams(text)) : parseJson(text);
  const { status, json } = answerSignIn(tokens, path, isBranch(body) ? body : {});
  sendJson(res, status, json);
}
