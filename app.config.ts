/** What app.json says, once all settings can be read: else the build fails, not the app that comes out of it. */
import fs from 'node:fs';
import path from 'node:path';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withAndroidStyles, withDangerousMod } from 'expo/config-plugins';
import { settingsTexts as de } from './src/i18n/de/settings.ts';
import { settingsTexts as en } from './src/i18n/en/settings.ts';
import { settingsTexts as es } from './src/i18n/es/settings.ts';
import { settingsTexts as fr } from './src/i18n/fr/settings.ts';
import { settingsTexts as id } from './src/i18n/id/settings.ts';
import { settingsTexts as it } from './src/i18n/it/settings.ts';
import { settingsTexts as ja } from './src/i18n/ja/settings.ts';
import { settingsTexts as ko } from './src/i18n/ko/settings.ts';
import { languages } from './src/i18n/languages.ts';
import { settingsTexts as ptBR } from './src/i18n/pt-BR/settings.ts';
import { settingsTexts as ptPT } from './src/i18n/pt-PT/settings.ts';
import { settingsTexts as ru } from './src/i18n/ru/settings.ts';
import { readBuildSettings } from './src/platform/start/buildSettings.ts';

type Config = Partial<ExpoConfig>;

/** Phones hand links of the app's domain to the app. */
function withLinks(config: Config, domain: string): Config {
  const { protocol, hostname: host, pathname } = new URL(domain);
  const data = { scheme: protocol.slice(0, -1), host, pathPrefix: `${pathname.replace(/\/$/, '')}/` };
  const filter = { action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'], data };
  return {
    ...config,
    android: { ...config.android, intentFilters: [filter] },
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
  };
}

type Purposes = Record<`${'calendar' | 'camera' | 'contacts' | 'photos'}Purpose`, string>;

/** What an iPhone says below its questions. */
const explainQuestions = (texts: Purposes) => ({
  NSCalendarsFullAccessUsageDescription: texts.calendarPurpose,
  NSCalendarsUsageDescription: texts.calendarPurpose,
  NSCameraUsageDescription: texts.cameraPurpose,
  NSContactsUsageDescription: texts.contactsPurpose,
  NSPhotoLibraryUsageDescription: texts.photosPurpose,
});

const translations = Object.entries({ de, es, fr, id, it, ja, ko, 'pt-BR': ptBR, 'pt-PT': ptPT, ru });

/** Phones offer an app only the languages that it names. */
const withLanguages = (config: Config): Config => ({
  ...config,
  plugins: [...(config.plugins ?? []), ['expo-localization', { supportedLocales: ['en', ...Object.keys(languages)] }]],
  ios: { ...config.ios, infoPlist: { ...config.ios?.infoPlist, ...explainQuestions(en) } },
  locales: Object.fromEntries(translations.map(([tag, texts]) => [tag, { ios: explainQuestions(texts) }])),
});

const KINDS = ['root', 'file', 'database', 'sharedpref'];
/** What can be read before the phone is first unlocked, as by an alarm clock, lies apart from the rest. */
const OWN_DATA = [...KINDS, ...KINDS.map((kind) => `device_${kind}`), 'external'];

/**
 * A new phone that is set up from the old one must not take over its sign-in: both would be one phone for the backend, and
 * pushes reach one of them. `allowBackup` only keeps the data out of backups.
 */
function withDataLeftBehind(config: ExpoConfig): ExpoConfig {
  const withRules = withDangerousMod(config, [
    'android',
    (project) => {
      const folder = path.join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      const rules = OWN_DATA.map((domain) => `<exclude domain="${domain}" path="."/>`).join('');
      const text = `<data-extraction-rules><device-transfer>${rules}</device-transfer></data-extraction-rules>`;
      fs.mkdirSync(folder, { recursive: true });
      fs.writeFileSync(path.join(folder, 'data_extraction_rules.xml'), text);
      return project;
    },
  ]);
  return withAndroidManifest(withRules, (project) => {
    for (const { $: attributes } of project.modResults.manifest.application ?? []) {
      Object.assign(attributes, { 'android:dataExtractionRules': '@xml/data_extraction_rules' });
    }
    return project;
  });
}

/** While it starts, Android 11 and older would show a drawing of Expo's template, stretched over the whole screen. */
const withPlainStart = (config: ExpoConfig): ExpoConfig =>
  withAndroidStyles(config, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
      name: 'android:windowBackground',
      value: '?android:colorBackground',
    });
    return project;
  });

export default function readConfig({ config }: Pick<ConfigContext, 'config'>): Config {
  const { dynamicLinkDomain } = readBuildSettings();
  const {
    name = '',
    slug = '',
    ...rest
  } = withLanguages(dynamicLinkDomain ? withLinks(config, dynamicLinkDomain) : config);
  return withPlainStart(withDataLeftBehind({ name, slug, ...rest }));
}
