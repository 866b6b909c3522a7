import { APP_NAME } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import type { RouteName } from './routeParams';

const APP_TITLE = { of: 'app' } as const;
/** The opener passes the text as the parameter `headerTitle`. */
const GIVEN_TITLE = { of: 'parameter' } as const;

type RouteLook = {
  /** Key of the title in the header. Without it the screen sets its own. */
  title?: TextKey | typeof APP_TITLE | typeof GIVEN_TITLE;
  /** Without it a page that slides in. An overlay lies over the screen below, without header and motion. */
  shownAs?: 'modal' | 'overlay';
  hasHeader?: false;
  hasBackButton?: false;
};

const overlay: RouteLook = { shownAs: 'overlay', hasHeader: false };
const ring: RouteLook = { shownAs: 'modal' };

/** How each route is presented. The screens themselves are bound where the navigator is built. */
export const routes: Record<RouteName, RouteLook> = {
  HomeTabs: {},
  InitialStartupScreen: { title: APP_TITLE },

  // Notices and pickers
  AlertWithImageTextAndButtonsScreen: overlay,
  DatePickerIOSScreen: overlay,
  DateTimePickerIOSScreen: overlay,
  TimePickerIOSScreen: overlay,
  HourPickerIOSScreen: overlay,
  HoursAndMinutesPickerIOSScreen: overlay,
  PickerIOSScreen: overlay,

  // Alarm lists, categories and checklists
  TodayAlarmsScreen: { title: 'todayString' },
  TomorrowAlarmsScreen: { title: 'tomorrowString' },
  AllAlarmsScreen: { title: 'allAlarms' },
  ExpiredAlarmsScreen: { title: 'expiredAlarms' },
  CategorizedAlarmListScreen: {},
  AlarmCategoriesListScreen: { title: 'setAlarmCategory' },
  EditAlarmCategoryScreen: overlay,
  EditAlarmCategoryColorScreen: overlay,
  AlertIncidentsScreen: { title: 'alertIncidents' },
  RecentlyDeletedAlarmsScreen: { title: 'recentlyDeletedAlarms' },
  RecentlyDeletedAlarmDetailsScreen: {},
  ChecklistScreen: { title: 'checklist' },
  EditTaskScreen: overlay,
  CalendarViewListScreen: { title: 'calendarView' },

  // Alarm editor
  SelectAlarmTypeScreen: { title: 'selectAlarmType' },
  NewAlarmScreen: {},
  EditAlarmScreen: {},
  DuplicateAlarmScreen: {},
  NewInstantAlarmScreen: { title: 'newInstantAlarm' },
  QuickAlarmScreen: overlay,
  SelectAlarmRepetitionScreen: { title: 'selectDaysOfWeek' },
  SelectBackupsScreen: { title: 'selectParticipants' },
  SelectGroupAlarmParticipantsScreen: { title: 'selectParticipants' },
  SelectBuddyAlarmRecipientScreen: { title: 'selectRecipient' },
  ReorderParticipantsScreen: { title: 'rearrangeParticipants' },
  SelectAlarmRingtoneScreen: { title: 'selectRingtone' },
  SelectCascadingAlarmIntervalScreen: { title: 'select' },
  ChooseDurationScreen: overlay,
  NotesScreen: { title: 'notes' },

  // Details, ringing and actions
  AlarmDetailsScreen: {},
  BackupAlarmDetailsScreen: {},
  InstantAlarmDetailsScreen: {},
  InstantParticipantAlarmDetailsScreen: {},
  AlarmConversationScreen: { title: 'alarmConversation' },
  AlarmAlertScreen: ring,
  BackupAlarmAlertScreen: ring,
  QuickAlarmAlertScreen: ring,
  AlarmPreviousOccurrencesScreen: { title: 'previousOccurrences' },
  ParticipantAlarmPreviousOccurrencesScreen: { title: 'previousOccurrences' },
  SpecifySnoozeDurationScreen: overlay,
  AlarmSubscribersScreen: overlay,
  AlarmPhotoScreen: { shownAs: 'modal', title: 'alarmPhoto' },
  ShareAlarmScreen: overlay,
  RequestPermissionsScreen: overlay,

  // Repetition, sound and other options
  CustomRepetitionScreen: { title: 'customRepetition' },
  SelectHoursAndMinutesRepetitionScreen: { title: 'selectHoursAndMinutes' },
  SelectHourlyRepetitionScreen: { title: 'selectHourlyRepetition' },
  SelectRingerSettingsScreen: { title: 'soundAndVibration' },
  SelectCustomAlarmRingtoneScreen: { title: 'selectMusic' },
  AutoSnoozeConfigurationScreen: { title: 'autoSnoozeConfiguration' },
  CriticalAlertsConfigurationScreen: { title: 'ringOnVibrate' },
  SelectTimezoneScreen: { title: 'selectTimezone' },
  CalendarsListScreen: { title: 'saveToCalendar' },

  // Contacts and groups
  ContactDetailsScreen: { title: 'contactDetails' },
  InvitedContactDetailsScreen: { title: 'contactDetails' },
  EditContactNameScreen: { title: 'editName' },
  ShowContactImageScreen: { title: 'profileImage' },
  CommonAlarmsScreen: { title: 'commonAlarms' },
  CommonGroupsScreen: { title: 'commonGroups' },
  NewContactScreen: { title: 'newContact' },
  OtherContactListScreen: { title: 'inviteContact' },
  GroupListScreen: { title: 'groups' },
  NewGroupScreen: { title: 'newGroup' },
  GroupDetailsScreen: { title: 'groupDetails' },
  GroupAlarmsScreen: { title: 'groupAlarmsTitle' },
  EditGroupNameScreen: { title: 'editName' },
  EditGroupAddMembersScreen: { title: 'addMembers' },
  ShowGroupImageScreen: { title: 'groupImage' },
  ChangeGroupMembersConfigScreen: { title: GIVEN_TITLE },
  ChangeGroupMemberStateScreen: { title: 'changeStatus' },
  SelectMembersScreen: { title: GIVEN_TITLE },

  // Registration, account and first steps
  WelcomeScreen: { hasHeader: false },
  OnboardingScreen: { hasHeader: false },
  LoginScreen: {},
  EnterNewUserInfoScreen: { title: 'registration' },
  EnterNewUserVerificationCodeScreen: { title: 'verify' },
  EnterProfileInfoScreen: { title: 'profile' },
  EnterExistingUserInfoScreen: { title: 'registration' },
  EnterExistingUserVerificationCodeScreen: { title: 'verify' },
  PhoneNumberRequiredScreen: { title: GIVEN_TITLE },
  ShowProfileImageScreen: { title: 'profileImage' },
  UpdatePhoneNumberScreen: { title: 'updatePhoneNumber' },
  UpdatePhoneNumberVerificationScreen: { title: 'updatePhoneNumber' },
  DeleteAccountConfirmationScreen: { title: 'deleteAccount' },
  WhatsNewScreen: { shownAs: 'modal', hasHeader: false },
  UpdateNowScreen: { title: 'updateNow', hasBackButton: false },
  WelcomeAlarmsListScreen: overlay,

  // Settings, help, notices and the web companion
  AboutScreen: { title: 'about' },
  ViewLicensesScreen: { title: 'licenses' },
  PrivacyPolicyScreen: { title: 'privacyPolicy' },
  TermsOfServiceScreen: { title: 'termsOfService' },
  ReleaseNotesScreen: { title: 'releaseNotes' },
  SocialMediaLinksScreen: { title: 'followQuorelOnSocialMedia' },
  SendFeedbackScreen: { title: 'sendFeedback' },
  ReportProblemScreen: { title: 'reportAProblem' },
  TroubleshootingScreen: { title: 'troubleshooting' },
  IosFocusModeInstructionsScreen: {},
  ChangeAppLanguageInstructionsScreen: { title: 'changeAppLanguage' },
  SelectAdvancedSettingsScreen: { title: 'advancedSettings' },
  SelectNotificationSettingsScreen: { title: 'notificationSettings' },
  MissedAlarmsScreen: { title: 'missedAlarms' },
  AlarmsNotRespondedToScreen: { title: 'pendingParticipantAlarms' },
  AlarmsWithUnreadChatMessagesScreen: { title: 'alarmsWithUnreadChatMessages' },
  SystemNotificationsScreen: { title: 'systemNotifications' },
  QrCodeScanScreen: { title: 'quorelWeb' },
  ActiveWebSessionScreen: { title: 'quorelWeb' },
  SleepTimerScreen: overlay,
};

/** The text in a route's header; empty where the screen sets its own. */
export function getHeaderTitle(name: RouteName, params?: object): string {
  const { title } = routes[name];
  if (title === APP_TITLE) {
    return APP_NAME;
  }
  if (title === GIVEN_TITLE) {
    return params && 'headerTitle' in params ? String(params.headerTitle) : '';
  }
  return typeof title === 'string' ? I18n.t(title) : '';
}
