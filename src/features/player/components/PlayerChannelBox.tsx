import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { ButtonFollow } from '@/design/buttons/ButtonFollow';
import { PressArea } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import { formatCountOf } from '@/design/format/numbers';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

export interface PlayerChannelBoxProps {
  channelId?: string;
  followersCount?: number;
  channelProfileImg?: string;
  nickname?: string;
  isFollow?: boolean;
  /** The viewer's own channel. */
  isStreamer?: boolean;
  /** A chat beside the picture leaves room for the buttons below the name only. */
  isViewChat?: boolean;
  onClickFollow?: () => void;
  /** Without it there is no button to subscribe. */
  onClickSubscribe?: () => void;
  onChannelInfoPress?: (channelId: string, channelProfileImg?: string, nickname?: string) => void;
}

/** The channel whose stream or video fills the screen. */
export function PlayerChannelBox({
  channelId = '',
  followersCount,
  channelProfileImg,
  nickname,
  isFollow,
  isStreamer = false,
  isViewChat = false,
  onClickFollow,
  onClickSubscribe,
  onChannelInfoPress,
}: PlayerChannelBoxProps) {
  const { t } = useTranslation();
  const isUpright = useDeviceStyleStore(({ horizontalMode }) => !horizontalMode);
  return (
    <View style={[styles.box, (isViewChat || isUpright) && styles.wrapped]} pointerEvents="box-none">
      <PressArea
        aria-label={nickname}
        hitSlop={toReach(40, 40)}
        onPress={() => onChannelInfoPress?.(channelId, channelProfileImg, nickname)}
      >
        <Avatar size="40" imageUri={channelProfileImg} isCacheImg={false} />
      </PressArea>
      <View style={styles.texts}>
        <Text type="body/b_sm_sb" color="label/labelFixedLight" numberOfLines={1} style={styles.text}>
          {nickname}
        </Text>
        <Text type="label/lb_xs_r" color="label/labelFixedLight" numberOfLines={1} style={styles.text}>
          {formatCountOf(followersCount, t('live.followersText'))}
        </Text>
      </View>
      {!isStreamer && (
        <Row gap={8} width={isViewChat ? '100%' : undefined} pointerEvents="box-none">
          <ButtonFollow isFollow={isFollow} onPress={() => onClickFollow?.()} />
          {onClickSubscribe && (
            <Button
              size="32"
              hierarchy="tertiary"
              text={t('live.subscribeButtonText')}
              onPress={onClickSubscribe}
            />
          )}
        </Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', columnGap: 8, rowGap: 12 },
  /** The buttons take a line of their own where the names need the room. */
  wrapped: { flexWrap: 'wrap' },
  texts: { maxWidth: '50%', flexShrink: 1, marginRight: 4 },
  /** Can be read on a bright picture too. An iPhone draws no shadow without an offset. */
  text: {
    textShadowColor: 'rgba(0, 0, 0, 0.7)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 4,
  },
});
