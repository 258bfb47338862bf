import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { PressArea } from '@/design/buttons/PressArea';
import { Checkbox } from '@/design/choices/Checkbox';
import { IcoArrowDownSm } from '@/design/icons';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { Fold } from './Fold';

interface Props {
  title: string;
  contents: ReactNode;
  isChecked: boolean;
  onCheckboxChange: (isChecked: boolean) => void;
  onOpen?: () => void;
  onClose?: () => void;
}

/** The terms of a purchase, and the consent to them. One can be had without the other. */
export function ChargeTermsAccordion({ title, contents, isChecked, onCheckboxChange, onOpen, onClose }: Props) {
  const { theme } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    setIsOpen(!isOpen);
    (isOpen ? onClose : onOpen)?.();
  };
  return (
    <View style={[styles.box, { backgroundColor: theme['grey/alpha/lightMidAlpha10'] }]}>
      <View style={styles.head}>
        <PressArea
          role="checkbox"
          aria-checked={isChecked}
          onPress={() => onCheckboxChange(!isChecked)}
          style={styles.label}
        >
          <Checkbox
            type="square"
            name="chargeTerms"
            value={isChecked}
            onPress={(_, isNow) => onCheckboxChange(isNow)}
            aria-hidden
            tabIndex={-1}
          />
          <Text type="label/lb_sm_sb" color="label/labelPrimary" style={styles.title}>
            {title}
          </Text>
        </PressArea>
        <Button
          type="clear"
          size="40"
          icon={IcoArrowDownSm}
          spokenName="Terms"
          aria-expanded={isOpen}
          onPress={toggle}
          style={isOpen && styles.up}
        />
      </View>
      <Fold isOpen={isOpen}>
        <View style={styles.contents}>{contents}</View>
      </Fold>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 4, paddingLeft: 12, paddingRight: 4, borderRadius: 12 },
  head: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  title: { flexShrink: 1 },
  up: { transform: [{ scaleY: -1 }] },
  contents: { paddingRight: 8, paddingBottom: 8 },
});
