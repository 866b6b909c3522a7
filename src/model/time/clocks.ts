/** With what the halves of a day begin. Browsers know it of "ja-JP", but not of a bare "ja". */
export const getFirstHour = (locale: string): number => (/^ja\b/.test(locale) ? 0 : 12);

/** How times are written in a language, by the clock of the phone. */
export function countHours(
  locale: string,
  isTwelveHour: boolean,
): Pick<Intl.DateTimeFormatOptions, 'hour12' | 'hourCycle'> {
  if (!isTwelveHour) {
    return { hourCycle: 'h23' }; // Without the cycle some languages write midnight as 24:00.
  }
  return getFirstHour(locale) === 0 ? { hourCycle: 'h11' } : { hour12: true };
}
