import { StyleSheet, View } from 'react-native';
import type { SubscribeInfo } from '@/api/records/items';
import { Picture } from '@/platform/image';

interface Props {
  emotionList?: SubscribeInfo['subscribeEmoticonList'];
}

/** The emoticons that only subscribers can write. */
export const AccordionEmoticonItem = ({ emotionList = [] }: Props) => (
  <View style={styles.row}>
    {emotionList.map(({ emoticonImgUrl }, index) => (
      <Picture key={index} source={{ uri: emoticonImgUrl }} style={styles.emoticon} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  emoticon: { width: 32, height: 32, borderRadius: 4 },
});
