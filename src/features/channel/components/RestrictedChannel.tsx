import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/alerts/Alert';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** Stands in the place of a channel that has shut the member out. There is only the way back. */
export function RestrictedChannel() {
  const { t } = useTranslation();
  const { goBack } = useStackNavigation();
  const [isShown, setIsShown] = useState(true);
  return (
    <View style={styles.layer}>
      <Alert
        visible={isShown}
        title={t('vod.channelLimitAlertTitle')}
        buttonType="c"
        onClose={() => {
          setIsShown(false);
          goBack();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, backgroundColor: 'black' } });
