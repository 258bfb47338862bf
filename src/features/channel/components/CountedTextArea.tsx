import { Column } from '@/design/Column';
import { InputLabelGroup } from '@/design/inputs/InputLabelGroup';
import type { TextAreaProps } from '@/design/inputs/TextArea';
import { TextArea } from '@/design/inputs/TextArea';

interface CountedTextAreaProps extends TextAreaProps {
  value: string;
  maxLength: number;
}

/** A long text, and above it how much of its room is taken. */
export const CountedTextArea = (props: CountedTextAreaProps) => (
  <Column gap={8}>
    <InputLabelGroup editable isTextLabel={false} textCounter={props.value.length} maxLength={props.maxLength} />
    <TextArea {...props} size="none" />
  </Column>
);
