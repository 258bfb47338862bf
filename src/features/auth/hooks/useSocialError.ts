import type { SocialPlatform } from '@/api/records/account';
import type { ApiFailure } from '@/api/records/errors';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthStore } from '../state/useAuthStore';
import { useSuccessAuth } from './useSuccessAuth';

/** Refusals that have a screen of their own. */
const screens: Record<string, typeof DirectRoutes.ACCOUNT_USED | typeof DirectRoutes.ACCOUNT_LEAVED> = {
  MEM10002: DirectRoutes.ACCOUNT_USED,
  MEM10042: DirectRoutes.ACCOUNT_USED,
  MEM10043: DirectRoutes.ACCOUNT_USED,
  MEM10044: DirectRoutes.ACCOUNT_USED,
  MEM10011: DirectRoutes.ACCOUNT_LEAVED,
  MEM10045: DirectRoutes.ACCOUNT_LEAVED,
  MEM10046: DirectRoutes.ACCOUNT_LEAVED,
  MEM10047: DirectRoutes.ACCOUNT_LEAVED,
};

/** Opens the screen that tells why a provider's account was refused. Refusals without one go to `onError`. */
export function useSocialError({ socialPlatform }: { socialPlatform: SocialPlatform }) {
  const { navigation } = useStackNavigation();
  const { onErrorAuth } = useSuccessAuth();
  return {
    onSocialError(error: ApiFailure, onError?: (error: ApiFailure) => void) {
      const screen = screens[error.code ?? ''];
      const email = useAuthStore.getState().email || (error.data as { email?: string } | undefined)?.email;
      if (screen) navigation.navigate(screen, { email, socialPlatform });
      else if (onErrorAuth(error)) onError?.(error);
    },
  };
}
