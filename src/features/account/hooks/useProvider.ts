import { useTranslation } from 'react-i18next';
import type { SocialPlatform } from '@/api/records/account';
import { IcoZavaziruv } from '@/design/icons';
import { useProviderIcon } from '@/features/auth/useProviderIcon';
import { useUserStore } from '@/stores/useUserStore';

/** The names of providers that have no translated text. */
const names: Partial<Record<SocialPlatform, string>> = { line: 'LINE', twitter: 'X' };

/** With which provider the member signs in; nothing for an e-mail account. */
export function useProvider() {
  const { t } = useTranslation();
  const platform = useUserStore(({ userInfo }) => userInfo?.socialPlatform);
  const icon = useProviderIcon(platform);
  if (!platform) return undefined;
  return {
    platform,
    name: names[platform] ?? t(`common.${platform}Title`),
    icon: platform === 'zavaziruv' ? IcoZavaziruv : icon,
  };
}
