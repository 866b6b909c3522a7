import { I18n } from '../../core/I18n';
import { toggleCategorizedAlarmView } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import { deletePastAlarms } from '../../sync/alarms/inactive';
import { muteAllAlarms } from '../../sync/user/mute';
import { ContextMenu } from '../../ui/ContextMenu';
import { push, type NavigationHandle } from '../../ui/navigation/stack';

/** What can be done with all alarms at once. */
export const showAlarmListMenu =
  (navigation: NavigationHandle): AsyncAction =>
  (dispatch, getState) => {
    const { categorizedAlarmView, muteAlarms } = getState().userSettings;
    ContextMenu.show([
      {
        text: I18n.t(categorizedAlarmView ? 'switchToListView' : 'switchToSummaryView'),
        onPress: () => dispatch(toggleCategorizedAlarmView()),
      },
      {
        text: I18n.t(muteAlarms ? 'unmuteAlarms' : 'muteAlarms'),
        onPress: () => dispatch(muteAllAlarms(!muteAlarms)),
      },
      { text: I18n.t('deleteInactiveAlarms'), onPress: () => dispatch(deletePastAlarms()) },
      {
        text: I18n.t('viewRecentlyDeletedAlarms'),
        onPress: () => push(navigation, 'RecentlyDeletedAlarmsScreen'),
      },
      { text: I18n.t('reportAProblem'), onPress: () => push(navigation, 'ReportProblemScreen') },
    ]);
  };
