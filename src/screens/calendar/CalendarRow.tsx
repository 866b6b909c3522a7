import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { resolveAlarmCreatorName } from '../../model/alarm/creatorName';
import { getPeople } from '../../model/alarm/participants';
import { createAlarmRepetitionStringForAlarmSummary } from '../../model/repeat/texts';
import type { AgendaOccurrence } from '../../model/rings/calendar';
import { isNeverReminded } from '../../model/rings/rings';
import { getShownPeople } from '../../model/rows/people';
import { session } from '../../model/session';
import { getLocalizedTimeAsString } from '../../model/time/localeTexts';
import type { RootState } from '../../state/rootReducer';
import { alarmCategoriesSelector } from '../../state/selectors/alarms/categories';
import { getAlarmCategoryForAlarm } from '../../state/selectors/alarms/categoryMembership';
import { peopleSelector } from '../../state/selectors/people';
import { usePressedTile } from '../../ui/controls/pressedTile';
import { Touchable } from '../../ui/controls/Touchable';
import { push } from '../../ui/navigation/stack';
import { getDetailsRoute } from '../../ui/routes/detailsRoute';
import { MyText, SecondaryText } from '../../ui/texts/MyText';
import { BackupAvatarList } from '../../widgets/alarmRows/BackupAvatarList';
import { CategoryBand } from '../../widgets/alarmRows/CategoryBand';
import { TimeAndDate } from '../../widgets/alarmRows/TimeAndDate';
import { useTileStyle } from '../../widgets/alarmRows/useTileStyle';

/** An alarm at one of its rings. */
export function CalendarRow({ occurrence: alarm }: { occurrence: AgendaOccurrence }) {
  const navigation = useNavigation();
  const tileStyle = useTileStyle(styles.tile);
  const category = useSelector((state: RootState) =>
    getAlarmCategoryForAlarm(alarmCategoriesSelector(state), alarm.id),
  );
  const creatorName = useSelector((state: RootState) => {
    const { user, contacts } = peopleSelector(state);
    return alarm.creator === user.id ? user.name : resolveAlarmCreatorName(alarm, contacts);
  });
  const { id, name, date, repeatType, repeat, status } = alarm;
  const repetition = createAlarmRepetitionStringForAlarmSummary(repeatType, repeat);
  return (
    <Touchable
      role="link"
      onPress={() => push(navigation, getDetailsRoute(alarm), { alarmId: id, isViaCalendar: true })}
      pressedColor={usePressedTile()}
      style={tileStyle}
    >
      <CategoryBand category={category.id === UNCATEGORIZED_ALARM_CATEGORY_ID ? undefined : category.color} />
      <View style={styles.main}>
        <MyText numberOfLines={1} style={styles.name}>
          {name}
        </MyText>
        <TimeAndDate time={getLocalizedTimeAsString(date)} />
        {repetition !== '' && <MyText numberOfLines={1}>{repetition}</MyText>}
        {isNeverReminded(alarm, session.userId()) && <SecondaryText>{I18n.t('noAlertForBuddyAlarm')}</SecondaryText>}
        {getPeople(alarm).length > 0 && <BackupAvatarList {...getShownPeople(alarm, creatorName)} faded={!status} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { paddingVertical: 10, paddingRight: 15, paddingLeft: 20 },
  main: { flex: 1 },
  name: { fontWeight: '500' },
});
