import { useEffect, useState, type ReactNode } from 'react';
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import { link } from '../link';
import { on } from '../phone';

/** A frame has no safe area of its own: the phone says what its bars cover. */
export function SafeArea({ children }: { children: ReactNode }) {
  const [insets, setInsets] = useState(link.facts.insets);
  useEffect(() => on('insetsChanged', setInsets), []);
  return (
    <SafeAreaProvider>
      <SafeAreaInsetsContext.Provider value={{ left: 0, right: 0, ...insets }}>
        {children}
      </SafeAreaInsetsContext.Provider>
    </SafeAreaProvider>
  );
}
