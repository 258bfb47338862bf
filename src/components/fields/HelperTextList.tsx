import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { IcoClose, IcoImpossible, IcoPass } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import type { ColorKey } from '@/design/tokens';
import { useSpokenError } from './useSpokenError';

type HelperTextStatus = 'enabled' | 'success' | 'error' | 'accent';

export interface HelperTextItem {
  text: string;
  status?: HelperTextStatus;
  /** Shows the status's icon. */
  isStatus?: boolean;
}

interface HelperTextListProps {
  textList?: HelperTextItem[];
}

const looks: Record<HelperTextStatus, { color: ColorKey; icon?: Drawing }> = {
  enabled: { color: 'label/labelTertiary', icon: IcoImpossible },
  success: { color: 'success', icon: IcoPass },
  error: { color: 'error', icon: IcoClose },
  accent: { color: 'label/labelSecondary' },
};

/** The space above and below each rule that shows whether it is met. */
const RULE_PADDING = 3;

function Line({ text, status = 'enabled', isStatus = false }: HelperTextItem) {
  const { color, icon } = looks[status];
  const role = useSpokenError(status, text);
  return (
    <Row role={role} alignItems="center" gap={4} paddingVertical={isStatus ? RULE_PADDING : 0}>
      {isStatus && icon && <Icon icon={icon} size={16} color={color} />}
      <Text type="body/b_sm_r_lhs" color={color} style={styles.text}>
        {text}
      </Text>
    </Row>
  );
}

export const HelperTextList = ({ textList = [] }: HelperTextListProps) => (
  <Column paddingHorizontal={12}>
    {textList.map((item, index) => (
      <Line key={index} {...item} />
    ))}
  </Column>
);

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
