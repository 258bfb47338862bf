import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';

interface ChatParticipantProfileProps {
  nickName: string;
  channelId: string;
  profileUri?: string;
  isFollow: boolean;
  onClickFollow: () => void;
}

export function ChatParticipantProfile({
  nickName,
  channelId,
  profileUri,
  isFollow,
  onClickFollow,
}: ChatParticipantProfileProps) {
  const { t } = useTranslation();
  return (
    <Row alignItems="center" gap={12}>
      <Avatar size="40" imageUri={profileUri} />
      <View style={styles.names}>
        <Text type="body/b_md_sb" color="label/labelPrimary" numberOfLines={2}>
          {nickName}
        </Text>
        <Text type="body/b_sm_r" color="label/labelTertiary" numberOfLines={1}>
          {channelId}
        </Text>
      </View>
      <Button
        size="32"
        hierarchy={isFollow ? 'tertiary' : 'primary'}
        text={t(isFollow ? 'broadcast.followingButtonText' : 'broadcast.followButtonText')}
        alignSelf="center"
        onPress={onClickFollow}
      />
    </Row>
  );
}

const styles = StyleSheet.create({ names: { flex: 1 } });
