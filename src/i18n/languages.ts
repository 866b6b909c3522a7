import type { TextTable } from './TextTable.ts';

/** All languages but English, by the tags under which phones know them. A phone loads only the one that it shows. */
export const languages: Readonly<Record<string, () => Promise<TextTable>>> = {
  es: async () => (await import('./es.ts')).es,
  fr: async () => (await import('./fr.ts')).fr,
  de: async () => (await import('./de.ts')).de,
  ja: async () => (await import('./ja.ts')).ja,
  'pt-PT': async () => (await import('./pt-PT.ts')).ptPT,
  'pt-BR': async () => (await import('./pt-BR.ts')).ptBR,
  id: async () => (await import('./id.ts')).id,
  it: async () => (await import('./it.ts')).it,
  ru: async () => (await import('./ru.ts')).ru,
  ko: async () => (await import('./ko.ts')).ko,
};
