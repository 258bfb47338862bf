import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useDeleteBlockChannelList, useGetBlockChannelList } from '@/api/queries/ownChannels';
import { tellLoss } from '@/api/queries/tellLoss';
import { useToast } from '@/design/toast/useToast';
import { useChannelAction } from '@/stores/useChannelStore';
import { MarkedChannelScreen } from '../components/MarkedChannelScreen';

/** The channels whose chats and comments the member doesn't see. */
export function BlockChannelList() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const { deleteBlockUserSet } = useChannelAction();
  const query = useGetBlockChannelList({ page: 1, limit: 20 });
  const refresh = () =>
    Promise.all([
      client.invalidateQueries({ queryKey: ['channel-block'] }),
      client.invalidateQueries({ queryKey: ['block-channel-list'] }),
    ]);
  const { mutate } = useDeleteBlockChannelList({
    async onSuccess(_, channelId) {
      addToast({ message: t('accountmanagement.toastDeleteChannelText') });
      // Waits for the new list: an open chat reads it, and the old one still has this channel.
      await refresh();
      deleteBlockUserSet(channelId);
    },
    onError(error) {
      console.warn('blocked channels', String(error));
      tellLoss(error);
      // If the answer was lost, only the server knows whether the channel is still blocked.
      void refresh();
    },
  });
  return (
    <MarkedChannelScreen
      title="accountmanagement.blockChannelTitle"
      description="accountmanagement.blockChannelDesc"
      emptyText="accountmanagement.emptyChannelBlock"
      pages={query.data?.pages.map((page) => ({ ...page, channels: page.getBlockChannelList }))}
      query={query}
      onDelete={mutate}
    />
  );
}
