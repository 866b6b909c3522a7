import { hasForm, isText } from '../../../core/guards';
import { phone } from '../../../core/phone';

/** The user waits for the answer, and can as well choose the country from the list. */
const LIMIT = 10_000;

const hasCountry = hasForm({ country_code: isText });

/** The two-letter code of the country that the phone's public address lies in. */
export async function detectCountry(): Promise<string> {
  const { addressCountryUrl, addressCountryKey } = phone.build;
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), LIMIT);
  try {
    const address = `${addressCountryUrl}/check?access_key=${encodeURIComponent(addressCountryKey)}`;
    const reply: unknown = await (await fetch(address, { signal: request.signal })).json();
    if (!hasCountry(reply)) {
      throw new Error('The service did not name a country');
    }
    return reply.country_code;
  } finally {
    clearTimeout(timer);
  }
}
