import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Row } from '@/design/Row';
import { DropdownMenu } from '@/design/chips/DropdownMenu';
import type { FilterButton } from '../hooks/useListFilters';

/** The buttons above a list that narrow and sort it. */
export const FilterRow = ({ buttons, style }: { buttons: FilterButton[]; style?: StyleProp<ViewStyle> }) => (
  <Row style={[styles.row, style]}>
    {buttons.map(({ key, ...button }) => (
      <DropdownMenu key={key} type="fill" {...button} />
    ))}
  </Row>
);

const styles = StyleSheet.create({ row: { gap: 8, paddingHorizontal: 12, paddingVertical: 8 } });
