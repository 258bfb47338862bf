import type { WebBrowserOpenOptions } from 'expo-web-browser';

export interface Visit {
  /** The page to open. It may still be worked out when the visit starts. */
  address: Promise<string>;
  /** Where the page returns to. */
  returnAddress: string;
  /** Tells an answer to this visit from one to an earlier visit, or from a forged one. */
  isAnswer: (url: string) => boolean;
  /**
   * The page never cuts its tie to this one: when its window is closed, the person has turned away, and no other window
   * answers for it.
   */
  isTied?: boolean;
  /** How Android's browser draws its bar. */
  bar?: Pick<WebBrowserOpenOptions, 'showTitle' | 'enableBarCollapsing' | 'enableDefaultShareMenuItem'>;
  /** Hears that the person came back without an answer. On Android one may still come: the page may be open yet. */
  onReturn?: () => void;
}

/**
 * Shows a page for signing in or paying in the system's own browser, and resolves with the address by which it returned,
 * or with nothing when the person turned away. To be called in the press itself: browsers block windows that come later.
 */
export type VisitAuthPage = (visit: Visit) => Promise<string | undefined>;
