import { createContext, use, type ReactNode } from 'react';
import type { ColorScheme } from '../core/constants/options';
import { getColorTheme, type ColorTheme } from '../core/colorThemes';
import { GlobalConfig } from '../core/GlobalConfig';

const ColorSchemeContext = createContext<ColorScheme | undefined>(undefined);

type ThemeProps = { colorScheme: ColorScheme; children: ReactNode };

/** Gives everything inside the user's colours. A new scheme recolours what is on the screen at once. */
export function Theme({ colorScheme, children }: ThemeProps) {
  return <ColorSchemeContext value={colorScheme}>{children}</ColorSchemeContext>;
}

export function useColorScheme(): ColorScheme {
  return use(ColorSchemeContext) ?? GlobalConfig.colorScheme;
}

export function useColorTheme(): ColorTheme {
  return getColorTheme(useColorScheme());
}

export function isDarkScheme(colorScheme: ColorScheme): boolean {
  return colorScheme === 'dark' || colorScheme === 'autoDark';
}
