import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { unseen } from '../unseen';

type InSameRoomProps = { isSecond: boolean; children: [first: ReactNode, second: ReactNode] };

/** Shows one of the two and has room for both, so that nothing around them moves away from the finger. */
export function InSameRoom({ isSecond, children: [first, second] }: InSameRoomProps) {
  return (
    <View style={styles.room}>
      <View aria-hidden={isSecond} style={[styles.place, isSecond && unseen]}>
        {first}
      </View>
      <View aria-hidden={!isSecond} style={[styles.place, styles.samePlace, !isSecond && unseen]}>
        {second}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexDirection: 'row' },
  place: { width: '100%' },
  samePlace: { marginLeft: '-100%' },
});
