import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Button } from '@/design/buttons/Button';
import { IcoApple, IcoAppleLight, IcoGooglePlay } from '@/design/icons';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { linking } from '@/platform/linking';
import { settings } from '@/platform/settings';
import { useIsWide } from '@/stores/useDeviceStyleStore';

/** Leads to the stores, which alone can take a payment back. */
export function BottomSheetRefund({ ref }: { ref?: Ref<SheetHandle> }) {
  const { t } = useTranslation();
  const { themeType } = useTheme();
  const height = useIsWide() ? 250 : 300;
  const apple = themeType === 'dark' ? IcoApple : IcoAppleLight;
  const stores = [
    { icon: apple, name: 'App Store', page: settings.APP_STORE_REFUND_URL },
    { icon: IcoGooglePlay, name: 'Google Play', page: settings.GOOGLE_PLAY_REFUND_URL },
  ];
  return (
    <BottomSheet ref={ref} snapPoints={[height]}>
      <View style={styles.content}>
        {['itembilling.subscriptionRefundDesc1', 'itembilling.subscriptionRefundDesc2'].map((key) => (
          <Text key={key} type="body/b_sm_r" color="label/labelSecondary">
            {`• ${t(key)}`}
          </Text>
        ))}
        <View style={styles.buttons}>
          {stores.map(({ icon, name, page }) => (
            <Button
              key={name}
              size="32"
              hierarchy="tertiary"
              alignSelf="center"
              icon={icon}
              text={t('itembilling.requestRefund')}
              aria-label={`${name}: ${t('itembilling.requestRefund')}`}
              onPress={() => void linking.open(page)}
            />
          ))}
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  buttons: { gap: 12, paddingTop: 16 },
});
