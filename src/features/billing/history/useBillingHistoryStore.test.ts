import type { MemberChannelEntry } from '@/api/records/account';
import { endSession } from '@/stores/session';
import { useUserStore } from '@/stores/useUserStore';
import { useBillingHistoryStore } from './useBillingHistoryStore';

it('shows the next member nothing of what the last one chose', async () => {
  const { setSelectedSubsChannelInfo, setHistoryTabIndex } = useBillingHistoryStore.getState();
  useUserStore.setState({ userInfo: { userNumber: 1 } as never });
  setSelectedSubsChannelInfo({ channelId: 'ann' } as MemberChannelEntry);
  setHistoryTabIndex(2);
  await endSession();
  expect(useBillingHistoryStore.getState()).toMatchObject({ selectedSubsChannelInfo: null, historyTabIndex: 0 });
});
