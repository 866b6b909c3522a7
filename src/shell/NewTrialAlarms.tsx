import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '../state/rootReducer';
import type { Dispatch } from '../state/store';
import { addAlarm } from '../sync/alarms/changes';
import { ActionButton } from '../ui/controls/ActionButton';
import { MyText } from '../ui/texts/MyText';
import { newAlarms } from './trialAlarms';

/** A button for each kind of alarm. */
export function NewTrialAlarms() {
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  return (
    <View style={styles.buttons}>
      <MyText>New alarm in five minutes</MyText>
      {Object.entries(newAlarms).map(([label, create]) => {
        const add = () => {
          const alarm = create(getState());
          if (alarm) {
            dispatch(addAlarm(alarm));
          }
        };
        return <ActionButton key={label} label={label} outline={false} onPress={add} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignItems: 'center', gap: 8, marginTop: 10 },
});
