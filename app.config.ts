/** What app.json says, once all settings can be read: else the build fails, not the app that comes out of it. */
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { languages } from './src/i18n/languages.ts';
import { readBuildSettings } from './src/platform/buildSettings.ts';

/** Phones hand links of the app's domain to the app. */
function withLinks(config: Partial<ExpoConfig>, domain: string): Partial<ExpoConfig> {
  const { protocol, hostname: host, pathname } = new URL(domain);
  const data = { scheme: protocol.slice(0, -1), host, pathPrefix: `${pathname.replace(/\/$/, '')}/` };
  const filter = { action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'], data };
  return {
    ...config,
    android: { ...config.android, intentFilters: [filter] },
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
  };
}

/** Phones offer an app only the languages that it names. */
const withLanguages = (config: Partial<ExpoConfig>): Partial<ExpoConfig> => ({
  ...config,
  plugins: [...(config.plugins ?? []), ['expo-localization', { supportedLocales: ['en', ...Object.keys(languages)] }]],
});

export default function readConfig({ config }: Pick<ConfigContext, 'config'>): Partial<ExpoConfig> {
  const { dynamicLinkDomain } = readBuildSettings();
  return withLanguages(dynamicLinkDomain ? withLinks(config, dynamicLinkDomain) : config);
}
