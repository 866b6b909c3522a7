import type { SettingsComponent } from '../../src/platform/modules.ts';

/** What phones call their maker, and the apps for settings that it adds to the system's own. */
export const makers: Record<string, readonly string[]> = {
  Browser: [],
  asus: ['com.asus.mobilemanager'],
  Google: [],
  'HMD Global': ['com.evenwell.powersaving.g3'],
  HUAWEI: ['com.huawei.systemmanager'],
  INFINIX: [],
  LENOVO: [],
  Meizu: [],
  OPPO: [],
  samsung: ['com.samsung.android.lool'],
  TECNO: [],
  vivo: ['com.vivo.permissionmanager', 'com.iqoo.powersaving'],
  Xiaomi: ['com.miui.securitycenter'],
};

/** The first of these screens that a phone of this maker has. */
export function findMakerScreen(maker: string, screens: SettingsComponent[]): SettingsComponent | undefined {
  return screens.find(({ packageName }) => makers[maker]?.includes(packageName));
}
