import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { useEmailProof } from '@/features/auth/useEmailProof';
import { useRefusal } from '@/features/auth/useRefusal';
import { useCheckNetwork } from '@/hooks/useCheckNetwork';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { useSaveEmail } from './memberQueries';

/** Replaces the member's address by one at which a code has reached them. */
export function useChangeEmail() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const { onDisconnectedNetwork } = useCheckNetwork();
  const { mutateAsync: save } = useSaveEmail();
  const current = useUserStore(({ userInfo }) => userInfo?.email);

  const onSaved = (email: string) => {
    addToast({ message: t('accountmanagement.toastChangeEmailText') });
    const { userInfo, setUserInfo } = useUserStore.getState();
    // Somebody else may have signed in since the press.
    if (userInfo && userInfo.email === current) setUserInfo({ ...userInfo, email });
    void client.invalidateQueries({ queryKey: ['member'] });
    if (navigation.isFocused()) navigation.navigate(DirectRoutes.ACCOUNT_INFO);
  };

  const proof = useEmailProof({
    type: 'change',
    findFault: (email) => (email === current ? t('accountmanagement.changeEmailSameEmailErrorHelperText') : undefined),
    onProven: (email) => save(email).then(() => onSaved(email), onNotSaved),
  });
  const onNotSaved = useRefusal(proof.refuseEmail);

  const whenConnected = (send: () => Promise<void>) => async () => {
    if (!onDisconnectedNetwork(proof.refuseEmail)) await send();
  };

  return {
    ...proof,
    onVerifyEmailSubmit: whenConnected(proof.onVerifyEmailSubmit),
    onVerifyOtpSubmit: whenConnected(proof.onVerifyOtpSubmit),
  };
}
