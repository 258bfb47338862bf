import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { MemberChannelEntry } from '@/api/records/account';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { useChangeChannel } from './useChangeChannel';
import { findDeletionBar } from './findDeletionBar';

/** The member's channels, and which of them may be deleted. */
export function useChannelManagement() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { channels, channelList } = useChangeChannel();
  const [alertTitle, setAlertTitle] = useState('');
  const [isDeleteChannelAlert, setIsDeleteChannelAlert] = useState(false);

  return {
    channels,
    channelList,
    alertTitle,
    isDeleteChannelAlert,
    onCloseDeleteChannelAlert: () => setIsDeleteChannelAlert(false),
    isDefaultChannel: ({ isRepresentative }: MemberChannelEntry) => channels?.length === 1 || isRepresentative,
    onDeleteChannel(entry: MemberChannelEntry) {
      const bar = findDeletionBar(entry, useUserStore.getState().channel?.channelId, Date.now());
      if (!bar) return navigation.navigate(DirectRoutes.CHANNEL_DELETE);
      setAlertTitle(t(bar));
      setIsDeleteChannelAlert(true);
    },
  };
}
