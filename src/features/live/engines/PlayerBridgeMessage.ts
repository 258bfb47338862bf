import type { PlayerDebugAction } from './LivePlayer.types';

/*
 * What the application and the web player page tell each other: JSON texts of one record with the `action` and, where
 * there is something to say, its `data`. Types only: the page shares this file.
 */

export interface AppMessages extends Record<PlayerDebugAction, undefined> {
  /** Comes before the page knows its channel. */
  'app-networkType': { networkType: string };
  /** The page plays this channel from now on. A visitor has no `token` and no `viewerId`. */
  'app-webview-post-channelId': { channelId: string; clientId: string; token: string; viewerId: string };
  /** "720p"; any name that the stream doesn't have lets the page choose. */
  'app-select-quality': { selectQuality?: string };
  /** Plays or pauses. The page answers with "web-isPlaying". */
  'app-player-play-control': undefined;
}

export interface PageQuality {
  /** "autoText" while the page chooses. */
  label: string;
  /** The shorter side in pixels. */
  resolution: number;
  /** -1 while the page chooses. */
  trackId: number;
}

export interface PageMessages {
  /** The page listens from now on. */
  'web-webview-load': undefined;
  /** The first picture of a channel can be seen. */
  'web-load-complete': undefined;
  'web-isPlaying': { isPlaying: boolean };
  'web-player-quality': {
    qualityList: { text: string }[];
    showQuality: Pick<PageQuality, 'trackId'>;
    currentQualityList: PageQuality;
  };
  /** Names the page's session. */
  'web-buffer-info': { channelInsessinId: string };
  /** One line of the log; "dumpLogEnd" after the last. */
  'web-dumpLog-messages': { dumpLogMessage: string; dumpLogFileName: string };
  'web-dumpEventLog-messages': { dumpEventLogMessage: string; dumpEventLogFileName: string };
  /** Closes the live view. */
  'pip-mode-leave': undefined;
}

/** One message of either side. */
export type PlayerBridgeMessage<Messages> = {
  [Action in keyof Messages]: undefined extends Messages[Action]
    ? { action: Action; data?: undefined }
    : { action: Action; data: Messages[Action] };
}[keyof Messages];
