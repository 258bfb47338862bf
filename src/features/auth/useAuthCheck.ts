import type { SocialPlatform, SocialSignInResult } from '@/api/records/account';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { isOwnAccount } from './hooks/isOwnAccount';
import {
  useAppleAuth,
  useFacebookAuth,
  useGoogleAuth,
  useLineAuth,
  useTwitterAuth,
  useZavazirUVAuth,
} from './useSocialAuth';

/**
 * Has a signed-in member prove who they are, and then runs `onVerified` or, without it, opens the account's page. Of the
 * new sign-in nothing is kept, and one with another account changes nothing.
 */
export function useAuthCheck(onVerified?: () => unknown) {
  const { navigation } = useStackNavigation();
  const proceed = onVerified ?? (() => navigation.navigate(DirectRoutes.ACCOUNT_INFO));
  const options = { onSuccess: (result: SocialSignInResult) => isOwnAccount(result) && proceed() };

  const google = useGoogleAuth(options);
  const apple = useAppleAuth(options);
  const facebook = useFacebookAuth(options);
  const zavaziruv = useZavazirUVAuth(options);
  const line = useLineAuth(options);
  const twitter = useTwitterAuth(options);

  const ways: Record<SocialPlatform | 'email', () => unknown> = {
    email: () => navigation.navigate(DirectRoutes.ACCOUNT_PASSWORD_CHECK),
    google: google.onGoogleLogin,
    apple: apple.onAppleLogin,
    facebook: facebook.onFacebookLogin,
    zavaziruv: zavaziruv.onZavazirUVLogin,
    line: line.login,
    twitter: twitter.login,
  };

  return {
    /** To be called in the press itself, as `askProvider` says. */
    onAccountAuthCheck: (platform: SocialPlatform | 'email') => void ways[platform](),
    isPending: [google, apple, facebook, zavaziruv, line, twitter].some(({ isPending }) => isPending),
  };
}
