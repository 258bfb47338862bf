import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import type { Drawing } from '@/design/icons/drawing';
import type { ColorKey } from '@/design/tokens';
import { RowFrame } from './RowFrame';

interface ListColumnItemProps extends Omit<PressAreaProps, 'children'> {
  title?: string;
  titleColor?: ColorKey;
  /** The line under the title. */
  result?: string;
  resultColor?: ColorKey;
  leftResultIcon?: Drawing;
  rightIcon?: Drawing;
  rightIconColor?: ColorKey;
  children?: ReactNode;
}

export const ListColumnItem = ({
  title,
  titleColor = 'label/labelSecondary',
  result,
  resultColor = 'label/labelTertiary',
  leftResultIcon,
  rightIcon,
  rightIconColor = 'fill/fillSecondary',
  children,
  ...rest
}: ListColumnItemProps) => (
  <RowFrame hasControls={Boolean(children)} {...rest}>
    <Row flex={1} alignItems="center" gap={12}>
      <Column flex={1} gap={4}>
        <Text type="label/lb_md_r" color={titleColor}>
          {title}
        </Text>
        {result ? (
          <Row alignItems="center" gap={4}>
            {leftResultIcon && <Icon icon={leftResultIcon} size={20} color="fill/fillSecondary" />}
            <Text type="label/lb_sm_r" color={resultColor} style={styles.result}>
              {result}
            </Text>
          </Row>
        ) : null}
      </Column>
      {children}
      {rightIcon && <Icon icon={rightIcon} color={rightIconColor} />}
    </Row>
  </RowFrame>
);

const styles = StyleSheet.create({ result: { flexShrink: 1 } });
