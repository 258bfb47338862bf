import { RefreshControl as ToolkitControl } from 'react-native';
import type * as Refresh from './types';

export const RefreshControl: Refresh.RefreshControl = ({ color, backgroundColor, ...rest }) => (
  <ToolkitControl {...rest} tintColor={color} colors={[color]} progressBackgroundColor={backgroundColor} />
);
