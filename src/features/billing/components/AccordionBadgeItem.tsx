import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { SubscribeInfo } from '@/api/records/items';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { Picture } from '@/platform/image';
import { splitAtTerm } from './splitAtTerm';

interface Props {
  badgeList?: SubscribeInfo['subscribeBadgeList'];
  myNickname: string;
}

function Label() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const label = t('itembilling.continuousSubscriptionBadgeLabel');
  const [before, term, after] = splitAtTerm(label, t('itembilling.continuousSubscription'));
  return (
    <View style={[styles.pill, { backgroundColor: theme['grey/alpha/lightMidAlpha10'] }]}>
      <Text type="label/lb_sm_sb" color="label/labelTertiary">
        {before}
        <Text type="label/lb_sm_sb" color="accent/accentSecondary">
          {term}
        </Text>
        {after}
      </Text>
    </View>
  );
}

/** How the member's name will look in the chat, and the badge of each month. */
export const AccordionBadgeItem = ({ badgeList = [], myNickname }: Props) => (
  <View style={styles.column}>
    <View style={styles.preview}>
      {badgeList[0] && <Picture source={{ uri: badgeList[0].badgeImgUrl }} style={styles.first} />}
      <Text type="label/lb_sm_sb" color="label/labelPrimary" numberOfLines={1} style={styles.name}>
        {myNickname}
      </Text>
    </View>
    <Label />
    <View style={styles.badges}>
      {badgeList.map(({ badgeImgUrl, badgeMonth = 0 }, index) => (
        <View key={index} style={styles.cell}>
          <Picture source={{ uri: badgeImgUrl }} style={styles.badge} />
          <Text type="label/lb_xs_r" color="label/labelSecondary">
            {badgeMonth + 1}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12 },
  preview: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  first: { width: 24, height: 24, borderRadius: 4 },
  name: { flexShrink: 1 },
  pill: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 16 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  cell: { alignItems: 'center', padding: 2 },
  badge: { width: 28, height: 28, borderRadius: 4 },
});
