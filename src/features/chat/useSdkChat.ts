import { useEffect, useMemo, useRef } from 'react';
import { getFreshToken } from '@/api/http/getFreshToken';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { i18n } from '@/i18n/i18n';
import { device } from '@/platform/device';
import { useUserStore } from '@/stores/useUserStore';
import { chatBuffer } from './chatBuffer';
import { Room } from './connection/Room';
import type { Visit } from './connection/Room';
import { useSdkStore } from './useSdkStore';

const getChannel = () => useSdkStore.getState().sdk?.channel;

const room = new Room({
  isIn: () => getChannel()?.isIn() ?? false,
  async enter(channelId, isWanted) {
    const [clientId, token] = await Promise.all([device.getUniqueId(), getFreshToken()]);
    if (!isWanted()) return;
    const viewerId = useUserStore.getState().channel?.channelId ?? '';
    await getChannel()?.in(channelId, { clientId, token: token ?? '', viewerId });
    getChannel()?.getViewerStats();
  },
  async leave() {
    await getChannel()?.out();
    chatBuffer.clear();
    useSdkStore.getState().resetChatList();
  },
  onSettled: (isIn) => useSdkStore.getState().setIsChannelIn(isIn),
});

const log = (error: unknown) => console.warn('chat', String(error));

/**
 * A view's part in one channel's chat. The place in it ends with the view at the latest. Entries aren't repeated: the
 * view calls `onChannelIn` whenever the relay is connected and `isChannelIn` is not set.
 */
export function useSdkChat({ channelId }: { channelId: string }) {
  const visit = useRef<Visit>(null);

  useEffect(
    () => () => {
      if (visit.current) room.end(visit.current).catch(log);
    },
    [channelId],
  );

  return useMemo(
    () => ({
      async onChannelIn() {
        if (!useSdkStore.getState().sdk) return;
        visit.current = { channelId };
        await room.enter(visit.current).catch(log);
      },

      async onChannelOut() {
        await room.leave(channelId).catch(log);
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
    }),
    [channelId],
  );
}
