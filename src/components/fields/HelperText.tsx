import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { IcoClose, IcoImpossible, IcoPass } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import type { ColorKey } from '@/design/tokens';
import { useSpokenError } from './useSpokenError';

type HelperStatus = 'default' | 'enabled' | 'error';

interface HelperTextProps {
  text?: string;
  status?: HelperStatus;
  isIcon?: boolean;
  /** An icon in place of the status's own. */
  icon?: Drawing;
}

const looks: Record<HelperStatus, { color: ColorKey; icon: Drawing }> = {
  default: { color: 'label/labelTertiary', icon: IcoPass },
  enabled: { color: 'label/labelDisabled', icon: IcoImpossible },
  error: { color: 'error', icon: IcoClose },
};

export function HelperText({ text, status = 'default', isIcon = false, icon }: HelperTextProps) {
  const look = looks[status];
  const role = useSpokenError(status, text);
  return (
    <Row role={role} alignItems="center" gap={4} paddingHorizontal={12}>
      {isIcon && <Icon icon={icon ?? look.icon} size={12} color={look.color} />}
      <Text type="body/b_sm_r_lhs" color={look.color} style={styles.text}>
        {text}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
