import { useState } from 'react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Row } from '@/design/Row';
import { InputBox } from '@/design/inputs/InputBox';
import { useTheme } from '@/design/useTheme';
import { FieldLines } from './FieldLines';
import type { BirthPart } from './toBirthDigits';
import { birthLengths, toBirthDigits } from './toBirthDigits';

interface TextFieldBirthProps {
  birthValue: Record<BirthPart, string>;
  onChangeBirthData?: (part: BirthPart, digits: string) => void;
  isErrorMode?: boolean;
  /** Any of the three fields lost the focus. */
  onFocusOut?: () => void;
  /** Lines under the fields. */
  children?: ReactNode;
}

const parts: BirthPart[] = ['year', 'month', 'day'];
const patterns: Record<BirthPart, string> = { year: 'YYYY', month: 'MM', day: 'DD' };

export function TextFieldBirth({
  birthValue,
  onChangeBirthData,
  isErrorMode = false,
  onFocusOut,
  children,
}: TextFieldBirthProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const [focused, setFocused] = useState<BirthPart>();

  const leave = (part: BirthPart) => {
    setFocused((current) => (current === part ? undefined : current));
    onFocusOut?.();
  };

  return (
    <Column gap={8}>
      <Row gap={8}>
        {parts.map((part) => (
          <InputBox
            key={part}
            autoFocus={part === 'year'}
            inputType={isErrorMode ? 'error' : 'default'}
            keyboardType="number-pad"
            maxLength={birthLengths[part]}
            value={birthValue[part]}
            onChangeText={(text) => onChangeBirthData?.(part, toBirthDigits(part, text))}
            onFocus={() => setFocused(part)}
            onBlur={() => leave(part)}
            placeholder={part === focused ? patterns[part] : t(`membership.${part}`)}
            placeholderTextColor={theme[part === focused ? 'label/labelSecondary' : 'label/labelTertiary']}
            noShowIcon
            style={styles.field}
          />
        ))}
      </Row>
      <FieldLines>{children}</FieldLines>
    </Column>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
