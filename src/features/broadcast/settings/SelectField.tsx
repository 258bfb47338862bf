import { DropdownMenuInput } from '@/design/chips/DropdownMenuInput';
import { Column } from '@/design/Column';
import { InputLabelGroup } from '@/design/inputs/InputLabelGroup';

interface SelectFieldProps {
  label: string;
  value: string;
  placeholder: string;
  onPress: () => void;
  /** What the icon beside the label opens; there is none without it. */
  onClickInfoIcon?: () => void;
}

/** A field of a form whose value is chosen in a sheet. */
export const SelectField = ({ label, value, placeholder, onPress, onClickInfoIcon }: SelectFieldProps) => (
  <Column gap={8}>
    <InputLabelGroup
      labelText={label}
      isTextCounter={false}
      isInfoIcon={Boolean(onClickInfoIcon)}
      onClickInfoIcon={onClickInfoIcon}
      editable
    />
    <DropdownMenuInput type="tertiary" size="48" value={value} placeholder={placeholder} onPress={onPress} />
  </Column>
);
