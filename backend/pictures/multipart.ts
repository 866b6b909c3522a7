import { malformed, parseJson } from '../http.ts';
import { readGiven, type Given } from './store.ts';

const BLANK_LINE = '\r\n\r\n';

/** The official client sends two parts: a description in JSON, then the bytes. */
export function readMultipart(type: string, body: Buffer): { given: Given; bytes: Buffer } {
  const boundary = /boundary=([^;]+)/.exec(type)?.[1];
  const mark = `\r\n--${boundary}`;
  const description = body.indexOf(BLANK_LINE);
  const second = body.indexOf(mark, description);
  const content = body.indexOf(BLANK_LINE, second);
  const end = body.lastIndexOf(`${mark}--`);
  if (!boundary || description < 0 || second < 0 || content < 0 || end < content) throw malformed('Malformed upload');
  const contentType = /content-type:\s*([^\r\n]+)/i.exec(body.toString('latin1', second, content))?.[1];
  return {
    given: readGiven(parseJson(body.toString('utf8', description, second)), contentType),
    bytes: body.subarray(content + BLANK_LINE.length, end),
  };
}
