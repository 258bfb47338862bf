import type { StyleProp, ViewStyle } from 'react-native';
import { Column } from '@/design/Column';
import type { ChannelMgtItemProps } from './ChannelMgtItem';
import { ChannelMgtItem } from './ChannelMgtItem';

interface ChannelMgtListProps {
  data: ChannelMgtItemProps[];
  isSns?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ChannelMgtList = ({ data, isSns = true, style }: ChannelMgtListProps) => (
  <Column gap={8} style={style}>
    {data.map((item, index) => (
      <ChannelMgtItem key={index} {...item} isSns={isSns} />
    ))}
  </Column>
);
