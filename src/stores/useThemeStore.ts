import { create } from 'zustand';
import { storage } from '@/platform/storage';

export type ThemeType = 'dark' | 'light';

interface ThemeState {
  themeType: ThemeType;
  setThemeType: (themeType: ThemeType) => void;
}

/** The colour scheme. The choice survives a restart as the plain text under "theme". */
export const useThemeStore = create<ThemeState>()((set) => ({
  themeType: 'dark',
  setThemeType: (themeType) => {
    set({ themeType });
    void storage.set('theme', themeType);
  },
}));
