import { createContext, useContext } from 'react';
import type { ThemeType } from '@/stores/useThemeStore';
import { useThemeStore } from '@/stores/useThemeStore';
import { getTheme } from './theme';

/** For what lies on a dark picture: its colours then stay, whatever theme the member has chosen. */
export const FixedThemeContext = createContext<ThemeType | undefined>(undefined);

export function useTheme() {
  const chosen = useThemeStore((state) => state.themeType);
  const themeType = useContext(FixedThemeContext) ?? chosen;
  return { theme: getTheme(themeType), themeType };
}
