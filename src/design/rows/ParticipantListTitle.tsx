import { StyleSheet } from 'react-native';
import type { BoxProps } from '@/design/Box';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { IcoManagerBadge, IcoStreamerBadge } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';

interface ParticipantListTitleProps extends Omit<BoxProps, 'children' | 'flexDirection'> {
  title?: string;
  /** "streamer" and "manager" have a badge, other groups have none. */
  badgeType?: string;
}

const badges: Partial<Record<string, Drawing>> = { streamer: IcoStreamerBadge, manager: IcoManagerBadge };

export function ParticipantListTitle({ title, badgeType = '', ...rest }: ParticipantListTitleProps) {
  const badge = badges[badgeType];
  return (
    <Row alignSelf="flex-start" alignItems="center" justifyContent="center" {...rest}>
      {badge && <Icon icon={badge} size={20} style={styles.badge} />}
      <Text type="body/b_md_sb" color="label/labelPrimary" style={styles.title}>
        {title}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({ badge: { marginRight: 3 }, title: { lineHeight: 18 } });
