import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';

interface MenuPopupHeaderProps {
  title?: string;
  titleAlign?: 'left' | 'center' | 'right';
  leftSide?: ReactNode;
  rightSide?: ReactNode;
}

const places = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

export const MenuPopupHeader = ({ title = '', titleAlign = 'center', leftSide, rightSide }: MenuPopupHeaderProps) => (
  <Row style={styles.row}>
    {leftSide}
    <View style={[styles.title, { alignItems: places[titleAlign] }]}>
      <Text type="heading/h_md_sb" color="label/labelPrimary" numberOfLines={1}>
        {title}
      </Text>
    </View>
    {rightSide}
  </Row>
);

const styles = StyleSheet.create({
  row: { height: 40, marginTop: 4, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, paddingHorizontal: 4 },
});
