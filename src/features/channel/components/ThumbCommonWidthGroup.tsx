import { useTranslation } from 'react-i18next';
import type { ChannelVodItem } from '@/api/records/video';
import { useBroadcastMoveScreen } from '@/features/broadcast/useBroadcastMoveScreen';
import type { ChannelListProps } from './ChannelList';
import { ChannelList } from './ChannelList';
import type { VideoRowPresses } from './ThumbCommonWidth';
import { ThumbCommonWidth } from './ThumbCommonWidth';

export type VideoSort = 'vodNo-desc' | 'likeCnt-desc';

interface Props extends ChannelListProps<ChannelVodItem, VideoSort>, VideoRowPresses {
  /** The channel is somebody else's, not the member's own. */
  isViewer: boolean;
}

/** A channel's videos. Where there are none, its owner can go live. */
export function ThumbCommonWidthGroup({
  isViewer,
  onPress,
  onTitlePress,
  onCategoryPress,
  onMorePress,
  showMoreButton,
  ...list
}: Props) {
  const { t } = useTranslation();
  const { onClickBroadcast, renderBottomSheetStreamServiceTerms, renderStreamServiceTermsAlert } =
    useBroadcastMoveScreen();
  const presses = { onPress, onTitlePress, onCategoryPress, onMorePress, showMoreButton };
  return (
    <>
      <ChannelList
        {...list}
        renderItem={(video) => <ThumbCommonWidth {...video} {...presses} />}
        empty={{
          text: t(isViewer ? 'channeldetail.channelVideoTabNoDataText' : 'live.createYourContent'),
          isButton: !isViewer,
          buttonText: t('live.startStreaming'),
          onPress: () => void onClickBroadcast(),
        }}
      />
      {renderBottomSheetStreamServiceTerms()}
      {renderStreamServiceTermsAlert()}
    </>
  );
}
