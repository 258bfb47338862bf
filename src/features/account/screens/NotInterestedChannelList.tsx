import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useDeleteNotInterestedChannelMutation } from '@/api/queries/channels';
import { useGetNotInterestedChannelList } from '@/api/queries/ownChannels';
import { tellLoss } from '@/api/queries/tellLoss';
import { useToast } from '@/design/toast/useToast';
import { useChannelAction } from '@/stores/useChannelStore';
import { MarkedChannelScreen } from '../components/MarkedChannelScreen';

/** The channels that are not recommended to the member any more. */
export function NotInterestedChannelList() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const { removeNotInterestedChannel } = useChannelAction();
  const query = useGetNotInterestedChannelList({ page: 1, limit: 20 });
  const refresh = () => client.invalidateQueries({ queryKey: ['not-interested-channel-list'] });
  const { mutate } = useDeleteNotInterestedChannelMutation({
    async onSuccess(_, channelId) {
      addToast({ message: t('accountmanagement.toastDeleteChannelText') });
      await refresh();
      removeNotInterestedChannel(channelId);
    },
    onError(error) {
      console.warn('not interested', String(error));
      tellLoss(error);
      // If the answer was lost, only the server knows whether the channel is still marked.
      void refresh();
    },
  });
  return (
    <MarkedChannelScreen
      title="accountmanagement.notInterestedChannelTitle"
      description="accountmanagement.notInterestedChannelDesc"
      emptyText="accountmanagement.emptyChannelNotInterested"
      pages={query.data?.pages.map((page) => ({ ...page, channels: page.getRecommendBanChannelList }))}
      query={query}
      onDelete={mutate}
    />
  );
}
