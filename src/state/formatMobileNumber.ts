import { AsYouType } from 'libphonenumber-js/min';

/** The number in international form; `countryCode` and `mobileNumber` hold digits only. */
export function formatMobileNumber(countryCode: string, mobileNumber: string): string {
  return new AsYouType().input(`+${countryCode}${mobileNumber}`);
}
