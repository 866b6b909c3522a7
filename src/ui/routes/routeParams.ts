import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ExistingUserRegistrationEntryPoints } from '../../core/constants/analytics';
import type {
  Alarm,
  AlarmGroup,
  AlarmParticipant,
  AlarmType,
  ParticipantResponse,
  StoredRepeatType,
} from '../../model/records/alarm';
import type { AlarmCategory, AlarmCategoryChanges, AlarmCategoryColor } from '../../model/records/category';
import type { ChecklistItem } from '../../model/records/checklist';
import type { GroupMember, ParticipantState } from '../../model/records/group';
import type { AlarmRingtone, RingerSettings } from '../../model/records/ringer';
import type { ExportedEvent } from '../../model/rings/calendarExport';
import type { Ring } from '../../model/rings/rings';
import type { WebSession } from '../../model/webSession';
import type { DeviceCalendar } from '../../platform/services';
import type { OverlayAlertOptions } from '../dialogs/options';
import type { ImageWithTextAndButtonsProps } from '../frames/ImageWithTextAndButtons';
import type { NavigationHandle } from '../navigation/stack';
import type { PickerItem, PickerValue } from '../pickers/options';

type None = undefined;
type Close = () => void;

/** The tabs of the home screen. */
export type TabParams = {
  AlarmListScreen: None;
  ChecklistScreen: None;
  ContactListScreen: None;
  NotificationsScreen: None;
  SettingsScreen: None;
};

type EntryPoint = (typeof ExistingUserRegistrationEntryPoints)[keyof typeof ExistingUserRegistrationEntryPoints];

/** What a person or a group is picked by: a contact, a participant or a member. */
export type Person = { id: string; name: string; mobileNumber: string };
type PersonGroup = { id: string; name: string; members: Person[] };

type Picked<Value> = { onConfirm: (value: Value) => void; onCancel: Close };
type DatePickerParams = Picked<number> & { date?: number; minimumDate?: number };

/** Where the details were opened decides what follows an edit. */
type AlarmDetailsParams = { alarmId: string; isViaCalendar?: boolean; isViaAlarmAlert?: boolean };

/** What came with the ring. */
type RingParams = { alarmId: string; ring: Ring; alarmName: string; shortAlarmAlert?: string | undefined };

type RepetitionSaved = (repeatType: StoredRepeatType, repeat: string) => void;

type AlarmStart = {
  selectedContacts?: Person[];
  selectedGroup?: PersonGroup;
  selectedDate?: number | null;
  alarmCategoryId?: string;
};

type Snooze = { enabled: boolean; duration: number; count: number };
type CriticalAlerts = { enabled: boolean; volume: number };

type IntervalOption = { id: string; label: string; value: number };

/** The screen closes itself. */
export type ChooseDurationParams = {
  title?: string;
  initialDuration?: number;
  /** Columns of buttons, each adding to the duration. */
  intervals?: readonly (readonly { label: string; value: number }[])[];
  /** Without it a duration is longer than nothing and shorter than a day. */
  isValidDuration?: (duration: number) => boolean;
  /** A button was refused; gets the duration that stays. */
  handleInvalidDurationSelection?: (duration: number) => void;
  getDurationAsString?: (duration: number) => string;
  getDisplayTextForDuration?: (duration: number) => string;
  additionalHelperText?: (duration: number) => string;
  onSaveDuration: (duration: number) => void;
};

/** A new user's id, handed on from screen to screen until registration and profile are done. */
type Registered = { onSuccessfulRegistration: (uid: string) => void };

type CodeRequest = { requestId: string; countryCode: string; mobileNumber: string; cca2: string };

type MemberConfig = { id: string; order?: number; state?: ParticipantState; responseStatus?: ParticipantResponse };

