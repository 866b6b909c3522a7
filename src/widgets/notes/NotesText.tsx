import { useMemo } from 'react';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import { getShownNotes, type NoteLook, type NotePart } from '../../model/texts/notes';
import { pressedByEnter } from '../../ui/keyPresses';
import { openAddress } from '../../ui/navigation/links';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

const looks: Record<NoteLook, TextStyle> = {
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
};

function Part({ text, looks: names, address }: NotePart) {
  const { primary } = useColorTheme();
  const style = names.map((name) => looks[name]);
  return address ? (
    <Text role="link" {...pressedByEnter} onPress={() => void openAddress(address)} style={[style, { color: primary }]}>
      {text}
    </Text>
  ) : (
    <Text style={style}>{text}</Text>
  );
}

const DEEPEST = 5;

/** The notes of an alarm, whoever wrote them. */
export function NotesText({ notes, mostLines }: { notes: string; mostLines?: number | undefined }) {
  const { primary } = useColorTheme();
  const lines = useMemo(() => getShownNotes(notes, mostLines), [notes, mostLines]);
  return (
    <View>
      {lines.map(({ marker, depth, parts }, index) => (
        <View key={index} style={[styles.line, { paddingLeft: Math.min(depth, DEEPEST) * 15 }]}>
          {marker !== '' && <MyText style={styles.marker}>{marker}</MyText>}
          <MyText selectable selectionColor={primary} style={styles.text}>
            {parts.length > 0 ? parts.map((part, place) => <Part key={place} {...part} />) : ' '}
          </MyText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  marker: { minWidth: 20, paddingRight: 5, lineHeight: 22 },
  text: { flex: 1, minWidth: 0, lineHeight: 22 },
});
