import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { noticeLists } from '../../state/selectors/notices';
import type { Dispatch } from '../../state/store';
import { askToMarkAlarmsAsComplete } from '../../sync/answers/markAlarmsAsComplete';
import { ContextMenu } from '../../ui/ContextMenu';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { UnifiedAlarmList } from '../../widgets/alarmList/UnifiedAlarmList';

type AlarmNoticesRoute = 'MissedAlarmsScreen' | 'AlarmsNotRespondedToScreen' | 'AlarmsWithUnreadChatMessagesScreen';

function MissedAlarmsMenu() {
  const dispatch = useDispatch<Dispatch>();
  const complete = { text: I18n.t('markAlarmsAsComplete'), onPress: () => dispatch(askToMarkAlarmsAsComplete()) };
  return <HeaderButton icon="ic_more_vert" label={I18n.t('more')} onPress={() => ContextMenu.show([complete])} />;
}

/** Alarms that wait for the user. While it is in front it closes itself once none is left. */
export function AlarmNoticesScreen({ navigation, route }: ScreenProps<AlarmNoticesRoute>) {
  const { name, key } = route;
  const alarms = useSelector((state: RootState) => noticeLists[name](state));
  const isEmpty = alarms.length === 0;
  const closeIfEmpty = useCallback(() => {
    if (isEmpty) {
      removeRoute(navigation, key);
    }
  }, [isEmpty, navigation, key]);
  useFocusEffect(closeIfEmpty);

  useLayoutEffect(() => {
    if (name === 'MissedAlarmsScreen') {
      navigation.setOptions({ headerRight: () => <MissedAlarmsMenu /> });
    }
  }, [navigation, name]);

  return <AppCanvas>{!isEmpty && <UnifiedAlarmList alarms={alarms} arrangement="flat" />}</AppCanvas>;
}
