import type { BoxProps } from './Box';
import { Box } from './Box';

export const Column = (props: Omit<BoxProps, 'flexDirection'>) => <Box {...props} flexDirection="column" />;
