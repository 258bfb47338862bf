import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { LiveTimer } from '@/design/LiveTimer';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { VideoTimer } from '@/design/VideoTimer';
import {
  IcoChat,
  IcoChatBlock,
  IcoFullScreen,
  IcoLikeFill,
  IcoLikeLine,
  IcoParticipant,
  IcoRestoreScreen,
  IcoVideoClip,
} from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import { useUserStore } from '@/stores/useUserStore';
import type { PlayerControlsProps } from '../PlayerControls.types';
import { canClip } from './canClip';
import { ControlButton } from './ControlButton';
import { Shade } from './Shade';

/** How many watch, and how long the stream has been on the air; zeros while the player is paused. */
function LiveCounts({ isFullScreen, channelId = '', playStart, isPlay, streamStartDate, ViewerText }: PlayerControlsProps) {
  const { theme } = useTheme();
  return (
    <Row alignItems="center" gap={12}>
      {isFullScreen && ViewerText && (
        <Row alignItems="center" gap={4}>
          <Icon icon={IcoParticipant} size={20} color="fill/fillFixedLight" />
          <ViewerText channelId={channelId} type="label/lb_md_r" color="fill/fillFixedLight" />
        </Row>
      )}
      {playStart && (
        <Row alignItems="center" gap={6}>
          <View style={[styles.dot, { backgroundColor: theme['red/red500'] }]} />
          {isPlay ? (
            <LiveTimer streamStartDate={streamStartDate} />
          ) : (
            <Text type="label/lb_md_r" color="fill/fillFixedLight">
              00:00:00
            </Text>
          )}
        </Row>
      )}
    </Row>
  );
}

interface Props extends PlayerControlsProps {
  style?: StyleProp<ViewStyle>;
  /** Stands above the row. */
  children?: ReactNode;
}

/** The lower controls: the time of the stream or the video, and buttons such as full screen. */
export function BottomControls({ style, children, ...props }: Props) {
  const { type = 'live', isFullScreen, isViewChat, isLike, existTextValue } = props;
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId);

  const toggleChat = () => {
    if (existTextValue) props.onClickCancelCommentConfirm?.();
    else props.onClickViewChat?.(!isViewChat);
  };

  return (
    <View pointerEvents="box-none">
      <Shade from="bottom" />
      <View style={style} pointerEvents="box-none">
        {children}
        <View style={[styles.row, !isFullScreen && styles.inset]} pointerEvents="box-none">
          {type === 'live' ? <LiveCounts {...props} /> : <VideoTimer />}
          <Row>
            {isFullScreen && (
              <>
                <ControlButton
                  icon={isLike ? IcoLikeFill : IcoLikeLine}
                  spokenName={isLike ? 'Unlike' : 'Like'}
                  onPress={props.onClickLike}
                />
                {props.onClickVideoClipButton && canClip(props, ownChannelId) && (
                  <ControlButton icon={IcoVideoClip} spokenName="Clip" onPress={props.onClickVideoClipButton} />
                )}
                {props.onClickViewChat && (
                  <ControlButton
                    icon={isViewChat ? IcoChatBlock : IcoChat}
                    spokenName={isViewChat ? 'Hide the chat' : 'Show the chat'}
                    onPress={toggleChat}
                  />
                )}
              </>
            )}
            <ControlButton
              icon={isFullScreen ? IcoRestoreScreen : IcoFullScreen}
              spokenName={isFullScreen ? 'Leave full screen' : 'Full screen'}
              onPress={isFullScreen ? props.onClickRestoreScreenButton : props.onClickFullScreenButton}
            />
          </Row>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  /** The labels have no margin of their own, unlike the buttons. */
  inset: { paddingLeft: 12 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
