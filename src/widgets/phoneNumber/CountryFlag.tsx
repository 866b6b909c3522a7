import { MyText } from '../../ui/texts/MyText';

/** Where the letters "A" to "Z" begin that phones draw as flags, two for each country. */
const FIRST_FLAG_LETTER = 0x1f1e6;

export function CountryFlag({ cca2 }: { cca2: string }) {
  const letters = [...cca2].map((letter) => FIRST_FLAG_LETTER + letter.charCodeAt(0) - 65);
  return <MyText style={{ fontSize: 24, width: 40 }}>{String.fromCodePoint(...letters)}</MyText>;
}
