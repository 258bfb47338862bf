import type { Ref, RefObject } from 'react';
import type { QualityOption } from '@/stores/qualityOption';

/** Diagnostics of the web player page, in builds that aren't released. */
export type PlayerDebugAction =
  | 'app-buffer-debugger-toggle'
  | 'app-playerStats'
  | 'app-eventHistory'
  | 'app-responseHistory'
  | 'app-dumpLog'
  | 'app-clearLog';

/**
 * What the live view asks of its player, whether a web page or a video view plays. The player itself sets `isPlay` in
 * the live media store when a press has taken effect.
 */
export interface LivePlayerHandle {
  /** A press on play or pause. Does nothing before the stream can play. */
  togglePlay(): void;
  /** Silences the stream, for a phone call or a locked screen. One that is paused stays paused, however often this comes. */
  pause(): void;
  /** Called when the live media store already holds the chosen quality. */
  selectQuality(quality: QualityOption): void;
  debug(action: PlayerDebugAction): void;
}

/** The player fills its box. What it plays, and what it shows instead, it reads from the live info store. */
export interface LivePlayerProps {
  ref?: Ref<LivePlayerHandle>;
  /** The viewer wants no picture and no sound, or may not have them yet. */
  paused: boolean;
  /** True while a payment page is open, for which picture-in-picture may end without silencing the stream. */
  isGemInAppBrowserRef?: RefObject<boolean>;
  /** The native handle of the whole live view, for picture-in-picture. */
  getLiveViewId: () => number | null;
  /** Answers to the alerts that stand in place of the picture. */
  handleWatchAgree: () => void;
  handleReconnecting: () => void;
  /** Closes the live view. */
  handleDismissView: () => void;
  /** Brings the view from the mini player to its full size. */
  handleEntryPlayerScreen: () => void;
  /** Hides the controls. */
  handleResetScreenDismiss: () => void;
  /** The first picture can be shown. */
  handleVideoLoad: () => void;
  onPictureInPictureStatusChanged: (status: { isActive: boolean }) => void;
}
