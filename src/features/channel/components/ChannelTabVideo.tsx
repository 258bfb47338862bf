import { useState } from 'react';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useChannelVideo } from '../hooks/useChannelVideo';
import type { ChannelTab } from './ChannelTab';
import type { VideoSort } from './ThumbCommonWidthGroup';
import { ThumbCommonWidthGroup } from './ThumbCommonWidthGroup';

const sorts = ['vodNo-desc', 'likeCnt-desc'] as const;

/** All videos of a channel. */
export function ChannelTabVideo({ index, channelId, channelNickname, isViewer }: ChannelTab) {
  const { navigation } = useStackNavigation();
  const [sort, setSort] = useState<VideoSort>('vodNo-desc');
  const { videos, isLoading, isLost, onEndReached, presses, renderVideoMenu } = useChannelVideo(
    { channelId, limit: 10, page: 1, sort },
    channelNickname,
  );
  const { onCategoryPress } = useStableHandlers({
    onCategoryPress: ({ name }: { name: string }) =>
      navigation.navigate(DirectRoutes.CATEGORY_SHOW_ALL, { inputValue: name }),
  });
  return (
    <>
      <ThumbCommonWidthGroup
        {...presses}
        index={index}
        data={videos}
        isLoading={isLoading}
        isLost={isLost}
        sorts={sorts}
        sort={sort}
        onSort={setSort}
        onEndReached={onEndReached}
        onCategoryPress={onCategoryPress}
        showMoreButton={isViewer}
        isViewer={isViewer}
      />
      {renderVideoMenu()}
    </>
  );
}
