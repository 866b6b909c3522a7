import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { LabelledText } from '../../ui/forms/LabelledText';
import { Card } from '../../widgets/alarmFields/Card';
import { getDateAndTime, getSubject } from './fields';
import type { ShownAlarm } from './useShownAlarm';

/** What happens when. */
export function SubjectCard(shown: ShownAlarm) {
  const subject = getSubject(shown);
  return (
    <Card>
      <View style={styles.row}>
        {getDateAndTime(shown).map(({ label, text }) => (
          <LabelledText key={label} label={I18n.t(label)} text={text} textStyle={styles.bold} style={styles.half} />
        ))}
      </View>
      {subject.map(({ label, text }, index) => (
        <LabelledText
          key={label}
          label={I18n.t(label)}
          text={text}
          style={index === subject.length - 1 && styles.last}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  bold: { fontWeight: 'bold' },
  last: { borderBottomWidth: 0 },
});
