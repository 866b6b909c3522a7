import parsePhoneNumber, { AsYouType, isSupportedCountry, type CountryCode } from 'libphonenumber-js/min';
import { sanitizePhoneNumber } from '../../core/Utils';
import { formatMobileNumber } from '../../state/formatMobileNumber';
import { UIUtils, type CountryInfo } from '../../ui/UIUtils';

/** What the user has chosen and typed so far. */
export type EnteredNumber = {
  /** Two-letter code of the country. */
  cca2: string;
  countryName: string;
  /** Digits. Of a country with several codes all, joined by ",", until the user leaves the one that applies. */
  countryCode: string;
  countryCodeValues: readonly string[];
  /** Digits, without the country's code. */
  mobileNumber: string;
};

/** People there are reached through a second code, too. */
const furtherCallingCodes: Record<string, string> = { PS: '972' };

/** A number still to be typed, in a country that was picked from the list. */
export function startInCountry({ cca2, callingCode, name }: CountryInfo): EnteredNumber {
  const codes = [callingCode, furtherCallingCodes[cca2]].filter((code) => typeof code === 'string');
  return {
    cca2,
    countryName: name.common,
    countryCode: codes.join(','),
    countryCodeValues: codes,
    mobileNumber: '',
  };
}

/** The same where only the country's first code comes into question. Unknown countries count as the United States. */
export function startWithFirstCode(cca2: string): EnteredNumber {
  const countries = UIUtils.getAllCountriesObj();
  const known = countries[cca2] ?? { cca2: 'US', callingCode: '1', name: { common: 'United States' } };
  const countryCode = known.callingCode || '';
  return { ...startInCountry(known), countryCode, countryCodeValues: [countryCode] };
}

const getSupportedCountry = (cca2: string): CountryCode | undefined => (isSupportedCountry(cca2) ? cca2 : undefined);

/** The digits as people of the country group them, with blanks only. */
export function formatTypedNumber({ mobileNumber, cca2 }: EnteredNumber): string {
  const typed = new AsYouType(getSupportedCountry(cca2)).input(mobileNumber);
  return typed.replace(/\D+/g, ' ').trim();
}

export function getFormattedMobileNumber(countryCode: string, mobileNumber: string): string {
  const number = parsePhoneNumber(`+${countryCode}${mobileNumber}`);
  return number?.formatInternational() ?? formatMobileNumber(countryCode, mobileNumber);
}

/** The number that the phone itself has offered, in international form. */
export function readOfferedNumber(text: string): EnteredNumber | undefined {
  const number = parsePhoneNumber(text);
  if (!number?.country || !UIUtils.getAllCountriesObj()[number.country]) {
    return undefined;
  }
  return { ...startWithFirstCode(number.country), mobileNumber: number.nationalNumber };
}

export type NumberFault = 'missingNumber' | 'invalidNumber' | 'invalidCountryCode';

/** The first thing that speaks against the number. All but a missing one the user may overrule. */
export function findFault(number: EnteredNumber): NumberFault | undefined {
  const { cca2, countryCode, countryCodeValues, mobileNumber } = number;
  if (!sanitizePhoneNumber(mobileNumber)) {
    return 'missingNumber';
  }
  if (!parsePhoneNumber(mobileNumber, getSupportedCountry(cca2))?.isValid()) {
    return 'invalidNumber';
  }
  return countryCodeValues.includes(countryCode) ? undefined : 'invalidCountryCode';
}
