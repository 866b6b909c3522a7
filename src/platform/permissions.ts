import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import * as Contacts from 'expo-contacts';
import * as ImagePicker from 'expo-image-picker';
import * as Notifications from 'expo-notifications';
import { PermissionsAndroid, Platform, type Permission } from 'react-native';
import { modules } from './phone';
import type { PermissionService, PermissionStatus } from './services';

type Answer = { granted: boolean; canAskAgain: boolean };
type Asker = { check(): Promise<Answer>; request(): Promise<Answer> };

/** Who shares only some contacts or pictures has granted that: the app sees those. */
const statusOf = ({ granted, canAskAgain }: Answer): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/** An alarm without banner or sound wakes nobody. Both can only be switched on in the phone's settings. */
const mayAlert = async (answer: Promise<Notifications.NotificationPermissionsStatus>): Promise<Answer> => {
  const { granted, canAskAgain, ios } = await answer;
  const isSilent = ios?.allowsAlert === false || ios?.allowsSound === false;
  return { granted: granted && !isSilent, canAskAgain: canAskAgain && !granted };
};

const iosAskers: Record<string, Asker> = {
  POST_NOTIFICATIONS: {
    check: () => mayAlert(Notifications.getPermissionsAsync()),
    request: () => mayAlert(Notifications.requestPermissionsAsync()),
  },
  contacts: { check: Contacts.getPermissionsAsync, request: Contacts.requestPermissionsAsync },
  camera: { check: ImagePicker.getCameraPermissionsAsync, request: ImagePicker.requestCameraPermissionsAsync },
  photoLibrary: {
    check: ImagePicker.getMediaLibraryPermissionsAsync,
    request: ImagePicker.requestMediaLibraryPermissionsAsync,
  },
  calendars: { check: () => getCalendarPermissions(), request: () => requestCalendarPermissions() },
};

const ios: PermissionService = {
  check: async (permission) => {
    const asker = iosAskers[permission];
    return asker ? statusOf(await asker.check()) : 'unavailable';
  },
  request: async (permission) => {
    const asker = iosAskers[permission];
    return asker ? statusOf(await asker.request()) : 'unavailable';
  },
};

const androidName = (permission: string): Permission => `android.permission.${permission}` as Permission;

/** Before this version only the phone's settings allow and forbid notifications. */
const FIRST_WITH_NOTIFICATION_PERMISSION = 33;
const isLeftToSettings = (permission: string): boolean =>
  permission === 'POST_NOTIFICATIONS' && Number(Platform.Version) < FIRST_WITH_NOTIFICATION_PERMISSION;
const checkSettings = async (): Promise<PermissionStatus> =>
  (await modules.DeviceState.areNotificationsEnabled()) ? 'granted' : 'blocked';

const android: PermissionService = {
  async check(permission) {
    if (isLeftToSettings(permission)) return checkSettings();
    return (await PermissionsAndroid.check(androidName(permission))) ? 'granted' : 'denied';
  },
  async request(permission) {
    if (isLeftToSettings(permission)) return checkSettings();
    const answer = await PermissionsAndroid.request(androidName(permission));
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
};

export const permissions: PermissionService = Platform.OS === 'ios' ? ios : android;
