import { useTranslation } from 'react-i18next';
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { ButtonChannel } from '@/components/player/ButtonChannel';
import { Avatar } from '@/design/Avatar';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { formatCommaNumber } from '@/design/format/numbers';
import { IcoLink } from '@/design/icons';

interface ChannelProfileBoxProps extends ViewProps {
  /** The channel is somebody else's, not the member's own. */
  isViewer?: boolean;
  nickname?: string;
  channelProfileImg?: string;
  followerCount?: number;
  channelMessage?: string;
  isFollow?: boolean;
  onFollowPress?: () => void;
  isSubscribed?: boolean;
  onClickSubscribe?: () => void;
  onClickChannelEdit?: () => void;
}

/** Who a channel is, and what the member can do about it. */
export function ChannelProfileBox({
  isViewer = true,
  nickname,
  channelProfileImg,
  followerCount,
  channelMessage,
  isFollow = false,
  onFollowPress,
  isSubscribed = false,
  onClickSubscribe,
  onClickChannelEdit,
  style,
  ...rest
}: ChannelProfileBoxProps) {
  const { t } = useTranslation();
  return (
    <View {...rest} style={[styles.box, style]}>
      <Row gap={12} alignItems="center">
        <Avatar size="56" imageUri={channelProfileImg} />
        <View style={styles.texts}>
          <Text type="body/b_lg_sb" color="label/labelPrimary">
            {nickname}
          </Text>
          {followerCount != null && (
            <Text type="body/b_sm_r" color="label/labelTertiary">
              {`${formatCommaNumber(followerCount)} ${t('common.followers')}`}
            </Text>
          )}
        </View>
      </Row>
      {channelMessage && (
        <Text type="body/b_sm_r" color="label/labelSecondary" numberOfLines={2}>
          {channelMessage}
        </Text>
      )}
      {isViewer ? (
        <ButtonChannel
          isFollow={isFollow}
          onClickFollow={onFollowPress}
          isSubscribed={isSubscribed}
          onClickSubscribe={onClickSubscribe}
        />
      ) : (
        <Button
          hierarchy="secondary"
          size="32"
          icon={IcoLink}
          iconLocation="right"
          text={t('channeldetail.channelEditButtonText')}
          onPress={onClickChannelEdit}
          alignSelf="stretch"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 16 },
  texts: { flex: 1 },
});
