/** Puts deploy.ts and what it needs of this repository into one folder, as a real project takes it. */
import * as fs from 'node:fs';
import * as path from 'node:path';
import { build } from 'vite';
import packages from '../package.json' with { type: 'json' };

const ROOT = path.join(import.meta.dirname, '..');

/** Packages that the project installs by itself. */
const { 'firebase-admin': admin, 'firebase-functions': functions, sharp } = packages.dependencies;

export async function bundleFunctions(folder: string): Promise<void> {
  await build({
    root: ROOT,
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    ssr: { external: ['firebase-admin', 'firebase-functions', 'sharp'], noExternal: true },
    build: {
      ssr: 'backend/deploy.ts',
      outDir: folder,
      emptyOutDir: true,
      rolldownOptions: { output: { format: 'cjs', exports: 'default', entryFileNames: 'index.js' } },
    },
  });
  const dependencies = { 'firebase-admin': admin, 'firebase-functions': functions, sharp };
  const manifest = { main: 'index.js', dependencies };
  fs.writeFileSync(path.join(folder, 'package.json'), JSON.stringify(manifest, null, 2));
}

if (import.meta.main) await bundleFunctions(path.join(ROOT, 'dist/functions'));
