import { useTranslation } from 'react-i18next';
import type { AccountSuspension, SignInResult } from '@/api/records/account';
import type { ApiFailure } from '@/api/records/errors';
import { useToast } from '@/design/toast/useToast';
import type { RouteParams } from '@/navigation/params';
import { DirectRoutes } from '@/navigation/routes';
import { leaveSignInFor } from '@/navigation/signInRoutes';
import { useNavigationClose } from '@/navigation/useNavigationClose';
import type { Destination } from '@/navigation/useNavigationStore';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { startSession } from '@/stores/session';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';
import { useAuthStore } from '../state/useAuthStore';

/** Reads a suspension, which the server's refusal brings as JSON text. One that can't be read counts as absent. */
function toSuspension(data: unknown): AccountSuspension | undefined {
  try {
    const { blockDayType, blockEndDate, blockReasonContent } = JSON.parse(String(data)) as AccountSuspension;
    return { blockDayType, blockEndDate, blockReasonContent };
  } catch {
    return undefined;
  }
}

const isPlayerOpen = () => useVodVisibleStore.getState().isVodVisible || useLiveVisibleStore.getState().isLiveVisible;

/** How every sign-in and sign-up ends. */
export function useSuccessAuth() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { navigation } = useStackNavigation();
  const { onNavigationClose } = useNavigationClose();

  const leave = ({ channel }: SignInResult, destination: Destination, params?: RouteParams) => {
    addToast({ message: t('membership.toastSignUpText') });
    if (!isPlayerOpen() && channel?.channelStatus === 'CHANNEL_STATUS_BLACK') {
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
      let isSignedIn = false;
      try {
        await startSession(result);
        isSignedIn = true;
        leave(result, destRoute, paramsRoute);
      } catch (error) {
        console.warn('sign-in', String(error));
      }
      return isSignedIn;
    },

    /** Whether the caller must deal with the failure: a suspended account has a screen of its own. */
    onErrorAuth(error?: ApiFailure) {
      const suspension = error?.code === 'MEM10029' ? toSuspension(error.data) : undefined;
      if (suspension) navigation.navigate(DirectRoutes.ACCOUNT_BLOCK, suspension);
      return !suspension;
    },
  };
}
