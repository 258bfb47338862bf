import { useTranslation } from 'react-i18next';
import { Alert } from '@/components/alerts/Alert';
import { vodView } from '@/features/player/floatingViews';
import { useVodInfoStore } from '@/stores/useVodInfoStore';

/** Tells a viewer that they may not watch this channel, or that nobody may. Closing it closes the view. */
export function VodStatusAlert() {
  const { t } = useTranslation();
  const isBlock = useVodInfoStore((state) => state.isBlock);
  const isStop = useVodInfoStore((state) => state.isStop);
  return (
    <Alert
      visible={isBlock || isStop}
      title={t(isBlock ? 'vod.channelLimitAlertTitle' : 'vod.stopChannelAlertTitle')}
      buttonType="c"
      onClose={() => void vodView.handleDismissView()}
    />
  );
}
