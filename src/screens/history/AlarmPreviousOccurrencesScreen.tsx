import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { makeAlarmDetailsSelector } from '../../state/selectors/alarms/alarmDetails';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { reportMissingAlarm } from '../../sync/alarms/report';
import { deleteAlarmHistory } from '../../sync/answers/history';
import { CommonStyles } from '../../ui/CommonStyles';
import { ActionButton } from '../../ui/controls/ActionButton';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { Touchable } from '../../ui/controls/Touchable';
import { showAlert } from '../../ui/dialogs/alerts';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { useLasting } from '../../ui/frames/useLasting';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { MediumText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { HistoryRow } from './HistoryRow';
import { openAnswers } from './openAnswers';
import type { OccurrenceStatus } from './pastOccurrence';
import { Summary } from './Summary';
import { usePast } from './usePast';

type Page = ScreenProps<'AlarmPreviousOccurrencesScreen' | 'ParticipantAlarmPreviousOccurrencesScreen'>;

/** The creator can have the history begin anew. */
function useDeleteButton({ navigation, route }: Page, isOwn: boolean): void {
  const dispatch = useDispatch<Dispatch>();
  const deleteHistory = useEffectEvent(() => {
    dispatch(deleteAlarmHistory(route.params.alarmId));
    removeRoute(navigation, route.key);
  });
  useLayoutEffect(() => {
    const ask = () =>
      showAlert(I18n.t('deleteAllAlarmHistoryAlertTitle'), I18n.t('deleteAllAlarmHistoryAlertMessage'), [
        { text: I18n.t('cancel') },
        { text: I18n.t('continue'), onPress: () => deleteHistory() },
      ]);
    const drawButton = () => (
      <HeaderButton
        icon="ic_delete_tall"
        label={I18n.t('deleteAllAlarmHistoryAlertTitle')}
        onPress={() => void dispatch(whenOnline('cantDeleteAlarmHistory', ask))}
      />
    );
    navigation.setOptions({ headerRight: isOwn ? drawButton : undefined });
  }, [navigation, dispatch, isOwn]);
}

/** Where the rows end: a way to older ones, or why there are none. */
function End({ loadMore }: { loadMore: (() => void) | undefined }) {
  const { primary } = useColorTheme();
  const viewMore = () => {
    loadMore?.();
    void logEvent(UserAnalyticsEvents.VIEW_MORE_ALARM_HISTORY);
  };
  const explain = () => {
    showAlert(undefined, I18n.t('dontSeeCompleteHistoryExplanation'));
    void logEvent(UserAnalyticsEvents.TAP_DONT_SEE_COMPLETE_ALARM_HISTORY);
  };
  return loadMore ? (
    <ActionButton label={I18n.t('loadMoreHistory')} onPress={viewMore} containerStyle={styles.end} />
  ) : (
    <Touchable onPress={explain} style={styles.end}>
      <MyText style={{ color: primary }}>{I18n.t('dontSeeCompleteHistory')}</MyText>
    </Touchable>
  );
}

const NoHistory = () => (
  <View style={CommonStyles.center}>
    <MediumText>{I18n.t('noPreviousOccurrences')}</MediumText>
  </View>
);

function History({ alarm }: { alarm: Alarm }) {
  const dispatch = useDispatch<Dispatch>();
  const { rows, past, firstPage, loadMore } = usePast(alarm);
  const shared = useMemo(() => {
    const onPress = (occurrence: number, status: OccurrenceStatus) =>
      dispatch(openAnswers(alarm.id, occurrence, status));
    return { alarm, past, onPress };
  }, [dispatch, alarm, past]);
  return firstPage && rows.length > 0 ? (
    <ComponentListView
      data={rows}
      component={HistoryRow}
      otherProps={shared}
      keyExtractor={({ occurrence }) => String(occurrence)}
      header={<Summary alarm={alarm} page={firstPage} past={past} />}
      footer={<End loadMore={loadMore} />}
    />
  ) : (
    <NoHistory />
  );
}

/** The past occurrences of an alarm, for its creator and for whoever takes part in it. */
export function AlarmPreviousOccurrencesScreen(page: Page) {
  const { alarmId } = page.route.params;
  const [selectAlarm] = useState(makeAlarmDetailsSelector);
  const found = useSelector((state: RootState) => selectAlarm(state, { alarmId }));
  const alarm = useLasting(alarmId, found);
  useDeleteButton(page, alarm?.creator === session.userId());
  const isMissing = !alarm;
  useEffect(() => {
    if (isMissing) {
      reportMissingAlarm('getPreviousOccurrencesBetweenTime');
    }
  }, [isMissing]);
  return (
    <AppCanvas>
      <SafeAreaScreenContainer edges={['bottom']} style={styles.page}>
        {alarm ? <History alarm={alarm} /> : <NoHistory />}
      </SafeAreaScreenContainer>
    </AppCanvas>
  );
}

export { AlarmPreviousOccurrencesScreen as ParticipantAlarmPreviousOccurrencesScreen };

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
  end: { alignItems: 'center', justifyContent: 'center', minHeight: 48, marginVertical: 10 },
});
