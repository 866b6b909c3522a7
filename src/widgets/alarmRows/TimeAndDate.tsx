import { StyleSheet } from 'react-native';
import { BigText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type TimeAndDateProps = { time: string; date?: string | false | undefined; color?: string };

const SQUARE_SIGN = /[\u2e80-\uffff]/;

/** Japanese and Korean texts may break at any sign, unless these are joined. */
const keepTogether = (text: string) =>
  (SQUARE_SIGN.test(text) ? [...text].join('\u2060') : text).replaceAll(' ', '\u00a0');

/** When an alarm rings. A date without room goes to a line of its own, whole. */
export function TimeAndDate({ time, date, color: ownColor }: TimeAndDateProps) {
  const { textColor } = useColorTheme();
  const color = ownColor ?? textColor;
  return (
    <MyText style={[styles.when, { color }]}>
      <BigText style={[styles.time, { color }]}>{`${keepTogether(time)} `}</BigText>
      {date && keepTogether(date)}
    </MyText>
  );
}

const styles = StyleSheet.create({
  when: { marginVertical: 2 },
  time: { fontWeight: 'bold', letterSpacing: -0.3 },
});
