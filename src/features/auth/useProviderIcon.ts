import type { Drawing } from '@/design/icons/drawing';
import { IcoApple, IcoAppleLight, IcoFacebook, IcoGoogle } from '@/design/icons';
import { useThemeStore } from '@/stores/useThemeStore';

/** The mark of a provider, where the application shows one. */
export function useProviderIcon(platform?: string): Drawing | undefined {
  const apple = useThemeStore(({ themeType }) => (themeType === 'dark' ? IcoApple : IcoAppleLight));
  if (platform === 'apple') return apple;
  return { google: IcoGoogle, facebook: IcoFacebook }[platform ?? ''];
}
