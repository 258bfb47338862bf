import { useUserStore } from '@/stores/useUserStore';

/** Nobody is nobody else: two ids that aren't known are not the same. */
export const isSame = (one?: string, other?: string) => Boolean(one) && one === other;

/** Who is signed in now, which may not be who was when the caller was drawn. */
export const isMe = (channelId: string) => isSame(useUserStore.getState().channel?.channelId, channelId);
