import { I18n } from '../../core/I18n.ts';

// Sunday first. In the language of the app's start, as all labels.

export const weekdays = [
  I18n.t('sunday'),
  I18n.t('monday'),
  I18n.t('tuesday'),
  I18n.t('wednesday'),
  I18n.t('thursday'),
  I18n.t('friday'),
  I18n.t('saturday'),
];

export const shortWeekdays = [
  I18n.t('sun'),
  I18n.t('mon'),
  I18n.t('tue'),
  I18n.t('wed'),
  I18n.t('thu'),
  I18n.t('fri'),
  I18n.t('sat'),
];

export const monthNames = [
  I18n.t('january'),
  I18n.t('february'),
  I18n.t('march'),
  I18n.t('april'),
  I18n.t('may'),
  I18n.t('june'),
  I18n.t('july'),
  I18n.t('august'),
  I18n.t('september'),
  I18n.t('october'),
  I18n.t('november'),
  I18n.t('december'),
];

export const monthNamesShort = [
  I18n.t('jan'),
  I18n.t('feb'),
  I18n.t('mar'),
  I18n.t('apr'),
  I18n.t('shortMay'),
  I18n.t('jun'),
  I18n.t('jul'),
  I18n.t('aug'),
  I18n.t('sep'),
  I18n.t('oct'),
  I18n.t('nov'),
  I18n.t('dec'),
];

/** "December 2026" or "24 December 2026". Months are counted from January of the year 0. */
export function nameDate(month: number, names: readonly string[], day?: number): string {
  const name = names[month % 12] ?? '';
  const year = Math.floor(month / 12);
  switch (I18n.textLanguage()) {
    case 'ja':
      return `${year}年${name}${day ? `${day}日` : ''}`;
    case 'ko':
      return `${year}년 ${name}${day ? ` ${day}일` : ''}`;
    default:
      return `${day ? `${day} ` : ''}${name} ${year}`;
  }
}

const ordinals = ['first', 'second', 'third', 'fourth', 'fifth'] as const;

/** "1st" for 1, up to 5. */
export function getDayOfWeekInMonthOrdinal(n: number): string {
  const key = ordinals[n - 1];
  return key ? I18n.t(key) : '';
}
