import { lazy, type ComponentType } from 'react';
import { RequestPermissionsScreen } from '../screens/account/RequestPermissionsScreen';
import { WelcomeScreen } from '../screens/account/WelcomeScreen';
import { ChecklistScreen } from '../screens/checklists/ChecklistScreen';
import { EditTaskScreen } from '../screens/checklists/EditTaskScreen';
import { AlarmDetailsScreen } from '../screens/details/AlarmDetailsScreen';
import { RingingScreen } from '../screens/details/ringing/RingingScreen';
import { SpecifySnoozeDurationScreen } from '../screens/details/answers/SpecifySnoozeDurationScreen';
import { ChooseDurationScreen } from '../screens/editor/choices/ChooseDurationScreen';
import { DuplicateAlarmScreen } from '../screens/editor/DuplicateAlarmScreen';
import { EditAlarmScreen } from '../screens/editor/EditAlarmScreen';
import { NewAlarmScreen } from '../screens/editor/NewAlarmScreen';
import { SelectBackupsScreen } from '../screens/editor/people/SelectBackupsScreen';
import { SelectBuddyAlarmRecipientScreen } from '../screens/editor/people/SelectBuddyAlarmRecipientScreen';
import { SelectGroupAlarmParticipantsScreen } from '../screens/editor/people/SelectGroupAlarmParticipantsScreen';
import { QuickAlarmScreen } from '../screens/editor/QuickAlarmScreen';
import { SelectAlarmTypeScreen } from '../screens/editor/SelectAlarmTypeScreen';
import { CategorizedAlarmListScreen } from '../screens/lists/CategorizedAlarmListScreen';
import { FilteredAlarmsScreen } from '../screens/lists/FilteredAlarmsScreen';
import { AlarmNoticesScreen } from '../screens/notices/AlarmNoticesScreen';
import { ContactDetailsScreen } from '../screens/people/ContactDetailsScreen';
import { OtherContactListScreen } from '../screens/people/OtherContactListScreen';
import { SelectMembersScreen } from '../screens/people/SelectMembersScreen';
import { AlertWithImageTextAndButtonsScreen } from '../ui/dialogs/AlertWithImageTextAndButtonsScreen';
import type { ScreenProps } from '../ui/navigation/stack';
import {
  DatePickerIOSScreen,
  DateTimePickerIOSScreen,
  HourPickerIOSScreen,
  HoursAndMinutesPickerIOSScreen,
  PickerIOSScreen,
  TimePickerIOSScreen,
} from '../ui/pickers/iosPickerScreens';
import type { RouteName } from '../ui/routes/routeParams';
import { HomeTabs } from './HomeTabs';
import { InitialStartupScreen } from './InitialStartupScreen';

type Screens = { [Name in RouteName]: ComponentType<ScreenProps<Name>> };

/** A screen that most runs of the app never open: its code is loaded when it is first needed. */
const later = <Name extends RouteName>(name: Name, load: () => Promise<Pick<Screens, Name>>) =>
  lazy(async () => ({ default: (await load())[name] }));

