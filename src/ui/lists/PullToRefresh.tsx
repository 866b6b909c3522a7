import type { ReactNode } from 'react';

type PullToRefreshProps = { children: ReactNode; onRefresh?: () => void; refreshing: boolean };

/** Phones' lists can be pulled down by themselves. */
export function PullToRefresh({ children }: PullToRefreshProps) {
  return children;
}
