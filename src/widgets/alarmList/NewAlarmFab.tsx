import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { canCreateNewAlarm } from '../../sync/alarms/limit';
import { lookUpSetupAdvice } from '../../sync/notices/setupAdvice';
import { Fab, type FabChoice } from '../../ui/controls/Fab';
import { navigate, pop, push } from '../../ui/navigation/stack';
import type { RouteParams } from '../../ui/routes/routeParams';

type NewAlarmFabProps = {
  /** Where the new alarm starts from, asked when it is opened: a category, or a day of the calendar. */
  getStart?: () => NonNullable<RouteParams['SelectAlarmTypeScreen']>;
  onFabStateChange?: (isExpanded: boolean) => void;
  /** Makes an alarm at once, without asking for its kind. */
  hideQuickAlarm?: boolean;
};

/** The round button above a list of alarms. */
export function NewAlarmFab({ getStart, onFabStateChange, hideQuickAlarm = false }: NewAlarmFabProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const openIfAllowed = (open: () => void) => () => {
    if (dispatch(canCreateNewAlarm(navigation))) {
      open();
      void dispatch(lookUpSetupAdvice());
    }
  };
  const newAlarm: FabChoice = {
    label: I18n.t('newAlarm'),
    icon: 'ic_alarm',
    onPress: openIfAllowed(() => navigate(navigation, 'SelectAlarmTypeScreen', getStart?.())),
  };
  const quickAlarm: FabChoice = {
    label: I18n.t('quickAlarm'),
    icon: 'ic_quick_alarm',
    onPress: openIfAllowed(() =>
      push(navigation, 'QuickAlarmScreen', { onClose: () => pop(navigation), ...getStart?.() }),
    ),
  };
  return (
    <Fab
      label={I18n.t('newAlarm')}
      choices={hideQuickAlarm ? [newAlarm] : [newAlarm, quickAlarm]}
      onFabStateChange={onFabStateChange}
    />
  );
}
