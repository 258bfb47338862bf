import { useVideoPanGestureControls } from '@/features/player/useVideoPanGestureControls';
import { isComputerWindow, useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import type { VideoCommentSort } from '../hooks/useVideoComments';
import { videoSorts } from '../hooks/useVideoComments';
import type { CommentSheetProps } from './CommentSheet';
import { CommentSheet } from './CommentSheet';

/** The height of a video by its width. */
const PICTURE_SHARE = 0.5625;

/** The comments of a video, which stays to be seen above them. */
export function BottomSheetComment(props: Omit<CommentSheetProps<VideoCommentSort>, 'openTop' | 'sorts'>) {
  const { width } = useWindowSize();
  const { top } = useInsets();
  const { VIDEO_DEFAULT_HEIGHT } = useVideoPanGestureControls();
  const pictureHeight = isComputerWindow ? VIDEO_DEFAULT_HEIGHT : width * PICTURE_SHARE;
  return <CommentSheet {...props} sorts={videoSorts} openTop={pictureHeight + top} />;
}
