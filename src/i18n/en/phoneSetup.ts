/** What to change in the phone's settings so that alarms ring, by its maker. */
export const phoneSetupTexts = {
  yourAlarmsMayNotRing: 'Your alarms may not ring',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    'Notifications of alarms disappear after a few seconds. To keep them on the screen until you respond:\n\n - Tap "Open Settings" below, and then "Notifications".\n - Tap "Banner Style", and choose "Persistent".\n\nTo learn more, visit {{website}}/setup-ios-15',
  iosSetupInstructions:
    'Notifications of alarms disappear after a few seconds. To keep them on the screen until you respond:\n\n - Tap "Open Settings" below, and then "Notifications".\n - Tap "Banner Style", and choose "Persistent".\n\nTo learn more, visit {{website}}/setup-ios',
  xiaomiSetupInstructions:
    'Your phone keeps apps from starting automatically, and alarms from ringing. To allow Quorel to start:\n\n - Tap "Enable Autostart" below.\n - Find Quorel in the list, and switch it on.\n\nTo learn more, visit {{website}}/setup-mi',
  oppo8AndLowerSetupInstructions:
    'Your phone closes apps in the background, and keeps alarms from ringing. To let Quorel run:\n\n - Tap "Enable Autostart" below, and allow "Auto Startup".\n - Open the list of recent apps, drag Quorel down, and tap "Lock".\n\nTo learn more, visit {{website}}/setup-oppo-8',
  oppoSetupInstructions:
    'Your phone closes apps in the background, and keeps alarms from ringing. To let Quorel run:\n\n - Tap "Enable Autostart" below, and allow "Auto Startup".\n - Open the list of recent apps, tap on the menu of Quorel, and choose "Lock".\n\nTo learn more, visit {{website}}/setup-oppo',
  vivo8AndLowerSetupInstructions:
    'Your phone closes apps in the background, and keeps alarms from ringing. To let Quorel run:\n\n - Tap "Enable Autostart" below, and switch on Quorel.\n - Tap "Battery Usage" below, then "High background power consumption", and switch on Quorel.\n\nTo learn more, visit {{website}}/setup-vivo-8',
  vivoSetupInstructions:
    'Your phone closes apps in the background, and keeps alarms from ringing. To let Quorel run:\n\n - Go to "Settings > Apps > Autostart", and switch on Quorel.\n - Go to "Settings > Battery > Background power consumption management", tap on Quorel, and choose "Don\'t restrict background power usage".\n\nTo learn more, visit {{website}}/setup-vivo',
  huawei7AndLowerAdditionalSetupInstructions:
    'Your phone closes apps when its screen is off, and keeps alarms from ringing. To let Quorel run:\n\n - Tap "Protected Apps" below.\n - Find Quorel in the list, and switch it on.\n\nTo learn more, visit {{website}}/setup-huawei-7',
  huaweiAdditionalSetupInstructions:
    'Your phone decides by itself which apps may run, and can keep alarms from ringing. To let Quorel run:\n\n - Tap "Manage App Launch" below.\n - Find Quorel in the list, and switch off "Manage automatically".\n - Switch on "Auto-launch" and "Run in background".\n\nTo learn more, visit {{website}}/setup-huawei',
  meizuSetupInstructions:
    'Your phone closes apps in the background. To let Quorel ring your alarms, please follow the steps on {{website}}/setup-meizu',
  tecnoSetupInstructions:
    'Your phone closes apps in the background. To let Quorel ring your alarms, please follow the steps on {{website}}/setup-tecno',
  infinixSetupInstructions:
    'Your phone closes apps in the background. To let Quorel ring your alarms, please follow the steps on {{website}}/setup-infinix',
  asusSetupInstructions:
    'Your phone keeps apps from starting automatically, and alarms from ringing. To allow Quorel to start:\n\n - Tap "Enable Autostart" below.\n - Open "Auto-start Manager", and switch on Quorel.\n\nTo learn more, visit {{website}}/setup-asus',
  nokia8AndLowerAdditionalSetupInstructions:
    'Your phone closes apps in the background, and keeps alarms from ringing. To allow Quorel to start automatically:\n\n - Tap "Enable Autostart" below.\n - Add Quorel to the apps that are not restricted.\n\nTo learn more, visit {{website}}/setup-nokia-8',
  nokiaAdditionalSetupInstructions:
    'Your phone restricts apps in the background, and can keep alarms from ringing. To let Quorel run:\n\n - Tap "Restricted Apps" below.\n - If Quorel is in the list, remove it.\n\nTo learn more, visit {{website}}/setup-nokia',
  samsungAdditionalSetupInstructions:
    'Your phone puts apps to sleep when you don\'t use them, and keeps alarms from ringing. To keep Quorel awake:\n\n - Tap "Unmonitored Apps" below, and then "Unmonitored apps" at the bottom of the screen.\n - Tap "Add apps", and choose Quorel.\n\nTo learn more, visit {{website}}/setup-samsung-8',
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    'Your phone shows notifications of alarms in brief, without their buttons. To see all of them:\n\n - Go to "Settings > Notifications > Notification pop-up style".\n - Choose "Detailed".\n\nTo learn more, visit {{website}}/setup-samsung',
  lenovoSetupInstructions:
    'Your phone closes apps in the background, and keeps alarms from ringing. To let Quorel run:\n\n - Open the list of recent apps.\n - Tap on the lock beside Quorel.\n\nTo learn more, visit {{website}}/setup-lenovo',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: 'Enable Autostart',
  batteryUsage: 'Battery Usage',
  enableProtected: 'Protected Apps',
  manageAppLaunch: 'Manage App Launch',
  restrictedApps: 'Restricted Apps',
  unmonitoredApps: 'Unmonitored Apps',
} as const;
