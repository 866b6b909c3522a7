import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AlertPositions } from '../../core/constants/options';
import { useTopOfFoot } from '../frames/pageFoot';
import { useTopDialog } from './alarmCover';
import { NoticeBar } from './NoticeBar';
import { noticeBars } from './noticeBars';
import { toasts } from './toastList';
import { ToastTile } from './ToastTile';
import { TopLayer } from './TopLayer';

const BELOW_HEADER = 60;
const ABOVE_EDGE = 80;

type Row = { isAtTop: boolean; row: ReactNode };

function Columns({ rows }: { rows: readonly Row[] }) {
  const { dialog } = useTopDialog();
  const foot = useTopOfFoot();
  const { top, bottom } = useSafeAreaInsets();
  // Panels have their buttons at their foot, and may reach down to the edge.
  const isOverPanel = dialog !== undefined || foot <= 0;
  const isAtTop = (row: Row) => isOverPanel || row.isAtTop;
  const place = foot === Infinity ? { bottom: bottom + ABOVE_EDGE } : { height: foot };
  return (
    <>
      <View style={[styles.column, { top: isOverPanel ? top + 10 : top + BELOW_HEADER }]}>
        {rows.filter(isAtTop).map(({ row }) => row)}
      </View>
      <View style={[styles.column, styles.atFoot, place]}>
        {rows.filter((row) => !isAtTop(row)).map(({ row }) => row)}
      </View>
    </>
  );
}

/** What is told in passing, one above the other. It goes by itself, and lies over nothing that can be tapped. */
export function Notices() {
  const { isCovered } = useTopDialog();
  const told = toasts.useItems();
  const bars = noticeBars.useItems();
  const rows = [
    ...told.map((toast) => ({ isAtTop: toast.isAtTop, row: <ToastTile key={toasts.getKey(toast)} toast={toast} /> })),
    ...(isCovered ? [] : bars).map((notice) => ({
      isAtTop: notice.position === AlertPositions.TOP,
      row: <NoticeBar key={`bar${noticeBars.getKey(notice)}`} notice={notice} />,
    })),
  ];
  return (
    rows.length > 0 && (
      <TopLayer>
        <Columns rows={rows} />
      </TopLayer>
    )
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  atFoot: { top: 0, justifyContent: 'flex-end' },
});
