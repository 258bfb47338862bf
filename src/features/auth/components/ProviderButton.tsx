import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { SocialPlatform } from '@/api/records/account';
import { Tooltip } from '@/components/fields/Tooltip';
import { Button } from '@/design/buttons/Button';
import { useUserStore } from '@/stores/useUserStore';
import { useProviderIcon } from '../useProviderIcon';

interface Props {
  platform: SocialPlatform;
  text: string;
  onPress: () => void;
}

/** Leads to a provider's page. A tooltip reminds a member who signed in with this provider the last time. */
export function ProviderButton({ platform, text, onPress }: Props) {
  const { t } = useTranslation();
  const icon = useProviderIcon(platform);
  const isLast = useUserStore((state) => state.lastLoginPlatform === platform);
  return (
    <View>
      <Button type="sns" size="48" width="100%" icon={icon} text={text} onPress={onPress} />
      {isLast && (
        <View pointerEvents="none" style={styles.tooltip}>
          <Tooltip label={t('membership.tooltipLogin')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tooltip: { position: 'absolute', right: 0, bottom: '100%', marginBottom: -8 } });
