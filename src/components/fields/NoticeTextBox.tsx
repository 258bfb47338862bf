import { ScrollView, StyleSheet, View } from 'react-native';
import { Column } from '@/design/Column';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { DescriptionTextList } from './DescriptionTextList';

interface NoticeSection {
  title: string;
  contents: string[];
}

interface NoticeTextBoxProps {
  textList?: NoticeSection[];
  height?: number;
}

export function NoticeTextBox({ textList = [], height = 260 }: NoticeTextBoxProps) {
  const { theme } = useTheme();
  return (
    <View style={[styles.box, { height, backgroundColor: theme['grey/alpha/lightMidAlpha10'] }]}>
      <ScrollView nestedScrollEnabled style={styles.scroll} contentContainerStyle={styles.content}>
        {textList.map(({ title, contents }, index) => (
          <Column key={index} gap={4}>
            <Text type="subtitle/st_md_sb" color="label/labelSecondary" style={styles.title}>
              {title}
            </Text>
            <DescriptionTextList textList={contents} size="sm" />
          </Column>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 12 },
  scroll: { paddingHorizontal: 16 },
  content: { paddingVertical: 4 },
  title: { paddingTop: 8 },
});
