import { expect, test } from 'vitest';
import { UIUtils } from '../../ui/UIUtils';
import {
  findFault,
  formatTypedNumber,
  getFormattedMobileNumber,
  readOfferedNumber,
  startInCountry,
  startWithFirstCode,
  type EnteredNumber,
  type NumberFault,
} from './enteredNumber';

const pick = (cca2: string): EnteredNumber => {
  const country = UIUtils.getAllCountriesObj()[cca2];
  if (!country) throw new Error(`There is no country ${cca2}`);
  return startInCountry(country);
};

test.each<[what: string, number: EnteredNumber, fault: NumberFault | undefined]>([
  ['nothing typed', pick('US'), 'missingNumber'],
  ['only the first fault counts', { ...pick('PS'), mobileNumber: '12' }, 'invalidNumber'],
  ['too short', { ...pick('US'), mobileNumber: '20155501' }, 'invalidNumber'],
  ['valid', { ...pick('US'), mobileNumber: '2015550102' }, undefined],
  ['with the zero that is dialled at home', { ...pick('DE'), mobileNumber: '01711234567' }, undefined],
  ['valid elsewhere only', { ...pick('US'), mobileNumber: '01711234567' }, 'invalidNumber'],
  ['several codes left as they were', { ...pick('PS'), mobileNumber: '599123456' }, 'invalidCountryCode'],
  ['one of them left', { ...pick('PS'), countryCode: '972', mobileNumber: '599123456' }, undefined],
  ['a code of another country', { ...pick('PS'), countryCode: '97', mobileNumber: '599123456' }, 'invalidCountryCode'],
])('%s', (_what, number, fault) => {
  expect(findFault(number)).toBe(fault);
});

test.each([
  ['US', '2015550102', '201 555 0102'],
  ['US', '2015', '201 5'],
  ['DE', '01711234567', '0171 1234567'],
  ['AQ', '123456', '123456'],
])('%s groups %s as %s', (cca2, mobileNumber, shown) => {
  expect(formatTypedNumber({ ...pick(cca2), mobileNumber })).toBe(shown);
});

test.each([
  ['the country of the phone', 'DE', { cca2: 'DE', countryCode: '49', countryCodeValues: ['49'] }],
  ['its first code of several', 'PS', { cca2: 'PS', countryCode: '970', countryCodeValues: ['970'] }],
  ['an unknown one', 'ZZ', { cca2: 'US', countryCode: '1', countryName: 'United States' }],
])('starts in %s', (_what, detected, start) => {
  expect(startWithFirstCode(detected)).toMatchObject({ ...start, mobileNumber: '' });
});

test('reads the number that the phone offers', () => {
  const offered = { cca2: 'CA', countryCode: '1', countryName: 'Canada', mobileNumber: '4165550123' };
  expect(readOfferedNumber('+14165550123')).toMatchObject(offered);
  expect(readOfferedNumber('4165550123')).toBeUndefined();
});

test('shows numbers in international form, also such as nobody can have', () => {
  expect(getFormattedMobileNumber('49', '01711234567')).toBe('+49 171 1234567');
  expect(getFormattedMobileNumber('970,972', '12')).toContain('+970');
});
