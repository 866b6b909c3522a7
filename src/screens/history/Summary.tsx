import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import {
  describeMissedOccurrences,
  findAlarmAcknowledgementsBetweenTime,
  type HistoryWindow,
} from '../../model/alarm/history';
import type { Alarm } from '../../model/records/alarm';
import { createAlarmRepetitionString } from '../../model/repeat/texts';
import { createParticipantAlarmRepetitionString } from '../../model/rings/texts';
import { session } from '../../model/session';
import { putInSentence } from '../../model/texts/inSentence';
import type { RootState } from '../../state/rootReducer';
import { countPreviousOccurrences } from '../../sync/answers/history';
import { PText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { getKey, type KnownPast } from './pastOccurrence';

type SummaryProps = { alarm: Alarm; page: HistoryWindow; past: KnownPast };

/** As it was when the page was opened. */
function useMissed({ alarm, page, past }: SummaryProps): string {
  const [count, setCount] = useState<number>();
  const [missed, setMissed] = useState<string>();
  const isConnected = useSelector(({ appState }: RootState) => appState.isConnected);
  useEffect(() => {
    if (count === undefined) {
      countPreviousOccurrences(alarm.id, page).then(setCount, (error: unknown) =>
        logError(error, 'Unable to count the occurrences of a history'),
      );
    }
  }, [alarm.id, page, count, isConnected]);
  if (missed === undefined && count !== undefined && past.since <= getKey(alarm, page.start)) {
    const answered = findAlarmAcknowledgementsBetweenTime(alarm, page, past.acknowledgements);
    setMissed(describeMissedOccurrences(count, answered.length));
  }
  return missed ?? I18n.t('computingAlarmHistory');
}

const describeRepetition = (alarm: Alarm): string =>
  alarm.creator === session.userId()
    ? createAlarmRepetitionString(alarm.repeatType, alarm.repeat)
    : createParticipantAlarmRepetitionString(alarm);

/** The band above the rows. */
export function Summary(props: SummaryProps) {
  const { alarm } = props;
  const { darkTint, lightPrimary } = useColorTheme();
  const previousOccurrencesString = useMissed(props);
  return (
    <PText style={[styles.band, { color: darkTint, backgroundColor: lightPrimary }]}>
      {I18n.t('alarmSummaryForHistory', {
        alarmName: alarm.name,
        alarmRepetitionString: putInSentence(describeRepetition(alarm)),
        previousOccurrencesString,
      })}
    </PText>
  );
}

const styles = StyleSheet.create({
  band: { padding: 10, marginBottom: 5, textAlign: 'center', lineHeight: 18 },
});
