/** Shows phones side by side: those named in "?phones=anna,ben", or these two. */
import { make } from './screens/elements.ts';

const names = new URLSearchParams(location.search).get('phones')?.split(',') ?? ['anna', 'ben'];
const named = `http://quorel.localhost:${location.port}`;
const isNamed = location.hostname === 'quorel.localhost';

// Phones need a frame page of their own site: under plain "localhost" a browser may close their storage.
const findsNames = (): Promise<boolean> =>
  fetch(`${named}/phone/ports`, { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

if (!isNamed && (await findsNames())) {
  location.replace(`${named}/${location.search}`);
} else {
  const ports: Record<string, number> = await (await fetch('/phone/ports')).json();
  const addressOf = (name: string): string =>
    isNamed ? `http://${name}.quorel.localhost:${location.port}/` : `http://localhost:${ports[name]}/`;
  const allow = 'autoplay; camera; microphone; clipboard-write; clipboard-read';
  document.body.append(...names.map((name) => make('iframe', { title: name, name, allow, src: addressOf(name) })));
}
