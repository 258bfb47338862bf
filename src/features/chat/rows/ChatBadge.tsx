import { View } from 'react-native';
import { Icon } from '@/design/Icon';
import type { Drawing } from '@/design/icons/drawing';
import { badgeGap, badgeStyle } from './badgeStyle';

export const ChatBadge = ({ icon }: { icon: Drawing }) => (
  <>
    <Icon icon={icon} size={18} style={badgeStyle} />
    <View style={badgeGap} />
  </>
);
