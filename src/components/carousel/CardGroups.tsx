import type { BoxProps } from '@/design/Box';
import { Column } from '@/design/Column';

export const CardGroups = (props: Omit<BoxProps, 'flexDirection'>) => <Column gap={12} {...props} />;
