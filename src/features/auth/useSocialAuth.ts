import type { SocialPlatform, SocialSignInResult } from '@/api/records/account';
import type { ApiFailure } from '@/api/records/errors';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthStore } from '@/stores/useAuthStore';
import { useSocialSignInMutation } from './hooks/authQueries';
import { askProvider } from './socialAuth';
import { useSocialError } from './useSocialError';
import { useSocialNavigate } from './useSocialNavigate';

interface SocialAuthOptions {
  /** Takes an accepted account in place of the way into the application or the sign-up. */
  onSuccess?: (result: SocialSignInResult) => void;
  /** Hears of refusals that have no screen of their own, and, without an error, of a sign-in that came to nothing. */
  onError?: (error?: ApiFailure) => void;
}

interface ProviderOptions extends SocialAuthOptions {
  /** Hears that the person turned away at the provider's page. */
  onCancel?: () => void;
}

/** The sign-in with a provider. `login` is to be called in the press itself, as `askProvider` says. */
export function useSocialAuth(socialPlatform: SocialPlatform, { onSuccess, onError, onCancel }: ProviderOptions = {}) {
  const { navigation } = useStackNavigation();
  const { socialNavigate } = useSocialNavigate();
  const { onSocialError } = useSocialError({ socialPlatform });
  const { mutateAsync: signIn, isPending } = useSocialSignInMutation();

  const accept = async (result: SocialSignInResult) => {
    if (onSuccess) onSuccess(result);
    else if (!(await socialNavigate(result))) onError?.();
  };

  /** In a browser the application stays in reach meanwhile: who went on to another screen wants no answer any more. */
  const isWanted = () => navigation.isFocused();

  const login = async () => {
    const { resetAuthStore, setAuthStore } = useAuthStore.getState();
    resetAuthStore();
    const account = await askProvider(socialPlatform);
    if (!isWanted()) return;
    if (!account) return onCancel?.();
    const { email, ...tokens } = account;
    if (email) setAuthStore('email', email);
    await signIn({ platform: socialPlatform, ...tokens }).then(
      (result) => (isWanted() ? accept(result) : undefined),
      (error: ApiFailure) => {
        console.warn('social sign-in', String(error));
        if (isWanted()) onSocialError(error, onError);
      },
    );
  };

  return { login: () => login().catch((error: unknown) => console.warn('provider', String(error))), isPending };
}

export function useGoogleAuth(options?: SocialAuthOptions) {
  const { login, isPending } = useSocialAuth('google', options);
  return { onGoogleLogin: login, isPending };
}

export function useAppleAuth(options?: SocialAuthOptions) {
  const { login, isPending } = useSocialAuth('apple', options);
  return { onAppleLogin: login, isPending };
}

export function useFacebookAuth(options?: SocialAuthOptions) {
  const { login, isPending } = useSocialAuth('facebook', { ...options, onCancel: () => options?.onError?.() });
  return { onFacebookLogin: login, isPending };
}

export const useTwitterAuth = (options?: SocialAuthOptions) => useSocialAuth('twitter', options);
export const useLineAuth = (options?: SocialAuthOptions) => useSocialAuth('line', options);
