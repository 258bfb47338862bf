import { isChatOf } from '@/features/chat/useSdkChat';
import { useUserStore } from '@/stores/useUserStore';
import { useBroadcastStore } from '../state/useBroadcastStore';
import type { StudioEvent } from './getStudioVerdict';
import { getStudioVerdict } from './getStudioVerdict';
import { stopStudio } from './stopStudio';

/** Asks `getStudioVerdict` what an event means for the studio now, and carries the verdict out. */
export function judge(event: StudioEvent) {
  const { startBroadcast, notice, isSignedOut, cancelStart, setNotice } = useBroadcastStore.getState();
  const isOwnChat = isChatOf(useUserStore.getState().channel?.channelId ?? '');
  const isNoticeUnread = notice !== undefined;
  const verdict = getStudioVerdict({ event, isLive: startBroadcast, isOwnChat, isNoticeUnread, isSignedOut });
  if (!verdict) return;
  cancelStart();
  if (verdict.stopType !== undefined) stopStudio(verdict.stopType);
  if (verdict.notice) setNotice(verdict.notice);
}
