import { useUserStore } from '@/stores/useUserStore';

/** Two unknown ids don't count as the same channel. */
export const isSame = (one?: string, other?: string) => Boolean(one) && one === other;

/** Compares with the channel that is signed in now. It may have changed since the caller was drawn. */
export const isMe = (channelId: string) => isSame(useUserStore.getState().channel?.channelId, channelId);
