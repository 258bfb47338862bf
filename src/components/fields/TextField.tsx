import type { ReactNode } from 'react';
import { Column } from '@/design/Column';
import type { InputBoxProps } from '@/design/inputs/InputBox';
import { InputBox } from '@/design/inputs/InputBox';
import type { InputLabelGroupProps } from '@/design/inputs/InputLabelGroup';
import { InputLabelGroup } from '@/design/inputs/InputLabelGroup';
import { FieldLines } from './FieldLines';

type LabelProps = Pick<
  InputLabelGroupProps,
  'labelText' | 'isInfoIcon' | 'onClickInfoIcon' | 'isTextLabel' | 'isTextCounter'
>;

export interface TextFieldProps extends LabelProps, InputBoxProps {
  /** The maximum that the counter shows, where the input takes another one. */
  maxLengthLabel?: number;
  /** Lines under the input. */
  children?: ReactNode;
}

export function TextField({
  labelText,
  isInfoIcon = false,
  onClickInfoIcon,
  isTextLabel = true,
  isTextCounter = true,
  maxLengthLabel,
  children,
  ...input
}: TextFieldProps) {
  const { value = '', maxLength = 50, editable = true } = input;
  return (
    <Column width="100%" gap={8}>
      {(isTextLabel || isTextCounter) && (
        <InputLabelGroup
          labelText={labelText}
          isInfoIcon={isInfoIcon}
          onClickInfoIcon={onClickInfoIcon}
          isTextLabel={isTextLabel}
          isTextCounter={isTextCounter}
          textCounter={value.length}
          maxLength={maxLengthLabel ?? maxLength}
          editable={editable}
        />
      )}
      <InputBox {...input} />
      <FieldLines>{children}</FieldLines>
    </Column>
  );
}
