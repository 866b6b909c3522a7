import { I18n } from '../../core/I18n';
import { hasVisibleText } from '../../core/texts/visibleText';
import type { UserInfo } from '../../model/records/user';
import { UIUtils } from '../../ui/UIUtils';
import { startWithFirstCode, type EnteredNumber } from '../../widgets/phoneNumber/enteredNumber';

/** Most people know people of their own country. */
export function startInOwnCountry({ cca2 = '', countryCode }: Pick<UserInfo, 'cca2' | 'countryCode'>): EnteredNumber {
  const countryName = UIUtils.getAllCountriesObj()[cca2]?.name.common ?? '';
  return countryCode
    ? { cca2, countryName, countryCode, countryCodeValues: [countryCode], mobileNumber: '' }
    : startWithFirstCode(cca2);
}

/** All that speaks against the contact. Whether there is such a number the backend finds out. */
export function findProblems(name: string, number: EnteredNumber): string[] {
  const { countryCode, countryCodeValues, mobileNumber } = number;
  return [
    ...(hasVisibleText(name) ? [] : [I18n.t('specifyNameForContact')]),
    ...(mobileNumber === '' ? [I18n.t('specifyValidPhoneNumberForContact')] : []),
    ...(countryCodeValues.includes(countryCode) ? [] : [I18n.t('checkInvalidCountryCode', { countryCode })]),
  ];
}
