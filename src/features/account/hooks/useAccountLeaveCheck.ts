import { useTranslation } from 'react-i18next';
import { usePasswordCheck } from '@/features/auth/usePasswordCheck';
import type { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useLeaveAccount } from './useLeaveAccount';

/** The last step out of an e-mail account: the password. */
export function useAccountLeaveCheck() {
  const { t } = useTranslation();
  const { code } = useStackNavigation<typeof DirectRoutes.ACCOUNT_LEAVE_CHECK>().route.params;
  const { leave, isPending } = useLeaveAccount(code);
  const check = usePasswordCheck(leave, t('accountmanagement.leaveEnterWrongPassword'));
  return { ...check, isPending: check.isPending || isPending };
}
