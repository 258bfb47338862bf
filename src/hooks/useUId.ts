import { useId } from 'react';

/** An identifier of the calling component that stays the same as long as it is there. */
export const useUId = () => useId();
