import { expect, test } from 'vitest';
import { open, seal } from './cipher.ts';
import { createRequestCipher, readRequestCipher } from './requestCipher.ts';

test('OpenSSL and we read the same', () => {
  // printf ... | openssl enc -aes-256-cbc -md md5 -a -A -salt -pass pass:passphrase
  const sealed = 'U2FsdGVkX18ERngzl38UTSdZC1kuAKlGP+/OyX8CSRz8K5CHMaygYIIweHRI/wCO';
  const text = 'Größe {"deviceUid":"a1"}';
  expect(open(sealed, 'passphrase')).toBe(text);
  expect(open(seal(text, 'passphrase'), 'passphrase')).toBe(text);
  expect(() => open(btoa('not sealed at all'), 'passphrase')).toThrow('no sealed text');
});

test('a credential names its device for five minutes and is never the same twice', () => {
  const cipher = createRequestCipher('phone-1', 'key', 1000);
  expect(createRequestCipher('phone-1', 'key', 1000)).not.toBe(cipher);
  // The digest is that of "phone-1key".
  expect(open(cipher, 'key')).toBe('{"deviceUid":"phone-1","hash":"93b2942515d3c1c5ae79169675d074cb","expiry":301000}');
  expect(readRequestCipher(cipher, 'key', 301_000)).toBe('phone-1');
  expect(readRequestCipher(cipher, 'key', 301_001)).toBeNull();
});

const forged = { deviceUid: 'phone-2', hash: 'd41d8cd98f00b204e9800998ecf8427e', expiry: 9999 };

test.each([
  ['made with another key', createRequestCipher('phone-1', 'other', 0)],
  ['without a device', createRequestCipher('', 'key', 0)],
  ['made to last for days', createRequestCipher('phone-1', 'key', 2 * 24 * 3600_000)],
  ['with the digest of something else', seal(JSON.stringify(forged), 'key')],
  ['that holds no record', seal('null', 'key')],
  ['that is no text', 7],
  ['that is nonsense', '%%%'],
])('a credential %s names nobody', (_, cipher) => {
  expect(readRequestCipher(cipher, 'key', 0)).toBeNull();
});
