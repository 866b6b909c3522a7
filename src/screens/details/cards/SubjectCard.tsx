import { StyleSheet } from 'react-native';
import { I18n } from '../../../core/I18n';
import { FieldPair } from '../../../ui/forms/FieldPair';
import { LabelledText } from '../../../ui/forms/LabelledText';
import { Card } from '../../../widgets/alarmFields/Card';
import { getDateAndTime, getSubject } from './fields';
import type { ShownAlarm } from '../useShownAlarm';

/** What happens when. */
export function SubjectCard(shown: ShownAlarm) {
  const subject = getSubject(shown);
  const [date, time] = getDateAndTime(shown);
  return (
    <Card>
      <FieldPair>
        <LabelledText label={I18n.t(date.label)} text={date.text} textStyle={styles.bold} />
        <LabelledText label={I18n.t(time.label)} text={time.text} textStyle={styles.bold} />
      </FieldPair>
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
  bold: { fontWeight: 'bold' },
  last: { borderBottomWidth: 0 },
});
