import { useEffect, useEffectEvent, useRef, type ComponentRef, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { drawnByMouse } from '../mouse';
import { MediumText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import type { PickerItem, PickerValue } from './options';
import { HAIRLINE } from '../hairline';

const ROW_HEIGHT = 48;
const SETTLED_AFTER = 120;
/** Digits typed in a shorter time belong to one number. */
const TYPED_WITHIN = 1000;
const PAGE = 5;

type WheelProps<Value extends PickerValue> = {
  items: readonly PickerItem<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /** Read out with the chosen value. */
  label: string;
};

/** Counts up what is typed: "4", then "45". */
function useTypedNumber(): (digit: string) => number {
  const typed = useRef({ digits: '', at: 0 });
  return (digit) => {
    const now = performance.now();
    const { digits, at } = typed.current;
    typed.current = { digits: now - at < TYPED_WITHIN ? digits + digit : digit, at: now };
    return Number(typed.current.digits);
  };
}

/** A column of which the row in the middle is chosen: by turning it, tapping a row or with the keyboard. */
export function Wheel<Value extends PickerValue>({ items, value, onChange, label }: WheelProps<Value>) {
  const { primary, darkTint, mediumTint } = useColorTheme();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const chosen = Math.max(
    items.findIndex((item) => item.value === value),
    0,
  );

  const alignTo = (index: number, animated: boolean) => list.current?.scrollTo({ y: index * ROW_HEIGHT, animated });
  const align = useEffectEvent((animated: boolean) => alignTo(chosen, animated));
  useEffect(() => align(true), [chosen]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const choose = (index: number) => {
    const item = items[index];
    if (item && index !== chosen) {
      onChange(item.value);
    } else {
      alignTo(chosen, true);
    }
  };

  const chooseOnceSettled = (offset: number) => {
    clearTimeout(settling.current);
    settling.current = setTimeout(() => choose(Math.round(offset / ROW_HEIGHT)), SETTLED_AFTER);
  };

  const readNumber = useTypedNumber();
  const findByKey = (key: string): number | undefined => {
    const last = items.length - 1;
    if (/^\d$/.test(key)) {
      const typed = readNumber(key);
      const found = items.findIndex((item) => Number(item.label) === typed);
      return found < 0 ? chosen : found;
    }
    const places: Record<string, number> = {
      ArrowDown: chosen + 1,
      ArrowUp: chosen - 1,
      PageDown: chosen + PAGE,
      PageUp: chosen - PAGE,
      Home: 0,
      End: last,
    };
    const place = places[key];
    return place === undefined ? undefined : Math.min(Math.max(place, 0), last);
  };

  const chosenStyle = [styles.chosen, { color: primary }];
  return (
    <View
      tabIndex={0}
      role="radiogroup"
      aria-label={label}
      style={styles.wheel}
      onKeyDown={(event) => {
        const place = findByKey(event.nativeEvent.key);
        if (place !== undefined) {
          event.preventDefault(); // the page would scroll
          choose(place);
        }
      }}
    >
      <View style={[styles.middle, { borderColor: mediumTint }]} />
      <ScrollView
        ref={list}
        {...drawnByMouse}
        tabIndex={-1}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.rows}
        onLayout={() => alignTo(chosen, false)}
        onScroll={({ nativeEvent }) => chooseOnceSettled(nativeEvent.contentOffset.y)}
      >
        {items.map((item, index) => {
          const isChosen = index === chosen;
          return (
            <Pressable
              key={item.value}
              tabIndex={-1}
              role="radio"
              aria-checked={isChosen}
              onPress={() => choose(index)}
              style={styles.row}
            >
              <MediumText numberOfLines={1} style={isChosen ? chosenStyle : { color: darkTint }}>
                {item.label}
              </MediumText>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/** Wheels side by side. */
export function Wheels({ children }: { children: ReactNode }) {
  return <View style={styles.wheels}>{children}</View>;
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignSelf: 'stretch' },
  wheel: { flex: 1, height: 3 * ROW_HEIGHT },
  middle: {
    position: 'absolute',
    top: ROW_HEIGHT,
    left: 5,
    right: 5,
    height: ROW_HEIGHT,
    borderTopWidth: HAIRLINE,
    borderBottomWidth: HAIRLINE,
  },
  rows: { paddingVertical: ROW_HEIGHT },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  chosen: { fontWeight: 'bold' },
});
