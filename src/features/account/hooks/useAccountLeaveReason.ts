import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { useGetUnregisterQuery } from './memberQueries';
import { useRadio } from './useRadio';

/** Why the member leaves: one reason out of the server's. */
export function useAccountLeaveReason() {
  const { navigation } = useStackNavigation();
  const { data: leaveReasonList, isLoading } = useGetUnregisterQuery();
  const codes = leaveReasonList?.getUnregisterReason.map(({ code }) => String(code)) ?? [];
  const { checkedValues, onChange } = useRadio(codes);
  return {
    leaveReasonList,
    isLoading,
    checkedValues,
    onChange,
    handleNextStep() {
      const isSocial = Boolean(useUserStore.getState().userInfo?.socialPlatform);
      const route = isSocial ? DirectRoutes.ACCOUNT_SNS_LEAVE_CHECK : DirectRoutes.ACCOUNT_LEAVE_CHECK;
      navigation.navigate(route, { code: Number(checkedValues) });
    },
  };
}
