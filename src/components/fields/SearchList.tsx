import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import { useTheme } from '@/design/useTheme';
import { windowSize } from '@/platform/window';

interface SearchListProps<Item extends { name: string }> {
  dataSearchList?: Item[];
  noResult?: boolean;
  onPressSearchListItem?: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
}

/** A part of the window's height at the start. */
const MAX_HEIGHT = windowSize.get().height * 0.35;

/** What a search field suggests. A press on a row leaves the keyboard open. */
export function SearchList<Item extends { name: string }>({
  dataSearchList = [],
  noResult = false,
  onPressSearchListItem,
  style,
}: SearchListProps<Item>) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  return (
    <View style={[styles.list, { backgroundColor: theme['listBox/listBoxBgPrimary'] }, style]}>
      {noResult ? (
        <Text type="body/b_sm_r" color="label/labelSecondary" numberOfLines={1} style={styles.row}>
          {t('vod.noSearchListResult')}
        </Text>
      ) : (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
          {dataSearchList.map((item, index) => (
            <PressArea key={index} keepsFocus onPress={() => onPressSearchListItem?.(item)} style={styles.row}>
              {({ pressed }) => (
                <Text
                  type="body/b_sm_r"
                  color={pressed ? 'accent/accentPrimary' : 'label/labelSecondary'}
                  numberOfLines={1}
                >
                  {item.name}
                </Text>
              )}
            </PressArea>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxHeight: MAX_HEIGHT, padding: 4, paddingTop: 8, borderRadius: 12 },
  row: { paddingVertical: 12, paddingHorizontal: 8 },
});
