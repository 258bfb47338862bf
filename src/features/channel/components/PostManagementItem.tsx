import { StyleSheet, View } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { formatCommaNumber } from '@/design/format/numbers';
import { IcoChat, IcoImage, IcoLikeLine, IcoMore, IcoPushPin } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { timeFormatCommon } from '@/hooks/timeFormat';

export interface PostManagementItemProps {
  content?: string;
  createDate: string;
  isImg?: boolean;
  likeCnt?: number;
  commentCnt?: number;
  isFixed?: boolean;
  onClick: () => void;
}

const Count = ({ icon, count }: { icon: Drawing; count: number }) => (
  <Row alignItems="center" gap={4}>
    <Icon icon={icon} size={16} color="fill/fillTertiary" />
    <Text type="body/b_sm_r" color="label/labelTertiary">
      {formatCommaNumber(count)}
    </Text>
  </Row>
);

/** A post as its owner sees it in the list of all. */
export const PostManagementItem = ({
  content,
  createDate,
  isImg = true,
  likeCnt = 0,
  commentCnt = 0,
  isFixed = false,
  onClick,
}: PostManagementItemProps) => (
  <Row gap={8} alignItems="flex-start" style={styles.item}>
    {isFixed && <Icon icon={IcoPushPin} size={16} color="accent/accentPrimary" style={styles.pin} />}
    <Column gap={8} style={styles.post}>
      <Text type="body/b_md_r" color="label/labelPrimary" numberOfLines={2}>
        {content}
      </Text>
      <Row alignItems="center" gap={8}>
        <Text type="body/b_sm_r" color="label/labelTertiary">
          {timeFormatCommon(createDate)}
        </Text>
        {isImg && <Icon icon={IcoImage} size={16} color="fill/fillTertiary" />}
      </Row>
      <Row gap={16}>
        <Count icon={IcoLikeLine} count={likeCnt} />
        <Count icon={IcoChat} count={commentCnt} />
      </Row>
    </Column>
    <View style={styles.more}>
      <Button type="clear" size="44" icon={IcoMore} iconColor="fill/fillTertiary" spokenName="More" onPress={onClick} />
    </View>
  </Row>
);

const styles = StyleSheet.create({
  item: { paddingLeft: 16, paddingRight: 4, paddingVertical: 16 },
  pin: { marginTop: 4 },
  post: { flex: 1 },
  more: { marginTop: -10 },
});
