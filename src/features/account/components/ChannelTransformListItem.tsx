import type { ReactElement } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Column } from '@/design/Column';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Checkbox } from '@/design/choices/Checkbox';
import { formatBigNumberCount } from '@/design/format/numbers';
import { RowFrame } from '@/design/rows/RowFrame';

interface ChannelTransformListItemProps {
  imageUri?: string;
  nickname: string;
  channelID: string;
  isBlock?: boolean;
  isSelect?: boolean;
  followers?: number;
  subcribers?: number;
  onClickChannel: () => void;
}

/** The number, and what it counts. */
const parts: ReactElement[] = [
  <Text key="number" type="body/b_sm_sb" color="label/labelSecondary" />,
  <Text key="name" type="body/b_sm_r" color="label/labelTertiary" />,
];

const Count = ({ text, count }: { text: string; count: number }) => (
  <Text type="body/b_sm_r" color="label/labelTertiary">
    <Trans i18nKey={text} values={{ number: formatBigNumberCount(count) }} components={parts} />
  </Text>
);

/** One of the member's channels, to act through it. */
export function ChannelTransformListItem({
  imageUri,
  nickname,
  channelID,
  isBlock = false,
  isSelect = false,
  followers = 0,
  subcribers = 0,
  onClickChannel,
}: ChannelTransformListItemProps) {
  const { t } = useTranslation();
  return (
    <RowFrame hasControls={false} role="radio" aria-checked={isSelect} onPress={onClickChannel}>
      <Avatar size="56" imageUri={imageUri} />
      <Column gap={2} style={styles.texts}>
        <Text type="body/b_md_sb" color="label/labelPrimary" numberOfLines={1}>
          {nickname}
        </Text>
        <Row gap={8}>
          <Text type="body/b_sm_r" color="label/labelTertiary" numberOfLines={1} style={styles.id}>
            {`@${channelID}`}
          </Text>
          {isBlock && (
            <Text type="body/b_sm_r" color="error">
              {t('accountmanagement.blockChannel')}
            </Text>
          )}
        </Row>
        <Row gap={12} flexWrap="wrap">
          <Count text="accountmanagement.followers" count={followers} />
          <Count text="accountmanagement.subscribers" count={subcribers} />
        </Row>
      </Column>
      {isSelect && <Checkbox type="circle" name="selectedChannel" value aria-hidden />}
    </RowFrame>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, marginHorizontal: 12 },
  id: { flexShrink: 1 },
});
