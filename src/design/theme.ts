import { initialInsets } from '@/platform/insets';
import type { Insets } from '@/platform/insets/types';
import { windowSize } from '@/platform/window';
import type { ScreenMode } from '@/stores/useDeviceStyleStore';
import type { ThemeType } from '@/stores/useThemeStore';
import type { Token } from './tokens';
import { darkToken, lightToken } from './tokens';

interface ThemeLayout {
  /** "m1" for a window that was wider than 578 when the application started. Never follows a rotation. */
  screenMode: ScreenMode;
  insets: Insets;
  /** Heights of Android's bars and screen, once they are known; never on iOS. */
  aosSystemTop?: number;
  aosSystemBottom?: number;
  aosScreenHeight?: number;
}

export type Theme = Token & ThemeLayout;

const start: ThemeLayout = { screenMode: windowSize.get().width > 578 ? 'm1' : 'm2', insets: initialInsets };

const themes: Record<ThemeType, Theme> = { dark: { ...darkToken, ...start }, light: { ...lightToken, ...start } };

/** One record for each colour scheme, so that it can be compared and never makes a component draw anew. */
export const getTheme = (themeType: ThemeType): Theme => (themeType === 'light' ? themes.light : themes.dark);

/** For the start-up alone. Announces nothing: a component finds the new value when it next draws. */
export function setThemeLayout(layout: Partial<Omit<ThemeLayout, 'screenMode'>>) {
  Object.assign(themes.dark, layout);
  Object.assign(themes.light, layout);
}
