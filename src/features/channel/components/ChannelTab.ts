/** What every tab of a channel's page is told. */
export interface ChannelTab {
  /** The tab's own position. */
  index: number;
  channelId: string;
  /** As the page shows them; missing until they are known. */
  channelNickname?: string;
  channelProfile?: string;
  /** Somebody else's channel. */
  isViewer: boolean;
}
