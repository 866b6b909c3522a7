import { WEEKDAYS_STRING, WEEKENDS_STRING } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';

const NOUNS: readonly string[] = [WEEKDAYS_STRING, WEEKENDS_STRING];

/** A repetition as a part of a sentence. German writes its nouns with a capital there, too. */
export function putInSentence(repetition: string): string {
  const keepsCapital = I18n.textLanguage() === 'de' && NOUNS.includes(repetition);
  return keepsCapital ? repetition : repetition.charAt(0).toLowerCase() + repetition.slice(1);
}
