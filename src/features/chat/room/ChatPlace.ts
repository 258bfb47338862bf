import type { MyChannelRelatedInfo } from '@/api/records/channel';

/** What a chat learns from the screen that shows it: the live view, the studio, or a channel's page. */
export interface ChatPlace {
  /** Whose chat it is. */
  channelId: string;
  /** What the member is to that channel. */
  relation: Pick<MyChannelRelatedInfo, 'isStreamer' | 'isBanChat' | 'isAgreeChatRule'>;
  /** Called when the member has agreed to the channel's rule, so that the screen brings `relation` up to date. */
  onAgreeChatRule?: () => void;
  /** Whether somebody is signed in. If not, the screen makes way for the sign-in. */
  onCheckLoginUser: () => Promise<boolean>;
  /** Leads to somebody's page. Without it their picture leads nowhere. */
  onChatUserProfilePress?: (channelId: string, channelProfileImg: string, nickname: string) => void;
}
