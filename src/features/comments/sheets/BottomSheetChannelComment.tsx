import { Portal, PortalHost } from '@gorhom/portal';
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { ChannelCommentScrollArea, ChannelReplyScrollArea } from '../components/postLists';
import type { PostCommentSort } from '../hooks/usePostComments';
import { postSorts } from '../hooks/usePostComments';
import type { CommentSheetProps } from './CommentSheet';
import { CommentSheet } from './CommentSheet';

/** The name of this page's host. Each channel's page has its own, since other ones may lie beneath it. */
const useHostName = () => `BottomSheetChannelComment${useContext(NavigationRouteContext)?.key ?? ''}`;

/** Where the sheet appears. A channel's page places it above all that it shows. */
export const ChannelCommentHost = () => <PortalHost name={useHostName()} />;

/** The comments of a community post. */
export function BottomSheetChannelComment(props: Omit<CommentSheetProps<PostCommentSort>, 'openTop' | 'sorts'>) {
  const { height } = useWindowSize();
  const { top } = useInsets();
  return (
    <Portal hostName={useHostName()}>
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
