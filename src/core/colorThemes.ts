import { COLOR_SCHEMES, type ColorScheme } from './constants/options.ts';
import { GlobalConfig } from './GlobalConfig.ts';
import { phone } from './phone.ts';

const androidColors = {
  green: '#00897B',
  red: '#E53935',
  redLightMode: '#E53935',
  redDarkMode: '#F44336',
  yellow: '#FDD835',
  orange: '#ff9800',
  blue: '#039BE5',
  transluscentBlue: '#039BE544',
  transluscentRed: '#E5393544',
  lightGreen: '#B2DFDB',
};

const iosColors: typeof androidColors = {
  green: '#4cd964',
  red: '#ff3b30',
  redLightMode: '#ff3b30',
  redDarkMode: '#ff3b30',
  yellow: '#ffcc00',
  orange: '#ff9500',
  blue: '#007aff',
  transluscentBlue: '#007aff44',
  transluscentRed: '#ff3b3044',
  lightGreen: '#B2DFDB',
};

export const colors = {
  white: 'white',
  lightRed: '#FFEBEE',
  transparent: 'transparent',
  lightBlue: '#e3f2fd',
  black: 'black',
  mediumBlue: '#BBDEFB',
  lightBlack: '#212121',
  darkBlue: '#006db3',
  mediumBlack: '#151515',
  lightBlueGrey: '#ECEFF1',
  lightGrey: '#f7f7f7',
  transluscentWhite: '#bdbec288',
  grey: '#bdbec2',
  transluscentBlack: '#00000088',
  darkGrey: '#8e8e93',
  indigo: '#5e5ce6',
  veryDarkGrey: '#424242',
  lightTeal: '#d5edec',
  veryDarkBlueGrey: '#37474f',
  darkOrange: '#ff702b',
  lightYellow: '#fffde7',
  deepPurple: '#673ab7',
  green50: '#2E7D32',
  ...(phone.os === 'ios' ? iosColors : androidColors),
};

const lightTheme = {
  lightTint: colors.lightGrey,
  mediumTint: colors.grey,
  darkTint: colors.darkGrey,
  lightBlueGreyTint: colors.lightBlueGrey,
  transluscentBackground: colors.transluscentBlack,
  transluscentText: colors.transluscentWhite,
  textColor: colors.lightBlack,
  screenBackgroundColor: colors.white,
  textBackgroundColor: colors.white,
  listItemSelectedColor: colors.lightYellow,
  formFieldIcon: colors.grey,
  primary: colors.blue,
  lightPrimary: colors.lightBlue,
  tileHeader: colors.mediumBlue,
  transluscentPrimary: colors.transluscentBlue,
  tabBarBackgroundColor: colors.lightGrey,
  tabBarButtonColor: colors.darkGrey,
  tabBarSelectedButtonColor: colors.blue,
  navBarBackgroundColor: colors.blue,
  navBarTextColor: colors.white,
  navBarButtonColor: colors.white,
  navBarSubtitleTextColor: colors.lightGrey,
  darkPrimary: colors.darkBlue,
  tileShadowColor: colors.darkGrey,
  outlineButtonBackgroundColor: colors.lightGrey,
  warningTileBackgroundColor: colors.lightRed,
  warningTileTextColor: colors.red,
  warningTextColor: colors.redLightMode,
  statusBarColor: colors.darkBlue,
  fabBackground: colors.transluscentBlack,
  enabledSwitchTrackColor: colors.lightGreen,
  shadowColor: colors.grey,
  tilePositiveActionBackgroundColor: colors.lightTeal,
  tilePositiveActionTextColor: colors.veryDarkBlueGrey,
  /** What a category can look like, by the id that it stores. */
  alarmCategoryColors: [
    { id: 'pink', code: '#F8BBD0' },
    { id: 'blue', code: '#BBDEFB' },
    { id: 'deepPurple', code: '#D1C4E9' },
    { id: 'brown', code: '#D7CCC8' },
    { id: 'green', code: '#C8E6C9' },
    { id: 'orange', code: '#FFE0B2' },
    { id: 'cyan', code: '#B2EBF2' },
    { id: 'indigo', code: '#C5CAE9' },
    { id: 'lime', code: '#F0F4C3' },
    { id: 'teal', code: '#B2DFDB' },
    { id: 'bloodOrange', code: '#FF5349' },
    { id: 'uncategorized', code: '#ECEFF1' },
  ],
};

export type ColorTheme = Omit<typeof lightTheme, 'enabledSwitchTrackColor'> & {
  /** Without it a switch shows the phone's own colour. */
  enabledSwitchTrackColor?: string;
};

const darkTheme: ColorTheme = {
  lightTint: colors.veryDarkGrey,
  mediumTint: colors.darkGrey,
  darkTint: colors.grey,
  lightBlueGreyTint: colors.veryDarkBlueGrey,
  transluscentBackground: colors.transluscentBlack,
  transluscentText: colors.transluscentWhite,
  textColor: colors.lightGrey,
  screenBackgroundColor: colors.black,
  textBackgroundColor: colors.lightBlack,
  listItemSelectedColor: colors.transluscentWhite,
  formFieldIcon: colors.grey,
  primary: colors.blue,
  lightPrimary: colors.veryDarkGrey,
  tileHeader: colors.darkBlue,
  transluscentPrimary: colors.transluscentBlue,
  tabBarBackgroundColor: colors.mediumBlack,
  tabBarButtonColor: colors.darkGrey,
  tabBarSelectedButtonColor: colors.blue,
  navBarBackgroundColor: colors.mediumBlack,
  navBarTextColor: colors.lightGrey,
  navBarButtonColor: colors.lightGrey,
  navBarSubtitleTextColor: colors.grey,
  darkPrimary: colors.darkBlue,
  tileShadowColor: colors.veryDarkGrey,
  outlineButtonBackgroundColor: colors.lightGrey,
  warningTileBackgroundColor: colors.veryDarkGrey,
  warningTileTextColor: colors.red,
  warningTextColor: colors.redDarkMode,
  statusBarColor: colors.black,
  fabBackground: colors.transluscentWhite,
  shadowColor: colors.veryDarkGrey,
  tilePositiveActionBackgroundColor: colors.veryDarkBlueGrey,
  tilePositiveActionTextColor: colors.lightGrey,
  alarmCategoryColors: [
    { id: 'pink', code: '#C2185B' },
    { id: 'blue', code: '#0277BD' },
    { id: 'deepPurple', code: '#7E57C2' },
    { id: 'brown', code: '#8D6E63' },
    { id: 'green', code: '#2E7D32' },
    { id: 'orange', code: '#E64A19' },
    { id: 'cyan', code: '#00838F' },
    { id: 'indigo', code: '#5C6BC0' },
    { id: 'lime', code: '#9E9D24' },
    { id: 'teal', code: '#00695C' },
    { id: 'bloodOrange', code: '#FF5349' },
    { id: 'uncategorized', code: '#455A64' },
  ],
};

/** The palette of a colour scheme, or of the one in force. */
export function getColorTheme(scheme: ColorScheme = GlobalConfig.colorScheme): ColorTheme {
  const isDark = scheme === COLOR_SCHEMES.DARK || scheme === COLOR_SCHEMES.AUTO_DARK;
  return isDark ? darkTheme : lightTheme;
}

/** What a category looks like. A colour that this release does not know is that of the tile below it. */
export function getColorForAlarmCategory(scheme: ColorScheme, colorId: string): string {
  const { alarmCategoryColors, textBackgroundColor } = getColorTheme(scheme);
  return alarmCategoryColors.find(({ id }) => id === colorId)?.code ?? textBackgroundColor;
}
