import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AlertTypes } from '../../../core/constants/notification';
import { I18n } from '../../../core/I18n';
import type { TextKey } from '../../../i18n/en';
import type { Alarm } from '../../../model/records/alarm';
import type { RootState } from '../../../state/rootReducer';
import { makeSubscribedAlarmSystemAlertsSelector } from '../../../state/selectors/alarms/answers';
import type { AsyncAction, Dispatch } from '../../../state/store';
import { deleteSubscriberAlarm, removeNoticesAbout } from '../../../sync/alarms/changes';
import { updateSubscriberAlarm } from '../../../sync/alarms/links/shared';
import { ActionButton } from '../../../ui/controls/ActionButton';
import { popToRoot } from '../../../ui/navigation/stack';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';

/** What has become of the followed alarm, and whether the user's own is to go the same way. */
function ChangeTile({ alarmId, creatorName }: { alarmId: string; creatorName: string }) {
  const { warningTileBackgroundColor: backgroundColor, warningTileTextColor: color } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const navigation = useNavigation();
  const [selectNotices] = useState(makeSubscribedAlarmSystemAlertsSelector);
  const notices = useSelector((state: RootState) => selectNotices(state, { alarmId }));
  if (notices.length === 0) {
    return null;
  }
  const isDeleted = notices.some(({ type }) => type === AlertTypes.SUBSCRIBED_ALARM_DELETED);
  const renderButton = (label: TextKey, act: (alarmId: string) => AsyncAction<unknown>) => (
    <ActionButton
      label={I18n.t(label)}
      color={color}
      onPress={() => {
        popToRoot(navigation);
        dispatch(act(alarmId));
      }}
    />
  );
  return (
    <View style={[styles.tile, { backgroundColor }]}>
      <MyText style={[styles.text, { color }]}>
        {I18n.t(isDeleted ? 'subscribedAlarmDeletedInAlarmDetails' : 'subscribedAlarmEditedInAlarmDetails', {
          creatorName,
        })}
      </MyText>
      <View style={styles.buttons}>
        {isDeleted
          ? renderButton('deleteSubscribedAlarm', deleteSubscriberAlarm)
          : renderButton('updateSubscribedAlarm', updateSubscriberAlarm)}
        {renderButton('ignoreSubscribedAlarm', (id) => removeNoticesAbout(id))}
      </View>
    </View>
  );
}

/** Above the details of a copy: whose alarm it follows. */
export function FollowedNotice({ id, parentLink }: Pick<Alarm, 'id' | 'parentLink'>) {
  const { lightPrimary } = useColorTheme();
  if (!parentLink) {
    return null;
  }
  const { creatorName } = parentLink;
  return (
    <>
      <View style={{ backgroundColor: lightPrimary }}>
        <MyText style={styles.text}>{I18n.t('youHaveSubscribedToThisAlarm', { creatorName })}</MyText>
      </View>
      <ChangeTile alarmId={id} creatorName={creatorName} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: 10, paddingHorizontal: 15, textAlign: 'center' },
  tile: { paddingBottom: 10 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
