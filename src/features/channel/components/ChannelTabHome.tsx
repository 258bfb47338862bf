import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useGetChannelInfo } from '@/api/queries/ownChannels';
import type { ChannelInfo } from '@/api/records/channel';
import type { StreamData } from '@/api/records/stream';
import { ThumbCommon } from '@/components/thumbnails/ThumbCommon';
import { Line } from '@/design/rows/Line';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useChannelVideo } from '../hooks/useChannelVideo';
import { useGoLive } from '../hooks/useGoLive';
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
export function ChannelTabHome({ index, channelId, channelNickname, isViewer, channelInfo, streamData }: Props) {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { data: ownChannel } = useGetChannelInfo(!isViewer);
  const { videos, isLoading, presses, renderVideoMenu } = useChannelVideo(
    { channelId, limit: 8, page: 1, sort: 'likeCnt-desc' },
    channelNickname,
  );
  const { onCategoryPress } = useStableHandlers({
    onCategoryPress: ({ idx }: { idx: number }) =>
      navigation.navigate(DirectRoutes.CATEGORY_DETAIL, { item: { idx } }),
  });
  const [first] = videos;

  return (
    <>
      <ThumbCommonWidthGroup
        {...presses}
        index={index}
        data={videos}
        isLoading={isLoading}
        title={isLoading ? undefined : t('channeldetail.trendingVideo')}
        onCategoryPress={onCategoryPress}
        showMoreButton={isViewer}
        isViewer={isViewer}
        onPressNoContentButton={useGoLive()}
      >
        {!isLoading && (
          <>
            <ChannelStatistics data={streamData} />
            <RecentCategories categoryIdxList={streamData?.recentlyStreamCategoryIdxList} onPress={onCategoryPress} />
            <View style={styles.links}>
              <SocialLinks links={isViewer ? channelInfo?.socialLink : ownChannel?.socialLinkList} />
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
