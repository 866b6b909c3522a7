import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../core/constants/alarm';
import { I18n } from '../core/I18n';
import { ContextMenu } from './ContextMenu';
import { countries } from './countries';

export type CountryInfo = {
  /** The country's two-letter code. */
  cca2: string;
  /** 0 for a country without one. */
  callingCode: string | 0;
  name: { common: string };
};

export const UIUtils = {
  /** Offers the usual times to snooze for. A duration of 0 asks for another one. */
  showChooseSnoozeMenu<Subject>(subject: Subject, onChosen: (subject: Subject, duration: number) => void): void {
    const choices: [text: string, duration: number][] = [
      [I18n.t('minutes', { count: 10 }), 10 * MSEC_IN_MINUTE],
      [I18n.t('minutes', { count: 30 }), 30 * MSEC_IN_MINUTE],
      [I18n.t('hours', { count: 1 }), MSEC_IN_HOUR],
      [I18n.t('hours', { count: 4 }), 4 * MSEC_IN_HOUR],
      [I18n.t('numDays', { count: 1 }), MSEC_IN_DAY],
      [I18n.t('chooseDifferentDuration'), 0],
    ];
    ContextMenu.show(
      choices.map(([text, duration]) => ({ text, onPress: () => onChosen(subject, duration) })),
      I18n.t('chooseSnoozeInterval'),
    );
  },

  getAllCountriesObj(): Record<string, CountryInfo> {
    return Object.fromEntries(
      countries.map(([cca2, callingCode, common]) => [cca2, { cca2, callingCode, name: { common } }]),
    );
  },
};
