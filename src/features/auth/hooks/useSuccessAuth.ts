import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { AccountSuspension, SignInResult } from '@/api/records/account';
import type { ApiFailure } from '@/api/records/errors';
import { useToast } from '@/design/toast/useToast';
import { initInAppConnection } from '@/hooks/inAppConnection';
import type { RouteParams } from '@/navigation/params';
import { DirectRoutes } from '@/navigation/routes';
import { leaveSignInFor } from '@/navigation/signInRoutes';
import { useNavigationClose } from '@/navigation/useNavigationClose';
import type { Destination } from '@/navigation/useNavigationStore';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { encryptedStorageClear, setAccessToken, setRefreshToken } from '@/stores/sessionTokens';
import { useAuthStore } from '@/stores/useAuthStore';
import { useUserStore } from '@/stores/useUserStore';
import { resumePlayer } from './resumePlayer';

/** A refusal brings it as text. What can't be read counts as absent. */
function toSuspension(data: unknown): AccountSuspension | undefined {
  try {
    const { blockDayType, blockEndDate, blockReasonContent } = JSON.parse(String(data)) as AccountSuspension;
    return { blockDayType, blockEndDate, blockReasonContent };
  } catch {
    return undefined;
  }
}

/** Signs in wholly or not at all: tokens without a member would be sent for a guest. */
async function keepMember({ accessToken, refreshToken, userInfo, channel }: SignInResult) {
  const lastLoginPlatform = userInfo.socialPlatform;
  try {
    await setRefreshToken(refreshToken);
    await setAccessToken(accessToken);
  } catch (error) {
    await encryptedStorageClear().catch(() => undefined);
    throw error;
  }
  useUserStore.getState().setUser({ userInfo, channel, lastLoginPlatform });
}

/** How every sign-in and sign-up ends. */
export function useSuccessAuth() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const queryClient = useQueryClient();
  const { navigation } = useStackNavigation();
  const { onNavigationClose } = useNavigationClose();

  const complete = async (result: SignInResult, destination: Destination, params?: RouteParams) => {
    await keepMember(result);
    addToast({ message: t('membership.toastSignUpText') });
    void queryClient.invalidateQueries({ queryKey: ['member'] });
    void initInAppConnection();

    const { channel } = result;
    const hasPlayer = resumePlayer(result, queryClient);
    if (!hasPlayer && channel?.channelStatus === 'CHANNEL_STATUS_BLACK') {
      navigation.dispatch(leaveSignInFor({ name: DirectRoutes.ACCOUNT_BLOCK, params: { channelId: channel.channelId } }));
    } else {
      onNavigationClose(destination, params);
    }
    useAuthStore.getState().resetAuthStore();
    useNavigationStore.getState().resetSuccessAuthStore();
  };

  return {
    /**
     * Makes the member known everywhere and leaves the sign-in for the destination. Never rejects, but tells whether the
     * member is signed in now.
     */
    async onSuccessAuth(
      result: SignInResult,
      destRoute: Destination = DirectRoutes.HOME,
      paramsRoute?: RouteParams,
    ) {
      try {
        await complete(result, destRoute, paramsRoute);
        return true;
      } catch (error) {
        console.warn('sign-in', String(error));
        return false;
      }
    },

    /** Whether the caller must deal with the failure: a suspended account has a screen of its own. */
    onErrorAuth(error?: ApiFailure) {
      const suspension = error?.code === 'MEM10029' ? toSuspension(error.data) : undefined;
      if (suspension) navigation.navigate(DirectRoutes.ACCOUNT_BLOCK, suspension);
      return !suspension;
    },
  };
}
