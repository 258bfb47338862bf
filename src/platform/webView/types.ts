import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Reaches the page as a `message` event, and only a page of the origin that `uri` names. */
  postMessage(text: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  uri: string;
  /** For screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** True by default. */
  scrollEnabled?: boolean;
  /** Stands at the end of the user agent. Browsers keep their own. */
  applicationName?: string;
  /** A script for each loaded page. Browsers let none into the pages of others. */
  injectedScript?: string;
  /** Where the view is now. Browsers tell it of this site's own pages alone. */
  onNavigate?: (url: string) => void;
  /** A page has sent a text, by `ReactNativeWebView.postMessage` or, in a browser, to the window around it. */
  onMessage?: (text: string, origin: string) => void;
  /**
   * The page can't be loaded, or Android has ended its process to get memory: only a new view shows it again. In a
   * browser that is any page that has loaded and sends no text.
   */
  onError?: (message: string) => void;
}
