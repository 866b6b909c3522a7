/** Puts deploy.ts and what it needs of this repository into one folder, as a real project takes it. */
import { execSync } from 'node:child_process';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { build, loadEnv } from 'vite';
import packages from '../package.json' with { type: 'json' };

const ROOT = path.join(import.meta.dirname, '..');

/** Packages that the project installs by itself. */
const { 'firebase-admin': admin, 'firebase-functions': functions, sharp } = packages.dependencies;

export async function bundleFunctions(folder: string): Promise<void> {
  const { EXPO_PUBLIC_WEBSITE = '', EXPO_PUBLIC_HELP_DESK_EMAIL = '' } = loadEnv('production', ROOT, 'EXPO_PUBLIC_');
  await build({
    root: ROOT,
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    define: {
      'process.env.EXPO_PUBLIC_WEBSITE': JSON.stringify(EXPO_PUBLIC_WEBSITE),
      'process.env.EXPO_PUBLIC_HELP_DESK_EMAIL': JSON.stringify(EXPO_PUBLIC_HELP_DESK_EMAIL),
    },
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
  // The project installs what was tested: npm takes out of the repository's lock file what these packages do not need.
  fs.copyFileSync(path.join(ROOT, 'package-lock.json'), path.join(folder, 'package-lock.json'));
  execSync('npm install --package-lock-only --offline --omit-lockfile-registry-resolved --no-audit --loglevel=error', {
    cwd: folder,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

if (import.meta.main) await bundleFunctions(path.join(ROOT, 'dist/functions'));
