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

/** The fields of a form by their names. Every change is made to the latest form, so two in one event both land. */
export function useForm<Name extends string>(initialForm: Record<Name, FieldState>) {
  const [initial] = useState(initialForm);
  const [form, setForm] = useState(initial);

  const onChange = ({ name, ...attributes }: FieldChange<Name>) => {
    const changes = Object.fromEntries(Object.entries(attributes).filter(([, value]) => value != null));
    setForm((latest) => ({ ...latest, [name]: { ...latest[name], ...changes } }));
  };
  const onReset = (name: Name) => setForm((latest) => ({ ...latest, [name]: initial[name] }));
  const onResetAll = () => setForm(initial);

  return { form, onChange, onReset, onResetAll };
}
