/** What the routes of the HTTP server share. */
import type { IncomingMessage, ServerResponse } from 'node:http';

/** Answers a request with a failure in the form that the official clients read. */
export class Refusal extends Error {
  readonly code: number;
  readonly status: string;

  constructor(code: number, status: string, message: string) {
    super(message);
    this.code = code;
    this.status = status;
  }
}

export const notFound = (what = 'Not found'): Refusal => new Refusal(404, 'NOT_FOUND', what);
export const notSignedIn = (): Refusal => new Refusal(401, 'UNAUTHENTICATED', 'Unauthenticated');
export const notAllowed = (): Refusal => new Refusal(403, 'PERMISSION_DENIED', 'Permission denied.');
export const malformed = (what: string): Refusal => new Refusal(400, 'INVALID_ARGUMENT', what);

export function sendJson(
  res: ServerResponse,
  code: number,
  value: unknown,
  headers: Record<string, string> = {},
): void {
  res.writeHead(code, { 'content-type': 'application/json', ...headers }).end(JSON.stringify(value));
}

export function sendRefusal(res: ServerResponse, { code, status, message }: Refusal): void {
  sendJson(res, code, { error: { code, status, message } });
}

/**
 * A body as it arrives, in small pieces. The rest of one that is too large is read and dropped: cut off, the client would
 * take it for a broken line.
 */
export function readPieces(req: IncomingMessage, most: number): Promise<Buffer[]> {
  return new Promise((resolve, reject) => {
    const pieces: Buffer[] = [];
    let size = 0;
    req.on('data', (piece: Buffer) => {
      size += piece.length;
      if (size <= most) pieces.push(piece);
      else reject(new Refusal(413, 'OUT_OF_RANGE', `More than ${most} bytes`));
      req.pause(); // one piece a turn, or everybody else would wait for many large bodies
      setImmediate(() => req.resume());
    });
    req.on('end', () => resolve(pieces));
    req.on('error', reject);
  });
}

export const readBytes = async (req: IncomingMessage, most: number): Promise<Buffer> =>
  Buffer.concat(await readPieces(req, most));

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw malformed('The body is not JSON');
  }
}
