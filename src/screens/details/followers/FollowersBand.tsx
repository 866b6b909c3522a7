import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import type { Alarm } from '../../../model/records/alarm';
import { Touchable } from '../../../ui/controls/Touchable';
import { push } from '../../../ui/navigation/stack';
import { PText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';

/** How many follow the alarm through its link, and the way to their names. */
export function FollowersBand({ id: alarmId, link }: Pick<Alarm, 'id' | 'link'>) {
  const { lightPrimary } = useColorTheme();
  const navigation = useNavigation();
  const { subscribers = {} } = link ?? {};
  const count = Object.keys(subscribers).length;
  if (count === 0) {
    return null;
  }
  const showFollowers = () => {
    push(navigation, 'AlarmSubscribersScreen', { alarmId, subscribers });
    void logEvent(UserAnalyticsEvents.VIEW_ALARM_FOLLOWERS);
  };
  return (
    <Touchable onPress={showFollowers} style={[styles.band, { backgroundColor: lightPrimary }]}>
      <PText style={styles.text}>{I18n.t('nPeopleFollowingAlarm', { count })}</PText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 10 },
  text: { textAlign: 'center' },
});
