import { StyleSheet } from 'react-native';
import { Row } from '@/design/Row';
import { DropdownMenu } from '@/design/chips/DropdownMenu';
import type { FilterButton } from '../hooks/useListFilters';

/** The buttons above a list that narrow and sort it. */
export const FilterRow = ({ buttons }: { buttons: FilterButton[] }) => (
  <Row style={styles.row}>
    {buttons.map(({ key, ...button }) => (
      <DropdownMenu key={key} type="fill" {...button} />
    ))}
  </Row>
);

const styles = StyleSheet.create({ row: { gap: 8, paddingHorizontal: 12, paddingVertical: 8 } });
