import { create } from 'zustand';
import { Common } from '@/api/endpoints/Common';
import type { VersionPolicy } from '@/api/records/common';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { linking } from '@/platform/linking';
import { settings } from '@/platform/settings';
import { IsIos } from '@/platform/system';
import { useGemStore } from '@/stores/useGemStore';

/** Whether the installed version may still run; it may until the server says otherwise. */
export const useVersionStore = create(() => ({ isActive: true }));

function askForUpdate({ iosLink, androidLink }: VersionPolicy) {
  const link = IsIos ? iosLink || settings.APP_STORE_URL : androidLink || settings.GOOGLE_PLAY_URL;
  showAlert({
    title: i18n.t('common.appUpdateTitle'),
    message: i18n.t('common.appUpdateMsg'),
    buttons: [{ text: i18n.t('common.appUpdateTitle'), onPress: () => void linking.open(link) }],
  });
}

/** Asks the server what this version may do. It knows the version by the "User-Agent". */
export async function checkVersion(): Promise<void> {
  const policy = await Common.postAppVersionCheck();
  const isActive = policy.isActive ?? false;
  useGemStore.getState().setIsGemActive(policy.isInAppPayments ?? false);
  useVersionStore.setState({ isActive });
  if (!isActive) askForUpdate(policy);
}
