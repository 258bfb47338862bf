/** What every tab of a channel's page is told. */
export interface ChannelTab {
  /** The tab's own position. */
  index: number;
  channelId: string;
  /** The channel's name and picture; missing until they are known. */
  channelNickname?: string;
  channelProfile?: string;
  /** The channel is somebody else's, not the member's own. */
  isViewer: boolean;
}
