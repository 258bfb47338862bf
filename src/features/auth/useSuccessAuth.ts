import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { SharedValue } from 'react-native-reanimated';
import { withSpring } from 'react-native-reanimated';
import { ApiError } from '@/api/http/ApiError';
import type { AccountSuspension, SignInResult } from '@/api/records/account';
import { useToast } from '@/design/toast/useToast';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationClose } from '@/navigation/useNavigationClose';
import type { Destination } from '@/navigation/useNavigationStore';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { device } from '@/platform/device';
import { setAccessToken, setRefreshToken } from '@/stores/sessionTokens';
import { useAuthStore } from '@/stores/useAuthStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { usePipStore } from '@/stores/usePipStore';
import { useUserStore } from '@/stores/useUserStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';

/** The chat goes on under the member's name. A relay that can't follow keeps nobody from signing in. */
async function identifyToRelay({ accessToken, channel }: SignInResult) {
  try {
    const clientId = await device.getUniqueId();
    await useSdkStore.getState().sdk?.channel.changeToken({ clientId, token: accessToken, viewerId: channel?.channelId ?? '' });
  } catch (error) {
    console.warn('The chat still knows the guest', error);
  }
}

/** Brings a floating view back from the mini player. */
function expand(panTranslationY: SharedValue<number>, snapPoint: SharedValue<number>) {
  panTranslationY.value = withSpring(0, { mass: 0.2, overshootClamping: true });
  snapPoint.value = 0;
}

const isSuspension = (data: unknown): data is AccountSuspension =>
  typeof data === 'object' && data !== null && 'blockDayType' in data;

function toSuspension(data: unknown) {
  try {
    const suspension: unknown = typeof data === 'string' ? JSON.parse(data) : data;
    return isSuspension(suspension) ? suspension : undefined;
  } catch {
    return undefined;
  }
}

/** How every sign-in and sign-up ends. */
export function useSuccessAuth() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const queryClient = useQueryClient();
  const { navigation } = useStackNavigation();
  const { onNavigationClose } = useNavigationClose();

  /** Makes the member known everywhere and leaves the sign-in for the destination. Never rejects. */
  const onSuccessAuth = async (result: SignInResult, destRoute?: Destination, paramsRoute?: object) => {
    const { accessToken, refreshToken, userInfo, channel } = result;
    useAuthStore.getState().resetAuthStore();
    useNavigationStore.getState().resetSuccessAuthStore();
    await setRefreshToken(refreshToken);
    await setAccessToken(accessToken);
    useUserStore.getState().setUser({ userInfo, channel, lastLoginPlatform: userInfo.socialPlatform });
    addToast({ message: t('membership.toastSignUpText') });

    const refresh = (...queryKey: unknown[]) => void queryClient.invalidateQueries({ queryKey });
    refresh('member');

    const vod = useVodVisibleStore.getState();
    const live = useLiveVisibleStore.getState();
    if (vod.isVodVisible) {
      await identifyToRelay(result);
      const { channelId, vodNo } = useVodInfoStore.getState();
      refresh('vod-channel-info', channelId);
      refresh('vod-detail', vodNo);
      expand(vod.vodPanTranslationY, vod.vodSnapPoint);
    } else if (live.isLiveVisible) {
      if (useSdkStore.getState().sdk?.channel.isIn()) await identifyToRelay(result);
      const { channelId } = useLiveInfoStore.getState();
      refresh('stream-channel-info', channelId);
      refresh('stream-detail', channelId);
      expand(live.livePanTranslationY, live.liveSnapPoint);
      usePipStore.getState().setIsCustomPip(true);
    } else if (channel?.channelStatus === 'CHANNEL_STATUS_BLACK') {
      navigation.navigate(DirectRoutes.ACCOUNT_BLOCK, { channelId: channel.channelId });
      return;
    }
    onNavigationClose(destRoute ?? DirectRoutes.HOME, paramsRoute);
  };

  /** Whether the caller must deal with the failure: a suspended account has a page of its own. */
  const onErrorAuth = (error: unknown) => {
    const isSuspended = error instanceof ApiError && error.code === 'MEM10029';
    const suspension = isSuspended && toSuspension(error.data);
    if (!suspension) return true;
    const { blockDayType, blockEndDate, blockReasonContent } = suspension;
    navigation.navigate(DirectRoutes.ACCOUNT_BLOCK, { blockDayType, blockEndDate, blockReasonContent });
    return false;
  };

  return { onSuccessAuth, onErrorAuth };
}
