import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Column } from '@/design/Column';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';

interface ChannelManagementListItemProps {
  imageUri?: string;
  nickname: string;
  channelID?: string;
  isBlock?: boolean;
  isDefault?: boolean;
  isDisabledDeleteButton?: boolean;
  onDelete?: () => void;
  /** Below the nickname stands what the channel is, or else the `subtitle`. */
  isChannelStatus?: boolean;
  subtitle?: string;
}

/** A channel that can be taken off its list. */
export function ChannelManagementListItem({
  imageUri,
  nickname,
  channelID,
  isBlock = false,
  isDefault = false,
  isDisabledDeleteButton = false,
  onDelete,
  isChannelStatus = true,
  subtitle,
}: ChannelManagementListItemProps) {
  const { t } = useTranslation();
  return (
    <Row alignItems="center" gap={12} style={styles.row}>
      <Avatar size="40" imageUri={imageUri} />
      <Column gap={2} style={styles.texts}>
        <Text type="body/b_md_sb" color="label/labelPrimary" numberOfLines={1}>
          {nickname}
        </Text>
        {isChannelStatus ? (
          <Row gap={8} flexWrap="wrap">
            {channelID && (
              <Text type="body/b_sm_r" color="label/labelTertiary">
                {`@${channelID}`}
              </Text>
            )}
            {isDefault && (
              <Text type="body/b_sm_r" color="success">
                {t('accountmanagement.defaultChannel')}
              </Text>
            )}
            {isBlock && (
              <Text type="body/b_sm_r" color="error">
                {t('accountmanagement.blockChannel')}
              </Text>
            )}
          </Row>
        ) : (
          <Text type="body/b_sm_r" color="label/labelTertiary">
            {subtitle}
          </Text>
        )}
      </Column>
      {(onDelete || isDisabledDeleteButton) && (
        <Button
          hierarchy="tertiary"
          size="32"
          alignSelf="center"
          text={t('accountmanagement.deleteChannel')}
          disabled={isDisabledDeleteButton}
          onPress={onDelete}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 8, paddingHorizontal: 16 },
  texts: { flex: 1 },
});
