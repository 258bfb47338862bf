import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';

interface StreamerPlayInfoListItemProps {
  /** The statistic: a key of the texts of the channel's screen. */
  type?: 'totalStreamTime' | 'totalViews' | 'firstStreamDate' | 'recentStreamDate';
  value?: string;
  style?: StyleProp<ViewStyle>;
}

/** One number of a channel's statistics. */
export function StreamerPlayInfoListItem({ type = 'totalStreamTime', value, style }: StreamerPlayInfoListItemProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={[styles.tile, { backgroundColor: theme['container/ctnBgPrimary'] }, style]}>
      <Text type="body/b_sm_r" color="label/labelTertiary" numberOfLines={1}>
        {t(`channeldetail.${type}`)}
      </Text>
      <Text type="body/b_sm_sb" color="label/labelSecondary">
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
});
