import { useThemeStore } from '@/stores/useThemeStore';
import { getTheme } from './theme';

export function useTheme() {
  const themeType = useThemeStore((state) => state.themeType);
  return { theme: getTheme(themeType), themeType };
}
