import { useTranslation } from 'react-i18next';
import { NonContents } from '../empty/NonContents';

/** What somebody reads in place of a view that broke, and the way to build it anew. */
export function BrokenMessage({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <NonContents
      text={t('vod.settingAlarmAgainTryToastMsg')}
      buttonText={t('membership.resend')}
      onClickButton={onRetry}
    />
  );
}
