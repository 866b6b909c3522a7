/**
 * Checks that every folder imports only from the floors above it. The floors stand in floors.json, in order;
 * the README shows the same table.
 */
import fs from 'node:fs';
import path from 'node:path';
import house from './floors.json' with { type: 'json' };

const root = path.dirname(import.meta.dirname);
const floors = Object.keys(house.floors);
const beside: Record<string, string[]> = house.beside;

const IMPORT = /(?:from|import)\s*\(?\s*'(\.[^']+)'/g;

const folderOf = (file: string): string | undefined =>
  [...floors, ...Object.keys(beside)].find((folder) => file.startsWith(folder + '/'));

const mayImport = (from: string, to: string): boolean =>
  from === to ||
  (beside[from] ? beside[from].includes(to) : floors.indexOf(to) !== -1 && floors.indexOf(to) < floors.indexOf(from));

const familyOf = (file: string): string | undefined => /^src\/screens\/([^/]+)\//.exec(file)?.[1];

function faultsOf(file: string): string[] {
  const from = folderOf(file);
  if (!from) return [];
  const text = fs.readFileSync(path.join(root, file), 'utf8');
  return [...text.matchAll(IMPORT)].flatMap(([, name]) => {
    const target = path.relative(root, path.resolve(root, path.dirname(file), name ?? ''));
    const to = folderOf(target);
    if (!to) return [];
    if (!mayImport(from, to)) return [`${file} imports ${target}: ${to} is not above ${from}`];
    if (from === 'src/screens' && to === from && familyOf(file) !== familyOf(target)) {
      return [`${file} imports ${target}: families of screens do not know each other`];
    }
    return [];
  });
}

const sources = ['src', 'phone', 'backend'].flatMap((folder) =>
  fs
    .readdirSync(path.join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$|(^|\/)testing\//.test(name))
    .map((name) => path.join(folder, name)),
);
/** Macs and Windows take two names for one if only capitals tell them apart, and an import may find the other file. */
const stems = new Set(sources.map((file) => file.replace(/(\.\w+)?\.tsx?$/, '')));
const alike = [...Map.groupBy(stems, (stem) => stem.toLowerCase()).values()].filter((names) => names.length > 1);

const readme = fs.readFileSync(path.join(root, 'README.md'), 'utf8');
const faults = [
  ...sources.flatMap(faultsOf),
  ...alike.map((names) => `${names.join(' and ')} are one name on a Mac and on Windows`),
  ...Object.entries(house.floors)
    .map(([folder, what]) => `| \`${folder}/\` | ${what} |`)
    .filter((row) => !readme.includes(row))
    .map((row) => `README.md lacks the row ${row}`),
];
for (const fault of faults) console.error(fault);
if (faults.length) process.exit(1);
console.log(`${sources.length} files keep the floors.`);
