import { useEffect, useRef } from 'react';
import type { TransientAlertOptions } from './options';
import { showTransientAlert } from './toastList';

/** For toasts about what was just set on a page: they end with it. Over another one they would only be in the way. */
export function usePageToast(): (options: TransientAlertOptions) => void {
  const end = useRef(() => {});
  useEffect(() => () => end.current(), []);
  return (options) => {
    end.current();
    end.current = showTransientAlert(options);
  };
}
