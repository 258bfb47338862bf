import type { BoxProps } from './Box';
import { Box } from './Box';

export const Row = (props: Omit<BoxProps, 'flexDirection'>) => <Box {...props} flexDirection="row" />;
