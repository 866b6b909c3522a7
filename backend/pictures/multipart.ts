import { malformed, parseJson } from '../http.ts';
import { cut, sizeOf, type Pieces } from './pieces.ts';
import { readGiven, type Given } from './store.ts';

const BLANK_LINE = '\r\n\r\n';
/** In bytes: what stands before a picture, and after it. */
export const DESCRIPTION_SIZE = 64 * 1024;

/** The official client sends two parts: a description in JSON, then the bytes. */
export function readMultipart(type: string, body: Pieces): { given: Given; picture: Pieces } {
  const boundary = /boundary=([^;]+)/.exec(type)?.[1];
  const mark = `\r\n--${boundary}`;
  const size = sizeOf(body);
  const head = Buffer.concat(cut(body, 0, DESCRIPTION_SIZE));
  const tail = Buffer.concat(cut(body, size - DESCRIPTION_SIZE, size));
  const description = head.indexOf(BLANK_LINE);
  const second = head.indexOf(mark, description);
  const content = head.indexOf(BLANK_LINE, second);
  const last = tail.lastIndexOf(`${mark}--`);
  const end = size - tail.length + last;
  if (!boundary || description < 0 || second < 0 || content < 0 || last < 0 || end < content)
    throw malformed('Malformed upload');
  const contentType = /content-type:\s*([^\r\n]+)/i.exec(head.toString('latin1', second, content))?.[1];
  return {
    given: readGiven(parseJson(head.toString('utf8', description, second)), contentType),
    picture: cut(body, content + BLANK_LINE.length, end),
  };
}
