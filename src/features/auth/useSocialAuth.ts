import type { SocialPlatform, SocialSignInResult } from '@/api/records/account';
import type { ApiFailure } from '@/api/records/errors';
import { useSocialSignInMutation } from './hooks/authQueries';
import { isOwnAccount } from './hooks/isOwnAccount';
import { useProviderLogin } from './hooks/useProviderLogin';
import { useSocialError } from './hooks/useSocialError';
import { useSocialNavigate } from './hooks/useSocialNavigate';

interface SocialAuthOptions {
  /** Gets an accepted account, which then is neither signed in here nor led to the sign-up. */
  onSuccess?: (result: SocialSignInResult) => unknown;
  /** Hears of refusals that have no screen of their own, and, without an error, of a sign-in that came to nothing. */
  onError?: (error?: ApiFailure) => void;
}

interface ProviderOptions extends SocialAuthOptions {
  /** Hears that the person turned away at the provider's page. */
  onCancel?: () => void;
}

/** The sign-in with a provider. `login` is to be called in the press itself, as `askProvider` says. */
export function useSocialAuth(socialPlatform: SocialPlatform, { onSuccess, onError, onCancel }: ProviderOptions = {}) {
  const { socialNavigate } = useSocialNavigate();
  const { onSocialError } = useSocialError({ socialPlatform });
  const { mutateAsync: signIn, isPending } = useSocialSignInMutation();

  const login = useProviderLogin(socialPlatform, {
    send: signIn,
    async onSuccess(result) {
      if (onSuccess) await onSuccess(result);
      else if (!(await socialNavigate(result))) onError?.();
    },
    onError: (error) => onSocialError(error, onError),
    onCancel,
  });

  return { login, isPending };
}

export function useGoogleAuth(options?: SocialAuthOptions) {
  const { login, isPending } = useSocialAuth('google', options);
  return { onGoogleLogin: login, isPending };
}

export function useAppleAuth(options?: SocialAuthOptions) {
  const { login, isPending } = useSocialAuth('apple', options);
  return { onAppleLogin: login, isPending };
}

/** With an `onSuccess` it lets the signed-in member prove who they are. Any other account is ignored. */
export function useZavazirUVAuth({ onSuccess, onError }: SocialAuthOptions = {}) {
  const { login, isPending } = useSocialAuth('zavaziruv', {
    onSuccess: onSuccess && ((result) => isOwnAccount(result) && onSuccess(result)),
    onError,
  });
  return { onZavazirUVLogin: login, isPending };
}

export function useFacebookAuth(options?: SocialAuthOptions) {
  const { login, isPending } = useSocialAuth('facebook', { ...options, onCancel: () => options?.onError?.() });
  return { onFacebookLogin: login, isPending };
}

export const useTwitterAuth = (options?: SocialAuthOptions) => useSocialAuth('twitter', options);
export const useLineAuth = (options?: SocialAuthOptions) => useSocialAuth('line', options);
