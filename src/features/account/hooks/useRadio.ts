import { useState } from 'react';

/** One choice out of several values. */
export function useRadio(values: string[], initial?: string) {
  const [checkedValues, setCheckedValues] = useState(() => values.find((value) => value === initial));
  return {
    checkedValues,
    onChange: (chosen: string) => setCheckedValues(values.find((value) => value === chosen)),
  };
}
