import { useTranslation } from 'react-i18next';
import type { ChannelVodItem } from '@/api/records/video';
import type { ChannelListProps } from './ChannelList';
import { ChannelList } from './ChannelList';
import type { VideoRowPresses } from './ThumbCommonWidth';
import { ThumbCommonWidth } from './ThumbCommonWidth';

export type VideoSort = 'vodNo-desc' | 'likeCnt-desc';

interface Props extends ChannelListProps<ChannelVodItem, VideoSort>, VideoRowPresses {
  /** Somebody else's channel. */
  isViewer: boolean;
  /** Where a channel has no videos, its owner can start with one. */
  onPressNoContentButton: () => void;
}

/** A channel's videos. */
export function ThumbCommonWidthGroup({
  isViewer,
  onPressNoContentButton,
  onPress,
  onTitlePress,
  onCategoryPress,
  onMorePress,
  showMoreButton,
  ...list
}: Props) {
  const { t } = useTranslation();
  const presses = { onPress, onTitlePress, onCategoryPress, onMorePress, showMoreButton };
  return (
    <ChannelList
      {...list}
      renderItem={(video) => <ThumbCommonWidth {...video} {...presses} />}
      empty={{
        text: t(isViewer ? 'channeldetail.channelVideoTabNoDataText' : 'live.createYourContent'),
        isButton: !isViewer,
        buttonText: t('live.startStreaming'),
        onPress: onPressNoContentButton,
      }}
    />
  );
}
