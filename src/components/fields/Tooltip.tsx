import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import { IcoClose } from '@/design/icons';
import { useTheme } from '@/design/useTheme';

interface TooltipProps {
  label?: string;
  /** With a button that hides it for good. */
  isIcoClose?: boolean;
  size?: 'xl' | 'lg' | 'md' | 'sm' | 'xs';
}

/** A bubble that points down to what it stands above. */
export function Tooltip({ label, isIcoClose = false, size = 'sm' }: TooltipProps) {
  const { theme } = useTheme();
  const [isVisible, setIsVisible] = useState(true);
  if (!isVisible) return null;
  const color = theme['grey/grey300'];
  return (
    <Row style={[styles.bubble, { backgroundColor: color }]}>
      <Text type={`body/b_${size}_sb`} color="label/labelFixedLight">
        {label}
      </Text>
      {isIcoClose && (
        <PressArea spokenName="Close" hitSlop={toReach(14, 14)} onPress={() => setIsVisible(false)}>
          {({ pressed }) => (
            <Icon icon={IcoClose} size={14} color="fill/fillFixedLight" style={pressed && styles.pressed} />
          )}
        </PressArea>
      )}
      <View style={[styles.arrow, { borderTopColor: color }]} />
    </Row>
  );
}

const styles = StyleSheet.create({
  bubble: {
    minWidth: 80,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  pressed: { opacity: 0.5 },
  arrow: {
    position: 'absolute',
    top: '100%',
    left: 28,
    width: 0,
    height: 0,
    borderWidth: 4,
    borderBottomWidth: 0,
    borderColor: 'transparent',
  },
});
