import { useEffect, useMemo } from 'react';
import { getFreshToken } from '@/api/http/getFreshToken';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { i18n } from '@/i18n/i18n';
import { device } from '@/platform/device';
import { useUserStore } from '@/stores/useUserStore';
import { chatBuffer } from './chatBuffer';
import { Room } from './connection/Room';
import { useSdkStore } from './useSdkStore';

const getChannel = () => useSdkStore.getState().sdk?.channel;

const { initializeState, setIsChannelIn } = useSdkStore.getState();

const room = new Room({
  isIn: () => getChannel()?.isIn() ?? false,

  async enter(channelId, isWanted) {
    const [clientId, token] = await Promise.all([device.getUniqueId(), getFreshToken()]);
    const channel = getChannel();
    if (!channel || !isWanted()) return;
    const viewerId = useUserStore.getState().channel?.channelId ?? '';
    await channel.in(channelId, { clientId, token: token ?? '', viewerId });
    setIsChannelIn(true);
    channel.getViewerStats();
  },

  /** Nothing that is known of this channel may hold for the next, neither now nor what still arrives on the way out. */
  async leave() {
    setIsChannelIn(false);
    initializeState();
    await getChannel()?.out();
    chatBuffer.clear();
    initializeState();
  },
});

const log = (error: unknown) => console.warn('chat', String(error));

/**
 * A view's part in one channel's chat. It ends with the view at the latest. After a lost connection the view must call
 * `onChannelIn` again.
 */
export function useSdkChat({ channelId }: { channelId: string }) {
  const chat = useMemo(() => {
    const visit = { channelId };
    return {
      async onChannelIn() {
        if (useSdkStore.getState().sdk) await room.enter(visit).catch(log);
      },

      async onChannelOut() {
        await room.end(visit).catch(log);
      },

      /**
       * Tells whether the text has been handed to the relay. If not, a toast has said so, and the text belongs back in
       * the input. What the relay then refuses is told by toasts too.
       */
      onChatSubmit(text: string): boolean {
        const isIn = room.isIn(channelId);
        if (isIn) getChannel()?.chat(text);
        else ToastEventEmitter.add({ message: i18n.t('live.chatReconnectMsg') });
        return isIn;
      },
    };
  }, [channelId]);

  useEffect(() => () => void chat.onChannelOut(), [chat]);

  return chat;
}