/** Every route of the one stack with what it is opened with. Results come back through the callbacks. */
export type RouteParams = {
  HomeTabs: NavigatorScreenParams<TabParams> | None;
  InitialStartupScreen: None;

  // Notices and pickers
  AlertWithImageTextAndButtonsScreen: OverlayAlertOptions;
  DatePickerIOSScreen: DatePickerParams;
  DateTimePickerIOSScreen: DatePickerParams;
  TimePickerIOSScreen: Picked<number> & { date?: number };
  HourPickerIOSScreen: Picked<number> & { hours?: number };
  HoursAndMinutesPickerIOSScreen: Picked<number> & { hours?: number; minutes?: number };
  PickerIOSScreen: Picked<PickerValue> & { items: readonly PickerItem[]; selectedItemValue?: PickerValue };

  // Alarm lists, categories and checklists
  TodayAlarmsScreen: None;
  TomorrowAlarmsScreen: None;
  AllAlarmsScreen: None;
  ExpiredAlarmsScreen: None;
  CategorizedAlarmListScreen: { id: string; name: string };
  AlarmCategoriesListScreen: {
    selectedAlarmCategoryId: string;
    onSelectAlarmCategory: (categoryId: string) => void;
    onUnselectAlarmCategory: (categoryId: string) => void;
  };
  EditAlarmCategoryScreen: {
    alarmCategory?: AlarmCategory;
    isEdit?: boolean;
    onSave: (category: Pick<AlarmCategory, 'name' | 'color' | 'source'>) => void;
    onClose: Close;
  };
  EditAlarmCategoryColorScreen: {
    alarmCategory: AlarmCategory;
    onSave: (changes: AlarmCategoryChanges & { color: AlarmCategoryColor }) => void;
    onClose: Close;
  };
  AlertIncidentsScreen: None;
  RecentlyDeletedAlarmsScreen: None;
  RecentlyDeletedAlarmDetailsScreen: AlarmDetailsParams & { isDeleted?: boolean };
  ChecklistScreen: { checklistId: string; isNew: boolean };
  EditTaskScreen: { task: ChecklistItem; onSaveTask: (taskId: string, text: string) => void };
  CalendarViewListScreen: None;

  // Alarm editor
  SelectAlarmTypeScreen: (AlarmStart & { onClose?: Close }) | None;
  NewAlarmScreen: AlarmStart & { alarmType: AlarmType; onClose: Close };
  EditAlarmScreen: { alarmId: string; onClose: Close };
  DuplicateAlarmScreen: { baseAlarm: Alarm; alarmCategoryId: string; onClose: Close };
  NewInstantAlarmScreen: AlarmStart & { alarmType: AlarmType; onClose: Close };
  QuickAlarmScreen: { alarmCategoryId?: string; onClose: Close };
  SelectAlarmRepetitionScreen: { selectedRepetitions: string[]; onSaveAlarmRepetition: RepetitionSaved };
  SelectBackupsScreen: {
    alarmType: AlarmType;
    selectedContacts: AlarmParticipant[];
    selectedGroup: AlarmGroup | null;
    onSaveBackups: (contacts: AlarmParticipant[], group: AlarmGroup | null) => void;
  };
  SelectGroupAlarmParticipantsScreen: { alarmCategoryId: string; selectedDate?: number | null; onClose?: Close };
  SelectBuddyAlarmRecipientScreen: { alarmCategoryId: string; selectedDate?: number | null; onClose?: Close };
  ReorderParticipantsScreen: {
    participants: AlarmParticipant[];
    updateParticipantsOrder: (participants: AlarmParticipant[]) => void;
  };
  SelectAlarmRingtoneScreen: {
    selectedRingtone: AlarmRingtone;
    ringtones: AlarmRingtone[];
    onSaveAlarmRingtone: (ringtone: AlarmRingtone) => void;
    isGlobal: boolean;
  };
  SelectCascadingAlarmIntervalScreen: {
    alarmType: AlarmType;
    cascadingAlarmIntervals: IntervalOption[];
    selectedCascadingAlarmInterval: IntervalOption;
    onSaveCascadingAlarmInterval: (id: string) => void;
  };
  ChooseDurationScreen: ChooseDurationParams;
  NotesScreen: { notes: string; onNotesChange: (html: string) => void };

  // Details, ringing and actions
  AlarmDetailsScreen: AlarmDetailsParams;
  BackupAlarmDetailsScreen: AlarmDetailsParams;
  InstantAlarmDetailsScreen: AlarmDetailsParams;
  InstantParticipantAlarmDetailsScreen: AlarmDetailsParams;
  AlarmConversationScreen: { alarmId: string; alarmName: string; status?: boolean };
  AlarmAlertScreen: RingParams;
  BackupAlarmAlertScreen: RingParams;
  QuickAlarmAlertScreen: RingParams;
  AlarmPreviousOccurrencesScreen: { alarmId: string };
  ParticipantAlarmPreviousOccurrencesScreen: { alarmId: string };
  /** The screen closes itself. */
  SpecifySnoozeDurationScreen: { alarmId: string; onSnoozeSelected: (alarmId: string, duration: number) => void };
  AlarmSubscribersScreen: { alarmId: string; subscribers: Record<string, string> };
  AlarmPhotoScreen: { alarmPhotoUrl: string };
  ShareAlarmScreen: { alarm: Alarm };
  RequestPermissionsScreen: { resolve: () => void };

  // Repetition, sound and other options
  CustomRepetitionScreen: {
    repeatType: StoredRepeatType;
    repeat: string;
    date: number;
    onRepeatChange: RepetitionSaved;
  };
  SelectHoursAndMinutesRepetitionScreen: { selectedRepetition?: string; onSaveAlarmRepetition: RepetitionSaved };
  SelectHourlyRepetitionScreen: { selectedRepetition: string; onSaveAlarmRepetition: RepetitionSaved };
  SelectRingerSettingsScreen: {
    ringerSettings: RingerSettings;
    onSaveRingerSettings: (settings: RingerSettings) => void;
    isGlobal?: boolean;
  };
  SelectCustomAlarmRingtoneScreen: {
    selectedRingtone: AlarmRingtone;
    onSaveAlarmRingtone: (ringtone: AlarmRingtone) => void;
    customRingtones: AlarmRingtone[];
  };
  AutoSnoozeConfigurationScreen: Snooze & { isGlobal?: boolean; onSave: (snooze: Snooze) => void };
  CriticalAlertsConfigurationScreen: CriticalAlerts & { onSave: (alerts: CriticalAlerts) => void };
  SelectTimezoneScreen: { selectedTimezone: string | null; onSaveTimezone: (timezone: string | null) => void };
  CalendarsListScreen: {
    date: number;
    title: string;
    notes: string;
    events: readonly ExportedEvent[];
    calendars: DeviceCalendar[];
  };

  // Contacts and groups
  ContactDetailsScreen: { contactId: string; contactName?: string };
  InvitedContactDetailsScreen: { contactId: string; contactName: string };
  EditContactNameScreen: { contactId: string; currentContactName: string };
  ShowContactImageScreen: { contactId: string };
  CommonAlarmsScreen: { contactId: string; contact: Person };
  CommonGroupsScreen: { contactId: string; contactName: string };
  NewContactScreen: None;
  OtherContactListScreen: None;
  GroupListScreen: None;
  NewGroupScreen: None;
  GroupDetailsScreen: { groupId: string };
  GroupAlarmsScreen: { groupId: string; group: PersonGroup };
  EditGroupNameScreen: { groupId: string; currentGroupName: string };
  EditGroupAddMembersScreen: { selectedMembers: GroupMember[]; onSaveMembers: (members: Person[]) => void };
  ShowGroupImageScreen: { groupId: string };
  ChangeGroupMembersConfigScreen: {
    groupId: string;
    alarmType: AlarmType;
    members: AlarmParticipant[];
    updateMembersConfig: (members: MemberConfig[]) => void;
    headerTitle: string;
  };
  ChangeGroupMemberStateScreen: {
    groupId: string;
    groupName: string;
    members: GroupMember[];
    memberToChange: Person & { role?: 'admin'; known?: boolean };
    /** Each entry is a member whose copy changes, with the new state of the member to change in it. */
    updateMemberState: (memberId: string, changed: { id: string; name: string; state: ParticipantState }[]) => void;
  };
  SelectMembersScreen: {
    multiSelect: boolean;
    selectedMembers: Person[];
    onSaveMembers: (members: Person[]) => void;
    headerTitle: string;
  };

  // Registration, account and first steps
  WelcomeScreen: Registered;
  OnboardingScreen: { onDone: Close };
  LoginScreen: None;
  EnterNewUserInfoScreen: Registered;
  EnterNewUserVerificationCodeScreen: CodeRequest & Registered;
  EnterProfileInfoScreen: { uid: string; onDone: (uid: string) => void; postRegistration?: boolean };
  EnterExistingUserInfoScreen: { onDismiss: (navigation: NavigationHandle) => void; entryPoint?: EntryPoint };
  EnterExistingUserVerificationCodeScreen: CodeRequest & {
    onDismiss: (navigation: NavigationHandle) => void;
    username: string;
    entryPoint?: EntryPoint;
  };
  PhoneNumberRequiredScreen: ImageWithTextAndButtonsProps & { headerTitle: string };
  ShowProfileImageScreen: { uid: string; onEdit: () => void };
  UpdatePhoneNumberScreen: None;
  UpdatePhoneNumberVerificationScreen: CodeRequest & { username: string };
  DeleteAccountConfirmationScreen: None;
  /** `onClose` runs once the screen has gone, however it was closed. */
  WhatsNewScreen: { whatsNewArr: string[]; onClose: Close };
  UpdateNowScreen: None;
  WelcomeAlarmsListScreen: { onClose?: Close; viewFromSettingsScreen?: boolean };

  // Settings, help, notices and the web companion
  AboutScreen: None;
  ViewLicensesScreen: None;
  PrivacyPolicyScreen: None;
  TermsOfServiceScreen: None;
  ReleaseNotesScreen: None;
  SocialMediaLinksScreen: None;
  SendFeedbackScreen: None;
  ReportProblemScreen: { message?: string; extras?: string } | None;
  TroubleshootingScreen: None;
  IosFocusModeInstructionsScreen: { screenName: string };
  ChangeAppLanguageInstructionsScreen: None;
  SelectAdvancedSettingsScreen: None;
  SelectNotificationSettingsScreen: None;
  MissedAlarmsScreen: None;
  AlarmsNotRespondedToScreen: None;
  AlarmsWithUnreadChatMessagesScreen: None;
  SystemNotificationsScreen: None;
  QrCodeScanScreen: None;
  ActiveWebSessionScreen: { activeSession: WebSession };
  /** What was played last. */
  SleepTimerScreen: { duration: number; musicIndex: number };
};

export type RouteName = keyof RouteParams;

/** The parameters as the last argument of a call: left out where a route needs none. */
export type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];
