import { useTranslation } from 'react-i18next';
import { NonContents } from '@/components/empty/NonContents';
import { useOpenSheet } from '@/components/sheets/useOpenSheet';
import { ViewCover } from '@/features/player/ViewCover';
import { vodView } from '@/features/player/floatingViews';

/** Stands in place of a video that is gone. */
export function DeletedVideo() {
  const { t } = useTranslation();
  useOpenSheet(true, () => void vodView.handleDismissView());
  return (
    <ViewCover>
      <NonContents
        text={t('vod.videoDeleteInfoNonContentsText')}
        buttonText={t('vod.videoDeleteInfoNonContentsButtonText')}
        onClickButton={() => void vodView.handleDismissView()}
      />
    </ViewCover>
  );
}
