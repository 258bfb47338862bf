import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PlayerAlert } from '@/components/player/PlayerAlert';
import { useTheme } from '@/design/useTheme';
import type { PlayerAlertType } from '@/stores/playerAlertType';
import type { LivePlayerProps } from '../engines/LivePlayer.types';

interface Props extends Pick<LivePlayerProps, 'handleDismissView' | 'handleReconnecting' | 'handleWatchAgree'> {
  alert: PlayerAlertType;
}

/** What has happened, what it means, and on the right button what the viewer can do besides going back. */
const texts: Partial<Record<PlayerAlertType, [title: string, meaning: string, answer?: string]>> = {
  'network-error': [
    'live.networkErrorAlertTitle',
    'live.networkErrorAlertSubTitle',
    'live.alertReconnectingButtonText',
  ],
  'age-limit': ['live.ageLimitAlertTitle', 'live.ageLimitAlertSubTitle', 'live.alertWatchAgreeButtonText'],
  'region-limit': ['live.regionLimitAlertTitle', 'live.regionLimitAlertSubTitle'],
  'live-end': ['live.liveEndAlertTitle', 'live.liveEndAlertSubTitle'],
};

/** Tells why there is no picture, and offers what the viewer can do about it. */
export function LiveAlert({ alert, handleDismissView, handleReconnecting, handleWatchAgree }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [title, meaning = '', answer] = texts[alert] ?? [];

  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: theme['background/bgPrimary'] }]}>
      {title && (
        <PlayerAlert
          type={answer ? 'a-type' : 'b-type'}
          title={t(title)}
          subTitle={t(meaning)}
          leftButtonText={t('live.alertGoBackButtonText')}
          onClickLeftButton={handleDismissView}
          rightButtonText={answer && t(answer)}
          onClickRightButton={alert === 'age-limit' ? handleWatchAgree : handleReconnecting}
        />
      )}
    </View>
  );
}
