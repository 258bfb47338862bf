import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PlayerAlert } from '@/components/player/PlayerAlert';
import { useTheme } from '@/design/useTheme';
import type { PlayerAlertType } from '@/stores/playerAlertType';
import type { LivePlayerProps } from './LivePlayer.types';

interface Props extends Pick<LivePlayerProps, 'handleDismissView' | 'handleReconnecting' | 'handleWatchAgree'> {
  alert: PlayerAlertType;
}

/** Tells why there is no picture, and offers what the viewer can do about it. */
export function LiveAlert({ alert, handleDismissView, handleReconnecting, handleWatchAgree }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const goBack = { leftButtonText: t('live.alertGoBackButtonText'), onClickLeftButton: handleDismissView };

  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: theme['background/bgPrimary'] }]}>
      {alert === 'network-error' && (
        <PlayerAlert
          {...goBack}
          title={t('live.networkErrorAlertTitle')}
          subTitle={t('live.networkErrorAlertSubTitle')}
          rightButtonText={t('live.alertReconnectingButtonText')}
          onClickRightButton={handleReconnecting}
        />
      )}
      {alert === 'age-limit' && (
        <PlayerAlert
          {...goBack}
          title={t('live.ageLimitAlertTitle')}
          subTitle={t('live.ageLimitAlertSubTitle')}
          rightButtonText={t('live.alertWatchAgreeButtonText')}
          onClickRightButton={handleWatchAgree}
        />
      )}
      {alert === 'region-limit' && (
        <PlayerAlert
          {...goBack}
          type="b-type"
          title={t('live.regionLimitAlertTitle')}
          subTitle={t('live.regionLimitAlertSubTitle')}
        />
      )}
      {alert === 'live-end' && (
        <PlayerAlert
          {...goBack}
          type="b-type"
          title={t('live.liveEndAlertTitle')}
          subTitle={t('live.liveEndAlertSubTitle')}
        />
      )}
    </View>
  );
}
