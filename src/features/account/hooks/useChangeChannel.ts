import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useGetChannelList, usePostSwitchChannel } from '@/api/queries/ownChannels';
import { tellLoss } from '@/api/queries/tellLoss';
import type { ChannelSwitchResult } from '@/api/records/account';
import { useToast } from '@/design/toast/useToast';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { isChannelAddable } from './isChannelAddable';
import { updateCurrentChannel } from './updateCurrentChannel';

/** The member's own channels, and the way from one to another. A member who leaves meanwhile stays where they are. */
export function useChangeChannel() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { navigation } = useStackNavigation();
  const { navigate } = useNavigationEvent();
  const client = useQueryClient();
  const current = useUserStore(({ channel }) => channel);
  const channelList = useGetChannelList();
  const { data } = channelList;
  const channels = data?.channel?.filter(({ channelStatus }) => channelStatus !== 'CHANNEL_STATUS_INACTIVE');

  const onUpdateCurrentChannel = (result: ChannelSwitchResult) => updateCurrentChannel(client, result);
  const openMyTab = () => navigate({ action: 'navigate', navigateName: DirectRoutes.MYINFO });

  const { mutate, isPending } = usePostSwitchChannel({
    async onSuccess(result) {
      await onUpdateCurrentChannel(result);
      addToast({ message: t('accountmanagement.toastChangeChannelText', { nickname: result.channel.nickname }) });
      useUserStore.getState().toggleProfileImgRefreshing();
      if (navigation.isFocused()) openMyTab();
    },
    onError(error, channelId) {
      console.warn('channel switch', String(error));
      tellLoss(error);
      if (error.code !== 'CHA30033' || !navigation.isFocused()) return;
      navigate({ action: 'navigate', navigateName: DirectRoutes.ACCOUNT_BLOCK, params: { channelId } });
    },
  });

  const isSelectedChannel = (channelId: string) => channelId === current?.channelId;

  return {
    channels,
    channelList,
    isLoadingSwitchChannel: isPending,
    isSelectedChannel,
    isAddButton: channels !== undefined && isChannelAddable(channels.length, data?.lastCreatedDate, Date.now()),
    onUpdateCurrentChannel,
    /** The server is asked again for the current channel if it is blocked, since it may have been freed meanwhile. */
    onChangeChannel(channelId: string) {
      if (isSelectedChannel(channelId) && current?.channelStatus !== 'CHANNEL_STATUS_BLACK') openMyTab();
      else mutate(channelId);
    },
  };
}
