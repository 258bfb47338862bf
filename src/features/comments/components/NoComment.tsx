import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { IcoChat } from '@/design/icons';

interface NoCommentProps {
  type?: 'comment' | 'reply';
  style?: StyleProp<ViewStyle>;
}

export function NoComment({ type = 'comment', style }: NoCommentProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.box, style]}>
      <Icon icon={IcoChat} size={40} color="fill/fillTertiary" />
      <Text type="body/b_md_r" color="label/labelTertiary" style={styles.text}>
        {t(type === 'comment' ? 'vod.contentNoComment' : 'vod.contentNoReply')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { textAlign: 'center' },
});
