import { useEffect, useState } from 'react';
import { phone } from '../core/phone';
import { on } from '../platform/phone';

/** Whether the phone itself shows dark screens, whatever the user chose for this app. */
export function useIsPhoneDark(): boolean {
  const [isDark, setIsDark] = useState(phone.dark);
  useEffect(
    () =>
      on('darkChanged', (dark) => {
        phone.dark = dark; // for screens that open later
        setIsDark(dark);
      }),
    [],
  );
  return isDark;
}
