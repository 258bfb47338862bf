import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { i18n } from '@/i18n/i18n';
import { keyboard } from '@/platform/keyboard';
import type { RelayResult } from '../relay/protocol';

const texts: Partial<Record<RelayResult, () => string>> = {
  [-2000]: () => i18n.t('live.chatErrorMsg2000'),
  [-2001]: () => i18n.t('live.chatErrorMsg2001'),
  [-2003]: () => 'Chatting is not possible in the non-login state.',
  [-2005]: () => i18n.t('live.chatErrorMsg2005'),
  [-2006]: () => i18n.t('live.chatErrorMsg2006'),
};

/** Tells the member why the relay didn't take a message. The other refusals need no words. */
export function showRefusal(result: RelayResult) {
  keyboard.dismiss();
  const message = texts[result]?.();
  if (message) ToastEventEmitter.add({ message });
}
