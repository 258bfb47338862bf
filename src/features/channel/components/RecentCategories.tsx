import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { CategoryInfo } from '@/api/records/category';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import { useAllCategories } from '@/hooks/categories/useAllCategories';

interface Props {
  /** The latest first. */
  categoryIdxList?: number[];
  onPress: (category: CategoryInfo) => void;
}

/** In which categories a channel streamed last. */
export function RecentCategories({ categoryIdxList = [], onPress }: Props) {
  const { t } = useTranslation();
  const all = useAllCategories();
  const categories = categoryIdxList.flatMap((idx) => all.find((category) => category.idx === idx) ?? []);
  return (
    <View style={styles.line}>
      <Text type="body/b_sm_r" color="label/labelTertiary">
        {t('channeldetail.recentCategories')}
      </Text>
      {categories.map((category) => (
        <PressArea key={category.idx} role="link" onPress={() => onPress(category)}>
          <Text type="body/b_sm_sb" color="label/labelSecondary">
            {category.name}
          </Text>
        </PressArea>
      ))}
      {categories.length === 0 && (
        <Text type="body/b_sm_sb" color="label/labelSecondary">
          -
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', gap: 12 },
});
