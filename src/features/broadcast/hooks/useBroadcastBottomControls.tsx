import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useShallow } from 'zustand/react/shallow';
import { toEmptyText } from '@/api/toEmptyText';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useChatItemRanking } from '@/features/chat/sponsorRanking';
import { useSdkChat } from '@/features/chat/useSdkChat';
import { useGemStore } from '@/stores/useGemStore';
import { useUserStore } from '@/stores/useUserStore';
import { BottomSheetBcChatAddMenu } from '../chat/BottomSheetBcChatAddMenu';
import { BottomSheetBcNewsFeed } from '../feed/BottomSheetBcNewsFeed';
import { BottomSheetSponsorRanking } from '../feed/BottomSheetSponsorRanking';
import { BottomSheetBackgroundFilter } from '../settings/BottomSheetBackgroundFilter';
import { sendStudioAction } from '../state/sendStudioAction';
import { getFilterAction } from '../state/studioActions';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { useGoLive } from './useGoLive';
import { useStudioAlert } from './useStudioAlert';
import { useStudioNotices } from './useStudioNotices';
import { useStudioRotation } from './useStudioRotation';

const FILTER_LAYER = 2;

const alerts = {
  ALREADY_STREAM: { title: 'broadcast.alreadyStreamAlertTitle' },
  NETWORK_LIMIT: { title: 'broadcast.streamNetworkLimitAlertTitle' },
  CHECK_FAILED: { title: 'broadcast.broadcastProblemAlertTitle' },
};

/** What the studio's bottom bar does: going live, turning, writing, and the sheets that it opens. */
export function useBroadcastBottomControls() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const channelId = useUserStore(({ channel }) => channel?.channelId ?? '');
  const nickname = useUserStore(({ channel }) => channel?.nickname ?? '');
  const isGemActive = useGemStore((state) => state.isGemActive);
  const studio = useBroadcastStore(
    useShallow(({ startCount, startBroadcast, isHorizontalMode, filterValue }) => ({
      startCount,
      startBroadcast,
      isHorizontalMode,
      filterValue,
    })),
  );
  const newsFeed = useRef<SheetHandle>(null);
  const filters = useRef<SheetHandle>(null);
  const addMenu = useRef<SheetHandle>(null);
  const sponsors = useRef<SheetHandle>(null);

  const { showAlert, renderAlert } = useStudioAlert(alerts);
  const onClickStartBroadcast = useGoLive(channelId, showAlert);
  const onClickScreenRotate = useStudioRotation();
  const { onChatSubmit } = useSdkChat({ channelId });
  const ranking = useChatItemRanking({ channelId, isInChat: studio.startBroadcast });
  const { weeklyRank, monthlyRank } = ranking;
  const { onClickNotice, onClickMsgPin, ...notices } = useStudioNotices({ channelId, nickname });

  const onClickSponsorRanking = () => {
    if (weeklyRank.length || monthlyRank.length) sponsors.current?.present();
    else addToast({ message: toEmptyText(ranking, t('broadcast.noRankListToastMsg')) });
  };
  const changeFilter = (value: number) => {
    sendStudioAction(getFilterAction(value, FILTER_LAYER));
    useBroadcastStore.getState().setFilterValue(value);
  };

  return {
    ...studio,
    ...notices,
    onClickStartBroadcast,
    onClickScreenRotate,
    onSubmitChatMsg: onChatSubmit,
    onClickNewsfeed: () => newsFeed.current?.present(),
    onClickChatAddMenu: () => addMenu.current?.present(),
    onClickBackgroundFilter() {
      if (!useBroadcastStore.getState().initStudioLoading) filters.current?.present();
    },
    renderBottomSheetBcChatAddMenu: () => (
      <BottomSheetBcChatAddMenu
        ref={addMenu}
        nickName={nickname}
        {...{ isGemActive, onClickSponsorRanking, onClickNotice, onClickMsgPin }}
      />
    ),
    renderBottomSheetSponsorRanking: () => (
      <BottomSheetSponsorRanking ref={sponsors} weeklyRankingList={weeklyRank} monthlyRankingList={monthlyRank} />
    ),
    renderBottomSheetBcNewsFeed: () => <BottomSheetBcNewsFeed ref={newsFeed} />,
    renderBottomSheetBackgroundFilter: () => (
      <BottomSheetBackgroundFilter ref={filters} value={studio.filterValue} onChangeValue={changeFilter} />
    ),
    renderBroadcastBottomControlsAlert: renderAlert,
  };
}
