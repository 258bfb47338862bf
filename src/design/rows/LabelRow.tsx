import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { IcoArrowRightSm, IcoCheckSm } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { RowFrame } from './RowFrame';

export interface LabelRowProps extends Pick<PressAreaProps, 'disabled' | 'onPress'> {
  label?: string;
  icon?: Drawing;
  selected?: boolean;
  /** Shows a check while `selected`. */
  showCheckIcon?: boolean;
  showArrowIcon?: boolean;
  showSubTitle?: boolean;
  subTitle?: string;
  /** Stands at the right end, and works in a disabled row too. */
  children?: ReactNode;
}

/** The row of the studio's layers and of the bottom sheets. */
export const LabelRow = ({
  label,
  icon,
  selected = false,
  showCheckIcon = false,
  showArrowIcon = false,
  showSubTitle = false,
  subTitle,
  disabled,
  onPress,
  children,
}: LabelRowProps) => (
  <RowFrame hasControls={Boolean(children)} disabled={disabled} onPress={onPress}>
    <View style={styles.left}>
      {icon && <Icon icon={icon} color="fill/fillPrimary" style={styles.icon} />}
      <Text type="body/b_md_r" color="label/labelPrimary" style={styles.label}>
        {label}
      </Text>
    </View>
    <View style={styles.right}>
      {showCheckIcon && selected && <Icon icon={IcoCheckSm} color="accent/accentPrimary" />}
      {showArrowIcon && <Icon icon={IcoArrowRightSm} color="fill/fillSecondary" />}
      {showSubTitle && (
        <Text type="body/b_sm_r" color="label/labelTertiary">
          {subTitle}
        </Text>
      )}
      {children}
    </View>
  </RowFrame>
);

const styles = StyleSheet.create({
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 12 },
  label: { flexShrink: 1 },
  right: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
});
