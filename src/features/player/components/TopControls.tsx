import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { IcoArrowDownSm, IcoMore, IcoReportCommon, IcoShare, IcoVideoClip } from '@/design/icons';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { useInert } from '@/platform/inert';
import { settings } from '@/platform/settings';
import { useUserStore } from '@/stores/useUserStore';
import type { PlayerControlsProps } from '../PlayerControls.types';
import { canClip, isShareable } from './canClip';
import { ControlButton } from './ControlButton';
import { PlayerChannelBox } from './PlayerChannelBox';
import { Shade } from './Shade';

interface Props extends PlayerControlsProps {
  isHidden: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The upper controls: buttons such as "Share", and in full screen the title and the channel. */
export function TopControls({ isHidden, style, ...props }: Props) {
  const { isFullScreen, title } = props;
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId);
  const reach = useInert(isHidden);
  return (
    <View pointerEvents="box-none">
      <Shade from="top" depth={isFullScreen ? 108 : undefined} />
      <View {...reach} style={[styles.row, style, isHidden && styles.hidden]}>
        {isFullScreen ? (
          <View style={styles.channel} pointerEvents="box-none">
            <Text type="body/b_md_sb" color="fill/fillFixedLight" numberOfLines={2}>
              {title}
            </Text>
            <PlayerChannelBox {...props} />
          </View>
        ) : (
          <ControlButton icon={IcoArrowDownSm} spokenName="Minimise" onPress={props.onClickPIPButton} />
        )}
        <Row>
          {!isFullScreen && props.onClickVideoClipButton && canClip(props, ownChannelId) && (
            <ControlButton icon={IcoVideoClip} spokenName="Clip" onPress={props.onClickVideoClipButton} />
          )}
          {isShareable(props.exposureType) && (
            <ControlButton icon={IcoShare} spokenName="Share" onPress={props.onClickShareButton} />
          )}
          {props.onClickMoreButton && (
            <ControlButton icon={IcoMore} spokenName="Options" onPress={props.onClickMoreButton} />
          )}
          {settings.APP_TYPE !== 'release' && props.onClickDebugButton && (
            <ControlButton icon={IcoReportCommon} spokenName="Debug" onPress={props.onClickDebugButton} />
          )}
        </Row>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  hidden: { opacity: 0 },
  channel: { flex: 1, gap: 8 },
});
