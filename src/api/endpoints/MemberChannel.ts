import type { PickedFile } from '@/platform/upload/types';
import { path } from '../http/address';
import { Api } from '../http/Api';
import { toForm } from '../http/toForm';
import { withAnswer } from '../http/withAnswer';
import type { ChannelSwitchResult, MemberChannelList } from '../records/account';
import type {
  BlockedChannelPage,
  NotInterestedChannelPage,
  OwnChannelInfo,
  SocialLinkEntry,
  SocialPlatformLink,
} from '../records/channel';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

interface ChannelChanges {
  nickname?: string;
  /** Null goes back to the default picture. */
  file?: PickedFile | null;
  channelMessage?: string;
}

const toParams = ({ page, limit }: Paging) => ({ page: page || 1, limit: limit || 20 });

/** The signed-in member's own channels, and what belongs to the current one. */
export const MemberChannel = endpoints({
  getChannelList: () => Api.get<MemberChannelList>('/member/channel'),
  postSwitchChannel: (channelId: string) =>
    withAnswer(Api.post<ChannelSwitchResult>('/member/channel/switch', { channelId })),
  postChannel: (body: { nickname: string; channelId: string }) =>
    withAnswer(Api.post<ChannelSwitchResult>('/member/channel', body)),
  /** Deletes the current channel. */
  deleteChannel: () => withAnswer(Api.delete<ChannelSwitchResult>('/member/channel')),
  getChannelInfo: () => Api.get<OwnChannelInfo>('/channel/info'),
  patchChannelInfo: async (changes: ChannelChanges) => Api.patch('/channel/info', await toForm(changes)),
  putChannelSocialLink: ({ socialLink, socialPlatform }: SocialLinkEntry) =>
    Api.put('/channel/social-link', { socialLink, socialPlatform }),
  deleteChannelSocialLink: (socialPlatform: SocialPlatformLink) =>
    Api.delete(path`/channel/social-link/${socialPlatform}`),
  getNotInterestedChannelList: (paging: Paging) =>
    Api.get<NotInterestedChannelPage>('/channel/not-interested', { params: toParams(paging) }),
  getBlockChannelList: (paging: Paging) =>
    Api.get<BlockedChannelPage>('/channel/block', { params: toParams(paging) }),
  deleteBlockChannelList: (channelId: string) => Api.delete('/channel/block', { channelId }),
});
