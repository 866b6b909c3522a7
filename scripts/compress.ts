/** Packs the scripts of a built app, once, so that the backend has them ready: `node scripts/compress.ts dist/web`. */
import fs from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

/** Only gzip: over plain http, browsers on other devices take nothing better. */
export function compress(folder: string): void {
  for (const name of fs.readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const file = path.join(folder, name);
    if (/\.(js|css)$/.test(name)) fs.writeFileSync(`${file}.gz`, gzipSync(fs.readFileSync(file), { level: 9 }));
  }
}

if (import.meta.main) compress(process.argv[2] ?? 'dist/web');
