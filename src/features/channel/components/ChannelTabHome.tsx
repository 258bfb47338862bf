import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { ChannelInfo } from '@/api/records/channel';
import type { StreamData } from '@/api/records/stream';
import { ThumbCommon } from '@/components/thumbnails/ThumbCommon';
import { Line } from '@/design/rows/Line';
import { useChannelHome } from '../hooks/useChannelHome';
import { ChannelBanner } from './ChannelBanner';
import { ChannelStatistics } from './ChannelStatistics';
import type { ChannelTab } from './ChannelTab';
import { RecentCategories } from './RecentCategories';
import { SocialLinks } from './SocialLinks';
import { ThumbCommonWidthGroup } from './ThumbCommonWidthGroup';

interface Props extends ChannelTab {
  channelInfo?: ChannelInfo['streamerChannelInfo'];
  streamData?: Partial<StreamData>;
}

/** A channel at a glance. */
export function ChannelTabHome({ index, channelInfo, streamData, ...channel }: Props) {
  const { t } = useTranslation();
  const { channelId, isViewer } = channel;
  const { videos, isLoading, isLost, presses, renderVideoMenu, socialLinkList, onCategoryPress } = useChannelHome({
    ...channel,
    channelInfo,
  });
  const [first] = videos;

  return (
    <>
      <ThumbCommonWidthGroup
        {...presses}
        index={index}
        data={videos}
        isLoading={isLoading}
        isLost={isLost}
        title={isLoading ? undefined : t('channeldetail.trendingVideo')}
        onCategoryPress={onCategoryPress}
        showMoreButton={isViewer}
        isViewer={isViewer}
      >
        {!isLoading && (
          <>
            <ChannelStatistics data={streamData} />
            <RecentCategories categoryIdxList={streamData?.recentlyStreamCategoryIdxList} onPress={onCategoryPress} />
            <View style={styles.links}>
              <SocialLinks links={socialLinkList} />
              {first && (
                <ThumbCommon
                  tagType="recent"
                  idx={first.vodNo}
                  channelId={channelId}
                  label={first.titleName}
                  thumbImageUri={first.thumb}
                  time={first.duration ?? first.totalVideoDuration}
                  onPress={presses.onPress}
                  style={styles.card}
                />
              )}
            </View>
            <Line type="secondary" />
            <ChannelBanner {...channelInfo?.adBanner?.[0]} />
          </>
        )}
      </ThumbCommonWidthGroup>
      {renderVideoMenu()}
    </>
  );
}

const styles = StyleSheet.create({
  links: { gap: 20 },
  card: { width: '100%' },
});
