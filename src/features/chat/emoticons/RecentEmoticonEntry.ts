/** One press in the emoticons' panel. */
export interface RecentEmoticonEntry {
  type: 'emoji' | 'emoticon';
  /** The emoji itself, or the address of the emoticon's picture. */
  value: string;
  /** The channel for which it was pressed; "" when there is none. */
  channelId: string;
  /** ISO date and time, in UTC. */
  createdAt: string;
}
