import { useState } from 'react';

/** What a form knows of one of its fields. `FormField` draws it. */
export interface FieldState {
  value: string;
  /** How the input shows the field. */
  inputType: 'default' | 'error' | 'success';
  isValidate: boolean;
  editable: boolean;
  errorMessage: string;
  isFocused?: boolean;
}

/** How a field starts. */
export const emptyField: FieldState = {
  value: '',
  inputType: 'default',
  isValidate: true,
  editable: true,
  errorMessage: '',
};

/** An attribute that is absent or null stays as it is. */
type FieldChange<Name> = { name: Name } & { [Attribute in keyof FieldState]?: FieldState[Attribute] | null };

/**
 * The fields of a form by their names. Every change is made to the latest form, so two in one event both land. What
 * nobody has changed follows `start`: an editor shows also what is saved after it has opened.
 */
export function useForm<Name extends string>(start: Record<Name, FieldState>) {
  const [changes, setChanges] = useState<{ [Field in Name]?: Partial<FieldState> }>({});
  const form = { ...start };
  for (const name in start) form[name] = { ...start[name], ...changes[name] };

  const onChange = ({ name, ...attributes }: FieldChange<Name>) => {
    const changed = Object.fromEntries(Object.entries(attributes).filter(([, value]) => value != null));
    setChanges((latest) => ({ ...latest, [name]: { ...latest[name], ...changed } }));
  };
  const onReset = (name: Name) => setChanges((latest) => ({ ...latest, [name]: undefined }));
  const onResetAll = () => setChanges({});

  return { form, onChange, onReset, onResetAll };
}
