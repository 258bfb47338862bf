import type { RefObject } from 'react';
import { useState } from 'react';
import type { SheetHandle } from './Sheet';

/** `sent`: the sheet is still the one that has sent the request. `closing`: it moves away, but still takes presses. */
type Stage = 'unsent' | 'sent' | 'closing';

function createSheetRequest(sheet: RefObject<SheetHandle | null>) {
  let stage: Stage = 'unsent';
  return {
    /** To be called before the request is sent. Returns false while the sheet is closing: then nothing may be sent. */
    start() {
      if (stage === 'closing') return false;
      stage = 'sent';
      return true;
    },
    /** Whether the sheet has stayed open since the request was sent. */
    isAwaited: () => stage === 'sent',
    closeSheet() {
      stage = 'closing';
      sheet.current?.close();
    },
    isClosing: () => stage === 'closing',
    /** To be called when the sheet has closed. */
    end() {
      stage = 'unsent';
    },
  };
}

/**
 * For a sheet whose button sends a request. The answer may come after somebody has closed the sheet and begun something
 * else in it, which must then stay open.
 */
export function useSheetRequest(sheet: RefObject<SheetHandle | null>) {
  const [request] = useState(() => createSheetRequest(sheet));
  return request;
}
