import { ActionTypes } from '../ActionTypes.ts';

const panel =
  <Type extends string>(type: Type, ...names: string[]) =>
  (...values: unknown[]) => {
    const fields = Object.fromEntries(names.map((name, place) => [name, values[place]]));
    return { type, payload: names.length > 0 ? fields : (values[0] ?? {}) };
  };

/** Opens, closes and fills the panels of the web companion. A phone has none: there, these change nothing. */
export const webPanelActions = {
  showNewAlarmWizard: panel(ActionTypes.SHOW_NEW_ALARM_WIZARD),
  showNewInstantAlarmWizard: panel(ActionTypes.SHOW_NEW_INSTANT_ALARM_WIZARD),
  showEditAlarmWizard: panel(ActionTypes.SHOW_EDIT_ALARM_WIZARD, 'alarmId'),
  showNewGroupWizard: panel(ActionTypes.SHOW_NEW_GROUP_WIZARD),
  showEditGroupWizard: panel(ActionTypes.SHOW_EDIT_GROUP_WIZARD, 'groupId'),
  hideNewAlarmWizard: panel(ActionTypes.HIDE_NEW_ALARM_WIZARD),
  hideNewInstantAlarmWizard: panel(ActionTypes.HIDE_NEW_INSTANT_ALARM_WIZARD),
  hideEditAlarmWizard: panel(ActionTypes.HIDE_EDIT_ALARM_WIZARD),
  hideNewGroupWizard: panel(ActionTypes.HIDE_NEW_GROUP_WIZARD),
  hideEditGroupWizard: panel(ActionTypes.HIDE_EDIT_GROUP_WIZARD),
  showSelectAlarmTypeScreen: panel(ActionTypes.SHOW_SELECT_ALARM_TYPE_SCREEN),
  showAlarmDetailsScreen: panel(ActionTypes.SHOW_ALARM_DETAILS_SCREEN, 'alarmId'),
  showInstantAlarmDetailsScreen: panel(ActionTypes.SHOW_INSTANT_ALARM_DETAILS_SCREEN, 'alarmId'),
  showParticipantAlarmDetailsScreen: panel(ActionTypes.SHOW_PARTICIPANT_ALARM_DETAILS_SCREEN, 'alarmId'),
  showInstantParticipantAlarmDetailsScreen: panel(ActionTypes.SHOW_INSTANT_PARTICIPANT_ALARM_DETAILS_SCREEN, 'alarmId'),
  showGroupDetailsScreen: panel(ActionTypes.SHOW_GROUP_DETAILS_SCREEN, 'groupId'),
  showContactDetailsScreen: panel(ActionTypes.SHOW_CONTACT_DETAILS_SCREEN, 'contactId'),
  showChangeMemberStateScreen: panel(
    ActionTypes.SHOW_CHANGE_MEMBER_STATE_SCREEN,
    'groupId',
    'groupName',
    'members',
    'updateMemberState',
    'memberToChange',
  ),
  hideChangeGroupMemberStateScreen: panel(ActionTypes.HIDE_CHANGE_MEMBER_STATE_SCREEN),
  showProfileAndSettingsScreen: panel(ActionTypes.SHOW_PROFILE_AND_SETTINGS_SCREEN),
  hideAlarmDetailsScreen: panel(ActionTypes.HIDE_ALARM_DETAILS_SCREEN),
  hideInstantAlarmDetailsScreen: panel(ActionTypes.HIDE_INSTANT_ALARM_DETAILS_SCREEN),
  hideParticipantAlarmDetailsScreen: panel(ActionTypes.HIDE_PARTICIPANT_ALARM_DETAILS_SCREEN),
  hideGroupDetailsScreen: panel(ActionTypes.HIDE_GROUP_DETAILS_SCREEN),
  hideContactDetailsScreen: panel(ActionTypes.HIDE_CONTACT_DETAILS_SCREEN),
  closeChangeGroupMemberStateScreen: panel(ActionTypes.HIDE_CHANGE_MEMBER_STATE_SCREEN),
  closeNewAlarmWizard: panel(ActionTypes.HIDE_NEW_ALARM_WIZARD),
  closeEditAlarmWizard: panel(ActionTypes.HIDE_EDIT_ALARM_WIZARD),
  closeInstantAlarmWizard: panel(ActionTypes.HIDE_NEW_INSTANT_ALARM_WIZARD),
  closeNewGroupWizard: panel(ActionTypes.HIDE_NEW_GROUP_WIZARD),
  closeEditGroupWizard: panel(ActionTypes.HIDE_EDIT_GROUP_WIZARD),
  showDuplicateAlarmWizard: panel(ActionTypes.SHOW_DUPLICATE_ALARM_WIZARD),
  hideDuplicateAlarmWizard: panel(ActionTypes.HIDE_DUPLICATE_ALARM_WIZARD),
  closeDuplicateAlarmWizard: panel(ActionTypes.HIDE_DUPLICATE_ALARM_WIZARD),
  showAlarmConversationScreen: panel(ActionTypes.SHOW_ALARM_CONVERSATION_SCREEN, 'alarmId'),
  hideAlarmConversationScreen: panel(ActionTypes.HIDE_ALARM_CONVERSATION_SCREEN),
  showAlarmHistoryScreen: panel(ActionTypes.SHOW_ALARM_HISTORY_SCREEN, 'alarm'),
  hideAlarmHistoryScreen: panel(ActionTypes.HIDE_ALARM_HISTORY_SCREEN),
  showReportAProblemScreen: panel(ActionTypes.SHOW_REPORT_A_PROBLEM_SCREEN),
  hideReportAProblemScreen: panel(ActionTypes.HIDE_REPORT_A_PROBLEM_SCREEN),
  hideProfileAndSettingsScreen: panel(ActionTypes.HIDE_PROFILE_AND_SETTINGS_SCREEN),
  hideSelectAlarmTypeScreen: panel(ActionTypes.HIDE_SELECT_ALARM_TYPE_SCREEN),
  resetInspectorPanel: panel(ActionTypes.RESET_INSPECTOR_PANEL),
  setCurrentlySelectedAlarmCategoryId: panel(ActionTypes.SET_CURRENTLY_SELECTED_ALARM_CATEGORY_ID, 'id'),
  setCurrentlySelectedTaskListId: panel(ActionTypes.SET_CURRENTLY_SELECTED_TASK_LIST_ID, 'id'),
  setShowQuickReminder: panel(ActionTypes.SET_SHOW_QUICK_REMINDER, 'showQuickReminder'),
  setShowSidebar: panel(ActionTypes.SET_SHOW_SIDEBAR, 'showSidebar'),
  setShowAppRunningElsewhereAlert: panel(
    ActionTypes.SET_SHOW_APP_RUNNING_ELSEWHERE_ALERT,
    'showAppRunningElsewhereAlert',
  ),
  setTabActiveIndex: panel(ActionTypes.SET_TAB_ACTIVE_INDEX, 'tabActiveIndex'),
  setMobileAndWebTimezoneMismatchDetected: panel(
    ActionTypes.SET_MOBILE_AND_WEB_TIMEZONE_MISMATCH_DETECTED,
    'mobileAndWebTimezoneMismatchDetected',
  ),
  setShowAlertIncidents: panel(ActionTypes.SET_SHOW_ALERT_INCIDENTS, 'showAlertIncidents'),
  setShowRecentlyDeletedAlarms: panel(ActionTypes.SET_SHOW_RECENTLY_DELETED_ALARMS, 'showRecentlyDeletedAlarms'),
};

export type PanelAction = ReturnType<(typeof webPanelActions)[keyof typeof webPanelActions]>;
