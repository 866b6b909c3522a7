import { useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { useColorTheme } from '../theme';

type PullToRefreshProps = { children: ReactNode; onRefresh?: () => void; refreshing: boolean };

const PULLED_ENOUGH = 70;
const SPINNER_HEIGHT = 48;

const areaStyle = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;

/** Whether a list between the touched place and this area has rows above what it shows. */
function isScrolled(target: EventTarget, area: Element): boolean {
  for (let element = target instanceof Element ? target : null; element && element !== area;) {
    if (element.scrollTop > 0) {
      return true;
    }
    element = element.parentElement;
  }
  return false;
}

/** A browser's list cannot be pulled down by itself: a finger or the mouse does it here. */
export function PullToRefresh({ children, onRefresh, refreshing }: PullToRefreshProps) {
  const { primary } = useColorTheme();
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  if (!onRefresh) {
    return children;
  }

  const begin = (target: EventTarget, area: Element, y: number) => {
    start.current = isScrolled(target, area) ? undefined : y;
  };
  const pull = (y: number) => {
    if (start.current !== undefined) {
      setPulled(Math.max(y - start.current, 0));
    }
  };
  const release = () => {
    start.current = undefined;
    setPulled(0);
    if (pulled > PULLED_ENOUGH && !refreshing) {
      onRefresh();
    }
  };

  return (
    <div
      style={areaStyle}
      onTouchStart={(event) => begin(event.target, event.currentTarget, event.touches[0]?.clientY ?? 0)}
      onTouchMove={(event) => pull(event.touches[0]?.clientY ?? 0)}
      onTouchEnd={release}
      onTouchCancel={release}
      onMouseDown={(event) => begin(event.target, event.currentTarget, event.clientY)}
      onMouseMove={(event) => pull(event.clientY)}
      onMouseUp={release}
      onMouseLeave={release}
    >
      {(refreshing || pulled > 0) && (
        <ActivityIndicator
          color={primary}
          style={{ height: refreshing ? SPINNER_HEIGHT : Math.min(pulled, SPINNER_HEIGHT), overflow: 'hidden' }}
        />
      )}
      {children}
    </div>
  );
}
