import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { IcoArrowRightSm } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { RowFrame } from '@/design/rows/RowFrame';
import type { ColorKey } from '@/design/tokens';

export interface ChannelMgtItemProps extends PressAreaProps {
  icon: Drawing;
  iconColor?: ColorKey;
  text: string;
  /** `text` is what the owner has entered, not an invitation to enter something. */
  isRegistration?: boolean;
  isSns?: boolean;
  /** Stands at the end in place of the arrow. */
  children?: React.ReactNode;
}

/** One thing about a channel that its owner can edit. */
export const ChannelMgtItem = ({
  icon,
  iconColor = 'fill/fillPrimary',
  text,
  isRegistration = false,
  isSns = false,
  children,
  ...rest
}: ChannelMgtItemProps) => (
  <RowFrame hasControls={Boolean(children)} {...rest}>
    <Icon icon={icon} color={iconColor} />
    <Text
      type="body/b_md_r"
      color={isRegistration ? 'label/labelTertiary' : 'label/labelPrimary'}
      numberOfLines={1}
      style={[styles.text, { marginLeft: isSns ? 12 : 8 }]}
    >
      {text}
    </Text>
    {children ?? <Icon icon={IcoArrowRightSm} color="fill/fillTertiary" />}
  </RowFrame>
);

const styles = StyleSheet.create({ text: { flex: 1, marginRight: 8 } });
