import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';

/** The box around a text field, where a press sets the cursor. Screen readers and the tab key know the field alone. */
export const FieldArea = (props: PressAreaProps) => (
  <PressArea role="none" accessible={false} tabIndex={-1} keepsFocus {...props} />
);
