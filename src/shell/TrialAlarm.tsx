import { useEffect, useReducer, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isHeardHere, isOwn } from '../device/ringSituations';
import { resolveAlarmCreatorName } from '../model/alarm/creatorName';
import { getOwnNextRing } from '../model/alarm/currentOccurrence';
import type { Alarm } from '../model/records/alarm';
import { getDateTimeWoYearAsString } from '../model/time/texts';
import type { RootState } from '../state/rootReducer';
import { peopleSelector } from '../state/selectors/people';
import type { AsyncAction, Dispatch } from '../state/store';
import { deleteAlarm, editAlarm } from '../sync/alarms/changes';
import { restoreAlarm, updateAlarmStatus } from '../sync/alarms/status';
import { ActionButton } from '../ui/controls/ActionButton';
import { HAIRLINE } from '../ui/hairline';
import { LabelText, MediumText } from '../ui/texts/MyText';
import { useColorTheme } from '../ui/theme';
import { alarmChanges, type AlarmChange } from './trialAlarms';

function describe(alarm: Alarm, state: RootState): string {
  const ring = isHeardHere(alarm, state) && getOwnNextRing(alarm, state.alarmActions.alarmAcknowledgements);
  const when = ring ? `Rings ${getDateTimeWoYearAsString(ring.date)}` : 'Silent';
  return isOwn(alarm) ? when : `${when} · ${resolveAlarmCreatorName(alarm, peopleSelector(state).contacts)}`;
}

/** Also while nothing in the store changes: rings pass by themselves. */
function useDescription(alarm: Alarm): string {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(draw, 1000);
    return () => clearInterval(timer);
  }, []);
  return useSelector((state: RootState) => describe(alarm, state));
}

function Card({ title, text, children }: { title: string; text: string; children?: ReactNode }) {
  const { textBackgroundColor, mediumTint } = useColorTheme();
  return (
    <View
      role="region"
      aria-label={title}
      style={[styles.card, { backgroundColor: textBackgroundColor, borderColor: mediumTint }]}
    >
      <MediumText>{title}</MediumText>
      <LabelText>{text}</LabelText>
      {children && <View style={styles.buttons}>{children}</View>}
    </View>
  );
}

/** Screens draw a little later than the store changes: whoever taps quickly must not bring back what was there before. */
const editLatest =
  (alarmId: string, change: AlarmChange): AsyncAction =>
  (dispatch, getState) => {
    const alarm = getState().alarms.alarms.find(({ id }) => id === alarmId);
    const changed = alarm && change(alarm);
    if (changed) {
      dispatch(editAlarm(changed));
    }
  };

function OwnAlarmButtons({ alarm }: { alarm: Alarm }) {
  const dispatch = useDispatch<Dispatch>();
  const { id, status } = alarm;
  const possible = Object.entries(alarmChanges).filter(([, change]) => change(alarm));
  return (
    <>
      {possible.map(([label, change]) => (
        <ActionButton key={label} label={label} onPress={() => dispatch(editLatest(id, change))} />
      ))}
      <ActionButton
        label={status ? 'Switch off' : 'Switch on'}
        onPress={() => dispatch(updateAlarmStatus(id, !status))}
      />
      <ActionButton label="Delete" onPress={() => dispatch(deleteAlarm(id))} />
    </>
  );
}

/** An alarm, when it rings next on this phone, and what can be done with it. */
export function TrialAlarm({ alarm, isDeleted }: { alarm: Alarm; isDeleted: boolean }) {
  const dispatch = useDispatch<Dispatch>();
  const text = useDescription(alarm);
  if (isDeleted) {
    return (
      <Card title={alarm.name} text="Deleted">
        <ActionButton label="Restore" onPress={() => dispatch(restoreAlarm(alarm.id))} />
      </Card>
    );
  }
  return (
    <Card title={alarm.name} text={text}>
      {isOwn(alarm) ? <OwnAlarmButtons alarm={alarm} /> : undefined}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, marginTop: 10, borderRadius: 10, borderWidth: HAIRLINE },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
});
