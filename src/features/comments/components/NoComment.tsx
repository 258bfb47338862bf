import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { IcoChat } from '@/design/icons';

/** The keys of the texts that stand in place of a list. "lost": the list couldn't be loaded. */
const texts = { comment: 'vod.contentNoComment', reply: 'vod.contentNoReply', lost: 'membership.problem' };

interface NoCommentProps {
  type?: keyof typeof texts;
  style?: StyleProp<ViewStyle>;
}

export function NoComment({ type = 'comment', style }: NoCommentProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.box, style]}>
      <Icon icon={IcoChat} size={40} color="fill/fillTertiary" />
      <Text type="body/b_md_r" color="label/labelTertiary" style={styles.text}>
        {t(texts[type])}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { textAlign: 'center' },
});
