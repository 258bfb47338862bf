import type { Route } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import type { ReportKind } from '@/api/endpoints/Channel';
import { useDeleteNotInterestedChannelMutation, usePostNotInterestedChannelMutation } from '@/api/queries/channels';
import { logFailure } from '@/api/queries/tellLoss';
import type { ContentType } from '@/api/records/browse';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { navigationRef } from '@/navigation/container';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { useChannelStore } from '@/stores/useChannelStore';
import { useIsSignedIn } from '@/stores/useUserStore';
import { BottomSheetThumbCard } from './BottomSheetThumbCard';
import type { PressedCard } from './useBottomSheetVideoReport';
import { useBottomSheetVideoReport } from './useBottomSheetVideoReport';

interface CardMenuWays {
  /** Whether somebody is signed in. Guests are sent to the sign-in. */
  onCheckLoginUser: () => boolean | Promise<boolean>;
  /** Opens the settings, which list the channels that aren't interesting. */
  onSettingPress: () => void;
}

const { addNotInterestedChannel, removeNotInterestedChannel, resetNotInterestedChannels } = useChannelStore.getState();

const onError = logFailure('not interested');

/**
 * The menu of all cards of a list, with the report that it leads to. The list gets the presses, and the two sheets stand
 * after it. How to reach other screens is handed in: a list may stand in a screen or in a player above them.
 */
export function useCardMenu({ onCheckLoginUser, onSettingPress }: CardMenuWays) {
  const client = useQueryClient();
  const bottomSheetThumbCardRef = useRef<SheetHandle>(null);
  const isLogin = useIsSignedIn();
  const notInterestedChannels = useChannelStore((state) => state.notInterestedChannels);
  const [pressed, setPressed] = useState<PressedCard>({});
  /** The screen with the pressed card. The second click of a double click on the menu finds the sign-in in its place. */
  const screen = useRef<Route<string>>(undefined);
  const { bottomSheetVideoReportRef, renderBottomSheetVideoReport } = useBottomSheetVideoReport(pressed);

  /** Cards change only when the server has agreed. */
  const settle = (change: (channelId: string) => void) => ({
    onSuccess(_reply: unknown, channelId: string) {
      change(channelId);
      void client.invalidateQueries({ queryKey: ['not-interested-channel-list'] });
    },
    onError,
  });
  const post = usePostNotInterestedChannelMutation(settle(addNotInterestedChannel));
  const remove = useDeleteNotInterestedChannelMutation(settle(removeNotInterestedChannel));

  const handlers = useStableHandlers({
    onMorePress(idx: number, channelId: string, videoType: ContentType, reportType?: ReportKind) {
      setPressed({ idx, channelId, videoType, reportType });
      screen.current = navigationRef.getCurrentRoute();
      bottomSheetThumbCardRef.current?.present();
    },
    async onNotInterested() {
      const { channelId } = pressed;
      if (!isLogin) {
        useNavigationStore.getState().setHandleAuthSuccessStore({
          destRoute: screen.current,
          paramsRoute: undefined,
          onSuccessAuth: undefined,
        });
      }
      const isMember = await onCheckLoginUser();
      bottomSheetThumbCardRef.current?.close();
      if (isMember && channelId) post.mutate(channelId);
    },
    onReport: () => bottomSheetVideoReportRef.current?.present(),
    onUndoPress: (channelId: string) => remove.mutate(channelId),
    onSettingPress,
  });

  return {
    ...handlers,
    isLogin,
    notInterestedChannels,
    resetNotInterestedChannels,
    bottomSheetThumbCardRef,
    renderBottomSheetThumbCard: () => (
      <BottomSheetThumbCard
        bottomSheetRef={bottomSheetThumbCardRef}
        isLogin={isLogin}
        onNotInterested={handlers.onNotInterested}
        onReport={handlers.onReport}
      />
    ),
    renderBottomSheetVideoReport,
  };
}
