import { Portal } from '@gorhom/portal';
import { useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { ChannelCommentScrollArea, ChannelReplyScrollArea } from '../components/postLists';
import type { PostSort } from '../hooks/usePostComments';
import { postSorts } from '../hooks/usePostComments';
import type { CommentSheetProps } from './CommentSheet';
import { CommentSheet } from './CommentSheet';

/** The comments of a community post. The channel's page places the host of this name above all that it shows. */
export function BottomSheetChannelComment(props: Omit<CommentSheetProps<PostSort>, 'openTop' | 'sorts'>) {
  const { height } = useWindowSize();
  const { top } = useInsets();
  return (
    <Portal hostName="BottomSheetChannelComment">
      <CommentSheet
        {...props}
        sorts={postSorts}
        openTop={height * 0.25 + top}
        hasBackDrop
        isChangeButton={false}
        Comments={ChannelCommentScrollArea}
        Replies={ChannelReplyScrollArea}
      />
    </Portal>
  );
}
