import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import { getDayOfMonth } from '../../model/time/calendar';
import { getPhoneDay, getTodayDate, getTomorrowDate } from '../../model/time/days';
import { getShortDayOfWeekForDateAsString } from '../../model/time/texts';
import type { RootState } from '../../state/rootReducer';
import { allAlarmsSelector, missedAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { todayAlarmsSelector, tomorrowAlarmsSelector } from '../../state/selectors/alarms/upcomingAlarms';
import { usePressedTile } from '../../ui/controls/pressedTile';
import { Touchable } from '../../ui/controls/Touchable';
import { HAIRLINE } from '../../ui/hairline';
import { Icon } from '../../ui/icons/Icon';
import { navigate } from '../../ui/navigation/stack';
import { BigText, LabelText, MyText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { useTileStyle } from '../alarmRows/useTileStyle';
import { SummaryTitle } from './SummaryTitle';

type TileProps = {
  label: string;
  alarmsSelector: (state: RootState) => readonly unknown[];
  /** Lists the alarms that are counted here. */
  route: 'TodayAlarmsScreen' | 'TomorrowAlarmsScreen' | 'AllAlarmsScreen' | 'ExpiredAlarmsScreen';
  children: ReactNode;
};

function CountTile({ label, alarmsSelector, route, children }: TileProps) {
  const { lightTint, mediumTint } = useColorTheme();
  const navigation = useNavigation();
  const count = useSelector((state: RootState) => alarmsSelector(state).length);
  return (
    <Touchable
      onPress={() => navigate(navigation, route)}
      pressedColor={usePressedTile()}
      style={useTileStyle(styles.tile)}
    >
      <View style={[styles.leaf, { backgroundColor: lightTint, borderColor: mediumTint }]}>{children}</View>
      <MyText style={styles.label}>{label}</MyText>
      <LabelText>{I18n.t('numAlarms', { count })}</LabelText>
    </Touchable>
  );
}

/** A leaf of a calendar. */
function Day({ date }: { date: number }) {
  const { primary } = useColorTheme();
  return (
    <>
      <SecondaryText style={styles.weekday}>{getShortDayOfWeekForDateAsString(date).toUpperCase()}</SecondaryText>
      <BigText style={[styles.day, { color: primary }]}>{getDayOfMonth(getPhoneDay(date))}</BigText>
    </>
  );
}

/** How many alarms there are, each number with the way to them. */
export function AlarmCounts() {
  const today = useSelector(getTodayDate); // a day may end while the page stands
  return (
    <View>
      <SummaryTitle>{I18n.t('alarms')}</SummaryTitle>
      <View style={styles.row}>
        <CountTile label={I18n.t('todayString')} alarmsSelector={todayAlarmsSelector} route="TodayAlarmsScreen">
          <Day date={today} />
        </CountTile>
        <CountTile
          label={I18n.t('tomorrowString')}
          alarmsSelector={tomorrowAlarmsSelector}
          route="TomorrowAlarmsScreen"
        >
          <Day date={getTomorrowDate()} />
        </CountTile>
      </View>
      <View style={styles.row}>
        <CountTile label={I18n.t('all')} alarmsSelector={allAlarmsSelector} route="AllAlarmsScreen">
          <Icon name="ic_all" size={36} />
        </CountTile>
        <CountTile label={I18n.t('missed')} alarmsSelector={missedAlarmsSelector} route="ExpiredAlarmsScreen">
          <Icon name="ic_expired" size={36} />
        </CountTile>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginHorizontal: 10 },
  tile: {
    flexDirection: 'column',
    justifyContent: 'flex-start',
    alignItems: 'center',
    marginHorizontal: 0,
    padding: 10,
  },
  leaf: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: HAIRLINE,
  },
  weekday: { color: colors.darkOrange, fontStyle: 'normal', fontWeight: 'bold' },
  day: { fontWeight: 'bold', lineHeight: 26 },
  label: { fontWeight: 'bold', marginTop: 10 },
});
