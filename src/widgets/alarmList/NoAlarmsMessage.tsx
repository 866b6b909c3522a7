import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { getRandomInteger } from '../../core/Utils';
import type { RootState } from '../../state/rootReducer';
import { CommonStyles } from '../../ui/CommonStyles';
import { Icon } from '../../ui/icons/Icon';
import { MediumText, MyText, SecondaryText } from '../../ui/texts/MyText';

const numbers = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth'] as const;

/** The same one until the app starts anew. */
const number = numbers[getRandomInteger(0, numbers.length - 1)] ?? 'first';

function Quote() {
  return (
    <View style={styles.quoteBlock}>
      <Icon name="quote" width={240} height={180} style={styles.picture} />
      <MediumText style={styles.quote}>{I18n.t(`${number}TimeManagementQuote`)}</MediumText>
      <SecondaryText style={styles.author}>- {I18n.t(`${number}TimeManagementQuoteAuthor`)}</SecondaryText>
      <MyText style={styles.invitation}>{I18n.t('tapToGetStarted')}</MyText>
    </View>
  );
}

export type NoAlarmsMessageProps = {
  searchText?: string;
  /** The list stays empty: its screen shows something else. */
  hideNoAlarmsMessage?: boolean;
  /** Instead of the invitation to make an alarm. */
  noAlarmsMessage?: string;
};

/** Stands in place of a list of alarms that has none. */
export function NoAlarmsMessage({ searchText, hideNoAlarmsMessage, noAlarmsMessage }: NoAlarmsMessageProps) {
  const areKnown = useSelector(({ alarms }: RootState) => alarms.existingAlarmsLoaded);
  const isOffline = useSelector(({ appState }: RootState) => appState.isConnected === false);
  if (hideNoAlarmsMessage) {
    return null;
  }
  const found = searchText ? I18n.t('noSearchResultsFound', { type: 'alarms' }) : noAlarmsMessage;
  const message = areKnown ? found : I18n.t(isOffline ? 'deviceOffline' : 'retrievingAlarmsFromServer');
  return message ? (
    <View style={CommonStyles.center}>
      <MediumText style={styles.message}>{message}</MediumText>
    </View>
  ) : (
    <Quote />
  );
}

const styles = StyleSheet.create({
  message: { textAlign: 'center' },
  quoteBlock: { flex: 1, alignItems: 'center', margin: 20 },
  /** Gives way on a small phone, or the invitation would lie below its edge. */
  picture: { margin: 25, flexShrink: 1 },
  quote: { fontStyle: 'italic', textAlign: 'center', lineHeight: 26 },
  author: { alignSelf: 'flex-start', fontSize: 14, marginTop: 10 },
  /** Clear of the round button, wherever it is. */
  invitation: { textAlign: 'center', marginTop: 70, paddingHorizontal: 68 },
});
