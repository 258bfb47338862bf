import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { ButtonFollow } from '@/design/buttons/ButtonFollow';
import { PressArea } from '@/design/buttons/PressArea';

interface Props {
  nickname: string;
  channelId: string;
  profileUri?: string;
  isFollow?: boolean;
  /** Without it there is no button to follow. */
  onClickFollow?: () => void;
  /** A press on the picture. */
  onClickPicture?: () => void;
}

/** Who wrote in a chat, at the head of their card. */
export function ChatUserLine({ nickname, channelId, profileUri, isFollow, onClickFollow, onClickPicture }: Props) {
  const picture = <Avatar size="40" imageUri={profileUri} />;
  return (
    <Row alignItems="center" gap={8}>
      {onClickPicture ? (
        <PressArea aria-label={nickname} onPress={onClickPicture}>
          {picture}
        </PressArea>
      ) : (
        picture
      )}
      <View style={styles.names}>
        <Text type="body/b_md_sb" color="label/labelPrimary" numberOfLines={1}>
          {nickname}
        </Text>
        <Text type="body/b_sm_r" color="label/labelTertiary" numberOfLines={1}>
          {channelId}
        </Text>
      </View>
      {onClickFollow && <ButtonFollow size="40" isFollow={isFollow} onPress={onClickFollow} />}
    </Row>
  );
}

const styles = StyleSheet.create({ names: { flexShrink: 1, maxWidth: '50%', marginRight: 'auto' } });
