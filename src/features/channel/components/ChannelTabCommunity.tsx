import { useState } from 'react';
import { useChannelComment } from '@/features/comments/postComments';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useBottomSheetChannelCommentReport } from '../hooks/useBottomSheetChannelCommentReport';
import { useChannelCommunity } from '../hooks/useChannelCommunity';
import type { ChannelTab } from './ChannelTab';
import { PostGroupList } from './PostGroupList';

const sorts = ['recently', 'like'] as const;

interface Props extends ChannelTab {
  moveToTab: (index: number) => void;
}

/** What a channel writes to its community, and what people say to it. */
export function ChannelTabCommunity({ index, channelId, channelNickname, channelProfile, isViewer, moveToTab }: Props) {
  const { navigation } = useStackNavigation();
  const { postData, isLoading, isLost, sort, setSort, onEndReached, onPressLike } = useChannelCommunity(channelId);
  /** The post whose comments are open. */
  const [postIdx, setPostIdx] = useState<number>();
  const comments = useChannelComment({ postIdx, channelId, channelNickname, channelProfile });
  const report = useBottomSheetChannelCommentReport(channelNickname);

  const handlers = useStableHandlers({
    onPressMore: report.onMorePress,
    onPressCommment(postIdx: number) {
      comments.handleBottomSheetComment();
      setPostIdx(postIdx);
    },
  });

  return (
    <>
      <PostGroupList
        index={index}
        data={postData}
        isLoading={isLoading}
        isLost={isLost}
        sorts={sorts}
        sort={sort}
        onSort={setSort}
        onEndReached={onEndReached}
        card={{
          ...handlers,
          channelNickname,
          channelProfile,
          isMoreButton: isViewer,
          onPressLike,
          moveToTab,
          getSubscribeEmoticonUrl: comments.getSubscribeEmoticonUrl,
        }}
        isViewer={isViewer}
        onPressNoContentButton={() => navigation.navigate(DirectRoutes.CHANNEL_POST_MANAGEMENT)}
      />
      {report.renderBottomSheetPostReport()}
      {comments.renderBottomSheetComment()}
      {comments.renderBottomModalCommentSetting()}
      {comments.renderCommentAlert()}
    </>
  );
}
