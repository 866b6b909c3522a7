import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

type Rows = {
  /** A row rests open: closes the one that did before. */
  tellOpened: (close: () => void) => void;
  /** While a row is drawn aside, the list stands still. */
  tellDragged: (isDragged: boolean) => void;
  /** Whether the row that asks is to show that it slides: the first that does. */
  takeHint: () => boolean;
};

type ListProps = { scrollEnabled?: boolean; onScroll?: () => void };

const SharedRows = createContext<Rows | undefined>(undefined);
const SharedListProps = createContext<ListProps>({});

/** What a list hands on to its scrolling part. */
export const useSlidingListProps = (): ListProps => useContext(SharedListProps);

export const useSlidingRows = (): Rows | undefined => useContext(SharedRows);

function makeRows(tellDragged: Rows['tellDragged']) {
  let closeOpenRow: (() => void) | undefined;
  let isHintPending = true;
  const close = (): void => {
    closeOpenRow?.();
    closeOpenRow = undefined;
  };
  const rows: Rows = {
    tellOpened(closeIt) {
      close();
      closeOpenRow = closeIt;
    },
    tellDragged,
    takeHint() {
      const isTaken = isHintPending;
      isHintPending = false;
      return isTaken;
    },
  };
  return { rows, close };
}

/** Around a list whose rows slide: of these one at most is open, until the list is scrolled. */
export function SlidingRows({ children }: { children: ReactNode }) {
  const [isDragged, setIsDragged] = useState(false);
  const [{ rows, close }] = useState(() => makeRows(setIsDragged));
  const listProps = useMemo(() => ({ scrollEnabled: !isDragged, onScroll: close }), [isDragged, close]);
  return (
    <SharedRows value={rows}>
      <SharedListProps value={listProps}>{children}</SharedListProps>
    </SharedRows>
  );
}
