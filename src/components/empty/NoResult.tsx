import type { BoxProps } from '@/design/Box';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { IcoCharacterEmptyBox } from '@/design/icons';

interface NoResultProps extends Omit<BoxProps, 'flexDirection' | 'children'> {
  labelNoResult?: string;
}

/** What a list shows when nothing was found. */
export const NoResult = ({ labelNoResult = '검색 결과가 없습니다.', ...rest }: NoResultProps) => (
  <Column paddingVertical={40} paddingHorizontal={20} gap={12} alignItems="center" justifyContent="center" {...rest}>
    <Icon icon={IcoCharacterEmptyBox} size={120} />
    <Text type="body/b_md_sb" color="label/labelPrimary" style={{ textAlign: 'center' }}>
      {labelNoResult}
    </Text>
  </Column>
);
