import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { createPageElement } from '../createPageElement';
import type { WebViewProps } from './types';

export function WebView({ ref, uri, title, style, scrollEnabled = true, onLoadStart, onMessage }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef({ onLoadStart, onMessage });
  useLayoutEffect(() => {
    latest.current = { onLoadStart, onMessage };
  });

  useImperativeHandle(
    ref,
    () => ({ postMessage: (text) => frame.current?.contentWindow?.postMessage(text, new URL(uri).origin) }),
    [uri],
  );

  // Before the page can say its first word.
  useLayoutEffect(() => {
    latest.current.onLoadStart?.();
    const receive = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') latest.current.onMessage?.(data, origin);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [uri]);

  return createPageElement('iframe', {
    ref: frame,
    src: uri,
    title,
    style,
    scrolling: scrollEnabled ? 'auto' : 'no',
    allow: 'autoplay; encrypted-media; fullscreen',
  });
}
