import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { toMessageScript } from './toMessageScript';
import type { WebViewProps } from './types';

export function WebView({
  ref,
  uri,
  title,
  style,
  scrollEnabled = true,
  applicationName,
  injectedScript,
  onNavigate,
  onMessage,
  onError,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);

  useImperativeHandle(
    ref,
    () => ({
      postMessage: (text) => view.current?.injectJavaScript(toMessageScript(new URL(uri).origin, text)),
    }),
    [uri],
  );

  return (
    <NativeWebView
      ref={view}
      source={{ uri }}
      style={style}
      accessibilityLabel={title}
      applicationNameForUserAgent={applicationName}
      injectedJavaScript={injectedScript}
      scrollEnabled={scrollEnabled}
      // On Android a sheet would take a finger's way over its page for itself.
      nestedScrollEnabled={scrollEnabled}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      autoManageStatusBarEnabled={false}
      sharedCookiesEnabled
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.(data, new URL(url).origin)}
      onError={({ nativeEvent: { description } }) => onError?.(description)}
      onRenderProcessGone={() => onError?.('its process is gone')}
    />
  );
}
