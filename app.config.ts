/** What app.json says, once all settings can be read: else the build fails, not the app that comes out of it. */
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { readBuildSettings } from './src/platform/buildSettings.ts';

export default function readConfig({ config }: Pick<ConfigContext, 'config'>): Partial<ExpoConfig> {
  readBuildSettings();
  return config;
}
