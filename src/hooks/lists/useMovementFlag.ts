import { useEffect, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSharedValue } from 'react-native-reanimated';

/** How long a list must have been still. */
const REST_DELAY = 10;

function createSwitch(flag: SharedValue<boolean>) {
  let isRaised = false;
  let pending: ReturnType<typeof setTimeout>;
  const cancel = () => clearTimeout(pending);
  return {
    cancel,
    raise() {
      cancel();
      if (!isRaised) flag.value = true;
      isRaised = true;
    },
    lower() {
      cancel();
      pending = setTimeout(() => {
        flag.value = false;
        isRaised = false;
      }, REST_DELAY);
    },
  };
}

/** A shared flag that falls a moment after `lower`, unless `raise` comes in between. */
export function useMovementFlag() {
  const flag = useSharedValue(false);
  const [{ raise, lower, cancel }] = useState(() => createSwitch(flag));
  useEffect(() => cancel, [cancel]);
  return { flag, raise, lower };
}
