import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useGetVodListQuery } from '@/api/queries/videos';
import type { ContentType } from '@/api/records/browse';
import type { CategoryInfo } from '@/api/records/category';
import { ColumnThumbCardList } from '@/components/cards/ColumnThumbCardList';
import type { ChannelActions } from '@/features/player/useChannelActions';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { DirectRoutes } from '@/navigation/routes';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useBottomSheetThumbCard } from '../hooks/useBottomSheetThumbCard';
import { vodViewControls } from '../useVodViewControls';
import { VodPlayInfo } from './VodPlayInfo';
import type { VodPreviewBoxProps } from './VodPreviewBox';
import { VodPreviewBox } from './VodPreviewBox';

/** So many pages are enough for a list that stands beneath something else. */
const LAST_PAGE = 2;

/** What the cards leave free beside them. */
const SIDE = 12;

const openVideo = (channelId: string, vodNo: number) => vodViewControls.handleOpenVodView(vodNo, channelId);

/** Where the cards lead. The video that is watched goes on as the mini player, unless another takes its place. */
function toCardPresses({ leaveFor, handleChannelInfoPress, handleTagPress }: ChannelActions) {
  const openChannel = (_type: ContentType, channelId: string, channelProfile?: string, channelNickname?: string) =>
    void handleChannelInfoPress(channelId, channelProfile, channelNickname);
  return {
    onPress: openVideo,
    onTitlePress: openVideo,
    onProfilePress: openChannel,
    onNicknamePress: openChannel,
    onTagPress: handleTagPress,
    onCategoryPress: (item: Pick<CategoryInfo, 'idx' | 'name'>) =>
      void leaveFor({ action: 'navigate', navigateName: DirectRoutes.CATEGORY_DETAIL, params: { item } }),
    onLanguageTagPress: (tagValue: string) =>
      void leaveFor({
        action: 'navigate',
        navigateName: DirectRoutes.SEARCH_RESULT_TAG,
        params: { tagType: 'language', tagValue },
      }),
  };
}

interface Props extends VodPreviewBoxProps {
  actions: ChannelActions;
  onClickSubscribe: () => void;
}

/** What the video is about and what is said about it, and the most watched others of its kind. */
export const RelatedVideos = memo(function RelatedVideos({ actions, onClickSubscribe, ...preview }: Props) {
  const { bottom } = useInsets();
  const vodNo = useVodInfoStore((state) => state.vodNo);
  const fileType = useVodInfoStore((state) => state.fileType);
  const related = useGetVodListQuery(
    { limit: 6, page: 1, sort: 'viewer', languageCodeList: '', type: fileType, dateRange: '1y' },
    fileType !== undefined,
    LAST_PAGE,
  );
  const videos = useMemo(
    () => related.data?.pages.flatMap(({ vodList }) => vodList).filter(({ idx }) => idx !== vodNo),
    [related.data, vodNo],
  );
  const presses = useMemo(() => toCardPresses(actions), [actions]);
  const menu = useBottomSheetThumbCard();
  const { notInterestedChannels, onMorePress, onUndoPress, onSettingPress } = menu;

  return (
    <>
      <ColumnThumbCardList
        {...presses}
        {...{ notInterestedChannels, onMorePress, onUndoPress, onSettingPress }}
        thumbCardList={videos}
        ListHeaderComponent={
          <VodPlayInfo actions={actions} onClickSubscribe={onClickSubscribe}>
            <VodPreviewBox {...preview} />
          </VodPlayInfo>
        }
        ListHeaderComponentStyle={styles.header}
        contentContainerStyle={{ paddingHorizontal: SIDE, paddingBottom: bottom + 12 }}
        onEndReachedThreshold={0.5}
        onEndReached={useNextPage(related)}
      />
      {menu.renderBottomSheetThumbCard()}
      {menu.renderBottomSheetRecommendVideoReport()}
    </>
  );
});

/** The header takes back the list's side margin, so that it reaches from edge to edge. */
const styles = StyleSheet.create({ header: { marginHorizontal: -SIDE } });
