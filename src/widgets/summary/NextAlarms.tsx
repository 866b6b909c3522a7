import { useNavigation } from '@react-navigation/native';
import isEqual from 'react-fast-compare';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { REJECT_ALARM } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { getAlarmAcknowledgementStatusForOccurrenceForAlarm } from '../../model/alarm/acknowledgements';
import type { Ring } from '../../model/rings/rings';
import { getAlarmAcknowledString } from '../../model/texts/answers';
import {
  getLocalizedDayDateWithYearForLaterDatesAsString,
  getLocalizedTimeAsString,
} from '../../model/time/localeTexts';
import type { RootState } from '../../state/rootReducer';
import { isOwnAlarm, type ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import { alarmAcknowledgementsSelector } from '../../state/selectors/alarms/moment';
import { nextFiveAlarmsSelector } from '../../state/selectors/alarms/upcomingAlarms';
import type { Dispatch } from '../../state/store';
import { MySwitch } from '../../ui/controls/MySwitch';
import { usePressedTile } from '../../ui/controls/pressedTile';
import { Touchable } from '../../ui/controls/Touchable';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { navigate } from '../../ui/navigation/stack';
import { getDetailsRoute } from '../../ui/routes/detailsRoute';
import { MyText, SecondaryText } from '../../ui/texts/MyText';
import { TimeAndDate } from '../alarmRows/TimeAndDate';
import { useTileStyle } from '../alarmRows/useTileStyle';
import { respondToAlarm, switchOwnAlarm } from '../alarmRows/switchAlarm';
import { openRowMenu } from '../rowMenu/openRowMenu';
import { SummaryTitle } from './SummaryTitle';

type CardProps = { alarm: ListedAlarm; comingRing: Ring };

/** The store also tells when the phone writes times in another way. */
function readTexts(state: RootState, { alarm, comingRing: { date, occurrence } }: CardProps) {
  const acknowledgements = alarmAcknowledgementsSelector(state);
  const answer = getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  return {
    time: getLocalizedTimeAsString(date),
    day: getLocalizedDayDateWithYearForLaterDatesAsString(date),
    /** Given in advance. */
    answer: answer && getAlarmAcknowledString(alarm.type, answer),
  };
}

function NextAlarmCard(props: CardProps) {
  const { alarm, comingRing } = props;
  const { width } = useWindowDimensions();
  const tileStyle = useTileStyle(styles.card);
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const { time, day, answer } = useSelector((state: RootState) => readTexts(state, props), isEqual);
  const isOwn = isOwnAlarm(alarm);

  const open = () => navigate(navigation, getDetailsRoute(alarm), { alarmId: alarm.id });
  const switchOff = () =>
    dispatch(isOwn ? switchOwnAlarm(alarm.id, false, navigation) : respondToAlarm(alarm.id, REJECT_ALARM, navigation));

  return (
    <Touchable
      role="link"
      onPress={open}
      onLongPress={() => dispatch(openRowMenu(alarm, comingRing.occurrence, navigation))}
      pressedColor={usePressedTile()}
      style={[tileStyle, { width: width - 60 }]}
    >
      <View style={styles.main}>
        <MyText numberOfLines={1} style={styles.name}>
          {alarm.name}
        </MyText>
        <TimeAndDate time={time} date={day} />
      </View>
      <View style={styles.side}>
        <MySwitch aria-label={alarm.name} value onValueChange={switchOff} />
        {answer !== undefined && <SecondaryText>{answer}</SecondaryText>}
      </View>
    </Touchable>
  );
}

const endOfStrip = <View style={{ width: 10 }} />;

/** What rings next for the user, side by side. Takes no room when nothing does. */
export function NextAlarms() {
  const alarms = useSelector((state: RootState) => nextFiveAlarmsSelector(state));
  return alarms.length === 0 ? null : (
    <View>
      <SummaryTitle>{I18n.t('nextFiveAlarms')}</SummaryTitle>
      <ComponentListView
        horizontal
        data={alarms}
        component={NextAlarmCard}
        keyExtractor={({ alarm }) => alarm.id}
        footer={endOfStrip}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    flexBasis: 'auto',
    alignItems: 'center',
    gap: 10,
    marginRight: 0,
    paddingVertical: 10,
    paddingHorizontal: 15,
  },
  main: { flex: 1 },
  name: { fontWeight: '500' },
  side: { alignItems: 'flex-end', gap: 5 },
});
