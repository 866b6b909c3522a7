import { AsYouType } from 'libphonenumber-js/min';

/** The number in international form, empty without one; `countryCode` and `mobileNumber` hold digits only. */
export function formatMobileNumber(countryCode: string, mobileNumber: string): string {
  return mobileNumber && new AsYouType().input(`+${countryCode}${mobileNumber}`);
}
