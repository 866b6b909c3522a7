import type { TextKey } from '../../i18n/en.ts';
import type { PhoneComponent, SetupActionButton } from '../records/user.ts';
import type { DeviceFilter } from './deviceFilter.ts';

/** Its name is a key of the texts here. */
type Button = SetupActionButton & { buttonName: TextKey };

/** Advice for some phones, as keys of texts. */
type Entry = {
  /** Where given, it alone decides. */
  includes?: DeviceFilter;
  excludes?: DeviceFilter;
  title?: TextKey;
  instructions: TextKey;
  buttons?: Button[];
};

/** Both ends included. */
const levels = (first: number, last: number): DeviceFilter => ({
  apiLevel: Array.from({ length: last - first + 1 }, (_, index) => first + index),
});
const upToAndroid7 = levels(21, 25);
const upToAndroid8 = levels(21, 27);

const readScreen = (name: string): PhoneComponent => {
  const [packageName = '', className = ''] = name.split('/');
  return { packageName, className };
};
/** Opens the first of these screens that the phone has, each named "package/class". */
const opens = (buttonName: TextKey, screen: string, ...others: string[]): Button => ({
  buttonName,
  componentName: readScreen(screen),
  ...(others.length > 0 && { fallbacks: others.map(readScreen) }),
});

const ofOppo: Button[] = [
  { buttonName: 'enableAutoStart', actionName: 'android.settings.APPLICATION_DETAILS_SETTINGS' },
];
const ofVivo = [
  opens(
    'enableAutoStart',
    'com.vivo.permissionmanager/com.vivo.permissionmanager.activity.BgStartUpManagerActivity',
    'com.iqoo.secure/com.iqoo.secure.ui.phoneoptimize.AddWhiteListActivity',
  ),
  opens('batteryUsage', 'com.iqoo.powersaving/com.iqoo.powersaving.PowerSavingManagerActivity'),
];
const HUAWEI = 'com.huawei.systemmanager/com.huawei.systemmanager';
const ASUS = 'com.asus.mobilemanager/com.asus.mobilemanager';
const NOKIA = 'com.evenwell.powersaving.g3/com.evenwell.powersaving.g3.exception.PowerSaverExceptionActivity';

/** Makers by their whole names, in lower case. Of their entries the first that fits a phone counts. */
export const androidEntries: (Entry & { makers: string[] })[] = [
  {
    makers: ['xiaomi'],
    excludes: { model: ['mi a1', 'mi a2', 'mi a3'] },
    instructions: 'xiaomiSetupInstructions',
    buttons: [
      opens('enableAutoStart', 'com.miui.securitycenter/com.miui.permcenter.autostart.AutoStartManagementActivity'),
    ],
  },
  { makers: ['oppo'], includes: upToAndroid8, instructions: 'oppo8AndLowerSetupInstructions', buttons: ofOppo },
  { makers: ['oppo'], instructions: 'oppoSetupInstructions', buttons: ofOppo },
  { makers: ['vivo'], includes: upToAndroid8, instructions: 'vivo8AndLowerSetupInstructions', buttons: ofVivo },
  { makers: ['vivo'], instructions: 'vivoSetupInstructions', buttons: ofVivo },
  {
    makers: ['huawei'],
    includes: upToAndroid7,
    instructions: 'huawei7AndLowerAdditionalSetupInstructions',
    buttons: [opens('enableProtected', `${HUAWEI}.optimize.process.ProtectActivity`)],
  },
  {
    makers: ['huawei'],
    instructions: 'huaweiAdditionalSetupInstructions',
    buttons: [opens('manageAppLaunch', `${HUAWEI}.startupmgr.ui.StartupNormalAppListActivity`)],
  },
  { makers: ['meizu'], instructions: 'meizuSetupInstructions' },
  { makers: ['tecno', 'tecno mobile limited'], instructions: 'tecnoSetupInstructions' },
  { makers: ['infinix', 'infinix mobility limited'], instructions: 'infinixSetupInstructions' },
  {
    makers: ['asus'],
    excludes: { model: ['nexus'] },
    instructions: 'asusSetupInstructions',
    buttons: [opens('enableAutoStart', `${ASUS}.powersaver.PowerSaverSettings`, `${ASUS}.autostart.AutoStartActivity`)],
  },
  {
    makers: ['hmd global'],
    includes: upToAndroid8,
    instructions: 'nokia8AndLowerAdditionalSetupInstructions',
    buttons: [opens('enableAutoStart', NOKIA)],
  },
  {
    makers: ['hmd global'],
    instructions: 'nokiaAdditionalSetupInstructions',
    buttons: [opens('restrictedApps', NOKIA)],
  },
  {
    makers: ['samsung'],
    includes: levels(24, 27),
    instructions: 'samsungAdditionalSetupInstructions',
    buttons: [
      opens(
        'unmonitoredApps',
        'com.samsung.android.lool/com.samsung.android.sm.ui.battery.BatteryActivity',
        'com.samsung.android.sm/com.samsung.android.sm.ui.battery.BatteryActivity',
      ),
    ],
  },
  {
    makers: ['samsung'],
    excludes: levels(21, 29),
    title: 'setNotificationsStyle',
    instructions: 'samsungAdditionalSetupInstructionsAndroid11AndAbove',
  },
  { makers: ['lenovo'], instructions: 'lenovoSetupInstructions' },
];

const IOS = { title: 'setBannerStyle', buttons: [{ buttonName: 'openSettings' }] } satisfies Partial<Entry>;

export const iosEntries: Entry[] = [
  { ...IOS, includes: levels(11, 15), instructions: 'iosSetupInstructions15AndBelow' },
  { ...IOS, instructions: 'iosSetupInstructions' },
];
