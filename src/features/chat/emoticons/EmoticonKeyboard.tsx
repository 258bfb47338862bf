import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getBrowserProps } from '@/design/buttons/browserProps';
import { EMOJI } from './emoji';
import type { EmoteListGroupProps } from './EmoteListGroup';
import { EmoteListGroup } from './EmoteListGroup';
import { useEmoticonInfo } from './useEmoticonInfo';

type EmoticonKeyboardProps = Omit<EmoteListGroupProps, 'emoticonTab' | 'onRecentEmoticonUpdate'>;

/** Takes the keyboard's place under an input. Like a keyboard it leaves the cursor where it is. */
export function EmoticonKeyboard({ channelId = '', ...group }: EmoticonKeyboardProps) {
  const { t } = useTranslation();
  const { recentEmoticonList, subscribeEmoticonList, handleRecentEmoticonUpdate } = useEmoticonInfo({
    subChannelId: channelId,
  });
  return (
    <View {...getBrowserProps({ keepsFocus: true })} style={styles.panel}>
      <EmoteListGroup
        {...group}
        channelId={channelId}
        emoticonTab={[
          { idx: 0, title: t('common.emojiRecentTabText'), emoteList: recentEmoticonList },
          { idx: 1, title: t('common.emojiDefaultTabText'), emoteList: EMOJI },
          { idx: 2, title: t('common.emojiSubscribeTabText'), emoteList: subscribeEmoticonList },
        ]}
        onRecentEmoticonUpdate={handleRecentEmoticonUpdate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
});
