import { useTranslation } from 'react-i18next';
import type { SocialPlatform } from '@/api/records/account';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Button } from '@/design/buttons/Button';
import { Loading } from '@/design/Loading';
import { Text } from '@/design/Text';
import { useZavazirUVAuth } from '@/features/auth/useSocialAuth';
import {
  useAppleAuthCheck,
  useFacebookAuthCheck,
  useGoogleAuthCheck,
  useSocialAuthCheck,
} from '@/features/auth/useSocialAuthCheck';
import { timeFormatCommon } from '@/hooks/timeFormat';
import type { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { AccountManagementGroup } from '../components/AccountManagementGroup';
import { ProviderBox } from '../components/ProviderBox';
import { useLeaveAccount } from '../hooks/useLeaveAccount';
import { useProvider } from '../hooks/useProvider';

/** Each provider's way to prove that the account is the member's own. To be called in the press itself. */
function useConfirmations(onSuccess: () => unknown): Record<SocialPlatform, () => unknown> {
  const { onGoogleLogin: google } = useGoogleAuthCheck({ onSuccess });
  const { onAppleLogin: apple } = useAppleAuthCheck({ onSuccess });
  const { onFacebookLogin: facebook } = useFacebookAuthCheck({ onSuccess });
  const { onZavazirUVLogin: zavaziruv } = useZavazirUVAuth({ onSuccess });
  const { login: line } = useSocialAuthCheck('line', { onSuccess });
  const { login: twitter } = useSocialAuthCheck('twitter', { onSuccess });
  return { google, apple, facebook, zavaziruv, line, twitter };
}

/** The last step out of an account that signs in with a provider. */
export function AccountSnsLeaveCheck() {
  const { t } = useTranslation();
  const { code } = useStackNavigation<typeof DirectRoutes.ACCOUNT_SNS_LEAVE_CHECK>().route.params;
  const { leave, isPending } = useLeaveAccount(code);
  const confirmations = useConfirmations(leave);
  const provider = useProvider();
  const signUpDate = useUserStore(({ userInfo }) => userInfo?.signUpDate);
  return (
    <TitledScreen title={t('accountmanagement.snsLeaveCheck')}>
      <AccountManagementGroup>
        <Text type="body/b_md_r" color="label/labelSecondary">
          {t('accountmanagement.snsLeaveCheckDescription')}
        </Text>
        {provider && (
          <>
            <ProviderBox icon={provider.icon} text={`${provider.name} (${timeFormatCommon(signUpDate)})`} />
            <Button
              size="56"
              width="100%"
              text={t('membership.loginButton')}
              onPress={() => void confirmations[provider.platform]()}
            />
          </>
        )}
      </AccountManagementGroup>
      {isPending && <Loading type="full" />}
    </TitledScreen>
  );
}