/** The screen of each route. */
export const screens: Screens = {
  HomeTabs,
  InitialStartupScreen,

  // Notices and pickers
  AlertWithImageTextAndButtonsScreen,
  DatePickerIOSScreen,
  DateTimePickerIOSScreen,
  TimePickerIOSScreen,
  HourPickerIOSScreen,
  HoursAndMinutesPickerIOSScreen,
  PickerIOSScreen,

  // Alarm lists, categories and checklists
  TodayAlarmsScreen: FilteredAlarmsScreen,
  TomorrowAlarmsScreen: FilteredAlarmsScreen,
  AllAlarmsScreen: FilteredAlarmsScreen,
  ExpiredAlarmsScreen: FilteredAlarmsScreen,
  CategorizedAlarmListScreen,
  AlarmCategoriesListScreen: later(
    'AlarmCategoriesListScreen',
    () => import('../screens/categories/AlarmCategoriesListScreen'),
  ),
  EditAlarmCategoryScreen: later(
    'EditAlarmCategoryScreen',
    () => import('../screens/categories/EditAlarmCategoryScreen'),
  ),
  EditAlarmCategoryColorScreen: later(
    'EditAlarmCategoryColorScreen',
    () => import('../screens/categories/EditAlarmCategoryColorScreen'),
  ),
  AlertIncidentsScreen: FilteredAlarmsScreen,
  RecentlyDeletedAlarmsScreen: FilteredAlarmsScreen,
  RecentlyDeletedAlarmDetailsScreen: later(
    'RecentlyDeletedAlarmDetailsScreen',
    () => import('../screens/details/RecentlyDeletedAlarmDetailsScreen'),
  ),
  CalendarViewListScreen: later('CalendarViewListScreen', () => import('../screens/calendar/CalendarViewListScreen')),
  ChecklistScreen,
  EditTaskScreen,

  // Alarm editor
  SelectAlarmTypeScreen,
  NewAlarmScreen,
  EditAlarmScreen,
  DuplicateAlarmScreen,
  NewInstantAlarmScreen: later('NewInstantAlarmScreen', () => import('../screens/editor/NewInstantAlarmScreen')),
  QuickAlarmScreen,
  SelectAlarmRepetitionScreen: later(
    'SelectAlarmRepetitionScreen',
    () => import('../screens/editor/choices/SelectAlarmRepetitionScreen'),
  ),
  SelectBackupsScreen,
  SelectGroupAlarmParticipantsScreen,
  SelectBuddyAlarmRecipientScreen,
  ReorderParticipantsScreen: later(
    'ReorderParticipantsScreen',
    () => import('../screens/editor/people/ReorderParticipantsScreen'),
  ),
  SelectAlarmRingtoneScreen: later(
    'SelectAlarmRingtoneScreen',
    () => import('../screens/options/SelectAlarmRingtoneScreen'),
  ),
  SelectCascadingAlarmIntervalScreen: later(
    'SelectCascadingAlarmIntervalScreen',
    () => import('../screens/editor/people/SelectCascadingAlarmIntervalScreen'),
  ),
  ChooseDurationScreen,
  NotesScreen: later('NotesScreen', () => import('../screens/editor/notes/NotesScreen')),

  // Details, ringing and actions
  AlarmDetailsScreen,
  BackupAlarmDetailsScreen: AlarmDetailsScreen,
  InstantAlarmDetailsScreen: AlarmDetailsScreen,
  InstantParticipantAlarmDetailsScreen: AlarmDetailsScreen,
  AlarmConversationScreen: later('AlarmConversationScreen', () => import('../screens/chat/AlarmConversationScreen')),
  AlarmAlertScreen: RingingScreen,
  BackupAlarmAlertScreen: RingingScreen,
  QuickAlarmAlertScreen: RingingScreen,
  AlarmPreviousOccurrencesScreen: later(
    'AlarmPreviousOccurrencesScreen',
    () => import('../screens/history/AlarmPreviousOccurrencesScreen'),
  ),
  ParticipantAlarmPreviousOccurrencesScreen: later(
    'ParticipantAlarmPreviousOccurrencesScreen',
    () => import('../screens/history/AlarmPreviousOccurrencesScreen'),
  ),
  SpecifySnoozeDurationScreen,
  AlarmSubscribersScreen: later(
    'AlarmSubscribersScreen',
    () => import('../screens/details/followers/AlarmSubscribersScreen'),
  ),
  AlarmPhotoScreen: later('AlarmPhotoScreen', () => import('../screens/details/AlarmPhotoScreen')),
  ShareAlarmScreen: later('ShareAlarmScreen', () => import('../screens/sharing/ShareAlarmScreen')),
  RequestPermissionsScreen,

  // Repetition, sound and other options
  CustomRepetitionScreen: later('CustomRepetitionScreen', () => import('../screens/options/CustomRepetitionScreen')),
  SelectHoursAndMinutesRepetitionScreen: later(
    'SelectHoursAndMinutesRepetitionScreen',
    () => import('../screens/options/SelectHoursAndMinutesRepetitionScreen'),
  ),
  SelectHourlyRepetitionScreen: later(
    'SelectHourlyRepetitionScreen',
    () => import('../screens/options/SelectHoursAndMinutesRepetitionScreen'),
  ),
  SelectRingerSettingsScreen: later(
    'SelectRingerSettingsScreen',
    () => import('../screens/options/SelectRingerSettingsScreen'),
  ),
  SelectCustomAlarmRingtoneScreen: later(
    'SelectCustomAlarmRingtoneScreen',
    () => import('../screens/options/SelectCustomAlarmRingtoneScreen'),
  ),
  AutoSnoozeConfigurationScreen: later(
    'AutoSnoozeConfigurationScreen',
    () => import('../screens/options/AutoSnoozeConfigurationScreen'),
  ),
  CriticalAlertsConfigurationScreen: later(
    'CriticalAlertsConfigurationScreen',
    () => import('../screens/options/CriticalAlertsConfigurationScreen'),
  ),
  SelectTimezoneScreen: later('SelectTimezoneScreen', () => import('../screens/options/SelectTimezoneScreen')),
  CalendarsListScreen: later('CalendarsListScreen', () => import('../screens/options/CalendarsListScreen')),

  // Contacts and groups
  ContactDetailsScreen,
  InvitedContactDetailsScreen: later(
    'InvitedContactDetailsScreen',
    () => import('../screens/people/InvitedContactDetailsScreen'),
  ),
  EditContactNameScreen: later('EditContactNameScreen', () => import('../screens/people/EditContactNameScreen')),
  ShowContactImageScreen: later('ShowContactImageScreen', () => import('../screens/people/ShowContactImageScreen')),
  CommonAlarmsScreen: later('CommonAlarmsScreen', () => import('../screens/people/CommonAlarmsScreen')),
  CommonGroupsScreen: later('CommonGroupsScreen', () => import('../screens/groups/CommonGroupsScreen')),
  NewContactScreen: later('NewContactScreen', () => import('../screens/people/NewContactScreen')),
  OtherContactListScreen,
  GroupListScreen: later('GroupListScreen', () => import('../screens/groups/GroupListScreen')),
  NewGroupScreen: later('NewGroupScreen', () => import('../screens/groups/NewGroupScreen')),
  GroupDetailsScreen: later('GroupDetailsScreen', () => import('../screens/groups/GroupDetailsScreen')),
  GroupAlarmsScreen: later('GroupAlarmsScreen', () => import('../screens/people/CommonAlarmsScreen')),
  EditGroupNameScreen: later('EditGroupNameScreen', () => import('../screens/groups/EditGroupNameScreen')),
  EditGroupAddMembersScreen: later(
    'EditGroupAddMembersScreen',
    () => import('../screens/groups/EditGroupAddMembersScreen'),
  ),
  ShowGroupImageScreen: later('ShowGroupImageScreen', () => import('../screens/groups/ShowGroupImageScreen')),
  ChangeGroupMembersConfigScreen: later(
    'ChangeGroupMembersConfigScreen',
    () => import('../screens/groups/ChangeGroupMembersConfigScreen'),
  ),
  ChangeGroupMemberStateScreen: later(
    'ChangeGroupMemberStateScreen',
    () => import('../screens/groups/ChangeGroupMemberStateScreen'),
  ),
  SelectMembersScreen,

  // Registration, account and first steps
  WelcomeScreen,
  OnboardingScreen: later('OnboardingScreen', () => import('../screens/welcome/OnboardingScreen')),
  LoginScreen: later('LoginScreen', () => import('../screens/account/LoginScreen')),
  EnterNewUserInfoScreen: later(
    'EnterNewUserInfoScreen',
    () => import('../screens/account/number/EnterNewUserInfoScreen'),
  ),
  EnterNewUserVerificationCodeScreen: later(
    'EnterNewUserVerificationCodeScreen',
    () => import('../screens/account/code/EnterNewUserVerificationCodeScreen'),
  ),
  EnterProfileInfoScreen: later('EnterProfileInfoScreen', () => import('../screens/account/EnterProfileInfoScreen')),
  EnterExistingUserInfoScreen: later(
    'EnterExistingUserInfoScreen',
    () => import('../screens/account/number/EnterExistingUserInfoScreen'),
  ),
  EnterExistingUserVerificationCodeScreen: later(
    'EnterExistingUserVerificationCodeScreen',
    () => import('../screens/account/code/EnterExistingUserVerificationCodeScreen'),
  ),
  PhoneNumberRequiredScreen: later(
    'PhoneNumberRequiredScreen',
    () => import('../screens/account/number/PhoneNumberRequiredScreen'),
  ),
  ShowProfileImageScreen: later('ShowProfileImageScreen', () => import('../screens/account/ShowProfileImageScreen')),
  UpdatePhoneNumberScreen: later(
    'UpdatePhoneNumberScreen',
    () => import('../screens/account/number/UpdatePhoneNumberScreen'),
  ),
  UpdatePhoneNumberVerificationScreen: later(
    'UpdatePhoneNumberVerificationScreen',
    () => import('../screens/account/code/UpdatePhoneNumberVerificationScreen'),
  ),
  DeleteAccountConfirmationScreen: later(
    'DeleteAccountConfirmationScreen',
    () => import('../screens/account/DeleteAccountConfirmationScreen'),
  ),
  WhatsNewScreen: later('WhatsNewScreen', () => import('../screens/account/WhatsNewScreen')),
  UpdateNowScreen: later('UpdateNowScreen', () => import('../screens/account/UpdateNowScreen')),
  WelcomeAlarmsListScreen: later('WelcomeAlarmsListScreen', () => import('../screens/welcome/WelcomeAlarmsListScreen')),

  // Settings, help, notices and the web companion
  AboutScreen: later('AboutScreen', () => import('../screens/about/AboutScreen')),
  ViewLicensesScreen: later('ViewLicensesScreen', () => import('../screens/about/legalPages')),
  PrivacyPolicyScreen: later('PrivacyPolicyScreen', () => import('../screens/about/legalPages')),
  TermsOfServiceScreen: later('TermsOfServiceScreen', () => import('../screens/about/legalPages')),
  ReleaseNotesScreen: later('ReleaseNotesScreen', () => import('../screens/about/ReleaseNotesScreen')),
  SocialMediaLinksScreen: later('SocialMediaLinksScreen', () => import('../screens/about/SocialMediaLinksScreen')),
  SendFeedbackScreen: later('SendFeedbackScreen', () => import('../screens/about/TicketForm')),
  ReportProblemScreen: later('ReportProblemScreen', () => import('../screens/about/TicketForm')),
  TroubleshootingScreen: later('TroubleshootingScreen', () => import('../screens/about/TroubleshootingScreen')),
  IosFocusModeInstructionsScreen: later(
    'IosFocusModeInstructionsScreen',
    () => import('../screens/help/IosFocusModeInstructionsScreen'),
  ),
  ChangeAppLanguageInstructionsScreen: later(
    'ChangeAppLanguageInstructionsScreen',
    () => import('../screens/help/ChangeAppLanguageInstructionsScreen'),
  ),
  SelectAdvancedSettingsScreen: later(
    'SelectAdvancedSettingsScreen',
    () => import('../screens/settings/SelectAdvancedSettingsScreen'),
  ),
  SelectNotificationSettingsScreen: later(
    'SelectNotificationSettingsScreen',
    () => import('../screens/settings/SelectNotificationSettingsScreen'),
  ),
  MissedAlarmsScreen: AlarmNoticesScreen,
  AlarmsNotRespondedToScreen: AlarmNoticesScreen,
  AlarmsWithUnreadChatMessagesScreen: AlarmNoticesScreen,
  SystemNotificationsScreen: later(
    'SystemNotificationsScreen',
    () => import('../screens/notices/SystemNotificationsScreen'),
  ),
  QrCodeScanScreen: later('QrCodeScanScreen', () => import('../screens/companion/QrCodeScanScreen')),
  ActiveWebSessionScreen: later('ActiveWebSessionScreen', () => import('../screens/companion/ActiveWebSessionScreen')),
  SleepTimerScreen: later('SleepTimerScreen', () => import('../screens/settings/SleepTimerScreen')),
};
