import type { ComponentType } from 'react';
import type { TextProps } from '@/design/Text';
import type { PlayerExposureType } from '@/stores/exposureTypes';
import type { PlayerChannelBoxProps } from './components/PlayerChannelBox';

export interface ProgressBarProps {
  isFullScreen: boolean;
  /** The viewer is moving the seek bar. */
  isUsingProgress: boolean;
  setIsUsingProgress: (isUsingProgress: boolean) => void;
  isViewChat: boolean;
}

interface ViewerTextProps extends Pick<TextProps, 'type' | 'color'> {
  channelId: string;
}

export interface PlayerControlsProps extends Omit<PlayerChannelBoxProps, 'isViewChat'> {
  type?: 'live' | 'vod';
  isFullScreen: boolean;
  isScreenLock: boolean;
  isPlay: boolean;
  /** Nothing keeps the player from playing. */
  playStart: boolean;
  /** The chat, or the comments, stand beside the full-screen player. */
  isViewChat: boolean;
  title?: string;
  isLike?: boolean;
  streamStartDate?: string;
  /** How far a hidden video may be seen. */
  exposureType?: PlayerExposureType;
  fileType?: string;
  /** The member has no rights beyond those of every member. */
  isNormalUser?: boolean;
  /** A comment is being typed. */
  existTextValue?: boolean;
  /** How many watch a stream. */
  ViewerText?: ComponentType<ViewerTextProps>;
  /** The progress of a video; a live stream has none. */
  ProgressBar?: ComponentType<ProgressBarProps>;
  onClickPlayerStateButton?: () => void;
  /** Makes the view the mini player. */
  onClickPIPButton?: () => void;
  onClickShareButton?: () => void;
  /** The buttons of this and the next two handlers are shown only if the handler is given. */
  onClickMoreButton?: () => void;
  onClickDebugButton?: () => void;
  onClickVideoClipButton?: () => void;
  onClickLike?: () => void;
  /** Missing where there is no chat to show beside the player, and so no button for it. */
  onClickViewChat?: (isViewChat: boolean) => void;
  /** Asks whether the comment being typed may go. */
  onClickCancelCommentConfirm?: () => void;
  onClickFullScreenButton: () => void;
  onClickRestoreScreenButton: () => void;
  onClickScreenLockButton?: () => void;
}
