import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { ACCEPT_ALARM, AlarmCreationModes, REJECT_ALARM } from '../../core/constants/alarm';
import { findOwnParticipant } from '../../model/alarm/participants';
import { session } from '../../model/session';
import { removeBackupAlarm } from '../../state/actions/participantAlarms';
import { isOwnAlarm, type ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import type { Dispatch } from '../../state/store';
import { useSlidingRows } from '../../ui/lists/SlidingRows';
import { navigate } from '../../ui/navigation/stack';
import { getDetailsRoute } from '../../ui/routes/detailsRoute';
import { openRowMenu } from '../rowMenu/openRowMenu';
import { AlarmTile, type RowHandlers } from './AlarmTile';
import { SlidingAlarm } from './SlidingAlarm';
import { respondToAlarm, switchOwnAlarm } from './switchAlarm';
import { useRowState } from './useRowState';

export type AlarmSummaryProps = {
  alarm: ListedAlarm;
  /** Shows the first occurrence from this time on, instead of the current one. */
  showOccurrenceOnDate?: number;
  showAlarmDate?: boolean;
  showAckStatus?: boolean;
};

/** They stay the same, and act on the alarm as it is when they are called. */
function useHandlers(alarm: ListedAlarm, occurrence: number | undefined): RowHandlers {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const latest = useRef({ alarm, occurrence });
  useEffect(() => {
    latest.current = { alarm, occurrence };
  });
  return useMemo(() => {
    const getAlarm = () => latest.current.alarm;
    const respond: RowHandlers['onRespond'] = (response) =>
      dispatch(respondToAlarm(getAlarm().id, response, navigation));
    return {
      onPress: () => navigate(navigation, getDetailsRoute(getAlarm()), { alarmId: getAlarm().id }),
      onLongPress: () => dispatch(openRowMenu(getAlarm(), latest.current.occurrence, navigation)),
      onSwitch: (isOn) =>
        isOwnAlarm(getAlarm())
          ? dispatch(switchOwnAlarm(getAlarm().id, isOn, navigation))
          : respond(isOn ? ACCEPT_ALARM : REJECT_ALARM),
      onRespond: respond,
      onOpenChat() {
        const { id: alarmId, name: alarmName, status } = getAlarm();
        navigate(navigation, 'AlarmConversationScreen', { alarmId, alarmName, status });
      },
    };
  }, [dispatch, navigation]);
}

/** Somebody else's alarm in which the user takes part no longer: the store has yet to hear of it. */
function useRemovalIfLeft(alarm: ListedAlarm): boolean {
  const dispatch = useDispatch<Dispatch>();
  const hasLeft = !isOwnAlarm(alarm) && Boolean(session.userId()) && !findOwnParticipant(alarm);
  useEffect(() => {
    if (hasLeft) {
      dispatch(removeBackupAlarm(alarm.id));
    }
  }, [dispatch, hasLeft, alarm.id]);
  return hasLeft;
}

/** The row of an alarm in any list. */
export function AlarmSummary({
  alarm,
  showOccurrenceOnDate,
  showAlarmDate = true,
  showAckStatus = true,
}: AlarmSummaryProps) {
  const row = useRowState(alarm, showOccurrenceOnDate);
  const handlers = useHandlers(alarm, row.occurrence);
  const hasLeft = useRemovalIfLeft(alarm);
  const slides = useSlidingRows() !== undefined;
  const isInstant = alarm.creationMode === AlarmCreationModes.INSTANT_ALARM;
  if (hasLeft) {
    return null;
  }
  const tile = (
    <AlarmTile
      row={row}
      handlers={handlers}
      showAlarmDate={showAlarmDate || isInstant}
      showAckStatus={showAckStatus || isInstant}
    />
  );
  return slides ? (
    <SlidingAlarm alarm={alarm} occurrence={row.occurrence}>
      {tile}
    </SlidingAlarm>
  ) : (
    tile
  );
}
