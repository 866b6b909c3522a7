import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import { getLocalizedDayDateWoYearAsString, getLocalizedTimeAsString } from '../../model/time/localeTexts';
import { getDateTimeAsString } from '../../model/time/texts';
import type { Dispatch } from '../../state/store';
import { usePressedTile } from '../../ui/controls/pressedTile';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { navigate } from '../../ui/navigation/stack';
import { MyText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { askToRestoreAlarm } from '../rowMenu/alarmActions';
import { TimeAndDate } from './TimeAndDate';
import { useTileStyle } from './useTileStyle';

/** The row of an alarm that can still be brought back. */
export function DeletedAlarmSummary({ alarm }: { alarm: Alarm }) {
  const { id: alarmId, name, date, alarmDeletedTimestamp } = alarm;
  const { primary } = useColorTheme();
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  return (
    <Touchable
      role="link"
      onPress={() => navigate(navigation, 'RecentlyDeletedAlarmDetailsScreen', { alarmId })}
      pressedColor={usePressedTile()}
      style={useTileStyle(styles.tile)}
    >
      <View style={styles.main}>
        <MyText numberOfLines={1} style={styles.name}>
          {name}
        </MyText>
        <TimeAndDate time={getLocalizedTimeAsString(date)} date={getLocalizedDayDateWoYearAsString(date)} />
        <SecondaryText>
          {I18n.t('deletedOnDate', { alarmDate: getDateTimeAsString(alarmDeletedTimestamp ?? 0) })}
        </SecondaryText>
      </View>
      <Touchable
        aria-label={I18n.t('restoreAlarm')}
        onPress={() => dispatch(askToRestoreAlarm(alarm))}
        style={styles.restore}
      >
        <Icon name="ic_restore" size={26} color={primary} />
      </Touchable>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 10, paddingVertical: 10, paddingRight: 5, paddingLeft: 20 },
  main: { flex: 1 },
  name: { fontWeight: '500' },
  restore: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
