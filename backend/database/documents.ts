/** The document database, as far as the app reads it: single documents, kept under "documents" of the same tree. */
import { malformed } from '../http.ts';
import { childOf, getAt, isBranch, split, type Value } from './tree.ts';

export const asksForDocuments = (path: string): boolean =>
  /^\/v1\/projects\/[^/]+\/databases\/\(default\)\/documents:batchGet$/.test(path);

const typed = (value: Value): unknown => {
  if (value === null) return { nullValue: null };
  if (typeof value === 'string') return { stringValue: value };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (typeof value === 'number') {
    return Number.isInteger(value) ? { integerValue: String(value) } : { doubleValue: value };
  }
  return { mapValue: { fields: fieldsOf(value) } };
};

const fieldsOf = (value: Value): Record<string, unknown> =>
  Object.fromEntries(Object.keys(value ?? {}).map((key) => [key, typed(childOf(value, key))]));

export function readDocuments(root: Value, asked: unknown, time: string): unknown[] {
  const names = isBranch(asked) ? asked.documents : undefined;
  if (!Array.isArray(names)) throw malformed('No documents are named');
  return names.map((name: unknown) => {
    const path = split(String(name).split('/documents/')[1] ?? '');
    const document = path.length === 2 ? getAt(root, ['documents', ...path]) : null;
    if (!isBranch(document)) return { missing: name, readTime: time };
    return { found: { name, fields: fieldsOf(document), createTime: time, updateTime: time }, readTime: time };
  });
}
