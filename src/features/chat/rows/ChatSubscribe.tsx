import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import SubscribePicture from '@/assets/images/chatSubscribe.png';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { Picture } from '@/platform/image';

interface ChatSubscribeProps {
  nickname: string;
  /** The length in days; missing when it is not known. */
  subDays?: number;
  /** Renewed each month. */
  isRegularSubscribe?: boolean;
}

function getWelcome({ subDays, isRegularSubscribe }: Omit<ChatSubscribeProps, 'nickname'>) {
  if (isRegularSubscribe) return 'itembilling.chatSubscribeMsg';
  if (subDays === 90) return 'itembilling.welcomeSubscription90Msg';
  return subDays === 180 ? 'itembilling.welcomeSubscription180Msg' : 'itembilling.welcomeSubscription30Msg';
}

export function ChatSubscribe({ nickname, ...subscription }: ChatSubscribeProps) {
  const { theme, themeType } = useTheme();
  const { t } = useTranslation();
  return (
    <View style={[styles.box, { backgroundColor: theme['grey/alpha/lightMidAlpha10'] }]}>
      <Picture source={SubscribePicture} style={styles.picture} />
      <View style={styles.texts}>
        <Text type="body/b_sm_sb" color="label/labelSecondary">
          {nickname}
        </Text>
        <Text type="body/b_sm_sb" color={themeType === 'light' ? 'accent/accentPrimary' : 'yellow/goldYellow600'}>
          {t(getWelcome(subscription))}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 2,
    marginHorizontal: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1 },
});
