import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import {
  makeCommonAlarmsWithContactSelector,
  makeCommonAlarmsWithGroupSelector,
} from '../../state/selectors/alarms/commonAlarms';
import type { ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import type { Dispatch } from '../../state/store';
import { Fab } from '../../ui/controls/Fab';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import type { NavigationHandle, ScreenProps } from '../../ui/navigation/stack';
import { UnifiedAlarmList } from '../../widgets/alarmList/UnifiedAlarmList';
import { planAlarmWith, type AlarmStart } from '../../widgets/alertPeople/alertPeople';

type AlarmsInCommonProps = {
  /** Of the contact or the group. */
  name: string;
  alarms: readonly ListedAlarm[];
  people: AlarmStart;
  navigation: NavigationHandle;
};

function AlarmsInCommon({ name, alarms, people, navigation }: AlarmsInCommonProps) {
  const dispatch = useDispatch<Dispatch>();
  const plan = () => dispatch(planAlarmWith(people, navigation));
  return (
    <>
      <AppCanvas>
        <UnifiedAlarmList alarms={alarms} hideNoAlarmsMessage />
        <Fab label={I18n.t('newAlarm')} choices={[{ label: I18n.t('newAlarm'), icon: 'ic_alarm', onPress: plan }]} />
      </AppCanvas>
      <ScreenFooter footerText={I18n.t('viewingAlarmsInCommon', { name })} />
    </>
  );
}

/** The alarms that the user shares with a contact. */
export function CommonAlarmsScreen({ navigation, route }: ScreenProps<'CommonAlarmsScreen'>) {
  const { contactId, contact } = route.params;
  const [selectAlarms] = useState(makeCommonAlarmsWithContactSelector);
  const { alarmsInCommon } = useSelector((state: RootState) => selectAlarms(state, { contactId }));
  return (
    <AlarmsInCommon
      name={contact.name}
      alarms={alarmsInCommon}
      people={{ selectedContacts: [contact] }}
      navigation={navigation}
    />
  );
}

/** The alarms of a group. */
export function GroupAlarmsScreen({ navigation, route }: ScreenProps<'GroupAlarmsScreen'>) {
  const { groupId, group } = route.params;
  const [selectAlarms] = useState(makeCommonAlarmsWithGroupSelector);
  const { groupAlarms } = useSelector((state: RootState) => selectAlarms(state, { groupId }));
  const members = group.members.filter(({ id }) => id !== session.userId());
  return (
    <AlarmsInCommon
      name={group.name}
      alarms={groupAlarms}
      people={{ selectedGroup: { ...group, members } }}
      navigation={navigation}
    />
  );
}
