import type { AppMessages, PageMessages, PlayerBridgeMessage } from '@/features/live/engines/PlayerBridgeMessage';
import { PRESS } from '@/platform/webView/press';

/** The way to the application on a phone. In a browser the application is the page around this one. */
const { ReactNativeWebView: webView } = window as { ReactNativeWebView?: { postMessage(text: string): void } };

export function tell(message: PlayerBridgeMessage<PageMessages>): void {
  const text = JSON.stringify(message);
  if (webView) webView.postMessage(text);
  else window.parent.postMessage(text, '*');
}

type Listeners = { [Action in keyof AppMessages]: (data: AppMessages[Action]) => void };

/** Reads a message; nothing when it is no JSON, since browser extensions and the like post messages too. */
function read(text: unknown): PlayerBridgeMessage<AppMessages> | undefined {
  try {
    return JSON.parse(String(text)) ?? undefined;
  } catch {
    return undefined;
  }
}

export function listen(listeners: Listeners): void {
  window.addEventListener('message', ({ data, source }) => {
    // A message from a phone's web view has no source.
    if (source && source !== window.parent) return;
    const message = read(data);
    const listener = message && (listeners[message.action] as ((data: unknown) => void) | undefined);
    listener?.(message?.data);
  });
}

/** Calls the listener for each press on the application around this page. Phones don't tell of any, and need not. */
export function onPress(listener: () => void): void {
  window.addEventListener('message', ({ data, source }) => {
    if (source === window.parent && data === PRESS) listener();
  });
}
