import { StyleSheet } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Column } from '@/design/Column';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { IcoArrowRightSm } from '@/design/icons';

interface AccountMyChannelGroupProps {
  imageUri?: string;
  nickname?: string;
  channelID?: string;
  onNext: () => void;
}

/** The channel through which the member acts, and the way to its page. */
export const AccountMyChannelGroup = ({ imageUri, nickname, channelID, onNext }: AccountMyChannelGroupProps) => (
  <Row alignItems="center" gap={12}>
    <Avatar size="56" imageUri={imageUri} />
    <Column style={styles.names}>
      <Text type="heading/h_md_sb" color="label/labelPrimary" numberOfLines={1}>
        {nickname}
      </Text>
      <Text type="body/b_sm_r" color="label/labelTertiary" numberOfLines={1}>
        {channelID && `@${channelID}`}
      </Text>
    </Column>
    <Button
      type="clear"
      size="44"
      alignSelf="center"
      icon={IcoArrowRightSm}
      spokenName="Show the profile"
      onPress={onNext}
    />
  </Row>
);

const styles = StyleSheet.create({ names: { flex: 1, gap: 2 } });
