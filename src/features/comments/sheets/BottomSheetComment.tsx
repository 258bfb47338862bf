import { useVideoPanGestureControls } from '@/features/player/useVideoPanGestureControls';
import { useInsets } from '@/stores/useDeviceStyleStore';
import type { VideoCommentSort } from '../hooks/useVideoComments';
import { videoSorts } from '../hooks/useVideoComments';
import type { CommentSheetProps } from './CommentSheet';
import { CommentSheet } from './CommentSheet';

/** The comments of a video, which stays to be seen above them. */
export function BottomSheetComment(props: Omit<CommentSheetProps<VideoCommentSort>, 'openTop' | 'sorts'>) {
  const { VIDEO_DEFAULT_HEIGHT } = useVideoPanGestureControls();
  const { top } = useInsets();
  return <CommentSheet {...props} sorts={videoSorts} openTop={VIDEO_DEFAULT_HEIGHT + top} />;
}
